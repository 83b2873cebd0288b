import { PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { danceTune, tune } from '#kit/sound/tunes';
import type { Variant } from '../couplesBase/variant.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/couples/boxes/');
const { sound } = filesIn('static/audio/zs2/games/couples/');

const resources: ResourceManifest = {
  sprites: [picture('Back_Tile')],
  atlases: [sheet('couples_bg', 'Matching')],
  spine: [skeleton('KOROBKA_CONTROL'), skeleton('dance', 'Box_dance/boxes_dance'), skeleton('ZHALYUZI_CONTROL'), skeleton('pinwheel')],
  music: [tune('zs2', 3, 'game_music')],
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

/** Key of each dance, which is the name of its tune and of its animation. */
export const dances = [0, 1, 2].map((i) => danceTune('zs2', i, `Dance_${i + 1}`));

/** Characters that can hide in the boxes. The list leaves out kinds that are hard to tell apart in a box, or too pale to be seen there. */
// biome-ignore format: a list of names
const kinds = allBut(PersTypes, [
  'RadishBlack', 'RadishPink', 'RadishRed', 'EggplantWhite', 'JellyBlue', 'JellyPink', 'Daikon', 'GrapesBlue', 'GrapesPink',
  'GrapesPurple', 'Mulberry', 'Banana', 'Cheese', 'CornYellow', 'Chocolate', 'Zephyr', 'BlackberryPurple', 'BlackberryBlack',
]);

export const variant: Variant = {
  kinds,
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
