import { ColorMatrixFilter, Container, type Filter, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { ColorFilter } from '#engine/filters/colorFilter';
import { ImageUtils } from '#engine/utils/imageUtils';
import { fitted, type Room } from './figures.ts';

interface Shape {
  kind: PersType;
  box: Room;
}

const white = new ColorFilter(0xffffff);

const paleGrey = [0.09, 0.18, 0.03, 0, 0.7] as const;
/** Paints a character nearly white, with a trace of its face and lines, so that even a round one can be recognised by its silhouette. */
export const embossed = new ColorMatrixFilter();
embossed.matrix = [...paleGrey, ...paleGrey, ...paleGrey, 0, 0, 0, 1, 0];

/** Returns a still picture of a character that fits into `box`. The character's feet are at the picture's position. */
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

/** Returns the picture and copies of it, `count` in all. They share a texture, so they have to be destroyed together. */
export const copies = (first: Sprite, count: number): Sprite[] => [
  first,
  ...Array.from({ length: count - 1 }, () => new Sprite({ texture: first.texture, pivot: first.pivot })),
];

/** Returns the silhouette of a character. It is painted in white, or pale by `embossed`, so that its tint sets its colour. */
export const paintShadow = (shape: Shape, filter: Filter = white): Sprite => paintFigure(shape, [filter]);

export const paintShadows = (shape: Shape, count: number, filter?: Filter): Sprite[] =>
  count ? copies(paintShadow(shape, filter), count) : [];
