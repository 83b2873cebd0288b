/*
 * Sets what distinguishes this aquarium from others built on the same base: its files, the places
 * of the characters and the way of the cart.
 */
import { CART_SOUND, crumbixFiles, kinds, sounds } from '../aquariumBase/crumbixConfig.ts';
import { spread } from '../aquariumBase/spread.ts';
import type { Variant } from '../aquariumBase/variant.ts';

/**
 * Both names must match the keys in art.ts.
 */
const { images, spine, music, sound, cartSound } = crumbixFiles('aquarium', {
  music: 'aquarium_mini_game_music_2',
  wheels: 'aquarium_food_cart_wheels_loop',
});

/**
 * The cart stops at x = 430 on any screen but leaves relative to the width: 2160 gives 3160, well
 * past the right edge.
 */
export const variant: Variant = {
  kinds,
  places: spread({ rows: [0.528, 0.673, 0.818], scales: [0.235, 0.227, 0.231], wave: 0.002 }),
  resources: {
    sprites: [images.picture('aquarium_background', 'aquarium_bg'), images.picture('aquarium_glass'), images.picture('aquarium_bubble')],
    spine: [...spine, images.skeleton('aquarium_whale', 'aquarium_whale', { atlas: 'aquarium' })],
    music,
    sound: [...sound, cartSound],
  },
  sounds: { ...sounds, cart: CART_SOUND },
  track: 0,
  cartWay: { stop: () => 430, out: (width) => width + 1000, outMs: 4500 },
  rewardAfter: 1,
};

/** Time from the start of the cart until the mascot that pushes it begins to brake, in milliseconds. */
export const BRAKE_MS = 750;
