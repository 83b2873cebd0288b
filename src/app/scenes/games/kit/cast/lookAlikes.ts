/** Chooses kinds that a child can tell apart: they do not look similar, and they have different names. */

import { PersColor, type PersType } from '#components/pers/baseConfig';
import { homonyms } from '#components/pers/homonyms';

const lists = (rows: readonly string[]) => rows.map((row) => row.split(' '));

/** Foods with similar silhouettes: round ones, heaps, berries, drops, long ones, cones, caps, balls on a stick, and blocks. */
const SAME_OUTLINE = lists([
  'apple bellpepper blackberry blueberry cabbage coconut egg lemon mafin melon orange plum pomegranate potato pumpkin radish strawberry tomato walnut watermelon zephyr',
  'cabbage cauliflower egg pumpkin watermelon zephyr',
  'blackberry coconut grapes mulberry raspberry strawberry',
  'egg eggplant fig garlic jelly onion pear peas walnut',
  'corn cucumber eggplant melon mulberry peas plum',
  'carrot chilipepper daikon icecream',
  'icecream mulberry',
  'broccoli lollipop mafin mushroom',
  'lollipop radish',
  'chocolate yogurt',
]);

/** Kinds that look similar even in colour, when they are as small as a thumbnail and lie on their side. */
const SAME_LOOK = lists([
  'apple_red pomegranate radish_red strawberry tomato',
  'bellpepper onion orange pumpkin',
  'apple_yellow lemon melon pear',
  'apple_green cabbage_green',
  'cucumber peas',
  'blueberry grapes_blue plum_blue',
  'blackberry_purple grapes_purple',
  'blackberry_black corn_black mulberry radish_black',
  'plum_pink radish_pink radish_red',
  'grapes_pink raspberry',
  'raspberry strawberry',
  'coconut potato walnut',
  'icecream_brown mafin',
  'egg eggplant_white garlic',
  'daikon eggplant_white',
]);

const { BLACK, BLUE, ORANGE, PINK, PURPLE, RED, YELLOW } = PersColor;
/** Pairs of colours that are close to each other. */
const CLOSE_COLORS: readonly (readonly PersColor[])[] = [
  [RED, PINK],
  [PINK, PURPLE],
  [PURPLE, BLUE],
  [PURPLE, BLACK],
  [ORANGE, YELLOW],
];

const SAME_NAME = lists(homonyms);

type AreAlike = (a: PersType, b: PersType) => boolean;

const isListed = (rows: readonly string[][], a: string, b: string) => rows.some((row) => row.includes(a) && row.includes(b));
const familyOf = ({ name }: PersType) => name.split('_')[0]!;

const haveSameName: AreAlike = ({ path: { audio: a } }, { path: { audio: b } }) => a.name === b.name || isListed(SAME_NAME, a.name, b.name);
const haveSameLook: AreAlike = (a, b) => isListed(SAME_LOOK, a.name, b.name);
const haveCloseColors: AreAlike = ({ color: a }, { color: b }) =>
  a === b || CLOSE_COLORS.some((pair) => pair.includes(a) && pair.includes(b));
const haveSameOutline: AreAlike = (a, b) => isListed(SAME_OUTLINE, familyOf(a), familyOf(b));

function firstUnlike(kinds: readonly PersType[], count: number, areAlike: AreAlike): PersType[] {
  const chosen: PersType[] = [];
  for (const kind of kinds)
    if (chosen.length < count && !chosen.some((other) => haveSameName(kind, other) || areAlike(kind, other))) chosen.push(kind);
  return chosen;
}

/** Returns the first `count` kinds that a child can tell apart at a glance. */
export const unlikeLooks = (kinds: readonly PersType[], count: number): PersType[] => firstUnlike(kinds, count, haveSameLook);

/** Returns the first `count` kinds that a child can tell apart by their outlines, whatever their colours. */
export const unlikeOutlines = (kinds: readonly PersType[], count: number): PersType[] => firstUnlike(kinds, count, haveSameOutline);

/** Returns the first `count` kinds that a child can tell apart even while they are partly hidden or tumble: they also differ in their colours. */
export const unlikeColors = (kinds: readonly PersType[], count: number): PersType[] =>
  firstUnlike(kinds, count, (a, b) => haveCloseColors(a, b) || haveSameLook(a, b));
