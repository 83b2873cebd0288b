import { PersHairSlots, PersTypes } from '#components/pers/zs2PersConfig';
import { filesIn } from '#kit/files';
import type { PhotorobotConfig } from '../photorobotBase/config';

const { sheet } = filesIn('static/img/zs2/games/puzzles/');
const { sound } = filesIn('static/audio/zs2/games/puzzles/');

export const config: PhotorobotConfig = {
  cast: {
    table: Object.values(PersTypes),
    BadMiddlePerses: [
      PersTypes.Melon,
      PersTypes.RadishPink,
      PersTypes.RadishBlack,
      PersTypes.Daikon,
      PersTypes.Strawberry,
      PersTypes.MushroomBrown,
      PersTypes.IcecreamBrown,
      PersTypes.IcecreamPink,
      PersTypes.IcecreamWhite,
      PersTypes.GrapesBlue,
      PersTypes.GrapesPink,
      PersTypes.GrapesPurple,
      PersTypes.RadishRed,
      PersTypes.Peas,
      PersTypes.PlumPink,
    ],
    exceptPerses: [
      PersTypes.AppleYellow,
      PersTypes.BlackberryBlack,
      PersTypes.CabbagePurple,
      PersTypes.Chocolate,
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
      PersTypes.Potato,
      PersTypes.RadishBlack,
      PersTypes.RadishPink,
      PersTypes.Strawberry,
      PersTypes.Tomato,
    ],
    BadTopPerses: [PersTypes.Banana, PersTypes.Melon, PersTypes.Daikon, PersTypes.Peas],
    BadBottomPerses: [
      PersTypes.Banana,
      PersTypes.Broccoli,
      PersTypes.CornYellow,
      PersTypes.EggplantWhite,
      PersTypes.Melon,
      PersTypes.MushroomBrown,
      PersTypes.MushroomWhite,
      PersTypes.Daikon,
      PersTypes.Carrot,
    ],
  },
  figure: { w: 560, h: 560 },
  bodySlots: PersHairSlots,
  sounds: { swipe: 'system_whoosh', complete: 'system_correct_short', music: 'bg_music_puzzles' },
  resources: {
    atlases: [sheet('bg', 'puzzles')],
    music: [{ key: 'bg_music_puzzles', path: 'static/audio/zs2/music/music_02.mp3' }],
    sound: [sound('system_correct_short'), sound('system_whoosh')],
  },
};
