import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { wallShelf } from '#workshop/scenery/furniture';
import { area, soft } from '#workshop/scenery/plain';
import { SHELF_HEIGHTS } from '../config.ts';

export const RACK = { w: 590, h: 1080 };
const [LEFT, RIGHT, TOP, FOOT] = [34, 574, 200, 1062];
const MIDDLE = (LEFT + RIGHT) / 2;
const WIDTH = RIGHT - LEFT;

/** Returns an open cupboard with a shelf for each group. Its upper left corner is at (0, 0). */
export const rack = (frame: string, back: string): Shape[] => [
  { d: box(MIDDLE, FOOT, WIDTH + 20, 26, 13), fill: '#3b2a4a', line: 0, alpha: 0.3, blur: 5 },
  area(LEFT, TOP, RIGHT, FOOT, back),
  ...[170, 310, 450].map((x) => area(x, TOP, x + 4, FOOT, darker(back, 0.05))),
  area(LEFT, TOP, RIGHT, TOP + 70, darker(back, 0.1), back),
  ...SHELF_HEIGHTS.flatMap((y) => placed(wallShelf(WIDTH - 30), { x: MIDDLE, y: y + RACK.h / 2 })),
  ...[LEFT + 8, RIGHT - 8].map((x) => soft(box(x, (TOP + FOOT) / 2, 36, FOOT - TOP, 8), frame)),
  soft(box(MIDDLE, FOOT - 16, WIDTH + 26, 38, 8), frame),
  soft(box(MIDDLE, TOP - 10, WIDTH + 30, 52, 16), lighter(frame, 0.12)),
];
