import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import { area, flat, soft } from '#workshop/scenery/plain';
import { SHELF_HEIGHTS } from '../config.ts';

export const RACK = { w: 590, h: 1080 };
const [LEFT, TOP, FOOT] = [34, 200, 1062];

/** The open cupboard along whose rails the shelves slide, from (0, 0) at its upper left. It goes on beyond the screen's right edge. */
export const rack = (frame: string, back: string): Shape[] => [
  { d: box(RACK.w / 2 + 20, FOOT, RACK.w, 26, 13), fill: '#3b2a4a', line: 0, alpha: 0.3, blur: 5 },
  area(LEFT, TOP, RACK.w + 2, FOOT, back),
  ...[170, 310, 450].map((x) => area(x, TOP, x + 4, FOOT, darker(back, 0.05))),
  area(LEFT, TOP, RACK.w + 2, TOP + 70, darker(back, 0.1), back),
  ...SHELF_HEIGHTS.flatMap((y) => [
    flat(RACK.w / 2 + LEFT, y + 552, RACK.w, 22, darker(frame, 0.08)),
    flat(RACK.w / 2 + LEFT, y + 552, RACK.w, 6, darker(frame, 0.25)),
  ]),
  soft(box(LEFT + 8, (TOP + FOOT) / 2, 36, FOOT - TOP, 8), frame),
  soft(box(RACK.w / 2 + 40, FOOT - 16, RACK.w + 44, 38, 8), frame),
  soft(box(RACK.w / 2 + 40, TOP - 10, RACK.w + 68, 52, 16), lighter(frame, 0.12)),
];
