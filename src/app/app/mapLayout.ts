/** Where things lie on the map, in units of the land and from the middle of its first screen. */

export const ROWS = 3;
export const ON_ONE_SCREEN = 15;
export const LAND = { width: 2566, height: 1233 };
/**
 * For a longer list the land is cut open at `x`, in the road's last lower bend, and stretches are laid in between, each with two
 * columns of plates.
 */
export const STRETCH = { x: 434, width: 584, columns: 2 };
/** What is to be seen where a stretch ends, in this order. */
export const SIGHTS = ['circus', 'farm', 'rocket', 'mountain', 'lighthouse', 'wheel', 'volcano'] as const;

/** The columns do not stand quite evenly on the land. */
const COLUMN_SHIFT = [0, 0, -10, -22, -17];

/** Up the first column, down the second: the games lie along one winding path. */
export function placeOf(index: number): [x: number, y: number] {
  const column = Math.floor(index / ROWS);
  const row = index % ROWS;
  return [292 * column - 568 + (COLUMN_SHIFT[column] ?? 0), column % 2 ? 268 * row - 176 : 396 - 265 * row];
}

export const stretchesFor = (games: number): number => Math.max(0, Math.ceil((games - ON_ONE_SCREEN) / (ROWS * STRETCH.columns)));
