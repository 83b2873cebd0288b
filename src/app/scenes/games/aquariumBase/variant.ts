import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** Positions of the characters, as fractions of the screen, and their scales. */
export type Places = readonly (readonly [x: number, y: number, scale: number])[];

/** Settings that differ between the aquarium games. */
export interface Variant {
  kinds: readonly PersType[];
  places: Places;
  resources: ResourceManifest;
  /** Keys of the sounds. Without `cart`, the cart makes no sound when it stops and starts. */
  sounds: Record<'music' | 'robotComes' | 'robotWorks' | 'robotLeaves' | 'wheels' | 'bag', string> & { cart?: string };
  /** Number of the skeleton track on which the robot and the cart play their animations. */
  track: number;
  /**
   * `stop` is the x at which the cart stops, with its loading area below the bag. `out` is the x outside the screen to which the cart then drives.
   * Both may depend on the screen's width.
   */
  cartWay: { stop: (width: number) => number; out: (width: number) => number; outMs: number };
  /** Duration of the phone's vibration when a character lands in the bag. */
  vibrationMs?: number;
  /** Whether wrong characters stop complaining about taps while the last right one is on its way into the bag. */
  restsWhenAllFound?: boolean;
  /** Number of rounds after which a reward is offered. */
  rewardAfter?: number;
}
