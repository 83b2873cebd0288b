/** Sand from above, with the sea along its top and its sides, and the plates on it. */

import { darker, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { around } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { centred, flat, soft, strewn } from '#workshop/scenery/plain';
import { starfish } from '#workshop/scenery/seaside';
import { fish } from '#workshop/scenery/water';

const [W, H] = [2400, 1080];

/** The sea reaches so far in: a little in the middle, and far at both sides. */
function sea(reach: number, fill: string): Shape {
  const shore = Array.from({ length: 33 }, (_, i): Point => {
    const x = i * 75;
    return [x, reach + 520 * (Math.abs(x - W / 2) / (W / 2)) ** 4 + (i % 2 ? 9 : -9)];
  });
  return { d: `${smooth(shore, false)}V0H0Z`, fill, line: 0 };
}

const shell = (fill: string): Shape[] => [
  soft(box(0, 26, 36, 18, 6), darker(fill, 0.06)),
  {
    ...soft(smooth('0 32!, -44 -4, -34 -28, 0 -40, 34 -28, 44 -4'), fill),
    inside: [-34, -12, 12, 34].map((x) => ({ d: `M0 30L${x} -40`, line: 4, lineColor: darker(fill, 0.1) })),
  },
];

const swimRing: Shape[] = [
  { d: ellipse(0, 0, 56), line: 38, lineColor: '#fffaf0' },
  ...[0, 90, 180, 270].flatMap((turn) =>
    placed([{ d: 'M14 -73A75 75 0 0 1 61 -43L30 -21A37 37 0 0 0 7 -36Z', fill: '#ff9a94', line: 0 }], { turn }),
  ),
];

const towel: Shape[] = [
  { ...soft(box(0, 0, 190, 330, 12), '#fffaf0', 0.15), inside: [-120, -40, 40, 120].map((y) => flat(0, y, 200, 40, '#a8dcee')) },
];

export const beach: Scene = {
  w: W,
  h: H,
  sky: ['#fef0d2', '#fde6bc'],
  shapes: [
    ...strewn(260, W, H).map(
      ({ x, y, size }): Shape => ({ d: ellipse(x, y, 2 + size * 2.5), fill: size > 0.5 ? '#f3d39c' : '#fffaea', line: 0 }),
    ),
    sea(92, '#f4dcae'),
    sea(66, '#ffffff'),
    sea(50, '#9fe6ec'),
    sea(4, '#74d0e8'),
    sea(-130, '#5fbfe6'),
    ...placed(fish('#ffffffa0', '#5fbfe6'), { x: 130, y: 220, turn: 150, scale: 0.8 }),
    ...placed(fish('#ffffffa0', '#5fbfe6'), { x: 70, y: 310, turn: 140, scale: 0.6 }),
    ...placed(swimRing, { x: 2290, y: 250 }),
    ...placed(towel, { x: 120, y: 830, turn: -14 }),
    ...starfish(370, 560, 52, '#ffab8f', 14),
    ...placed(shell('#ffd8c4'), { x: 350, y: 960, turn: -24 }),
    ...placed(shell('#ffd9de'), { x: 2040, y: 520, turn: 20 }),
    ...starfish(2250, 760, 57, '#e6b8f0', -12),
    ...placed(shell('#ffd8c4'), { x: 2080, y: 800, turn: 50, scale: 0.7 }),
  ],
};

/** From above, with a dotted rim of that colour. */
export const dish = (rim: string): Shape[] => [
  { d: ellipse(5, 9, 184), fill: '#8a5a2a', line: 0, alpha: 0.3, blur: 4 },
  { d: ellipse(0, 0, 184), fill: rim, line: 5, lineColor: darker(rim, 0.42), shade: 0.35 },
  ...around(18, () => [soft(ellipse(0, -168, 5), '#ffffff', 0)]),
  { d: ellipse(0, 0, 152), fade: ['#e6eef6', '#f7fbff', '#fbfdff'], line: 3, lineColor: darker(rim, 0.15), shade: 0 },
];

export const plate = (rim: string): Scene => centred(404, 404, dish(rim));
