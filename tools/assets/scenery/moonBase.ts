/** Things on far planets, pale and without outlines. Each stands on (0, 0). */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, smooth } from '../drawing/path.ts';
import { groundShadow, soft } from './plain.ts';
import { patch, stroke } from './setting.ts';

/** Returns a glass dome with its centre at `x`. `r` is half its width. */
const dome = (x: number, r: number, wall: string, glass: string): Shape[] => [
  {
    ...soft(`M${x - r} -14a${r} ${r} 0 0 1 ${2 * r} 0Z`, glass, 0.35),
    inside: [
      ...[0.36, 1].map((k) => stroke(ellipse(x, -14, r * k, r), 5, lighter(glass, 0.55))),
      stroke(`M${x - r} ${-14 - r * 0.5}H${x + r}`, 5, lighter(glass, 0.55)),
      patch(ellipse(x - r * 0.5, -14 - r * 0.68, r * 0.16, r * 0.1), '#ffffff', 0.7),
    ],
  },
  soft(box(x, -12, 2 * r + 18, 26, 11), wall, 0.3),
];

/** A station with three glass domes and an antenna, 420 wide and 200 high. */
export const moonBase = (wall: string, glass: string, light = '#ffeeb0'): Shape[] => [
  groundShadow(0, 0, 400),
  stroke('M44 -100V-176', 7, darker(wall, 0.08)),
  soft(smooth('14 -190!, 74 -176!, 58 -148, 24 -154'), wall, 0.3),
  patch(ellipse(48, -190, 8), light),
  soft(box(0, -24, 330, 40, 18), darker(wall, 0.08), 0.3),
  ...dome(-138, 58, wall, glass),
  ...dome(142, 50, wall, glass),
  ...dome(0, 92, wall, glass),
  soft(box(0, -32, 50, 66, 22), wall, 0.3),
  patch(box(0, -34, 28, 42, 13), light),
];

/** A cluster of crystals, 150 wide and 130 high. */
export const crystals = (fill: string): Shape[] => [
  groundShadow(0, 0, 130),
  soft(smooth('-22 0!, -72 -46!, -66 -74!, -42 -66!, 4 0!'), darker(fill, 0.07), 0.4),
  soft(smooth('22 0!, 70 -62!, 62 -92!, 38 -80!, -4 0!'), darker(fill, 0.04), 0.4),
  soft(smooth('-30 2!, -26 -96!, 0 -130!, 24 -98!, 30 2!'), fill, 0.4),
  patch(smooth('-14 -8!, -12 -90!, 0 -112!, -2 -8!'), lighter(fill, 0.5), 0.7),
];
