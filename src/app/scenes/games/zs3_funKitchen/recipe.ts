import { randomInt } from '#engine/utils/random';
import type { FoodKind } from './config.ts';

export type Side = 'left' | 'right';

/** How often a food is cut, and how many of its pieces belong in the left dish and in the bowl on the right. */
export interface FoodRecipe extends Record<Side, number> {
  cutLinesCount: 2 | 3;
}

/** The first two foods are never cut equally often, and each dish gets something of every food. */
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
