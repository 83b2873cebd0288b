import { type Container, type Rectangle, Sprite, type Texture } from 'pixi.js';
import { advanceSkeletons } from '../animations/skeletonView';
import { Game } from '../game';
import { keepBaked, releaseBaked } from './bakedTextures';

/** The opaque span of one pixel row: its width and what is free beside it. */
export interface RowSpan {
  width: number;
  left: number;
  right: number;
}

/** Edges fainter than this do not count as part of the picture. */
const OPAQUE = 200;

/** Draws the object as it looks now, without its own position, scale and rotation. Whoever asks owns the picture. */
function bake(target: Container, frame?: Rectangle): Texture {
  advanceSkeletons(target, Game.time.frameTime / 1000);
  const { isRenderGroup } = target;
  const texture = Game.renderer.renderer.generateTexture({
    target,
    frame,
    resolution: 1,
    textureSourceOptions: { scaleMode: 'linear' },
  });
  target.isRenderGroup = isRenderGroup;
  return keepBaked(texture);
}

function spanOf(row: Uint8Array | Uint8ClampedArray): RowSpan {
  const width = row.length / 4;
  const isOpaque = (x: number): boolean => row[x * 4 + 3]! > OPAQUE;
  let left = 0;
  while (left < width && !isOpaque(left)) left++;
  if (left === width) return { width: 0, left: 0, right: 0 };
  let last = width - 1;
  while (!isOpaque(last)) last--;
  return { width: last - left + 1, left, right: width - 1 - last };
}

/** Pictures of display objects. */
export const ImageUtils = {
  /** A sprite that shows the object as it looks now, all of it or a region. */
  bakeTextureToSprite: (object: Container, region?: Rectangle): Sprite => new Sprite(bake(object, region)),

  /** How wide the object is in every row of its picture, from the top. */
  pixelWidthsArray(object: Container): RowSpan[] {
    const texture = bake(object);
    const pixels = Game.renderer.getPixels(texture);
    const bytesPerRow = texture.width * 4;
    const rows = Array.from({ length: texture.height }, (_, y) => spanOf(pixels.subarray(y * bytesPerRow, (y + 1) * bytesPerRow)));
    releaseBaked(texture);
    return rows;
  },
};
