/*
 * Sets up the shared aquarium game for Christmas: the files to load, the points where the baubles
 * hang and the way of the sleigh. `entry.ts` hands `variant` to the base class and builds the
 * snowfall from `snow`.
 */
import { crumbixFiles, kinds, sounds } from '../aquariumBase/crumbixConfig.ts';
import { spread } from '../aquariumBase/spread.ts';
import type { Variant } from '../aquariumBase/variant.ts';
import { BAUBLE } from './baubleSize.ts';

const { images, spine, music, sound } = crumbixFiles('aquarium_christmas', { music: 'christmas_aquarium_bg_music', wheels: 'sleigh_go' });

export const snow = { flakes: ['Snowflake_1', 'Snowflake_2'], config: 'christmasParticlesConfig' };

/**
 * With one scale and no wave, the places lie exactly on the strings, all with the scale 0.26. On
 * usual screens `Bauble` multiplies this by 3, which gives 0.78.
 */
export const variant: Variant = {
  kinds,
  places: spread({ rows: BAUBLE.strings, scales: [0.26] }),
  resources: {
    sprites: [images.picture('aquarium_background', 'aquarium_bg')],
    atlases: [images.sheet('christmas_aquarium')],
    spine: [...spine, images.skeleton('snowman', 'aquarium_snowman', { atlas: 'aquarium' })],
    json: [{ key: snow.config, path: 'static/img/crumbix/games/christmas/christmasParticlesConfig.json' }],
    music,
    sound,
  },
  sounds,
  // Track 0 is used by the lights of the sleigh, which must keep blinking during all other animations.
  track: 1,
  cartWay: { stop: (width) => width / 2, out: () => -1000, outMs: 2000 },
  restsWhenAllFound: true,
  rewardAfter: 1,
};
