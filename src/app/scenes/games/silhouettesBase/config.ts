import type { HelperHandOptions } from '#components/helperHand/events';
import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import { danceTune, type Tune } from '#kit/sound/tunes';

/** The key of each names its tune and its animation. */
export const dancesOf = (edition: 'zs2' | 'crumbix'): Tune[] => [0, 1, 2, 3].map((i) => danceTune(edition, i));

/** In what the games with a vending machine differ. */
export interface Variant {
  resources: ResourceManifest;
  kinds: readonly PersType[];
  /** Into what a small, a medium and a big character fit. */
  sizes: readonly { w: number; h: number }[];
  /** Where the characters stand in the machine: a shelf for each kind, on it a place for each size. */
  shelves: readonly (readonly Point[])[];
  shadowAlpha: number;
  /** From the middle of the screen. */
  scooterStop: number;
  /** Where the screen goes in the end, to see the dance from near. */
  closeUp: Point & { scale: number; ms: number };
  music: string;
  correct: string;
  dances: readonly Tune[];
  hints?: HelperHandOptions;
}

export const DARK = 0x000000;

export const HINT_MS = 1500;
/** So long the dance takes to its full volume. */
export const DANCE_FADE_MS = 1000;
