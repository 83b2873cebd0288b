import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';

/** What tells one pattern game from another. */
export interface Variant {
  resources: ResourceManifest;
  kinds: readonly PersType[];
  /** The nodes in which the four choices wait are called so, with their numbers. */
  homes: string;
  /** Of a character that waits, is held, and rides. */
  scale: { normal: number; held: number; riding: number };
  animations: { idle: readonly string[]; happy: readonly string[]; blink: string };
  /** Whether a voice asks to try again after every release, or only after a wrong one at the question mark. */
  answersEveryRelease: boolean;
  /** So long all cheer after the last answer. */
  lastCheerMs: number;
}

/** The nodes that every such game's screen has. */
export interface PatternNodes {
  /** Not shown: whoever has yet to come waits here. */
  persContainer: Container;
  unknownPers: Container;
  persContainerOverlay: Container;
}
