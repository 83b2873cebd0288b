import { PersHairSlots, PersTypes } from '#components/pers/crumbixPersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { named } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { NO_BOTTOM_DECOYS, NO_DECOYS } from './config.ts';
import type { Cast, Variant } from './variant.ts';

const { sheet } = filesIn('static/img/crumbix/games/photorobot/');
const { sound } = filesIn('static/audio/crumbix/games/photorobot/');

export const cast: Cast = {
  table: Object.values(PersTypes),
  BadMiddlePerses: named(PersTypes, ['Melon']),
  exceptPerses: named(PersTypes, [...NO_DECOYS, 'Coconut', 'Pomegranate', 'Raspberry', 'Watermelon']),
  BadTopPerses: named(PersTypes, ['Banana', 'Chilipepper', 'Melon']),
  BadBottomPerses: named(PersTypes, [...NO_BOTTOM_DECOYS, 'Chilipepper']),
};

/** Returns the settings for a strip puzzle of Crumbix, one of three sets of games. `files` and `music` are the puzzle's own files. */
export const crumbixVariant = (files: ResourceManifest, music = 'photorobot_mini_game_music_1'): Variant => ({
  cast,
  figure: { w: 470, h: 560 },
  board: 410,
  stand: 'StripStand',
  bodySlots: PersHairSlots,
  sounds: { swipe: 'photorobot_swipe', complete: 'photorobot_pers_collected', music: 'photorobot_soundtrack' },
  resources: {
    ...files,
    atlases: [sheet('strips'), ...(files.atlases ?? [])],
    music: [sound('photorobot_soundtrack', music)],
    sound: [sound('photorobot_swipe'), sound('photorobot_pers_collected')],
  },
});

/** Number of complete characters after which the child is offered a reward, and the reward's y as a fraction of the screen's height. */
export const REWARD = { after: 2, y: 0.9 };
