/** What the two aquarium games of Crumbix have in common. */
import { PersTypes } from '#components/pers/crumbixPersConfig';
import { allBut } from '#kit/cast/kinds';
import { filesIn } from '#kit/files';
import { type Places, UNFIT } from './config';

export const kinds = allBut(PersTypes, [...UNFIT, 'LollipopBlue']);

export const places: Places = [
  [0.05, 0.52, 0.2125],
  [0.06, 0.7, 0.242],
  [0.14, 0.8, 0.2175],
  [0.2, 0.54, 0.242],
  [0.24, 0.7, 0.2175],
  [0.3, 0.8, 0.2175],
  [0.32, 0.56, 0.21],
  [0.37, 0.7, 0.2125],
  [0.42, 0.56, 0.204],
  [0.46, 0.82, 0.2175],
  [0.47, 0.67, 0.242],
  [0.56, 0.72, 0.2175],
  [0.62, 0.53, 0.2125],
  [0.64, 0.83, 0.2175],
  [0.78, 0.8, 0.242],
  [0.67, 0.65, 0.2175],
  [0.75, 0.53, 0.2175],
  [0.82, 0.65, 0.2125],
  [0.92, 0.75, 0.2125],
  [0.96, 0.55, 0.2175],
];

export const sounds = {
  music: 'aquarium_soundtrack',
  robotComes: 'aquarium_mechanism_in',
  robotWorks: 'aquarium_mechanism_close',
  robotLeaves: 'aquarium_mechanism_out',
  wheels: 'aquarium_wheelbarrow_loop',
  bag: 'aquarium_package_in',
};
export const CART_SOUND = 'aquarium_wheelbarrow_action';

/** The skeletons and sounds in a game's folders; the files of its music and its wheels have names of their own. */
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
