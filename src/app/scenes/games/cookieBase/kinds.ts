import { randomInt, shuffled } from '#engine/utils/random';
import { cookiesNumber } from './config.ts';
import type { Variant } from './variant.ts';

/** Cookies of one shape and colour. Each kind has its own cutter, tube and guest. */
export interface CookieKind {
  type: string;
  color: number;
  count: number;
}

/** Chooses a random kind of cookie for each cutter. No two kinds have the same shape or colour, and there is at least one cookie of each kind. */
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
