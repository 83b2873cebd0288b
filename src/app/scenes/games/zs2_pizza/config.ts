/*
 * Adapts the shared pizza game to this version: which files it loads, where toppings go, its
 * colours, and the measures for rolling, cutting and guests. The base receives `variant`, and the
 * other constants are exported separately.
 */
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import type { Particles } from '#kit/motion/particles';
import { tune } from '#kit/sound/tunes';
import { PARTICLES_FILE, SOUNDS, soundFiles } from '../pizzaBase/config.ts';
import type { Variant } from '../pizzaBase/variant.ts';

const path = 'static/img/zs2/games/pizza/';
const { picture, sheet } = filesIn(path);
const { sound } = filesIn('static/audio/zs2/games/pizza/');

/**
 * Loaded in addition to the base's sounds, and must match the key in art.ts.
 */
export const CUT_SOUND = 'pizza_cut';

const resources: ResourceManifest = {
  json: [{ key: PARTICLES_FILE, json: `${path}pizza_v3Particles.json` }],
  sprites: [picture('pizza_v3_background')],
  atlases: [filesIn('static/img/zs2/friends/').sheet('animal_parts'), sheet('game_pizza_v3'), sheet('pizza_v3_serving')],
  music: [tune('zs2', 1, SOUNDS.music)],
  sound: [...soundFiles(sound), sound(CUT_SOUND)],
};

/**
 * The topping spots are offsets around (0, 0), five for each of three rounds. They stay within
 * about 300 of the centre, and no two of the fifteen are closer than about 162, even across
 * rounds. Keep such a distance when moving one, or toppings may overlap.
 */
export const variant: Variant = {
  resources,
  prefix: 'pizza_v3_',
  doughBounce: 1.2,
  // biome-ignore format: a row for each round
  toppingSpots: [
    [-3, -300], [-283, 92], [-46, 296], [295, 21], [-82, -24],
    [154, -257], [-165, -238], [101, 12], [243, 176], [35, -140],
    [266, -139], [-253, -98], [115, 277], [-195, 228], [-40, 133],
  ],
  toppingScale: 0.8,
  toppingPlateX: -0.35,
  markLight: 0.9,
  floor: { tiles: [0xf7dfae, 0xfff2d2], joints: 0xe5c58c, edge: 0x8fb1ec },
  flash: { color: 0x11c3ff, ms: 500 },
};

/**
 * `file` is the key under which `resources` loads the particle settings.
 */
export const flour: Particles = { picture: 'pizza_v3_particle_flour', file: PARTICLES_FILE, name: 'flour' };

/** Horizontal and vertical scale of the rolling pin. */
export const PIN_SCALE = [1.8, 1.2] as const;

export const SLICES = 4;
/** `gap` is the width of the gap that each cut opens. */
export const CUT = { color: 0x942907, gap: 30, delayMs: 200, ms: 500 };

export const GUEST = { scale: 0.5, pauseMs: [1000, 5000] } as const;
