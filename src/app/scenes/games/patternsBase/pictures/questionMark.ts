import type { Shape } from '#workshop/drawing/paint';
import { ellipse, thick } from '#workshop/drawing/path';

/** Returns a question mark on a white disc, 170 wide and centred on (0, 0). */
export const questionMark = (fill: string): Shape[] => [
  { d: ellipse(0, 0, 78), fill: '#ffffff', line: 9, lineColor: fill, shade: 0.15 },
  { d: thick('M-25 -26C-25 -60 27 -60 27 -27C27 -6 0 -8 0 14', 22), fill, line: 4, shade: 0.4 },
  { d: ellipse(0, 47, 13), fill, line: 4, shade: 0.4 },
];
