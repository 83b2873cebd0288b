/** Returns a random item, or undefined if the list is empty. */
export const randomOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)];

/** Returns a copy of the list in random order. */
export function shuffled<T>(list: readonly T[]): T[] {
  const result = [...list];
  for (let i = result.length - 1; i > 0; i--) {
    const j = Math.floor(Math.random() * (i + 1));
    [result[i], result[j]] = [result[j]!, result[i]!];
  }
  return result;
}

/** Returns a random integer from `min` to `max`, both included. */
export const randomInt = (min: number, max: number): number => min + Math.floor(Math.random() * (max - min + 1));

/** Returns `count` different random items. */
export const someOf = <T>(list: readonly T[], count: number): T[] => shuffled(list).slice(0, count);

/** Returns a random number from `min` up to but excluding `max`. */
export const randomBetween = (min: number, max: number): number => min + Math.random() * (max - min);
