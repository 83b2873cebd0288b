/** A quay by the sea with a lighthouse and distant boats, and the box in which the characters arrive. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { hazy } from '#workshop/scenery/haze';
import { house } from '#workshop/scenery/land';
import { area, flat, groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { lighthouse, sailingBoat } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { sun } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { HARBOUR_TOP } from '../measures.ts';

/**
 * The harbour is drawn in screen coordinates, with y from 0 to 1080. At the end everything moves
 * up by `HARBOUR_TOP`, so the lower edge at 1080 lands at 790, the height of the picture.
 */
const W = 2200;
/**
 * Colour of the distance. It tints the town and the ferry, and it is both the lowest colour of the
 * sky and the first colour of the harbour's air. The sky ends at y 360 and that air begins at 352,
 * so at the usual scale the two overlap in the same colour and no seam shows.
 */
const HAZE = '#e6f6fb';
const HORIZON = 610;
/**
 * The sea fills the space between `HORIZON` and this line. The bollards and the slabs are placed
 * relative to it and move with it.
 */
const QUAY = 800;

/**
 * Only 16 pixels wide, because its colours change only from top to bottom. The draft stretches it
 * 140 times to 2240 pixels, a little more than `W`.
 */
export const sky: Scene = { w: 16, h: 360, sky: ['#86cdf5', '#bde6fa', HAZE, HAZE], shapes: [] };

/** Houses of the town on the other shore, from left to right. */
const town = [
  ['#f2a394', '#fff4df'],
  ['#9dbfe6', '#ffe9e2'],
  ['#f5c77e', '#f3f7ff'],
  ['#b9a6e0', '#fff4df'],
  ['#8fcfb9', '#ffe9e2'],
].flatMap(([roof, wall], i) => house(1330 + i * 118, HORIZON + 2 - (i % 2) * 10, 0.62 + (i % 3) * 0.08, roof!, wall));

/** A ferry that sails to the right. The middle of its waterline is at (0, 0). */
const ferry: Shape[] = [
  ...[-40, 46].flatMap((x) => [soft(box(x, -176, 46, 90, 8), '#f2a394'), flat(x, -190, 46, 18, '#fff8ea')]),
  soft(box(0, -116, 230, 56, 16), '#fff8ea', 0.4),
  soft(box(-10, -66, 340, 60, 16), '#fffdf6', 0.4),
  ...[-80, -28, 24, 76].map((x) => flat(x, -114, 32, 26, '#9cd3ea', 8)),
  ...[-140, -88, -36, 16, 68, 120].map((x) => patch(ellipse(x, -64, 13), '#9cd3ea')),
  {
    ...soft(smooth('-230 -44!, 0 -36, 250 -56!, 200 16!, -190 16!'), '#6f9fd0', 0.5),
    inside: [stroke('M-240 -20Q0 -12 250 -30', 10, '#ffffff')],
  },
  stroke('M-216 18q27 -14 54 0t54 0t54 0t54 0t54 0t54 0t54 0', 8, '#e8f9ff'),
];

/**
 * Two arcs that meet at (x, y), the body of the bird. `k` scales the span and the thickness of the
 * line together: with `k` 1 at x 760, the wings reach from 730 to 790.
 */
const gull = (x: number, y: number, k: number): Shape =>
  stroke(`M${x - 30 * k} ${y}q${16 * k} ${-18 * k} ${30 * k} 0q${14 * k} ${-18 * k} ${30 * k} 0`, 6 * k, '#ffffff');

/** A barrel and a coiled rope, which stand on (0, 0). */
const barrel: Shape[] = [
  groundShadow(30, 2, 220),
  {
    ...soft(smooth('-52 -142!, 52 -142!, 68 -70, 52 0!, -52 0!, -68 -70'), '#dcb084', 0.6),
    inside: [-116, -26].map((y) => flat(0, y, 150, 16, '#a9b6cc')),
  },
  ...[0, 1, 2].map((i) => ({ ...soft(ellipse(106, -12 - i * 17, 58 - i * 4, 17), '#f0dcae', 0.4), line: 3, lineColor: '#cfae78' })),
];

/** A lifebuoy on a stand, which is on (0, 0). */
const lifebuoy: Shape[] = [
  groundShadow(0, 2, 110),
  flat(0, -100, 20, 200, '#b9c4d8', 8),
  stroke(ellipse(0, -170, 50), 34, '#fffaf2'),
  ...[45, 135, 225, 315].flatMap((turn) => placed([stroke('M-17 -47Q0 -53 17 -47', 34, '#f59a8c')], { y: -170, turn })),
];

/**
 * The point (0, 0) is near the waterline. The lighthouse is raised by 36 and drawn after the land,
 * so it stands on top of the hill.
 */
