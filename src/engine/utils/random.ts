/** One of the things, each as likely as the others; nothing of an empty list. */
export const randomOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)];

/** The same things in random order. */
export function shuffled<T>(list: readonly T[]): T[] {
  const result = [...list];
  for (let i = result.length - 1; i > 0; i--) {
    const j = Math.floor(Math.random() * (i + 1));
    [result[i], result[j]] = [result[j]!, result[i]!];
  }
  return result;
}

/** A whole number from `min` to `max`, both included. */
export const randomInt = (min: number, max: number): number => min + Math.floor(Math.random() * (max - min + 1));

/** So many different ones of the things, in random order. */
export const someOf = <T>(list: readonly T[], count: number): T[] => shuffled(list).slice(0, count);

/** Any number from `min` up to `max`. */
export const randomBetween = (min: number, max: number): number => min + Math.random() * (max - min);
