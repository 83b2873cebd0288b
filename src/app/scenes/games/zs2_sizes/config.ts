/*
 * Holds the data that turns the shared sizes game into this one: the files to load, and the
 * measures, names and timings in `variant`. The draft places the vehicles by the same `sizes` that
 * the scene counts to cast its pilots, so both follow from one list.
 */
import { PersTypes } from '#components/pers/zs2PersConfig';
import { Easing } from '#engine/easing';
import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import type { Variant } from '../sizesBase/variant.ts';

/**
 * With two arguments the first is the name used in the game and the second the file, as in
 * `scaleOut` for `system_slide`; with one, both are the same.
 */
const { picture, sheet, skeleton } = filesIn('static/img/zs2/games/sizes/');
const { sound } = filesIn('static/audio/zs2/games/sizes/');

const resources: ResourceManifest = {
  sprites: [picture('box'), picture('roadtile'), picture('skytile'), picture('hills')],
  atlases: [sheet('bgAtlas', 'sizes')],
  spine: [skeleton('clouds'), skeleton('windsock'), skeleton('tractor'), skeleton('heli')],
  music: [tune('zs2', 2, 'sizes_soundtrack')],
  sound: [
    sound('scaleOut', 'system_slide'),
    sound('scaleIn', 'system_single_click'),
    sound('system_correct_short'),
    sound('System_correct_long', 'system_correct_long'),
    sound('system_whoosh'),
    sound('forklift_loop'),
    sound('forklift_down'),
    sound('forklift_buzzer'),
    sound('forklift_up'),
    sound('forklift_kick'),
  ],
};

/**
 * The sizes run from big to small, and the index in this list tells which helicopter, pilot and
 * characters belong together. The names under `sounds` must be among the resources above, or there
 * is nothing to play.
 */
export const variant: Variant = {
  kinds: Object.values(PersTypes),
  resources,
  sizes: [
    { character: 186, heli: 0.7, x: -455, y: -92 },
    { character: 142, heli: 0.54, x: 45, y: -84 },
    { character: 108, heli: 0.42, x: 440, y: -72 },
  ],
  sounds: { music: 'sizes_soundtrack', rotors: 'system_whoosh', seated: 'system_correct_short' },
  heli: { seats: ['food_1', 'food_2', 'food_3'], brake: 'stop', reach: 100 },
  tractor: { stop: 400, easing: Easing.linear },
};
