import { PersAnimation, PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { shuffled } from '#engine/utils/random';
import { allBut } from '#kit/cast/kinds';
import { unlikeOutlines } from '#kit/cast/lookAlikes';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import type { Variant } from '../sortingBase/variant.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/sorting/');
const { sound } = filesIn('static/audio/zs2/games/sorting/');

const resources: ResourceManifest = {
  sprites: [...['tube_back', 'Sky_Tile', 'Road_Tile', 'Lawn_Tile'].map((key) => picture(key)), picture('tube_forward', 'tube_front')],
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

/** Kinds that can roll through the tube. The excluded kinds have shapes that do not roll well. */
export const kinds = allBut(PersTypes, ['Carrot', 'Pear', 'Daikon']);

export const variant: Variant = {
  chooseKinds: () => unlikeOutlines(shuffled(kinds), trucks.length),
  resources,
  music: 'sorting_soundtrack',
  // The middle truck stops further to the left, so that no truck hides another one.
  parking: [305, -345, 305],
  inlet: { x: -410, y: 330 },
  pastime: PersAnimation.Blink,
};

/** The trucks, from back to front. `y` is the lower edge of their wheels, relative to the centre of the screen. */
export const trucks = [
  { y: -128, skin: 'Blue' },
  { y: 42, skin: 'Green' },
  { y: 206, skin: 'Orange' },
];
export const PICTURE_SIZE = 142;
/** Size of the characters in the tube. */
export const ROLLER_SIZE = 212;
