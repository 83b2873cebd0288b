import type { Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';

/** How dough spreads under the pin. */
export interface Growth {
  /** The pin's way from one key to the next. Beyond the last key the dough is rolled out. */
  unit: number;
  /** Its scale at each key, for both axes or for each. */
  keys: readonly (number | readonly [x: number, y: number])[];
  /** From which key on each picture is shown; a larger one takes only a share of the scale. */
  pictures: readonly { from: number; key: string; share: number }[];
}

/** Gives the dough its look for that way of the pin, and tells whether it is still being rolled. */
export function spreadDough(dough: Sprite, way: number, growth: Growth): boolean {
  const look = doughAfter(way, growth);
  if (!look) return false;
  dough.texture = Game.cache.getTexture(look.picture)!;
  dough.scale.copyFrom(look.scale);
  return true;
}

/** What the dough looks like when the pin has gone that far in all; nothing once it is rolled out. */
export function doughAfter(way: number, { unit, keys, pictures }: Growth): { picture: string; scale: Point } | undefined {
  const rolled = way / unit;
  if (rolled > keys.length - 1) return undefined;
  const step = Math.min(Math.floor(rolled), keys.length - 2);
  const { key, share } = pictures.findLast(({ from }) => from <= rolled)!;
  const along = (axis: 0 | 1) => {
    const [from, to] = [keys[step]!, keys[step + 1]!].map((scale) => (typeof scale === 'number' ? scale : scale[axis])) as [number, number];
    return (from + (to - from) * (rolled - step)) * share;
  };
  return { picture: key, scale: { x: along(0), y: along(1) } };
}
