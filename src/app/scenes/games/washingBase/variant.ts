import type { Container } from 'pixi.js';
import type { PersColor, PersType } from '#components/pers/baseConfig';
import type { Spine } from '#engine/animations/spine';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';

/** What tells one washing game from another. */
export interface Variant {
  resources: ResourceManifest;
  kinds: readonly PersType[];
  excludedColors: readonly PersColor[];
  excludedKinds: readonly PersType[];
  dirt: DirtSettings;
  faucet: FaucetSettings;
  /** The basket's three places, seen from the middle of the screen. */
  places: readonly Point[];
  wagon: WagonSettings;
}

export interface DirtSettings {
  /** The kinds that wear each picture of splashes. */
  persDirtTypes: Readonly<Record<string, readonly PersType[]>>;
  /** By the kind's name: its splashes are so many times `exceptionScale` in size, or lie elsewhere. */
  persDirtExceptions: Readonly<Record<string, Partial<Point> & { scale?: number }>>;
  scale: number;
  exceptionScale: number;
  /** So long the water runs before the dirt begins to go. */
  soakMs: number;
}

export interface FaucetSettings {
  /** Drops come from so far to either side, and wash whom they reach within `margin`. */
  spread: number;
  margin: number;
  /** From the back to the front of the tub's water. */
  surface: readonly [top: number, bottom: number];
  /** A sound that goes on while dirt comes off. */
  scrubbing?: string;
  /** From the faucet to the arrow that points at it. */
  arrow: Point & { angle?: number };
}

export interface WagonSettings {
  /** So far below the middle seat's point a clean character is wanted. */
  targetBelow: number;
  /** In its seat it is so many times as large, and its middle so far above the slot's origin. */
  growth: number;
  raised: number;
  /** For each seat: the feet are at least so far below the slot's origin, where the wagon hides them. */
  depths: readonly number[];
}

/** The nodes that every such game's screen has. */
export interface WashNodes {
  spawnPoints: Container;
  inputContainer: Container;
  washContainer: Container;
  dropsContainer: Container;
  tractorContainer: Container;
  tractor_head: Spine;
  tractor1: Spine;
  tractor2: Spine;
  tractor3: Spine;
}

/** What pulls the wagons in and out. */
export interface TractorHead {
  /** Completes when the train stands. */
  show(onBrake: () => void): Promise<void>;
  /** Completes when it has left the screen. */
  hide(): Promise<void>;
}
