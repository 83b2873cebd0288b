import { PersTypes } from '#components/pers/crumbixPersConfig';
import { Easing } from '#engine/easing';
import { filesIn } from '#kit/files';
import type { Variant } from '../sizesBase/variant.ts';

const { picture, sheet, skeleton } = filesIn('static/img/crumbix/games/helicopters/');
const { sound } = filesIn('static/audio/crumbix/games/helicopters/');

export const variant: Variant = {
  kinds: Object.values(PersTypes),
  resources: {
    sprites: [picture('bg'), picture('sky')],
    atlases: [sheet('box')],
    spine: [skeleton('clouds'), skeleton('heli'), skeleton('tractor')],
    music: [sound('ZS_Mini_game_music_3', 'zs_mini_game_music_3')],
    sound: [
      ...['buzzer', 'up', 'loop', 'kick', 'down'].map((what) => sound(`forklift_${what}`)),
      sound('helicopter_loop'),
      sound('System_correct_short', 'system_correct_short'),
      sound('System_correct_long', 'system_correct_long'),
      sound('scaleIn', 'system_single_click'),
      sound('scaleOut', 'system_slide'),
    ],
  },
  sizes: [
    { character: 216, heli: 0.92, x: -450, y: -222 },
    { character: 165, heli: 0.71, x: 80, y: -190 },
    { character: 122, heli: 0.53, x: 500, y: -180 },
  ],
  sounds: { music: 'ZS_Mini_game_music_3', rotors: 'helicopter_loop', seated: 'System_correct_short' },
  heli: { seats: ['food1', 'food2', 'food3'], reach: 200 },
  tractor: { stop: 500, easing: Easing.outCubic },
};

export const BLINKS = { animations: ['eyeClose', 'eyeClose2', 'eyeClose3'], track: 3, minMs: 4000, maxMs: 6000 };
export const FIDGETS = { afterMs: 1500, everyMs: 500 };
/**
 * A carried character grows by the factor `grow`. It shrinks again in `seatMs` when it boards. If the child drops it elsewhere, it flies back to its
 * place, which takes `msPerUnit` milliseconds per pixel.
 */
export const CARRY = { grow: 1.2, growMs: 150, seatMs: 300, msPerUnit: 0.5 };
/** Scale of the background on usual and on very wide screens, without and with an advertising banner. */
export const BACKDROP = { usual: 1, wide: 1.1, banner: { usual: 1.2, wide: 1.4 } };
export const MASCOT = { x: 20, y: -15, scale: 0.35, drives: 'MASCOT_DRIVE_1_BLINK' };
