/** Settings that all pairs games share. */

export const PAIRS = 4;

/** Range of times after which each cover closes. */
export const CLOSING_MS = [1000, 3000] as const;

/** After `afterMs`, something moves under a cover now and then. */
export const STIRRING = { afterMs: 3000, pause: { minMs: 1000, maxMs: 4000, anew: true } };
