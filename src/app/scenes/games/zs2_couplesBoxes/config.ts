import type { ResourceManifest } from '../../../../engine/network/manifest';
import { PersTypes } from '../../../components/pers/zs2PersConfig';
import type { CouplesSceneData } from '../couplesBase/sceneData';
import { skeletonIn } from '../kit/files';

const PICTURES = 'static/img/zs2/games/couples/boxes/';
const SOUNDS = 'static/audio/zs2/games/couples/';

const skeleton = skeletonIn(PICTURES);

const resources: ResourceManifest = {
  atlases: [{ key: 'couples_bg', json: `${PICTURES}Matching.json`, texture: `${PICTURES}Matching.png` }],
  spine: [skeleton('KOROBKA_CONTROL'), skeleton('dance', 'Box_dance/boxes_dance'), skeleton('ZHALYUZI_CONTROL')],
  music: [{ key: 'game_music', path: 'static/audio/zs2/music/music_03.mp3' }],
  sound: [
    { key: 'cover_appear', path: `${SOUNDS}boxes/couples_cover_close.mp3` },
    { key: 'cover_disappear', path: `${SOUNDS}couples_cover_open.mp3` },
    { key: 'cover_idle', path: `${SOUNDS}couples_cover_idle.mp3` },
    { key: 'cover_idle_2', path: `${SOUNDS}boxes/idle_look_around.mp3` },
    { key: 'couples_curtains', path: `${SOUNDS}boxes/roller_shutters.mp3` },
    { key: 'tap', path: `${SOUNDS}tap.mp3` },
    { key: 'match_sound', path: `${SOUNDS}match_sound.mp3` },
  ],
};

/** The key of each names its tune and its animation. */
export const dances = [
  { key: 'Dance_1', path: 'static/audio/zs2/dances/dance_0.mp3' },
  { key: 'Dance_2', path: 'static/audio/zs2/dances/dance_1.mp3' },
  { key: 'Dance_3', path: 'static/audio/zs2/dances/dance_2.mp3' },
] as const;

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
  resources,
};
