/** A checked cloth, a cutting board with a groove for each strip, and spilt juice. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { gingham } from '#workshop/scenery/furniture';
import { cutOut, soft } from '#workshop/scenery/plain';
import { arrows, lanes } from '../../photorobotBase/pictures/lanes.ts';

const WOOD = '#f2b866';
/**
 * The body's top edge is at y = -466, and the handle reaches from -520 to -412. This overlap lets
 * `join` merge them into one outline without a line between them.
 */
const outline = join(box(0, -10, 612, 912, 90), box(0, -466, 220, 108, 52));

/**
 * The first shape is the board's own outline moved by 5 and 14 and blurred, as its shadow;
 * `placed` returns a list, hence the `[0]`. The pale panel leaves a wooden rim of 24 at the sides
 * and 26 above and below. The lanes lie inside that panel, and the arrows are drawn last, on top
 * of them.
 */
const board: Shape[] = [
  { ...placed([{ d: outline }], { x: 5, y: 14 })[0]!, fill: '#a8701e', line: 0, alpha: 0.35, blur: 5 },
  { d: outline, fill: WOOD, line: 10, lineColor: '#8a5222', shade: 0.45, gloss: 0.5 },
  { d: box(0, -482, 96, 28, 14), fill: '#ffe578', line: 8, lineColor: '#8a5222', shade: 0 },
  {
    d: box(0, -10, 564, 860, 68),
    fill: '#e2f5fb',
    line: 6,
    lineColor: '#c98c3e',
    shade: 0.15,
    gloss: 0,
    inside: lanes(570, '#fbfeff', '#b9dfec'),
  },
  ...arrows(250, '#8ecbe0'),
];

/**
 * Draws one large blot around the origin, then the loose drops, then a white highlight. Callers
 * scale, turn and shift the whole group to fit a frame.
 */
const splash = (fill: string, drops: [x: number, y: number, r: number][]): Shape[] => [
  soft(
    smooth(
      '-34 -58, -14 -88, 12 -76, 18 -50, 50 -56, 80 -40, 66 -10, 74 14, 102 34, 88 60, 52 48, 26 62, -6 60, -30 84, -58 72, -52 40, -84 26, -90 -10, -66 -38',
    ),
    fill,
    0.25,
  ),
  ...drops.map(([x, y, r]) => soft(ellipse(x, y, r), fill, 0.25)),
  { d: 'M-44 -8q6 -22 28 -28', line: 9, lineColor: '#ffffff', alpha: 0.6 },
];

/**
 * The frames carry the same names and sizes as their counterparts in the studio sheet. Drops must
 * stay inside their frame after scaling: in `Spot_1` the leftmost one reaches -133, which becomes
 * about -120 at scale 0.9, within the frame's half width of 153.5.
 */
export const table: Sheet = {
  Back_Tile: cutOut(0, 0, 100, 100, gingham(100, '#fff0a8', '#ffdc66')),
  Plate: { size: [636, 1058], scale: 0.75, shapes: board },
  Spot_1: {
    size: [307, 272],
    shapes: placed(
      splash('#ffb4a6', [
        [-118, -56, 15],
        [-96, 84, 10],
        [92, -88, 9],
      ]),
      { scale: 0.9 },
    ),
  },
  Spot_2: {
    size: [240, 353],
    shapes: placed(
      splash('#bfe58f', [
        [-124, -40, 14],
        [112, 70, 11],
        [-84, 80, 8],
      ]),
      { y: -50, scale: 0.8, turn: 70 },
    ),
  },
  Spot_3: {
    size: [365, 244],
    shapes: placed(
      splash('#e2bdf2', [
        [140, -40, 18],
        [-110, -70, 11],
        [176, 10, 10],
      ]),
      { x: 30, y: -10, scale: 0.68, turn: 15 },
    ),
  },
};
