import type { Particles } from '#kit/motion/particles';
import type { Pair, Variant } from './variant.ts';

export const cookiesNumber = 8;

export const cookieShapes = ['semicircle', 'rectangle', 'star', 'triangle', 'square', 'heart', 'romb', 'oval', 'circle'] as const;
export const cookieColors = ['blue', 'red', 'yellow', 'green', 'orange', 'purple'] as const;
/** Tints of `cookieColors`, in the same order. */
export const colors = [0x4593f8, 0xf04a50, 0xffd23c, 0x62cc4c, 0xff9a32, 0x9c62e6] as const;

export const SOUNDS = {
  land: 'dough_enter',
  drawer: 'box_open',
  rolling: 'rolling_pin',
  slide: 'system_slide',
  appear: 'system_correct_short',
  tap: 'choise_tap',
  drop: 'system_drop',
  cling: 'system_cling_single',
  baking: 'pizza_baking',
} as const;

/** Returns the manifest entries for the sounds that all three cookie games share. */
export const soundFiles = <File>(sound: (key: string, file?: string) => File): File[] =>
  Object.values(SOUNDS).map((key) => sound(key, key === SOUNDS.land ? 'pizza_enter' : key));

export const particlesOf = ({ prefix, particles }: Variant, name: 'flour' | 'smokeBig' | 'smokeSmall'): Particles => ({
  picture: prefix + (name === 'flour' ? 'particle_flour' : 'smoke_particle'),
  file: particles,
  name,
});

/** The y of the table's front edge. The table hides the closed drawer, which is above this line. */
export const TABLE_EDGE = 756;
/** The y of the closed drawer. Here, its front and its handle are completely under the table. */
export const CLOSED_DRAWER = TABLE_EDGE - 36;
export const HINT_MS = 1500;
/** Offset of the helper hand from the centre of a cutter or cookie. It keeps the hand from covering the shape. */
export const HOLD = { x: 24, y: 44 };
/** Delay from one cookie to the next when all of them do the same thing, in milliseconds. */
export const WAVE_MS = 100;
export const BAKED_SCALE = 1.05;

/** Distances in pixels at which a carried thing snaps to its goal: a cutter to an outline, a tube to a cookie, and a cookie to a guest. */
export const REACH = { cutter: 50, tube: 130, guest: 100 };

/**
 * How a tube squeezes out a drop. `nozzle` is the position of its nozzle, relative to the centre of the cookie. `drop` is the path of the drop,
 * relative to the nozzle. The tube is stretched and compressed to each of the `scales`, one after the other.
 */
export interface Squeeze {
  nozzle: Pair;
  drop: readonly [from: Pair, to: Pair];
  scales: readonly (readonly [x: number, y: number, ms: number])[];
}

/** Distances from a tube's nozzle, which is its left end, to the tube's centre and to the picture on its body. */
export const TUBE = { middle: 128, badge: 143 };

export const ROLL_OUT = 'TESTO_RASKATKA';
