import { randomInt, shuffled } from '#engine/utils/random';
import { cookiesNumber } from './config.ts';
import type { Variant } from './variant.ts';

/** Cookies of one form and one colour: they have a cutter, a tube and a guest of their own. */
export interface CookieKind {
  type: string;
  color: number;
  count: number;
}

/** A kind for each cutter, no two alike in form or colour. Each has a cookie at least, and together they have them all. */
export function drawKinds({ forms, colors, shapesPosition }: Pick<Variant, 'forms' | 'colors' | 'shapesPosition'>): CookieKind[] {
  let spare = cookiesNumber - shapesPosition.length;
  const counts = shapesPosition.slice(1).map(() => {
    const count = randomInt(1, spare);
    spare -= count - 1;
    return count;
  });
  const types = shuffled(forms);
  const tints = shuffled(Array.from({ length: colors }, (_, color) => color));
  return shuffled([...counts, spare + 1]).map((count, i) => ({ type: types[i]!, color: tints[i]!, count }));
}
