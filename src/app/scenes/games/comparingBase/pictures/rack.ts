import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { wallShelf } from '#workshop/scenery/furniture';
import { area, flat, soft } from '#workshop/scenery/plain';
import { SHELF, SHELF_HEIGHTS } from '../config.ts';

export const RACK = { w: 590, h: 1080 };
/** The rack goes on beyond the right edge of the screen, so that the shelves can slide in from there. */
const [LEFT, RIGHT, TOP, FOOT] = [47, 620, 200, 1062];
const MIDDLE = (LEFT + RIGHT) / 2;
const WIDTH = RIGHT - LEFT;

/** Returns rails between two x, one at the height of each shelf. The shelves slide along them, and hide them. */
export const rails = (left: number, right: number, color: string): Shape[] =>
  SHELF_HEIGHTS.flatMap((y) => {
    const [x, top] = [(left + right) / 2, y + RACK.h / 2];
    return [flat(x, top + 12, right - left, 22, color), flat(x, top + 21, right - left, 5, darker(color, 0.15))];
  });

/** Returns the open cupboard along whose rails the shelves slide. Its upper left corner is at (0, 0). */
export const rack = (frame: string, back: string): Shape[] => [
  { d: box(MIDDLE, FOOT, WIDTH + 20, 26, 13), fill: '#3b2a4a', line: 0, alpha: 0.3, blur: 5 },
  area(LEFT, TOP, RIGHT, FOOT, back),
  ...[170, 310, 450].map((x) => area(x, TOP, x + 4, FOOT, darker(back, 0.05))),
  area(LEFT, TOP, RIGHT, TOP + 70, darker(back, 0.1), back),
  ...rails(LEFT, RIGHT, darker(back, 0.14)),
  soft(box(LEFT + 8, (TOP + FOOT) / 2, 36, FOOT - TOP, 8), frame),
  soft(box(MIDDLE, FOOT - 16, WIDTH + 26, 38, 8), frame),
  soft(box(MIDDLE, TOP - 10, WIDTH + 30, 52, 16), lighter(frame, 0.12)),
];

/** Returns the left end of a shelf, for a frame of the size `SHELF.end`. The game stretches it to the right, beyond the edge of the screen. */
export const shelfEnd = (colors?: Parameters<typeof wallShelf>[1]): Shape[] =>
  placed(wallShelf(700, colors), { x: 350 + SHELF.margin - SHELF.end[0] / 2 });
