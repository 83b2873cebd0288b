import { PersAnimation, PersTypes } from '#components/pers/crumbixPersConfig';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { HARD_TO_TELL } from '../comparingBase/config.ts';
import type { Variant } from '../comparingBase/variant.ts';

const { picture, sheet, skeleton } = filesIn('static/img/crumbix/games/compare/');
const { sound } = filesIn('static/audio/crumbix/games/compare/');

const sounds = {
  wheels: 'wheelbarrow_loop',
  shelf: 'shelf_enter',
  take: 'system_cling_single',
  weight: 'weight_kick',
  upperWeight: 'weight_kick_2',
  level: ['scales_true', 'system_correct_short'],
  tooHeavy: 'weight_underload',
  tooLight: 'weight_overload',
};

export const variant: Variant = {
  foods: allBut(PersTypes, [...HARD_TO_TELL, 'EggplantPurple', 'LollipopBlue', 'LollipopPink', 'Chilipepper']),
  reactions: { level: PersAnimation.Excited, uneven: PersAnimation.Scared },
  resources: {
    sprites: [picture('compare_background', 'compare_bg')],
    atlases: [sheet('game_compare')],
    spine: ['libra', 'wheelbarrow', 'weight', 'gears'].map((name) =>
      skeleton(`compare_${name}`, `compare_${name}`, { atlas: 'compare_anim' }),
    ),
    music: [sound('compare_soundtrack', 'compare_mini_game_music_2')],
    sound: [
      sound(sounds.wheels, 'food_cart_wheels_loop_2'),
      sound(sounds.upperWeight, 'weight_kick_1'),
      ...[sounds.shelf, sounds.take, sounds.weight, ...sounds.level, sounds.tooHeavy, sounds.tooLight].map((key) => sound(key)),
    ],
  },
  music: 'compare_soundtrack',
  sounds,
  weight: 'compare_weight',
  shelfHidden: 700,
};

/**
 * `stop` is the x at which the trolley stops, as a fraction of the screen's width, and `least` the smallest x in pixels. With the mascot behind it,
 * it needs more room on its left, and stops in front of the robot. `beyond` is how far it drives past the right edge when it leaves, in pixels.
 */
export const trolleyWay = { stop: 0.16, least: 272, stopWithMascot: 0.4, beyond: 1200, leaveMs: 4000, animation: 'wheelbarrow_idle' };

/** Time from the start of a round until the mascot stops the trolley. */
export const BRAKE_MS = 2000;

/** Speed of the helper hand, in milliseconds per pixel. */
export const HINT_MS_PER_UNIT = 2.5;
