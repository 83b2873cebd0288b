/** Functions that repeat a drawing in a circle or mirror it. */
import type { Shape } from '../drawing/paint.ts';
import { placed } from './pose.ts';

/** Draws the shapes `count` times, turned about (0, 0) in equal steps. */
export const around = (count: number, shapes: (i: number) => Shape[]): Shape[] =>
  Array.from({ length: count }, (_, i) => placed(shapes(i), { turn: (360 * i) / count })).flat();

/** Returns the shapes together with their mirror image about x = 0. */
export const bothSides = (half: Shape[]): Shape[] => [...placed(half, { mirrored: true }), ...half];
