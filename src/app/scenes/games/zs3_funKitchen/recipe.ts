import { randomInt } from '#engine/utils/random';
import type { FoodKind } from './config.ts';

export type Side = 'left' | 'right';

/** Number of cuts for a food, and numbers of its pieces that belong in the dish on the left and in the bowl on the right. */
export interface FoodRecipe extends Record<Side, number> {
  cutLinesCount: 2 | 3;
}

/** Returns a recipe for each food. The first two foods are never cut the same number of times, and each dish gets a part of every food. */
export function drawRecipes(shapes: readonly FoodKind['shape'][]): FoodRecipe[] {
  const counts = shapes.map(() => randomInt(2, 3) as 2 | 3);
  if (counts[1] === counts[0]) counts[1] = counts[0] === 2 ? 3 : 2;
  return shapes.map((shape, i) => {
    const cutLinesCount = counts[i]!;
    const pieces = shape === 'round' ? 2 * cutLinesCount : cutLinesCount + 1;
    const left = pieces === 6 ? randomInt(3, 4) : randomInt(1, pieces - 1);
    return { cutLinesCount, left, right: pieces - left };
  });
}
