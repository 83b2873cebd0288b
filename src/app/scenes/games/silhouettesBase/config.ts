import { danceTune, type Tune } from '#kit/sound/tunes';

/** Returns the tunes of the dances. The key of a tune is also the name of its animation. */
export const dancesOf = (edition: 'zs2' | 'crumbix'): Tune[] => [0, 1, 2, 3].map((i) => danceTune(edition, i));

/** Opacity of the silhouettes in the vending machine. Its coloured back shines through them. */
export const EMPTY_ALPHA = 0.92;

export const HINT_MS = 1500;
/** Time in which the dance tune reaches its full volume. */
export const DANCE_FADE_MS = 1000;
