/** Parts that several layers of the phone's screen use. */
import type { Container, Sprite, SpriteOptions } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import { spriteOf } from '#kit/nodes';

/** Returns a picture that is centred on its position. */
export const picture = (key: string | number, options: Partial<SpriteOptions> = {}): Sprite => spriteOf(`${key}`, options);

/** Lets a character stand on (0, y), as large as it can be in a room of this width and height. */
export function stand(pers: Pers, place: Container, { w, h, y }: { w: number; h: number; y: number }): void {
  place.addChild(pers).position.set(0, y);
  const { width, height } = pers.getLocalBounds();
  pers.scale.set(Math.min(w / width, h / height));
}

export function empty(layer: Container): void {
  for (const child of layer.removeChildren()) child.destroy({ children: true });
}
