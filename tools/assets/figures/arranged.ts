/** One drawing several times. */
import type { Shape } from '../drawing/paint.ts';
import { placed } from './pose.ts';

/** So many times around (0, 0). */
export const around = (count: number, shapes: (i: number) => Shape[]): Shape[] =>
  Array.from({ length: count }, (_, i) => placed(shapes(i), { turn: (360 * i) / count })).flat();

/** The mirror image of a half, and the half itself. */
export const bothSides = (half: Shape[]): Shape[] => [...placed(half, { mirrored: true }), ...half];
