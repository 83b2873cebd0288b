import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import type { Point } from '#engine/utils/busEvents';

/** One movement of the door, and the sounds at its start, when its mechanism works, and at its end. */
export interface DoorMove {
  animation: string;
  sounds: { start?: string; mech: string; end?: string };
}

/** What tells one counting game from the other. */
export interface Variant {
  foods: readonly PersType[];
  resources: ResourceManifest;
  music: string;
  door: { open: DoorMove; close: DoorMove };
  /** How far an empty plate slides out of sight, and with what sound. */
  plate: { away: number; sound?: string };
  /** The scale of the number on a bib. */
  numberOnBib: number;
}

/** Who comes with a bib, is fed, and leaves. Each act completes when it is over. */
export interface Guest {
  /** On the screen. */
  readonly mouth: Point;
  readonly bib: Point;
  enter(): Promise<void>;
  /** Takes the sign on its bib. */
  wear(sign: Container): void;
  /** A plate has been taken. */
  notice(isRight: boolean): void;
  grumble(): Promise<void>;
  /** Eats and is glad. */
  eat(): Promise<void>;
  leave(): Promise<void>;
  destroy(): void;
}
