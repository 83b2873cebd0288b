/** The numbers of all pairs games. */

export const PAIRS = 4;

/** Each cover closes at some moment between these. */
export const CLOSING_MS = [1000, 3000] as const;

/** After a while something stirs under a cover now and then. */
export const STIRRING = { afterMs: 3000, pause: { minMs: 1000, maxMs: 4000, anew: true } };
