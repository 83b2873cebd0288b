import type { Particles } from '#kit/motion/particles';
import type { Pair, Variant } from './variant.ts';

export const cookiesNumber = 8;

export const cookieShapes = ['semicircle', 'rectangle', 'star', 'triangle', 'square', 'heart', 'romb', 'oval', 'circle'] as const;
export const cookieColors = ['blue', 'red', 'yellow', 'green', 'orange', 'purple'] as const;
/** In the same order. */
export const colors = [0x2b78ff, 0xff422e, 0xffce00, 0x51ff00, 0xff8c00, 0x8c2aea] as const;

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

/** The sounds of all three games, for a manifest. */
export const soundFiles = <File>(sound: (key: string, file?: string) => File): File[] =>
  Object.values(SOUNDS).map((key) => sound(key, key === SOUNDS.land ? 'pizza_enter' : key));

export const particlesOf = ({ prefix, particles }: Variant, name: 'flour' | 'smokeBig' | 'smokeSmall'): Particles => ({
  picture: prefix + (name === 'flour' ? 'particle_flour' : 'smoke_particle'),
  file: particles,
  name,
});

/** Down to here the table hides the drawer. */
export const TABLE_EDGE = 756;
export const HINT_MS = 1500;
/** There the hand holds a cutter or a cookie, and leaves in sight what that shows. */
export const HOLD = { x: 24, y: 44 };
/** Each cookie does a thing so much later than the one before. */
export const WAVE_MS = 100;
export const BAKED_SCALE = 1.05;

/** So near a cutter comes to its outline, a tube to its cookie and a cookie to its guest before it leaves the finger. */
export const REACH = { cutter: 50, tube: 130, guest: 100 };

/** How a tube gives a drop: where its nozzle is then, from the cookie's middle, from where to where the drop moves, and the tube's scales. */
export interface Squeeze {
  nozzle: Pair;
  drop: readonly [from: Pair, to: Pair];
  scales: readonly (readonly [x: number, y: number, ms: number])[];
}

/** A tube lies with its nozzle at the left; `middle` and `badge` are counted from there. */
export const TUBE = { middle: 128, badge: 143 };

export const ROLL_OUT = 'TESTO_RASKATKA';
