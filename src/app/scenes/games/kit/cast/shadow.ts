import { Container, type Filter, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { ColorFilter } from '#engine/filters/colorFilter';
import { ImageUtils } from '#engine/utils/imageUtils';
import { fitted, type Room } from './figures.ts';

interface Shape {
  kind: PersType;
  box: Room;
}

const white = new ColorFilter(0xffffff);

/** A still picture of a character of that size, standing on its position. */
function paintFigure({ kind, box }: Shape, filters: Filter[] = []): Sprite {
  const figure = fitted(kind, box, { isWatchful: false });
  figure.filters = filters;
  const frame = new Container({ children: [figure] });
  const picture = ImageUtils.bakeTextureToSprite(frame);
  const { minX, minY } = frame.getLocalBounds();
  picture.pivot.set(-minX, -minY);
  figure.destroy();
  frame.destroy();
  return picture;
}

/** Only the character's shape. It is painted once, in white, so that its tint is its colour. */
export const paintShadow = (shape: Shape): Sprite => paintFigure(shape, [white]);

/** The picture and more of its kind, so many together. They share what was painted, and so have to end together. */
export const copies = (first: Sprite, count: number): Sprite[] => [
  first,
  ...Array.from({ length: count - 1 }, () => new Sprite({ texture: first.texture, pivot: first.pivot })),
];

export const paintShadows = (shape: Shape, count: number): Sprite[] => (count ? copies(paintShadow(shape), count) : []);