const island: Shape[] = [
  soft(smooth('-190 20!, -140 -26, -40 -50, 80 -44, 200 20!'), '#b4dcae'),
  ...placed(lighthouse('#f7a9a0', '#ffeea6', '#9db4cf'), { y: -36 }),
];

/**
 * Takes only x, because the height follows from the quay. The cap sits at 780, above the quay's
 * edge at 800, and comes last so that it covers the top of the post.
 */
const bollard = (x: number): Shape[] => [
  groundShadow(x, QUAY + 34, 80),
  soft(box(x, QUAY + 8, 40, 56, 10), '#9aa9c4'),
  soft(ellipse(x, QUAY - 20, 32, 16), '#aebbd3'),
];

/**
 * Three rows of paving begin at 844, 924 and 1004. The last one reaches 1084, just past the lower
 * edge of the screen, so no bare strip remains.
 */
const slabs = [0, 1, 2].flatMap((row): Shape[] => {
  const top = QUAY + 44 + row * 80;
  // The middle row is shifted by 110, half a slab, so that its joints do not continue those of its
  // neighbours. Each joint leans 14 pixels to the left on its way down.
  const joints = Array.from({ length: 11 }, (_, i) => `M${i * 220 + (row % 2) * 110} ${top}l-14 80`);
  // The upper line and all joints of a row form one path, so a row costs a single shape.
  return [stroke(`M0 ${top}H${W}${joints.join('')}`, 4, '#e3d0b6')];
});

/** The picture begins at the top of the lighthouse, `HARBOUR_TOP` pixels below the upper edge of the screen. */
export const harbour: Scene = {
  w: W,
  h: 1080 - HARBOUR_TOP,
  shapes: placed(
    [
      area(0, 352, W, HORIZON + 2, HAZE, '#fff6e2'),
      patch(smooth(`1180 ${HORIZON + 4}!, 1400 574, 1600 588, 1860 540, 2080 560, 2260 ${HORIZON + 4}!`), '#cfe9dc'),
      ...hazy(town, HAZE, 0.3),
      area(0, HORIZON, W, QUAY + 2, '#aee3f2', '#72c8e8'),
      ...strewn(34, W, QUAY - HORIZON - 50).map(({ x, y, size }) => wavelet(x, HORIZON + 24 + y, 28 + size * 24, '#dcf5fc')),
      ...placed(island, { x: 318, y: HORIZON + 20 }),
      ...hazy(placed(ferry, { x: 770, y: 780, scale: 0.46 }), HAZE, 0.25),
      ...[gull(760, 430, 1), gull(840, 390, 0.7), gull(1280, 440, 0.8)],
      ...placed(sailingBoat('#f2b59b', '#ffe08f'), { x: 1230, y: 726, scale: 0.6 }),
      ...placed(sailingBoat('#f2b59b', '#f9b8cf'), { x: 1680, y: 716, scale: 0.66, mirrored: true }),
      area(0, QUAY, W, 1080, '#f6ead6', '#eedcc2'),
      ...slabs,
      flat(W / 2, QUAY + 4, W, 22, '#d9cbbb'),
      ...[150, 520, 1680, 2050].flatMap(bollard),
      ...placed(barrel, { x: 330, y: 960 }),
      ...placed(lifebuoy, { x: 1850, y: 950 }),
    ],
    { y: -HARBOUR_TOP },
  ),
};

/**
 * Shared outline of the crate's back and front, so that the two pieces look like one box.
 */
const CRATE = { line: 8, lineColor: '#5b3560' };
/**
 * Both pieces have the same frame, so they fit together when placed at the same point. Without the
 * annotation, TypeScript would infer `number[]` instead of a pair.
 */
const size: [number, number] = [560, 200];

/** The sun, and the box in which the characters arrive. Its front is low, so that even a small character is fully visible. */
export const things: Sheet = {
  Sun: { size: [340, 340], scale: 0.75, shapes: sun(0, 0, 74) },
  box_back: { size, shapes: [{ d: box(0, -20, 500, 130, 16), fill: '#8d6fd0', ...CRATE, gloss: 0 }] },
  box_forward: {
    size,
    shapes: [
      { d: smooth('-262 -36!, 262 -36!, 246 76!, -246 76!'), fill: '#b496f2', ...CRATE },
      { d: box(0, -30, 544, 26, 13), fill: '#d3bffb', ...CRATE },
      ...[-160, 160].map((x) => flat(x, 24, 104, 26, '#7c5ec0', 13)),
      { d: ellipse(0, 26, 42), fill: '#fff6e2', line: 6, lineColor: '#5b3560' },
      stroke('M0 6V48M-13 16H13M-22 32Q-18 50 0 50Q18 50 22 32', 7, '#7c5ec0'),
      stroke(ellipse(0, 2, 5), 5, '#7c5ec0'),
    ],
  },
};
