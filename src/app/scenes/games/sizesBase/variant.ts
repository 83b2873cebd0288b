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
