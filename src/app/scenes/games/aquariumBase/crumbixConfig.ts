/** Settings and files that both aquarium games of Crumbix use. */
import { PersTypes } from '#components/pers/crumbixPersConfig';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { UNFIT } from './config.ts';

export const kinds = allBut(PersTypes, [...UNFIT, 'LollipopBlue']);

export const sounds = {
  music: 'aquarium_soundtrack',
  robotComes: 'aquarium_mechanism_in',
  robotWorks: 'aquarium_mechanism_close',
  robotLeaves: 'aquarium_mechanism_out',
  wheels: 'aquarium_wheelbarrow_loop',
  bag: 'aquarium_package_in',
};
export const CART_SOUND = 'aquarium_wheelbarrow_action';

/** Returns the skeletons and sounds in a game's folders. The files of the music and of the wheels have different names in each game. */
export function crumbixFiles(folder: string, files: { music: string; wheels: string }) {
  const images = filesIn(`static/img/crumbix/games/${folder}/`);
  const { sound } = filesIn(`static/audio/crumbix/games/${folder}/`);
  return {
    images,
    spine: ['aquarium_wheelbarrow', 'aquarium_robot'].map((key) => images.skeleton(key, key, { atlas: 'aquarium' })),
    music: [sound(sounds.music, files.music)],
    sound: [
      ...[sounds.robotComes, sounds.robotWorks, sounds.robotLeaves, sounds.bag].map((key) => sound(key)),
      sound(sounds.wheels, files.wheels),
    ],
    cartSound: sound(CART_SOUND, 'aquarium_food_cart_action'),
  };
}
