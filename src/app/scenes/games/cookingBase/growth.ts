import type { Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';

/** How dough spreads under the rolling pin. */
export interface Growth {
  /** Distance that the pin moves from one key to the next. Beyond the last key the dough is rolled out. */
  unit: number;
  /** Scale at each key, for both axes together or for each. */
  keys: readonly (number | readonly [x: number, y: number])[];
  /** Each picture is shown from a certain key on. Its scale is multiplied by `share`, because later pictures are larger. */
  pictures: readonly { from: number; key: string; share: number }[];
}

/** Shows the dough as it looks after this distance of the pin. Returns false once it is rolled out. */
export function spreadDough(dough: Sprite, way: number, growth: Growth): boolean {
  const look = doughAfter(way, growth);
  if (!look) return false;
  dough.texture = Game.cache.getTexture(look.picture)!;
  dough.scale.copyFrom(look.scale);
  return true;
}

/** Returns how the dough looks after this total distance of the pin, or undefined once it is rolled out. */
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
