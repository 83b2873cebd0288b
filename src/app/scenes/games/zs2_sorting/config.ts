import { PersAnimation, PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { someOf } from '#engine/utils/random';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { type Bar, LEVEL_BARS, type Variant } from '../sortingBase/config';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/sorting/');
const { sound } = filesIn('static/audio/zs2/games/sorting/');

const resources: ResourceManifest = {
  sprites: [picture('tube_back'), picture('tube_forward', 'tube_front')],
  atlases: [sheet('bg')],
  spine: [skeleton('tractor', 'gruzovik_control')],
  music: [tune('zs2', 3, 'sorting_soundtrack')],
  sound: [
    sound('System_correct_short', 'system_correct_short'),
    sound('System_correct_long', 'system_correct_long'),
    sound('Car_move', 'car_move'),
    sound('Car_stop', 'car_stop'),
    sound('Car_wait', 'car_wait'),
    sound('outOnTopUp', 'system_slide'),
    sound('scaleIn', 'system_cling_single'),
  ],
};

/** The others do not roll well. */
const kinds = allBut(PersTypes, ['Carrot', 'Pear', 'Daikon']);

export const variant: Variant = {
  chooseKinds: () => someOf(kinds, trucks.length),
  resources,
  music: 'sorting_soundtrack',
  inlet: { x: -410, y: 245 },
  pastime: PersAnimation.Blink,
};

export const trucks = [
  { y: -170, skin: 'Blue' },
  { y: 10, skin: 'Green' },
  { y: 190, skin: 'Orange' },
];
export const PICTURE_SIZE = 105;

export const bars: readonly Bar[] = [
  ...LEVEL_BARS,
  [-150, 180, 150, 40],
  [-70, 260, 100, 55],
  [-300, -120, 350, 55],
  [-210, 80, 150, 75],
  [-600, -360, 400, 25],
  [-1110, -405, 700, 0],
  [-1110, -105, 700, 0],
  [-720, -40, 150, 35],
  [-615, 100, 200, 65],
  [-500, 310, 300, 55],
  [-310, 500, 250, 30],
  [-100, 565, 250, 10],
  [1500, 100, 400, -25],
  [1520, 410, 400, -15],
];
