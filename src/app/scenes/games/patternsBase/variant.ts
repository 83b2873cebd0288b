import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** Settings that differ between the pattern games. */
export interface Variant {
  resources: ResourceManifest;
  kinds: readonly PersType[];
  /** Name of the nodes in which the four choices wait, without the number at the end. */
  homes: string;
  /** Scales of a character while it waits, while it is carried, and while it rides on the vehicle. */
  scale: { normal: number; held: number; riding: number };
  animations: { idle: readonly string[]; happy: readonly string[]; blink: string };
  /**
   * Whether the voice also asks the child to try again when a character is released away from the question mark. It always does so when a wrong
   * character is released at the question mark.
   */
  answersEveryRelease: boolean;
  /** Time for which all characters cheer after the last answer. */
  lastCheerMs: number;
}

/** Nodes that every pattern game has. */
export interface PatternNodes {
  /** Invisible container for characters that have not appeared yet. */
  persContainer: Container;
  unknownPers: Container;
  persContainerOverlay: Container;
}
