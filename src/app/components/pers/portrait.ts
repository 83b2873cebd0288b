import { foodRig } from '../../../../tools/assets/food.ts';
import type { Shape } from '../../../../tools/assets/paint.ts';
import { posed } from '../../../../tools/assets/pose.ts';
import { foods } from './foods.ts';

/** A food character as a plain drawing, standing on (0, 0): at rest, or at a moment of its acting. */
export function foodPortrait(name: string, animation?: string, time?: number): Shape[] {
  const food = foods.find((it) => it.name === name);
  if (!food) throw new Error(`no food character ${name}`);
  return posed(foodRig(food, 'zs2'), animation, time);
}
