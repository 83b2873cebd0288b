/** A quay by the sea with a lighthouse and distant boats, and the box in which the characters arrive. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { area, flat, groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { lighthouse, sailingBoat } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { wavelet } from '#workshop/scenery/water';

const W = 2200;
const HAZE = '#e6f6fb';
const HORIZON = 610;
const QUAY = 800;

export const sky: Scene = { w: W, h: 360, sky: ['#86cdf5', '#bde6fa', HAZE, HAZE], shapes: [] };

const island: Shape[] = [
  soft(smooth('-190 20!, -140 -26, -40 -50, 80 -44, 200 20!'), '#b4dcae'),
  ...placed(lighthouse('#f7a9a0', '#ffeea6', '#9db4cf'), { y: -36 }),
];

const bollard = (x: number): Shape[] => [
  groundShadow(x, QUAY + 34, 80),
  soft(box(x, QUAY + 8, 40, 56, 10), '#9aa9c4'),
  soft(ellipse(x, QUAY - 20, 32, 16), '#aebbd3'),
];

const slabs = [0, 1, 2].flatMap((row): Shape[] => {
  const top = QUAY + 44 + row * 80;
  const joints = Array.from({ length: 11 }, (_, i) => `M${i * 220 + (row % 2) * 110} ${top}l-14 80`);
  return [stroke(`M0 ${top}H${W}${joints.join('')}`, 4, '#e3d0b6')];
});

export const harbour: Scene = {
  w: W,
  h: 1080,
  shapes: [
    area(0, 352, W, HORIZON + 2, HAZE, '#fff6e2'),
    patch(smooth(`1180 ${HORIZON + 4}!, 1400 574, 1600 588, 1860 540, 2080 560, 2260 ${HORIZON + 4}!`), '#cfe9dc'),
    area(0, HORIZON, W, QUAY + 2, '#aee3f2', '#72c8e8'),
    ...strewn(34, W, QUAY - HORIZON - 50).map(({ x, y, size }) => wavelet(x, HORIZON + 24 + y, 28 + size * 24, '#dcf5fc')),
    ...placed(island, { x: 318, y: HORIZON + 20 }),
    ...placed(sailingBoat('#f2b59b', '#ffe08f'), { x: 640, y: 730, scale: 0.6 }),
    ...placed(sailingBoat('#f2b59b', '#f9b8cf'), { x: 1680, y: 716, scale: 0.66, mirrored: true }),
    area(0, QUAY, W, 1080, '#f6ead6', '#eedcc2'),
    ...slabs,
    flat(W / 2, QUAY + 4, W, 22, '#d9cbbb'),
    ...[150, 520, 1680, 2050].flatMap(bollard),
  ],
};

const CRATE = { line: 8, lineColor: '#5b3560' };
const size: [number, number] = [560, 200];

/** Back and front of the box in which the characters arrive. The front is low, so that even a small character is fully visible. */
export const crate: Sheet = {
  box_back: { size, shapes: [{ d: box(0, -20, 500, 130, 16), fill: '#8d6fd0', ...CRATE, gloss: 0 }] },
  box_forward: {
    size,
    shapes: [
      { d: smooth('-262 -36!, 262 -36!, 246 76!, -246 76!'), fill: '#b496f2', ...CRATE },
      { d: box(0, -30, 544, 26, 13), fill: '#d3bffb', ...CRATE },
      ...[-160, 0, 160].map((x) => flat(x, 24, 104, 26, '#7c5ec0', 13)),
    ],
  },
};
