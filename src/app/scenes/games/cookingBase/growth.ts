import type { Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';

/** How dough spreads under the rolling pin. */
export interface Growth {
  /** Distance in pixels that the pin has to move from one of the `keys` to the next. At the last one, the dough is rolled out. */
  unit: number;
  /** Scales of the dough, each as one number for both axes or as one number for each axis. */
  keys: readonly (number | readonly [x: number, y: number])[];
  /**
   * Pictures of the dough. Each replaces the previous one when the dough reaches the key with the index `from`. The scale of the dough is multiplied
   * by `share`, because later pictures are larger.
   */
  pictures: readonly { from: number; key: string; share: number }[];
}

/** Changes the dough's picture and scale after the pin has moved this far in total. Returns false once the dough is rolled out. */
export function spreadDough(dough: Sprite, way: number, growth: Growth): boolean {
  const look = doughAfter(way, growth);
  if (!look) return false;
  dough.texture = Game.cache.getTexture(look.picture)!;
  dough.scale.copyFrom(look.scale);
  return true;
}

/** Returns how the dough looks after the pin has moved this far in total, or undefined once the dough is rolled out. */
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
