import type { Point } from '#engine/utils/busEvents';

/** Returns places next to each other from left to right, centred on x = 0. */
export const row = (count: number, step: number, y = 0): Point[] =>
  Array.from({ length: count }, (_, i) => ({ x: (i - (count - 1) / 2) * step, y }));

/**
 * Returns places for a group that the child counts. Up to `most` places form one row. A larger group forms two rows, and the first row gets the extra
 * place if the number is odd. `first` and `second` are the y of the rows.
 */
export function twoRows(count: number, step: number, [first, second]: readonly [number, number], most = 5): Point[] {
  const half = count > most ? Math.ceil(count / 2) : count;
  return [...row(half, step, first), ...row(count - half, step, second)];
}

/** Returns the places in reading order, with the upper row first. */
export const asRead = (places: readonly Point[]): Point[] => [...places].sort((a, b) => a.y - b.y || a.x - b.x);

/** Returns the scale for a group of things. The space is wide enough for a row of five, so smaller groups can be shown larger. */
export const groupScale = (count: number): number => [1.3, 1.3, 1.3, 1.12][count - 1] ?? 1;
