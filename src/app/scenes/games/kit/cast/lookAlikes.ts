/** Where a child has to tell characters apart, those that it takes for one another do not come together. */

import type { PersType } from '#components/pers/baseConfig';

type Named = Pick<PersType, 'name'>;

/** Foods whose shadows a child takes for one another: balls, heaps, berries, drops, long ones, cones, caps, balls on a stick, blocks. */
const SAME_OUTLINE = [
  'apple bellpepper blackberry blueberry cabbage coconut egg lemon mafin melon orange plum pomegranate potato pumpkin radish strawberry tomato walnut watermelon',
  'cabbage cauliflower egg pumpkin watermelon zephyr',
  'blackberry coconut grapes mulberry raspberry strawberry',
  'egg eggplant fig garlic jelly onion pear peas walnut',
  'corn cucumber eggplant melon mulberry peas plum',
  'carrot chilipepper daikon icecream',
  'broccoli lollipop mafin mushroom',
  'lollipop radish',
  'chocolate yogurt',
].map((foods) => foods.split(' '));

/** Kinds that it takes for one another even in their colours. */
const SAME_LOOK = ['apple_red pomegranate tomato', 'apple_yellow melon', 'blackberry_black mulberry', 'onion orange'].map((kinds) =>
  kinds.split(' '),
);

function firstUnlike<Kind>(kinds: readonly Kind[], count: number, rows: readonly string[][], nameOf: (kind: Kind) => string): Kind[] {
  const areAlike = (a: string, b: string) => a === b || rows.some((row) => row.includes(a) && row.includes(b));
  const chosen: Kind[] = [];
  for (const kind of kinds) if (chosen.length < count && !chosen.some((other) => areAlike(nameOf(kind), nameOf(other)))) chosen.push(kind);
  return chosen;
}

/** The first so many of the kinds that are told apart at a glance. */
export const unlikeLooks = <Kind extends Named>(kinds: readonly Kind[], count: number): Kind[] =>
  firstUnlike(kinds, count, SAME_LOOK, ({ name }) => name);

/** The same by their outlines alone, whatever their colours. */
export const unlikeOutlines = <Kind extends Named>(kinds: readonly Kind[], count: number): Kind[] =>
  firstUnlike(kinds, count, SAME_OUTLINE, ({ name }) => name.split('_')[0]!);
