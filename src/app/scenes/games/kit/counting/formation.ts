import type { Point } from '#engine/utils/busEvents';

/** Returns places next to each other from left to right, centred on x = 0. */
export const row = (count: number, step: number, y = 0): Point[] =>
  Array.from({ length: count }, (_, i) => ({ x: (i - (count - 1) / 2) * step, y }));

/**
 * Returns places for a group that the child counts: one row of up to `most`, or two rows with the larger half first. `first` and `second` are the y
 * of the rows.
 */
export function twoRows(count: number, step: number, [first, second]: readonly [number, number], most = 5): Point[] {
  const half = count > most ? Math.ceil(count / 2) : count;
  return [...row(half, step, first), ...row(count - half, step, second)];
}

/** Returns the places in reading order, with the upper row first. */
export const asRead = (places: readonly Point[]): Point[] => [...places].sort((a, b) => a.y - b.y || a.x - b.x);

/** Returns the scale for a group in a space that is wide enough for a row of five. Smaller groups can be shown larger. */
export const groupScale = (count: number): number => [1.3, 1.3, 1.3, 1.12][count - 1] ?? 1;
