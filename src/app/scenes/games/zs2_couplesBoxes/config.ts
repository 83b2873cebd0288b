import { PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import type { CouplesSceneData } from '../couplesBase/sceneData';

const { sheet, skeleton } = filesIn('static/img/zs2/games/couples/boxes/');
const { sound } = filesIn('static/audio/zs2/games/couples/');
const { sound: dance } = filesIn('static/audio/zs2/dances/');

const resources: ResourceManifest = {
  atlases: [sheet('couples_bg', 'Matching')],
  spine: [skeleton('KOROBKA_CONTROL'), skeleton('dance', 'Box_dance/boxes_dance'), skeleton('ZHALYUZI_CONTROL')],
  music: [{ key: 'game_music', path: 'static/audio/zs2/music/music_03.mp3' }],
  sound: [
    sound('cover_appear', 'boxes/couples_cover_close'),
    sound('cover_disappear', 'couples_cover_open'),
    sound('cover_idle', 'couples_cover_idle'),
    sound('cover_idle_2', 'boxes/idle_look_around'),
    sound('couples_curtains', 'boxes/roller_shutters'),
    sound('tap'),
    sound('match_sound'),
  ],
};

/** The key of each names its tune and its animation. */
export const dances = [dance('Dance_1', 'dance_0'), dance('Dance_2', 'dance_1'), dance('Dance_3', 'dance_2')];

/** Too much like others in a box, or too light for it. */
const unfit = [
  PersTypes.RadishBlack,
  PersTypes.RadishPink,
  PersTypes.RadishRed,
  PersTypes.EggplantWhite,
  PersTypes.JellyBlue,
  PersTypes.JellyPink,
  PersTypes.Daikon,
  PersTypes.GrapesBlue,
  PersTypes.GrapesPink,
  PersTypes.GrapesPurple,
  PersTypes.Mulberry,
  PersTypes.Banana,
  PersTypes.Cheese,
  PersTypes.CornYellow,
  PersTypes.Chocolate,
  PersTypes.Zephyr,
  PersTypes.BlackberryPurple,
  PersTypes.BlackberryBlack,
];

export const boxes: CouplesSceneData = {
  filter: { except: { type: unfit }, shuffle: true, count: 4, unique: true },
  coverItemTracks: {
    In: { left: 'cover_in_left', right: 'cover_in_right' },
    Out: { left: 'cover_out_left', right: 'cover_out_right' },
    Hide: { left: 'cover_idle_open', right: 'cover_idle_open' },
    IdleOpen: 'cover_idle_open',
    Idle: ['cover_idle_0', 'cover_idle_1', 'cover_idle_4', 'cover_idle_3'],
  },
  curtainTrack: 'ZHALYUZI2',
  resources,
};
