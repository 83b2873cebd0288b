/** Positions on the map, in units of the landscape and relative to the centre of its first screen. */

export const ROWS = 3;
export const ON_ONE_SCREEN = 15;
export const LAND = { width: 2566, height: 1233 };
/**
 * A stretch is a piece of landscape with room for two columns of plates. If there are more games than fit on one screen, stretches are inserted at
 * `x`, in the last lower bend of the road.
 */
export const STRETCH = { x: 434, width: 584, columns: 2 };
/** Landmarks on a long map. There is one at the end of each stretch, in this order. */
export const SIGHTS = ['circus', 'farm', 'rocket', 'mountain', 'lighthouse', 'wheel', 'volcano'] as const;

/** Offsets that are added to the x of the first columns, because these are not spaced evenly. */
const COLUMN_SHIFT = [0, 0, -10, -22, -17];

/** Returns the position of a plate. The games go up the first column and down the second, so that they are along one winding road. */
export function placeOf(index: number): [x: number, y: number] {
  const column = Math.floor(index / ROWS);
  const row = index % ROWS;
  return [292 * column - 568 + (COLUMN_SHIFT[column] ?? 0), column % 2 ? 268 * row - 176 : 396 - 265 * row];
}

export const stretchesFor = (games: number): number => Math.max(0, Math.ceil((games - ON_ONE_SCREEN) / (ROWS * STRETCH.columns)));
