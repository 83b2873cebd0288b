import { type Container, Graphics, type Sprite } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { smoothed } from './smoothed.ts';

interface Bite {
  /** The deepest point of the bite. */
  at: Point;
  /** Radius of the mark of one tooth. */
  tooth: number;
  /** Direction of the bite, in degrees clockwise. By default, it comes from above. */
  angle?: number;
}

/** Returns a picture of the food with a bite taken out of it. */
export function bitten(food: Container, { at, tooth, angle = 0 }: Bite): Sprite {
  const bite = food.addChild(new Graphics({ blendMode: 'erase', position: at, angle }));
  bite.rect(-2 * tooth, -4 * tooth, 4 * tooth, 3 * tooth).fill('white');
  for (const side of [-1, 0, 1]) bite.circle(1.15 * side * tooth, -tooth * (side ? 1.3 : 1), tooth).fill('white');
  const picture = smoothed(food);
  bite.destroy();
  return picture;
}
