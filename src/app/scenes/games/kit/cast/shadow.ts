import { Container, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { ColorFilter } from '#engine/filters/colorFilter';
import { ImageUtils } from '#engine/utils/imageUtils';
import { fitted, type Room } from './figures';

interface Shape {
  kind: PersType;
  box: Room;
}

const white = new ColorFilter(0xffffff);

/** The shape of a character of that size, standing on its position. It is painted once, in white, so that its tint is its colour. */
export function paintShadow({ kind, box }: Shape): Sprite {
  const figure = fitted(kind, box, { isWatchful: false });
  figure.filters = [white];
  const frame = new Container({ children: [figure] });
  const shadow = ImageUtils.bakeTextureToSprite(frame);
  const { minX, minY } = frame.getLocalBounds();
  shadow.pivot.set(-minX, -minY);
  figure.destroy();
  frame.destroy();
  return shadow;
}

/** So many of one shape. They share one picture, and so have to end together. */
export function paintShadows(shape: Shape, count: number): Sprite[] {
  if (!count) return [];
  const first = paintShadow(shape);
  return [first, ...Array.from({ length: count - 1 }, () => new Sprite({ texture: first.texture, pivot: first.pivot }))];
}
