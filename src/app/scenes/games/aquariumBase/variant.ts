import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** Positions of the characters, as fractions of the screen, and their scales. */
export type Places = readonly (readonly [x: number, y: number, scale: number])[];

/** Settings that differ between the aquarium games. */
export interface Variant {
  kinds: readonly PersType[];
  places: Places;
  resources: ResourceManifest;
  /** Keys of the sounds. A cart without a sound stops and starts silently. */
  sounds: Record<'music' | 'robotComes' | 'robotWorks' | 'robotLeaves' | 'wheels' | 'bag', string> & { cart?: string };
  /** Animation track of the robot and the cart. */
  track: number;
  /**
   * The x at which the cart stops, with its bed below the bag, and the x out of sight to which it then drives. Both may depend on the screen's width.
   */
  cartWay: { stop: (width: number) => number; out: (width: number) => number; outMs: number };
  /** Duration of the phone's vibration when a character lands in the bag. */
  vibrationMs?: number;
  /** Whether wrong characters stop complaining when the last one is on its way into the bag. */
  restsWhenAllFound?: boolean;
  /** Number of rounds after which a reward is offered. */
  rewardAfter?: number;
}
