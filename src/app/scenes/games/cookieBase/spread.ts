import type { Sprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { act } from '#kit/motion/act';
import { type Growth, spreadDough } from '../cookingBase/growth.ts';
import { ROLL_OUT } from './config.ts';
import type { Bakery } from './draft.ts';

/** How dough answers the pin. It gives what is called with the way of each move, and tells when it is rolled out. */
export type Spread = (bakery: Bakery, onRolledOut: () => void) => (way: number) => void;

/** A skeleton spreads at its own pace, and waits at each of its pauses for the pin to move again. */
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

/** A picture grows with the pin's way, be it up or down. */
export const byWay =
  (growth: Growth): Spread =>
  ({ nodes }, onRolledOut) => {
    let rolled = 0;
    return (way) => {
      rolled += Math.abs(way);
      if (!spreadDough(nodes.dough as Sprite, rolled, growth)) onRolledOut();
    };
  };
