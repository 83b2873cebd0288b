import type { PersType } from '#components/pers/baseConfig';
import type { EasingFunction } from '#engine/easing';
import type { ResourceManifest } from '#engine/network/manifest';

/** Into what square a character fits, and its helicopter: how large it is, and where it waits, seen from the screen's middle. */
export interface Size {
  character: number;
  heli: number;
  x: number;
  y: number;
}

/** What tells one helicopter game from the other. */
export interface Variant {
  kinds: readonly PersType[];
  resources: ResourceManifest;
  /** Big, middle and small. */
  sizes: readonly Size[];
  sounds: Record<'music' | 'rotors' | 'seated', string>;
  heli: {
    seats: readonly string[];
    /** The animation with which it comes to a halt, if it has one. */
    brake?: string;
    /** How near a character's eyes have to come for it to take the character over. */
    reach: number;
  };
  /** Where the forklift stops, seen from the screen's middle, and how it gets there. */
  tractor: { stop: number; easing: EasingFunction };
}

export const BOXES = 3;
export const PLACES_IN_BOX = [-150, 0, 150].map((x) => ({ x, y: -30 }));

/** Helicopters set out so far right of the screen's middle, one after the other, and leave to `out`. */
export const FLIGHT = { from: [1475, 2000, 2525], gapMs: 300, ms: 2000, out: -2000, silenceMs: 3000 };
/** The forklift sets out so far beyond the screen's right edge, backs away by `back`, and leaves to `out`. */
export const DRIVE = { from: 1000, inMs: 2000, fadeMs: 250, jumpMs: 300, back: 400, backMs: 500, out: -1000, outMs: 3000 };
export const HINT_MS = 1800;
