import type { Variant } from '../aquariumBase/config';
import { CART_SOUND, cast, crumbixFiles, places, sounds } from '../aquariumBase/crumbixConfig';

const { images, spine, music, sound, cartSound } = crumbixFiles('aquarium', {
  music: 'aquarium_mini_game_music_2',
  wheels: 'aquarium_food_cart_wheels_loop',
});

export const aquarium: Variant = {
  ...cast,
  places,
  resources: {
    sprites: [images.picture('aquarium_background', 'aquarium_bg'), images.picture('aquarium_glass')],
    spine,
    music,
    sound: [...sound, cartSound],
  },
  sounds: { ...sounds, cart: CART_SOUND },
  track: 0,
  cartWay: { stop: 530, out: (width) => width + 1000, outMs: 4500 },
  rewardAfter: 1,
};

/** How the mascot pushes the cart. */
export const pushing = {
  walk: 'MASCOT_DRIVE_3_HIGH_WALK_IDLE',
  stop: 'MASCOT_DRIVE_3_HIGH_STOP',
  stand: 'MASCOT_DRIVE_3_HIGH_STAND_IDLE',
  start: 'MASCOT_DRIVE_3_HIGH_START',
  /** So long after the cart has set out it begins to brake. */
  brakeMs: 750,
  /** So far, in its own units, it steps up to the handle; there it is whole on the screen when the cart stands. */
  forward: 188,
};
