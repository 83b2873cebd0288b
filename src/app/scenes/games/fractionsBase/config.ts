import type { Point } from '#engine/utils/busEvents';
import type { Particles } from '#kit/motion/particles';
import { TOPPINGS } from '../cookingBase/toppings.ts';
import type { Variant } from './variant.ts';

/** Who holds out the plates, and where. */
export interface Serving {
  /** Pictures that lie under a plate, taken in turn, with its middle at `anchor`. What lies over its rim ends in "_thumb". */
  hands: readonly string[];
  anchor: Point;
  /** Where the pizza goes, and how everything shrinks, to make room for so many. */
  tableFor(count: number): { pizzaX: number; scale: number };
  layPlates(count: number, width: number, height: number): PlateWay[];
}

export interface PlateWay {
  /** From the screen's middle, before everything shrinks. */
  start: Point;
  rest: Point;
  exit: Point;
  handAngle: number;
  /** The direction of the first edge of a slice on it, and where its tip lies. */
  piece: { angle: number; pos: Point };
}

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

/** The sounds of both games, for a manifest. */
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

/** One for each piece of a play. */
// biome-ignore format: a table
export const toppingsPizzaPosition = [
  [-50, -283], [-10, -150], [190, -210], [-280, -130], [-10, 26], [210, 30], [-255, 120], [200, 150], [-20, 280],
] as const;

/** The pizza stands so far beside the screen's middle to make room: for tubes and few plates at its right, for toppings at its left. */
export const ASIDE = 200;
export const MOVE_MS = 500;
/** The pizza is tossed while box and tray are changed. */
export const TOSS = { scale: 1.15, spinMs: 1300, delayMs: 200 };
export const BAKING = { ms: 2000, smokeMs: 1500 };

export const PIZZA_RADIUS = 408;
export const PLATE_RADIUS = 135;

/** A slice that is cut on both sides moves out; the last one `lastMs` after the one before it. */
export const CUT = { color: 0x942907, inset: 20, out: 30, delayMs: 200, ms: 500, lastMs: 800 };
/** What a slice leaves in the box: it keeps `inset` from the slice's edges, and so does not show in the cuts. */
export const MARKING = { radius: 412, inset: 18, color: 0xfbe6bd };

export const textColors = [0x5c17ff, 0x007d00, 0xe123ff, 0xe86a00] as const;
export const textAnimationDuration = 1500;
