/** A number between the bounds. */
export const between = (min: number, max: number): number => min + Math.random() * (max - min);

/** A whole number from min to max, both included. */
export const wholeBetween = (min: number, max: number): number => min + Math.floor(Math.random() * (max - min + 1));

export const oneOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)];
