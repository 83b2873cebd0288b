/*
 * Lists the files that the space pizza game loads and the names and measures that set it apart
 * from other games built on `fractionsBase`. The draft and the picture sheets use frames with the
 * same `pizza2_` names.
 */
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { FONT, PARTICLES_FILE, SOUNDS, soundFiles } from '../fractionsBase/config.ts';
import type { Variant } from '../fractionsBase/variant.ts';

const path = 'static/img/crumbix/games/pizza2/';
const { picture, sheet } = filesIn(path);
const { sound } = filesIn('static/audio/crumbix/games/pizza2/');

/**
 * A sheet can have a key that differs from its file: `game_pizza2` is loaded as `game2_pizza`.
 */
const resources: ResourceManifest = {
  json: [{ key: PARTICLES_FILE, json: `${path}pizza2_particles.json` }],
  sprites: [picture('pizza2_background')],
  atlases: [sheet('game2_pizza', 'game_pizza2'), sheet('pizza2_serving')],
  fonts: [FONT],
  music: [sound(SOUNDS.music, 'pizza2_mini_game_music_2')],
  sound: soundFiles(sound),
};

/**
 * The guests are `pizza2_guest_0` to `pizza2_guest_4`, one for each of the five visitors that are
 * drawn.
 */
export const variant: Variant = {
  resources,
  pictures: {
    smoke: 'pizza2_smoke_particle',
    trail: 'pizza2_trail_particle',
    plate: 'pizza2_plate',
    topping: 'pizza2_topping_',
    hat: 'pizza2_hat',
  },
  guests: Array.from({ length: 5 }, (_, i) => `pizza2_guest_${i}`),
  hatY: -341,
  toppingScale: 0.95,
  toppingsPlatePosition: [
    [-15, -44],
    [84, 26],
    [-112, 28],
  ],
  pulses: true,
};
