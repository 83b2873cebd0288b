import { danceTune, type Tune } from '#kit/sound/tunes';

/** The key of each names its tune and its animation. */
export const dancesOf = (edition: 'zs2' | 'crumbix'): Tune[] => [0, 1, 2, 3].map((i) => danceTune(edition, i));

export const DARK = 0x000000;

export const HINT_MS = 1500;
/** So long the dance takes to its full volume. */
export const DANCE_FADE_MS = 1000;
