import type { Particles } from '#kit/motion/particles';
import type { Growth } from '../cookingBase/growth.ts';
import { TOPPINGS } from '../cookingBase/toppings.ts';
import type { Variant } from './variant.ts';

export const SOUNDS = {
  music: 'pizza_soundtrack',
  correct: 'pizza_correct_short',
  cling: 'pizza_cling_single',
  whoosh: 'pizza_whoosh',
  slide: 'pizza_slide',
  land: 'pizza_enter',
  baking: 'pizza_baking',
  uncork: 'pizza_bottle_uncork',
  rolling: 'pizza_rolling',
} as const;

/** Returns the manifest entries of the sounds that both pizza games use. */
export const soundFiles = <File>(sound: (key: string, file?: string) => File): File[] => [
  ...[SOUNDS.correct, SOUNDS.land, SOUNDS.baking, SOUNDS.uncork, SOUNDS.rolling].map((key) => sound(key)),
  ...[SOUNDS.cling, SOUNDS.whoosh, SOUNDS.slide].map((key) => sound(key, key.replace('pizza_', 'pizza_system_'))),
];

export const PARTICLES_FILE = 'pizzaParticlesConfig';

export const particlesOf = ({ prefix }: Variant, name: 'smoke' | 'trail'): Particles => ({
  picture: `${prefix}${name}_particle`,
  file: PARTICLES_FILE,
  name,
});

export const toppingNames = [...TOPPINGS, 'pepper', 'bacon'] as const;

export const TOPPING_ROUNDS = 3;

/** Colours of the sauces, in the order of the tubes. */
export const sauceColors = [0xfd5800, 0xd32439, 0x00b404] as const;

/** Positions of three, four and five toppings on their plate. */
// biome-ignore format: a table
export const plateLayouts: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [[-100, -50], [100, -50], [0, 150]],
  [[-100, -50], [100, -50], [-100, 150], [100, 150]],
  [[-100, -100], [100, -100], [-100, 100], [100, 100], [0, 300]],
];

const doughScaleKeys = [1, 1.5, 1.3, 1.7, 1.5, 1.9, 1.7, 2.1, 1.9, 2.3, 2.1, 2.4];

export const growthOf = ({ prefix }: Variant): Growth => ({
  unit: 270,
  keys: doughScaleKeys,
  pictures: [
    { from: 0, key: `${prefix}dough_0`, share: 1 },
    { from: 3, key: `${prefix}dough_1`, share: 0.58 },
    { from: 7, key: `${prefix}dough_2`, share: 0.45 },
  ],
});

/** Distance that the table moves to make room for the toppings, and how long this takes. */
export const TABLE = { shift: 200, ms: 1000 };
/** Scale of the lifted pizza, time to lift it, and time to replace the object under it. */
export const LIFT = { scale: 1.2, ms: 400, changeMs: 500 };
export const BAKING = { ms: 3000, smokeMs: 2500 };
