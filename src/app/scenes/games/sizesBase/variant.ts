import type { PersType } from '#components/pers/baseConfig';
import type { EasingFunction } from '#engine/easing';
import type { ResourceManifest } from '#engine/network/manifest';

/**
 * Size of a character and its helicopter. `character` is the largest width and height of the character, and `heli` is the scale of the helicopter.
 * The helicopter's position is relative to the centre of the screen.
 */
export interface Size {
  character: number;
  heli: number;
  x: number;
  y: number;
}

/** Settings that differ between the helicopter games. */
export interface Variant {
  kinds: readonly PersType[];
  resources: ResourceManifest;
  /** Sizes of the characters and their helicopters: big, medium and small. */
  sizes: readonly Size[];
  sounds: Record<'music' | 'rotors' | 'seated', string>;
  heli: {
    seats: readonly string[];
    /** Animation of braking, if the vehicle has one. */
    brake?: string;
    /** Distance from its helicopter at which a carried character gets in, in pixels. */
    reach: number;
  };
  /** The x at which the forklift stops, relative to the centre of the screen, and the easing of its drive. */
  tractor: { stop: number; easing: EasingFunction };
}
