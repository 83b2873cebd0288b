import { Container, Graphics, Sprite } from 'pixi.js';
import { enlarged } from './smoothed.ts';

const INK = 0x5a4458;
const RADIUS = 122;
/** The height of a plate that lies on the table, compared with its width. */
const FLAT = 0.6;
/** Size of the food on a plate. The food is less flat than the plate, so that its shape is easy to recognize. */
const FOOD = { width: 184, height: 126, flat: 0.82 };

/** Lays each food on a plate of its own. The origin is the middle of the plate. */
export function serve(foods: readonly Container[], rim: number): Container[] {
  const { texture, pivot } = dish(rim);
  return foods.map((food) => {
    const { x, y, width, height } = food.getLocalBounds();
    const size = Math.min(FOOD.width / width, FOOD.height / FOOD.flat / height);
    food.pivot.set(x + width / 2, y + height / 2);
    food.position.set(0, 0);
    food.scale.set(size, size * FOOD.flat);
    food.visible = true;
    return new Container({ children: [new Sprite({ texture, pivot, scale: { x: 0.5, y: FLAT / 2 } }), food] });
  });
}

/** Returns a picture of an empty plate, seen from above, at twice its size. */
function dish(rim: number): Sprite {
  const drawing = new Graphics();
  drawing.circle(0, 20, RADIUS + 4).fill({ color: 0x28124f, alpha: 0.25 });
  drawing.circle(0, 9, RADIUS).fill(INK);
  drawing.circle(0, 0, RADIUS).fill(rim).stroke({ width: 6, color: INK });
  return enlarged(drawing.circle(0, 0, 98).fill(0xfffdf6).stroke({ width: 4, color: INK, alpha: 0.25 }));
}
