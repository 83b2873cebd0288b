/** What the number games have in common: their cast, their music, their voice and their digits. */
import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import type { HelperHandOptions } from '#components/helperHand/events';
import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { PersAnimation, PersTypes } from '#components/pers/zs3PersConfig';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { RichText } from '#engine/ui/richText';
import { CommonStyles, type StyleRecord } from '#engine/utils/commonStyles';
import { shuffled } from '#engine/utils/random';
import { sayAlone } from '../sound/voices';
import { numberKey, preloadNumbers } from './numbers';

export type KindName = keyof typeof PersTypes;

export const ONE_TO_TEN = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** What characters do while they wait to be counted. */
export const PERS_IDLE_TRACKS = [PersAnimation.Excited, PersAnimation.Surprise, PersAnimation.UnderTap, PersAnimation.Blink];

/** What shops and factories deal in: no two of them have the same shape. */
export const GROCERIES: readonly KindName[] = [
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
];

/** The colours in which the counts from 1 to 10 rise. */
export const COUNT_COLORS = [0xff11d0, 0xff9725, 0x3b721a, 0x1681ff, 0xf7fe10, 0x24ccfe, 0x02ff0b, 0x19ff9a, 0x9a15ff, 0x681874];

/** A manifest's entry for one of the three tunes. */
export const tune = (number: 1 | 2 | 3, key = 'bg_music') => ({ key, path: `static/audio/zs3/music/music_0${number}.mp3` });

/** So many different kinds of character, by lot. */
export function drawKinds(count: number, { only, except = [] }: { only?: readonly KindName[]; except?: readonly KindName[] }): PersType[] {
  const names = (only ?? (Object.keys(PersTypes) as KindName[])).filter((name) => !except.includes(name));
  return shuffled(names)
    .slice(0, count)
    .map((name) => PersTypes[name]);
}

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
  for (const [key, file] of Object.entries(relations))
    loader.addSound(key, `static/audio/shared/greater_less/${Localization.getAudioPrefix()}/${file}.mp3`);
  PersHelper.preloadMany(kinds, loader, []);
  FriendHelper.preloadMany(friends, loader);
}

/** Says the number and cuts off the one before. Completes when it is over. */
export const sayNumber = (scope: Scope, number: number): Promise<void> => sayAlone(scope, numberKey(number));

/** Plain round digits with a rim. */
export const digitStyle = (fontSize: number, fill: number | string, rim: number | string = 'white'): StyleRecord =>
  CommonStyles.Style({ weight: CommonStyles.Weight.Bold, fontSize, fill, stroke: { color: rim, width: fontSize / 14 } });

/** A number or a sign around its position; with `onTap` it takes touches. */
export function digits(text: string | number, style: StyleRecord, onTap?: () => void): RichText {
  const label = new RichText({ text: `${text}`, style, clickSound: '' });
  label.anchor.set(0.5);
  label.eventMode = onTap ? 'static' : 'none';
  if (onTap) label.on('pointerdown', onTap);
  return label;
}

/** The helper hand of a game that has stretches in which there is nothing to show. It is off until it is first activated. */
export class Hints {
  constructor(
    scope: Scope,
    show: () => void,
    private readonly options: HelperHandOptions = {},
  ) {
    scope.on('helperHand.ready', show);
    scope.own(() => this.deactivate());
  }

  /** The wait for the next hint begins. */
  activate(): void {
    Game.broadcast.publish('helperHand.activate', { scale: 0.5, ...this.options });
  }
  deactivate(): void {
    Game.broadcast.publish('helperHand.deactivate');
  }
}
