import type { Container } from 'pixi.js';
import type { PersColor, PersType } from '#components/pers/baseConfig';
import type { Spine } from '#engine/animations/spine';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';

/** Settings that differ between the washing games. */
export interface Variant {
  resources: ResourceManifest;
  kinds: readonly PersType[];
  excludedColors: readonly PersColor[];
  excludedKinds: readonly PersType[];
  dirt: DirtSettings;
  faucet: FaucetSettings;
  /** Where characters stand in the basket, just behind its front edge, relative to the centre of the screen. */
  places: readonly Point[];
  wagon: WagonSettings;
}

export interface DirtSettings {
  /** Maps the key of each picture with splashes of mud to the kinds of characters that use it. */
  persDirtTypes: Readonly<Record<string, readonly PersType[]>>;
  /**
   * Position and scale of the splashes for kinds that need other values than usual, by the name of the kind. The scale is multiplied by
   * `exceptionScale`.
   */
  persDirtExceptions: Readonly<Record<string, Partial<Point> & { scale?: number }>>;
  scale: number;
  exceptionScale: number;
  /** If set, kinds without an exception are reported on the console, under this name. */
  reportedBy?: string;
  /** Time for which a character has to be held in the water before its dirt begins to fade. */
  soakMs: number;
}

export interface FaucetSettings {
  /** Drops appear up to `spread` to the left and right of the source. Characters are washed up to `margin` to either side of it. */
  spread: number;
  margin: number;
  /** The y of the water in the tub, from its back edge to its front edge. */
  surface: readonly [top: number, bottom: number];
  /** Sound that plays while dirt comes off. */
  scrubbing?: string;
  /** Position of the hint's arrow, relative to the faucet. */
  arrow: Point & { angle?: number };
}

export interface WagonSettings {
  /** Distance from the middle seat down to the point near which the wagon takes clean characters. */
  targetBelow: number;
  /** Scale of a seated character, relative to its scale in the basket. */
  growth: number;
  /** Maximum height of a seated character's centre above the origin of its seat's slot. */
  raised: number;
  /** Minimum depth of a character's feet below the origin of each seat's slot. At this depth, the wagon hides the feet. */
  depths: readonly number[];
}

/** Nodes that every washing game has. */
export interface WashNodes {
  spawnPoints: Container;
  inputContainer: Container;
  washContainer: Container;
  dropsContainer: Container;
  /** Picture of the water that falls into the tub. */
  stream: Container;
  tractorContainer: Container;
  tractor_head: Spine;
  wagon1: Spine;
  wagon2: Spine;
  wagon3: Spine;
}

/** The vehicle that pulls the wagons in and out. */
export interface TractorHead {
  /** Moves the train in. Calls `onBrake` when it begins to brake, and resolves when it has stopped. */
  show(onBrake: () => void): Promise<void>;
  /** Moves the train out, and resolves when it has left the screen. */
  hide(): Promise<void>;
}
