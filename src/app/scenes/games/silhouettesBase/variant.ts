import type { HelperHandOptions } from '#components/helperHand/events';
import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import type { Tune } from '#kit/sound/tunes';

/** What tells one game with a vending machine from the other. */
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
