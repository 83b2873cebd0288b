/** Settings that all pairs games share. */

export const PAIRS = 4;

/** Shortest and longest time for which a cover stays open at the start of the game. */
export const CLOSING_MS = [1000, 3000] as const;

/** Starting `afterMs` after the game has begun, a random cover moves now and then, as if the character under it were restless. */
export const STIRRING = { afterMs: 3000, pause: { minMs: 1000, maxMs: 4000, anew: true } };
