/** Parts that several layers of the phone's screen use. */
import { type Container, Graphics, type Sprite, type SpriteOptions } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import { spriteOf } from '#kit/nodes';

/** Returns a picture that is centred on its position. */
export const picture = (key: string | number, options: Partial<SpriteOptions> = {}): Sprite => spriteOf(`${key}`, options);

/** Returns the pale circle behind a character. */
export const disc = (y: number, radius: number): Graphics =>
  new Graphics().circle(0, y, radius).fill(0xf2f2f2).stroke({ width: 8, color: 0xaaaaaa, alpha: 0.5 });

export function stand(pers: Pers, place: Container, { scale, y }: { scale: number; y: number }): void {
  place.addChild(pers).position.set(0, y);
  pers.scale.set(scale);
}

export function empty(layer: Container): void {
  for (const child of layer.removeChildren()) child.destroy({ children: true });
}
