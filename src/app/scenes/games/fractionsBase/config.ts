import type { Particles } from '#kit/motion/particles';
import { TOPPINGS } from '../cookingBase/toppings.ts';
import type { Variant } from './variant.ts';

export const SOUNDS = {
  music: 'pizza2_soundtrack',
  slide: 'pizza2_slide',
  whoosh: 'pizza2_whoosh',
  cling: 'pizza2_cling_single',
  correct: 'pizza2_correct_short',
  sauce: 'pizza2_sauce_impact',
  baking: 'pizza2_baking',
  land: 'pizza2_impact',
  cut: 'pizza2_cut',
} as const;

/** Sound files that both fractions games use, for a manifest. */
export const soundFiles = <File>(sound: (key: string, file?: string) => File): File[] => [
  ...[SOUNDS.slide, SOUNDS.whoosh, SOUNDS.cling, SOUNDS.correct].map((key) => sound(key, key.replace('pizza2_', 'pizza2_system_'))),
  ...[SOUNDS.sauce, SOUNDS.baking, SOUNDS.land, SOUNDS.cut].map((key) => sound(key)),
];

export const fractionWord = (count: number): string => `pizza2_one_${count}`;

export const FONT = { key: 'fNumbers', path: 'static/fonts/quib_round_bold.woff2' };

export const PARTICLES_FILE = 'pizza2ParticlesConfig';

export const particlesOf = ({ pictures }: Variant, name: 'smoke' | 'trail'): Particles => ({
  picture: pictures[name],
  file: PARTICLES_FILE,
  name,
});

export const SLICE_COUNT = { min: 2, max: 10 };

export const pizzaToppings = [...TOPPINGS, 'red_pepper', 'green_pepper', 'yellow_pepper', 'bacon'] as const;

export const toppingStagesCount = 3;
export const toppingsPlateAngle = [200, 90, 20] as const;

/** Positions of the nine pieces of topping on the pizza. */
// biome-ignore format: a table
export const toppingsPizzaPosition = [
  [-55, -278], [5, -124], [190, -210], [-257, -119], [-11, 41], [212, 8], [-255, 120], [198, 172], [-20, 280],
] as const;

/**
 * Distance of the pizza from the centre of the screen. The pizza is on the left to make room for the sauce tubes or the guests' plates, and on the
 * right to make room for the toppings.
 */
export const ASIDE = 200;
export const MOVE_MS = 500;
/** How the pizza is tossed while its box and the tray are exchanged. */
export const TOSS = { scale: 1.15, spinMs: 1300, delayMs: 200 };
export const BAKING = { ms: 2000, smokeMs: 1500 };

export const PIZZA_RADIUS = 408;
/** Radius of the board on which the baked pizza lies. */
export const BOARD_RADIUS = 474;
export const PLATE_RADIUS = 135;

/** A slice that is cut on both sides moves `out` pixels away from the centre. The last slice starts `lastMs` later than the one before it. */
export const CUT = { color: 0x942907, inset: 20, out: 30, delayMs: 200, ms: 500, lastMs: 800 };
/** The pale picture that a slice leaves in the box. It is smaller than the slice, so that it cannot be seen through the cuts. */
export const MARK = { scale: 0.92, alpha: 0.33 };

export const textColors = [0x5c17ff, 0x007d00, 0xe123ff, 0xe86a00] as const;
export const textAnimationDuration = 1500;
