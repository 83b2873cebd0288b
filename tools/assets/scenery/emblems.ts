/** Small emblems for decoration, rewards and warnings. */

import { darker, type Shape } from '../drawing/paint.ts';
import { box, ellipse, smooth, softStar, star, sym } from '../drawing/path.ts';
import { bothSides } from '../figures/arranged.ts';
import { placed } from '../figures/pose.ts';
import { patch, stroke } from './setting.ts';

/** The outline of a heart, centred on (x, y). `r` is half its width. */
export const heart = (x: number, y: number, r: number): string =>
  placed([{ d: sym('0 -12!, 16 -26, 29 -8, 0 26!') }], { x, y, scale: r / 29 })[0]!.d;

/** A polished star with round tips. `r` is the distance of the tips from (x, y). */
export const shinyStar = (x: number, y: number, r: number, more: Partial<Shape> = {}): Shape[] =>
  placed([{ d: softStar(5, r, r * 0.55), fill: '#ffd53d', shine: 1, ...more }], { x, y });

/** A bow with its knot at (0, 0), 224 wide. */
export const ribbonBow = (fill: string, line: number, lineColor?: string): Shape[] => [
  ...bothSides([
    { d: smooth('0 0!, 50 -50, 104 -50, 112 6, 74 30'), fill, line, lineColor, shade: 0.7 },
    stroke('M24 -4q26 -18 50 -16', line * 0.8, darker(fill, 0.22)),
  ]),
  { d: box(0, 0, 48, 50, 18), fill, line, lineColor, shade: 0.7 },
];

/** A coin, centred on (0, 0) and 92 in diameter. */
export const coin: Shape[] = [
  { d: ellipse(0, 0, 46), fill: '#ffcb3d', line: 6, lineColor: '#a5661a', shine: 0.8 },
  { d: ellipse(0, 0, 34), line: 3, lineColor: '#e09a24' },
  { d: star(0, 2, 24), fill: '#e09a24', line: 0 },
];

/** An exclamation mark on a red disc, centred on (0, 0) and 166 in diameter. */
export const alarmSign: Shape[] = [
  { d: ellipse(0, 0, 80), fill: '#ff4d55', line: 6, shine: 0.6 },
  patch(box(0, -18, 28, 78, 14), '#ffffff'),
  patch(ellipse(0, 45, 16), '#ffffff'),
];
