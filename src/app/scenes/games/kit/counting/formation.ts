import type { Point } from '#engine/utils/busEvents';

/** Places side by side around x = 0, from left to right. */
export const row = (count: number, step: number, y = 0): Point[] =>
  Array.from({ length: count }, (_, i) => ({ x: (i - (count - 1) / 2) * step, y }));

/** Places for a group that is counted by eye: one row of up to `most`, else the larger half at `first` and the others at `second`. */
export function twoRows(count: number, step: number, [first, second]: readonly [number, number], most = 5): Point[] {
  const half = count > most ? Math.ceil(count / 2) : count;
  return [...row(half, step, first), ...row(count - half, step, second)];
}

/** The same places as one reads: the upper row first. */
export const asRead = (places: readonly Point[]): Point[] => [...places].sort((a, b) => a.y - b.y || a.x - b.x);

/** Where there is room for a row of five, a smaller group can be shown so much larger. */
export const groupScale = (count: number): number => [1.3, 1.3, 1.3, 1.12][count - 1] ?? 1;
