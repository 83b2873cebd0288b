import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** Keys of the sounds. */
export interface WeighingSounds {
  wheels: string;
  shelf: string;
  /** Played when the child picks up a group. */
  take?: string;
  weight: string;
  /** Played when a weight lands on others. */
  upperWeight: string;
  /** Sounds that are played together when both pans weigh the same. */
  level: readonly string[];
  tooHeavy: string;
  tooLight: string;
}

/** Settings that differ between the games with a balance. */
export interface Variant {
  foods: readonly PersType[];
  /** Animations that the characters on the pan play if their number is right, and if it is wrong. */
  reactions: { level: string; uneven: string };
  resources: ResourceManifest;
  music: string;
  sounds: WeighingSounds;
  /** Key of the skeleton of a weight. */
  weight: string;
  /** The x of a hidden shelf, relative to the right edge of the screen. */
  shelfHidden: number;
}
