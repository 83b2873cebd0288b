import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import { area, flat, soft } from '#workshop/scenery/plain';
import { SHELF_HEIGHTS } from '../config.ts';

export const RACK = { w: 590, h: 1080 };
const [LEFT, RIGHT, TOP, FOOT] = [34, 574, 200, 1062];
const MIDDLE = (LEFT + RIGHT) / 2;
const WIDTH = RIGHT - LEFT;

/** Returns the open cupboard with rails on which the shelves unfold. Its upper left corner is at (0, 0). */
export const rack = (frame: string, back: string): Shape[] => [
  { d: box(MIDDLE, FOOT, WIDTH + 20, 26, 13), fill: '#3b2a4a', line: 0, alpha: 0.3, blur: 5 },
  area(LEFT, TOP, RIGHT, FOOT, back),
  ...[170, 310, 450].map((x) => area(x, TOP, x + 4, FOOT, darker(back, 0.05))),
  area(LEFT, TOP, RIGHT, TOP + 70, darker(back, 0.1), back),
  ...SHELF_HEIGHTS.flatMap((y) => [
    flat(MIDDLE, y + 552, WIDTH, 22, darker(frame, 0.08)),
    flat(MIDDLE, y + 552, WIDTH, 6, darker(frame, 0.25)),
  ]),
  ...[LEFT + 8, RIGHT - 8].map((x) => soft(box(x, (TOP + FOOT) / 2, 36, FOOT - TOP, 8), frame)),
  soft(box(MIDDLE, FOOT - 16, WIDTH + 26, 38, 8), frame),
  soft(box(MIDDLE, TOP - 10, WIDTH + 30, 52, 16), lighter(frame, 0.12)),
];
