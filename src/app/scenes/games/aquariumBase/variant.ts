import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** Where the characters are, in shares of the screen, and how large they are there. */
export type Places = readonly (readonly [x: number, y: number, scale: number])[];

/** What tells one aquarium game from another. */
export interface Variant {
  kinds: readonly PersType[];
  places: Places;
  resources: ResourceManifest;
  /** Keys by what makes the sound; a cart without one stops and starts in silence. */
  sounds: Record<'music' | 'robotComes' | 'robotWorks' | 'robotLeaves' | 'wheels' | 'bag', string> & { cart?: string };
  /** The track on which robot and cart act. */
  track: number;
  /** The cart stops with its bed below the bag, and drives on to a place out of sight, both of which may depend on the screen's width. */
  cartWay: { stop: (width: number) => number; out: (width: number) => number; outMs: number };
  /** For so long the phone vibrates when somebody lands in the bag. */
  vibrationMs?: number;
  /** Nobody grumbles any more once the last one is on its way into the bag. */
  restsWhenAllFound?: boolean;
  /** After so many rounds it is time for a reward. */
  rewardAfter?: number;
}
