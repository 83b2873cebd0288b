import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** Sounds by what makes them. */
export interface WeighingSounds {
  wheels: string;
  shelf: string;
  /** A group is taken. */
  take?: string;
  weight: string;
  /** It lands on others. */
  upperWeight: string;
  /** They sound together. */
  level: readonly string[];
  tooHeavy: string;
  tooLight: string;
}

/** What tells one game with a balance from the other. */
export interface Variant {
  foods: readonly PersType[];
  /** What a group does on the pan when it is right, and when it is not. */
  reactions: { level: string; uneven: string };
  resources: ResourceManifest;
  music: string;
  sounds: WeighingSounds;
  /** The skeleton of one weight. */
  weight: string;
  /** Where a shelf is out of sight, counted from the screen's right edge. */
  shelfHidden: number;
}
