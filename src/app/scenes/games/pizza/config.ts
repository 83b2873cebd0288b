import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { PARTICLES_FILE, SOUNDS, soundFiles } from '../pizzaBase/config.ts';
import type { Variant } from '../pizzaBase/variant.ts';

const path = 'static/img/crumbix/games/pizza/';
const { picture, sheet } = filesIn(path);
const { sound } = filesIn('static/audio/crumbix/games/pizza/');

/** Settings of the babies who eat the pizza. Both y values are relative to the centre of the screen. */
export const GUEST = { scale: 1.05, hiddenY: 1500, y: 743, pauseMs: [0, 1000], sound: 'system_slide' } as const;

const resources: ResourceManifest = {
  json: [{ key: PARTICLES_FILE, json: `${path}pizza_particles.json` }],
  sprites: [picture('pizza_background')],
  atlases: [sheet('game_pizza'), sheet('pizza_serving')],
  music: [sound(SOUNDS.music, 'pizza_mini_game_music_2')],
  sound: [...soundFiles(sound), sound(GUEST.sound)],
};

export const variant: Variant = {
  resources,
  prefix: 'pizza_',
  doughBounce: 1.4,
  // biome-ignore format: a row for each round
  toppingSpots: [
    [1, -305], [-290, 95], [-44, 302], [296, 26], [-81, -18],
    [160, -260], [-165, -238], [101, 12], [246, 181], [34, -145],
    [264, -134], [-253, -98], [118, 281], [-193, 236], [-38, 139],
  ],
  toppingScale: 1,
  toppingPlateX: -0.335,
  markLight: 0.9,
  floor: { tiles: [0xf6d9c4, 0xfdeee0], joints: 0xe3bda4, edge: 0xd99a5b },
  flash: { color: 0x0000ff, ms: 600 },
};

/**
 * The child cuts the pizza by tracing a line. The cut is complete when more than the fraction `enough` of the line has been traced, including its
 * right end. A groove is then visible for `grooveMs`, and the halves move apart.
 */
export const CUT = { color: 0x000000, enough: 0.8, grooveMs: 500, apart: 20, ms: 500 };

/** Lines that are drawn on top of each other to look like a groove. The first is the rim, and the last is the bottom. */
export const GROOVE = [
  { width: 14, color: 0x776d64, alpha: 0.9 },
  { width: 10, color: 0xaaa6a3, alpha: 0.9 },
  { width: 8, color: 0xd0cfcf, alpha: 0.8 },
  { width: 6, color: 0xe6e7e4, alpha: 0.8 },
  { width: 4, color: 0xfdfdfc, alpha: 0.8 },
] as const;
