import type { Sprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { act } from '#kit/motion/act';
import { type Growth, spreadDough } from '../cookingBase/growth.ts';
import { ROLL_OUT } from './config.ts';
import type { Bakery } from './draft.ts';

/** How dough reacts to the rolling pin. Returns a function that is called with the distance of each move. */
export type Spread = (bakery: Bakery, onRolledOut: () => void) => (way: number) => void;

/** For dough that is an animated skeleton. Its animation pauses at each "pause" event until the pin moves again. */
export const inSteps: Spread = ({ scope, nodes }, onRolledOut) => {
  const dough = nodes.dough as Spine;
  let hasBegun = false;
  scope.listen(dough, 'pause', () => dough.pause());
  return () => {
    if (hasBegun) dough.resume();
    else void act(scope, dough, ROLL_OUT).then(onRolledOut);
    hasBegun = true;
  };
};

/** For dough that is a picture. The farther the pin has moved in total, up or down, the larger the dough is. */
export const byWay =
  (growth: Growth): Spread =>
  ({ nodes }, onRolledOut) => {
    let rolled = 0;
    return (way) => {
      rolled += Math.abs(way);
      if (!spreadDough(nodes.dough as Sprite, rolled, growth)) onRolledOut();
    };
  };
