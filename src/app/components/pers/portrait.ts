import { foodRig } from '#workshop/figures/food';
import { type Portrait, portrait } from '#workshop/figures/pose';
import { foods } from './foods.ts';

/** Returns the shapes of a food character that stands on (0, 0) and is about 600 units high. */
export function foodPortrait(name: string): Portrait {
  const food = foods.find((it) => it.name === name);
  if (!food) throw new Error(`There is no food character "${name}"`);
  return portrait(foodRig(food, 'zs2'), /^(ORBIT|PUPIL|ROT|[LR]$|[LR]_Z)/, ['PERS_URA', 0.5]);
}
