import type { PersType } from '#components/pers/baseConfig';

/** Foods whose shadows a child takes for one another: balls, heaps, berries, drops, long ones, cones, caps, balls on a stick, blocks. */
const ALIKE = [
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

/** Whatever its colour. */
const foodOf = ({ name }: Pick<PersType, 'name'>): string => name.split('_')[0]!;

const areAlike = (a: string, b: string): boolean => a === b || ALIKE.some((foods) => foods.includes(a) && foods.includes(b));

/** The first so many of the kinds that are told apart at a glance by their outlines alone. */
export function unlikeOutlines<Kind extends Pick<PersType, 'name'>>(kinds: readonly Kind[], count: number): Kind[] {
  const chosen: Kind[] = [];
  for (const kind of kinds) {
    if (chosen.length < count && !chosen.some((other) => areAlike(foodOf(kind), foodOf(other)))) chosen.push(kind);
  }
  return chosen;
}
