/*
 * Gathers the files, sounds and measures of this aquarium into the one variant object that the
 * scene class hands to its shared base.
 */
import { PersTypes } from '#components/pers/zs2PersConfig';
import type { ResourceManifest } from '#engine/network/manifest';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { UNFIT } from '../aquariumBase/config.ts';
import { spread } from '../aquariumBase/spread.ts';
import type { Variant } from '../aquariumBase/variant.ts';

const { sheet, skeleton } = filesIn('static/img/zs2/games/aquarium/');
const { sound } = filesIn('static/audio/zs2/games/aquarium/zs2_aquarium_');

/**
 * Each key is written once here and used twice: to register a file in resources, and inside the
 * variant. The file may have another name, as the wheels' key is bound to food_cart_wheels_loop.
 */
const sounds = {
  music: 'zs2_aquarium_soundtrack',
  robotComes: 'zs2_aquarium_mechanism_in',
  robotWorks: 'zs2_aquarium_mechanism_close',
  robotLeaves: 'zs2_aquarium_mechanism_out',
  wheels: 'zs2_aquarium_wheelbarrow_loop',
  cart: 'zs2_aquarium_wheelbarrow_action',
  bag: 'zs2_aquarium_package_in',
};

const resources: ResourceManifest = {
  spine: [skeleton('air_bubbles'), skeleton('aquarium_wheelbarrow'), skeleton('aquarium_robot')],
  atlases: [sheet('Find_And_Tap', 'find_and_tap')],
  music: [tune('zs2', 1, sounds.music)],
  sound: [
    sound(sounds.robotComes, 'mechanism_in'),
    sound(sounds.robotWorks, 'mechanism_close'),
    sound(sounds.robotLeaves, 'mechanism_out'),
    sound(sounds.wheels, 'food_cart_wheels_loop'),
    sound(sounds.cart, 'food_cart_action'),
    sound(sounds.bag, 'package_in'),
  ],
};

/**
 * Rows and scales are lists of three that belong together. The way out depends on the screen: a
 * width of 1600 gives 1600 + 400 = 2000.
 */
export const variant: Variant = {
  kinds: allBut(PersTypes, UNFIT),
  places: spread({ rows: [0.514, 0.66, 0.806], scales: [0.235, 0.227, 0.231], wave: 0.002 }),
  resources,
  sounds,
  track: 0,
  cartWay: { stop: () => 430, out: (width) => width + 400, outMs: 2000 },
  vibrationMs: 100,
};
