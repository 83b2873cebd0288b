import type { HelperHandOptions } from '#components/helperHand/events';
import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';
import type { Tune } from '#kit/sound/tunes';

/** Settings that differ between the games with a vending machine. */
export interface Variant {
  resources: ResourceManifest;
  kinds: readonly PersType[];
  /** Maximum width and height of a small, a medium and a big character. Each character is scaled to fit. */
  sizes: readonly { w: number; h: number }[];
  /** Colour of the silhouettes: a dark tone of the machine's back. */
  empty: number;
  /** Positions in the machine: a shelf for each kind, with a place for each size. */
  shelves: readonly (readonly Point[])[];
  /** The x at which the scooter stops, relative to the centre of the screen. */
  scooterStop: number;
  /** Position and scale of the scene at the end, when the dance is seen from close up. */
  closeUp: Point & { scale: number; ms: number };
  music: string;
  correct: string;
  dances: readonly Tune[];
  hints?: HelperHandOptions;
}
