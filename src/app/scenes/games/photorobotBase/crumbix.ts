import { PersHairSlots, PersTypes } from '#components/pers/crumbixPersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import type { Cast, PhotorobotConfig } from './config';

const { sound } = filesIn('static/audio/crumbix/games/photorobot/');

export const cast: Cast = {
  table: Object.values(PersTypes),
  BadMiddlePerses: [PersTypes.Melon],
  exceptPerses: [
    PersTypes.AppleYellow,
    PersTypes.BlackberryBlack,
    PersTypes.CabbagePurple,
    PersTypes.Chocolate,
    PersTypes.Coconut,
    PersTypes.CornBlack,
    PersTypes.EggplantWhite,
    PersTypes.Garlic,
    PersTypes.GrapesPink,
    PersTypes.GrapesPurple,
    PersTypes.IcecreamPink,
    PersTypes.JellyPink,
    PersTypes.JellyBlue,
    PersTypes.Mafin,
    PersTypes.Melon,
    PersTypes.Mulberry,
    PersTypes.MushroomBrown,
    PersTypes.Pomegranate,
    PersTypes.Potato,
    PersTypes.RadishBlack,
    PersTypes.RadishPink,
    PersTypes.Raspberry,
    PersTypes.Strawberry,
    PersTypes.Tomato,
    PersTypes.Watermelon,
  ],
  BadTopPerses: [PersTypes.Banana, PersTypes.Chilipepper, PersTypes.Melon],
  BadBottomPerses: [
    PersTypes.Banana,
    PersTypes.Broccoli,
    PersTypes.Chilipepper,
    PersTypes.CornYellow,
    PersTypes.EggplantWhite,
    PersTypes.Melon,
    PersTypes.MushroomBrown,
    PersTypes.MushroomWhite,
  ],
};

/** A strip puzzle of the Crumbix edition, with its own pictures and the file of its music. */
export const crumbixConfig = (files: ResourceManifest, music = 'photorobot_mini_game_music_1'): PhotorobotConfig => ({
  cast,
  figure: { w: 470, h: 560 },
  bodySlots: PersHairSlots,
  sounds: { swipe: 'photorobot_swipe', complete: 'photorobot_pers_collected', music: 'photorobot_soundtrack' },
  resources: {
    ...files,
    music: [sound('photorobot_soundtrack', music)],
    sound: [sound('photorobot_swipe'), sound('photorobot_pers_collected')],
  },
});

/** A reward is asked for when so many characters are whole, and where it is to appear. */
export const REWARD = { after: 2, place: { direction: 0, rewardY: 0.9 } };
