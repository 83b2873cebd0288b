import type { Shape } from '#workshop/drawing/paint';
import { ellipse, thick } from '#workshop/drawing/path';

const bow = (width: number) => thick('M-30 -28C-30 -74 32 -74 32 -28C32 0 0 -4 0 18', width);

/** Returns a plump question mark with a white rim, 170 high and centred on (0, 0). */
export const questionMark = (fill: string): Shape[] => [
  { d: bow(54), fill: '#ffffff', line: 7 },
  { d: ellipse(0, 58, 26), fill: '#ffffff', line: 7 },
  { d: bow(32), fill, line: 0, shade: 0.5, shine: 1 },
  { d: ellipse(0, 58, 15), fill, line: 0, shade: 0.5, shine: 1 },
];
