/** Characters and words that the number games have in common. */
import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { PersAnimation, PersTypes } from '#components/pers/zs3PersConfig';
import type { Loader } from '#engine/network/loader';
import { shuffled, someOf } from '#engine/utils/random';
import { allBut, named } from '../cast/kinds.ts';
import { unlikeLooks } from '../cast/lookAlikes.ts';
import { wordFolder } from '../sound/voices.ts';
import { preloadNumbers } from './numbers.ts';

export type KindName = keyof typeof PersTypes;

export const ONE_TO_TEN = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** Animations that characters play while they wait to be counted. */
export const PERS_IDLE_TRACKS = [PersAnimation.Excited, PersAnimation.Surprise, PersAnimation.UnderTap, PersAnimation.Blink];

/** Food characters for the games in which food is bought in a shop or packed in a factory. */
export const GROCERIES = named(PersTypes, [
  'Watermelon',
  'Melon',
  'GrapesPurple',
  'Banana',
  'AppleGreen',
  'Pear',
  'Fig',
  'PlumBlue',
  'Strawberry',
  'Blueberry',
  'BlackberryBlack',
  'Mulberry',
  'CornYellow',
  'Peas',
  'Walnut',
  'MushroomBrown',
  'CabbageGreen',
  'Cucumber',
  'Tomato',
  'Bellpepper',
  'Onion',
  'Carrot',
  'Potato',
  'RadishPink',
  'EggplantWhite',
  'Broccoli',
  'JellyPink',
  'Lollipop',
  'Cheese',
  'IcecreamBrown',
  'Zephyr',
  'Chocolate',
  'Mafin',
]);

/** Returns `count` different random kinds of characters. */
export const drawKinds = (count: number, { except = [] }: { except?: readonly KindName[] } = {}): PersType[] =>
  someOf(allBut(PersTypes, except), count);

/** Returns `count` random groceries that a child can tell apart, or fewer if there are not enough. */
export const drawGroceries = (count = GROCERIES.length): PersType[] => unlikeLooks(shuffled(GROCERIES), count);

interface Cast {
  kinds: readonly PersType[];
  friends?: readonly FriendType[];
  /** Numbers that are spoken. The default is 1 to 10. */
  numbers?: readonly number[];
  /** File names of the spoken comparisons, such as "more" and "less", by their sound keys. */
  relations?: Readonly<Record<string, string>>;
}

/**
 * Queues the files of characters and words. They are loaded from the app, even if the game itself has been downloaded. Therefore call this after
 * `queueFiles`, which sets the loader's base URL back to the app.
 */
export function preloadCast(loader: Loader, { kinds, friends = [], numbers = ONE_TO_TEN, relations = {} }: Cast): void {
  preloadNumbers(numbers, loader);
  for (const [key, file] of Object.entries(relations)) loader.addSound(key, `${wordFolder('greater_less')}${file}.mp3`);
  PersHelper.preloadMany(kinds, loader, []);
  FriendHelper.preloadMany(friends, loader);
}
