import type { Shape } from '../drawing/paint.ts';
import { ellipse } from '../drawing/path.ts';

/** A round window for one passenger, around (x, y). */
export const porthole = (x: number, y: number): Shape[] => [
  { d: ellipse(x, y, 102), fill: '#ffd34d', line: 9, shade: 0.4 },
  { d: ellipse(x, y, 88), fill: '#c4ebfd', line: 6, shade: 0.3, gloss: 0 },
];
