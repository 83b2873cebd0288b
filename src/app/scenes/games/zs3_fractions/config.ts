/*
 * Holds the data that turns the shared fractions game into the pizza game. entry.ts hands
 * `variant` to `FractionsBase`, draft.ts builds tubes and boards from the tints and positions, and
 * pictures.ts draws the guests from `FRIENDS`.
 */
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { FONT, PARTICLES_FILE, SOUNDS, soundFiles } from '../fractionsBase/config.ts';
import type { Variant } from '../fractionsBase/variant.ts';

const path = 'static/img/zs3/games/fractions/';
const { picture, sheet } = filesIn(path);

/** The animals who eat the pizza, in the order in which they come. */
export const FRIENDS = ['cat', 'panda', 'monkey', 'raccoon', 'lion', 'dog', 'tiger'] as const;

/**
 * The file names repeat the keys in art.ts, such as `pizza2_particles` and `Fractions_Atlas`. A
 * file renamed there has to be renamed here too.
 */
const resources: ResourceManifest = {
  sprites: [picture('Back_Tile', 'back_tile')],
  atlases: [sheet('bg', 'Fractions_Atlas'), sheet('fractions_serving')],
  json: [{ key: PARTICLES_FILE, json: `${path}pizza2_particles.json` }],
  fonts: [FONT],
  music: [tune('zs3', 3, SOUNDS.music)],
  sound: soundFiles(filesIn('static/audio/zs3/games/fractions/').sound),
};

/**
 * `guests` is derived from `FRIENDS`, so `cat` becomes `fractions_cat`. pictures.ts maps the same
 * array to its drawings, which keeps names and drawings in the same order.
 */
export const variant: Variant = {
  resources,
  pictures: {
    smoke: 'fractions_smoke_particle',
    trail: 'pizza2_trail_particle',
    plate: 'pizza_SmollPlate',
    topping: 'pizza_topping_',
    hat: 'fractions_hat',
  },
  guests: FRIENDS.map((name) => `fractions_${name}`),
  hatY: -301,
  toppingScale: 0.7,
  toppingsPlatePosition: [
    [-10, -60],
    [100, 0],
    [-50, 60],
  ],
  pulses: false,
};

/**
 * The index is the number of the tube, so this order must match the badges and sauces in
 * pictures.ts: tomato, cheese, then basil or pesto.
 */
export const TUBE_TINTS = [0xf2584f, 0xffc02e, 0x58b84c] as const;

export const BOARDS_X = -55;
/**
 * draft.ts names the boards by index, `plate_0` to `plate_2`, from top to bottom and 310 apart.
 */
export const BOARDS = [
  { y: -320, tint: 0xff9c8f },
  { y: -10, tint: 0xffcf5c },
  { y: 300, tint: 0x8cc6f5 },
] as const;
