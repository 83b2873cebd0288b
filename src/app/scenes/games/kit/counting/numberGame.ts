/** What the number games have in common: their cast and what is said in them. */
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

/** What characters do while they wait to be counted. */
export const PERS_IDLE_TRACKS = [PersAnimation.Excited, PersAnimation.Surprise, PersAnimation.UnderTap, PersAnimation.Blink];

/** What shops and factories deal in. */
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

/** So many different kinds of character, by lot. */
export const drawKinds = (count: number, { except = [] }: { except?: readonly KindName[] } = {}): PersType[] =>
  someOf(allBut(PersTypes, except), count);

/** So many groceries that a child tells apart, or as many as there are. */
export const drawGroceries = (count = GROCERIES.length): PersType[] => unlikeLooks(shuffled(GROCERIES), count);

interface Cast {
  kinds: readonly PersType[];
  friends?: readonly FriendType[];
  /** The numbers that are spoken; 1 to 10 unless given. */
  numbers?: readonly number[];
  /** Words of comparison: their files by their keys. */
  relations?: Readonly<Record<string, string>>;
}

/** Queues who appears and what is said. It follows `queueFiles`, as all of it comes from the app. */
export function preloadCast(loader: Loader, { kinds, friends = [], numbers = ONE_TO_TEN, relations = {} }: Cast): void {
  preloadNumbers(numbers, loader);
  for (const [key, file] of Object.entries(relations)) loader.addSound(key, `${wordFolder('greater_less')}${file}.mp3`);
  PersHelper.preloadMany(kinds, loader, []);
  FriendHelper.preloadMany(friends, loader);
}
