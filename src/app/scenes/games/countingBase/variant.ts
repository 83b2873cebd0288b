import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';

/** A movement of the door, with the sounds for its start, its mechanism and its end. */
export interface DoorMove {
  animation: string;
  sounds: { start?: string; mech: string; end?: string };
}

/** Settings that differ between the counting games. */
export interface Variant {
  foods: readonly PersType[];
  resources: ResourceManifest;
  music: string;
  door: { open: DoorMove; close: DoorMove };
  /** Distance by which an empty plate slides out of sight, and the sound for it. */
  plate: { away: number; sound?: string };
  /** Scale of the number on a bib. */
  numberOnBib: number;
}

/** A guest who comes with a bib, is fed, and leaves. The promise of each action resolves when the action is over. */
export interface Guest {
  /** Position of the guest's mouth on the screen. */
  readonly mouth: Point;
  /** Position of the guest's bib on the screen. */
  readonly bib: Point;
  enter(): Promise<void>;
  /** Puts the sign with the number on the guest's bib. */
  wear(sign: Container): void;
  /** Called when the child picks up the food from a plate. `isRight` tells whether it is the requested number of characters. */
  notice(isRight: boolean): void;
  grumble(): Promise<void>;
  /** Eats and cheers. */
  eat(): Promise<void>;
  leave(): Promise<void>;
  destroy(): void;
}
