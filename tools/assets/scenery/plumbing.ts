/** Pipes and their fittings. */

import { darker, inkOf, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse } from '../drawing/path.ts';

/** A pipe along the path `d`. */
export const pipe = (d: string, color: string, width = 28, ink = inkOf(color)): Shape[] => [
  { d, line: width, lineColor: ink },
  { d, line: width - 8, lineColor: darker(color, 0.1) },
  { d, line: width - 14, lineColor: color },
  { d, line: width / 6, lineColor: lighter(color, 0.7) },
];

/** A ring around a vertical pipe, centred on (0, 0). */
export const collar = (fill: string, w = 40, h = 14): Shape => ({ d: box(0, 0, w, h, 5), fill, line: 4 });

/** A hand wheel, centred on (0, 0). */
export const valveWheel = (r: number, color = '#f0483f'): Shape[] => [
  ...pipe(`M${-r} 0H${r}M0 ${-r}V${r}`, color, 16),
  ...pipe(ellipse(0, 0, r), color, 21),
  { d: ellipse(0, 0, r * 0.3), fill: '#ffd24a', line: 4, shine: 1 },
];
