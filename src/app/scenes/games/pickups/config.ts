import { UnderTap } from '#components/pers/baseConfig';
import { PersTypes } from '#components/pers/crumbixPersConfig';
import { shuffled } from '#engine/utils/random';
import { allBut } from '#kit/cast/kinds';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { filesIn } from '#kit/files';
import type { Bar } from '../sortingBase/config.ts';
import type { Variant } from '../sortingBase/variant.ts';
import { trucks } from './places.ts';

const { picture, skeleton } = filesIn('static/img/crumbix/games/pickups/');
const { sound } = filesIn('static/audio/crumbix/games/pickups/');

/** Kinds that can roll through the tube. The excluded kinds have shapes that do not roll well. */
export const kinds = allBut(PersTypes, ['Chilipepper', 'Carrot', 'Pear']);

export const variant: Variant = {
  chooseKinds: () => unlikeLooks(shuffled(kinds), trucks.length),
  resources: {
    sprites: [picture('bg'), picture('tube_back'), picture('tube_forward')],
    spine: [skeleton('tractor')],
    music: [sound('ZS_Mini_game_music_3', 'zs_mini_game_music_3')],
    sound: [
      sound('System_correct_short', 'system_correct_short'),
      sound('System_correct_long', 'system_correct_long'),
      sound('forklift_loop'),
      sound('scaleIn', 'system_cling_single'),
      sound('outOnTopUp', 'system_slide'),
    ],
  },
  music: 'ZS_Mini_game_music_3',
  // The middle truck stops further to the left, so that no truck hides another one.
  parking: [285, -285, 285],
  inlet: { x: -180, y: 450 },
  pastime: UnderTap,
};

export const PICTURE_SIZE = 150;

/** Range of x in which characters can be taken out of the tube, relative to the centre of the screen. */
export const WINDOW = { from: -325, to: 575 };

export const MASCOT = { floats: 'MASCOT_SEAT_UFO', scale: 0.8, fadeMs: 800 };
export const END_MS = 1000;

export const bars: readonly Bar[] = [
  [410, 570, 1200, 0],
  [450, 275, 950, 0],
  [1010, 580, 200, -6],
  [1010, 255, 200, -20],
  [1220, 520, 280, -22],
  [1200, 190, 220, -15],
  [-55, 160, 150, 72],
  [-10, 260, 100, 55],
  [-220, -80, 150, 35],
  [-125, 20, 150, 55],
  [-400, -165, 250, 17],
  [-880, -200, 700, 0],
  [-880, 100, 700, 0],
  [-500, 110, 100, 17],
  [-430, 150, 100, 45],
  [-340, 310, 300, 65],
  [-200, 510, 250, 40],
  [-100, 565, 250, 20],
  [1500, 150, 400, -2],
  [1520, 460, 400, -5],
];
