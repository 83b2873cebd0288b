import {
  BufferImageSource,
  type Container,
  type Rectangle,
  type RenderGroup,
  Sprite,
  Texture,
  UPDATE_BLEND,
  UPDATE_COLOR,
  UPDATE_VISIBLE,
  updateRenderGroupTransform,
  updateRenderGroupTransforms,
} from 'pixi.js';
import { advanceSkeletons } from '../animations/skeletonView.ts';
import { Game } from '../game/index.ts';
import { keepBaked } from './bakedTextures.ts';
import { keepPixels } from './keptPixels.ts';
import { withoutOuterMasks } from './outerMasks.ts';

/** The opaque span of one pixel row: its width and what is free beside it. */
export interface RowSpan {
  width: number;
  left: number;
  right: number;
}

/** Four bytes for each pixel, with the colours multiplied by their alpha. */
export interface Painted {
  pixels: Uint8ClampedArray;
  width: number;
  height: number;
}

/** Edges fainter than this do not count as part of the picture. */
const OPAQUE = 200;

/** Draws the object as it looks now, without its own position, scale and rotation, and without what clips it from outside. */
function draw(target: Container, frame?: Rectangle, textureSourceOptions = {}): Texture {
  advanceSkeletons(target, Game.time.frameTime / 1000);
  const { isRenderGroup } = target;
  if (!isRenderGroup) standAlone(target);
  const texture = withoutOuterMasks(target, () =>
    Game.renderer.renderer.generateTexture({ target, frame, resolution: 1, textureSourceOptions }),
  );
  // Drawing made it a render group; its parts would go on reporting to that group when somebody else has got it.
  if (!isRenderGroup) target.renderGroup?.removeChildren(target.children);
  target.isRenderGroup = isRenderGroup;
  putBack(target);
  return texture;
}

/** Place and colour of a sprite's own picture count from its group, and it is one now. The renderer has kept the first matrix for good. */
function standAlone(target: Container): void {
  target.isRenderGroup = true;
  target.groupTransform = target.relativeGroupTransform.identity();
  target.groupColorAlpha = 0xffffffff;
}

/** To be drawn, it was taken off the screen with all its parts. A touch may look for them before the next frame. */
function putBack(target: Container): void {
  const { parentRenderGroup } = target;
  if (target.renderGroup) placeGroup(target.renderGroup);
  else if (parentRenderGroup) {
    target._updateFlags = UPDATE_COLOR | UPDATE_BLEND | UPDATE_VISIBLE;
    updateRenderGroupTransforms(parentRenderGroup);
    parentRenderGroup.renderGroupChildren.forEach(placeGroup);
  }
}

/** Only where the group is: what has changed in it is for the next frame, which looks first whether its pictures still fit together. */
function placeGroup(group: RenderGroup): void {
  updateRenderGroupTransform(group);
  group.renderGroupChildren.forEach(placeGroup);
}

function paint(target: Container, frame?: Rectangle): Painted {
  const texture = draw(target, frame);
  const painted = { pixels: Game.renderer.getPixels(texture), width: texture.width, height: texture.height };
  texture.destroy(true);
  return painted;
}

/** The picture keeps its pixels: a graphics card that is reset forgets what was drawn on it, and gets them again. */
function textureOf({ pixels, width, height }: Painted): Texture {
  const source = new BufferImageSource({ resource: pixels, width, height, format: 'rgba8unorm', alphaMode: 'premultiplied-alpha' });
  return keepBaked(new Texture({ source }));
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

const spansOf = ({ pixels, width, height }: Painted): RowSpan[] =>
  Array.from({ length: height }, (_, y) => spanOf(pixels.subarray(y * width * 4, (y + 1) * width * 4)));

/** Pictures of display objects. Whatever the app paints for itself is baked here, and belongs to whoever asked for it. */
export const ImageUtils = {
  /** For who works on the pixels: those of an object, the spans of their rows, and a baked picture of them. */
  paint,
  spansOf,
  textureOf,

  /** A sprite that shows the object as it looks now, all of it or a region. With `shrinks` it is fit to be shown much smaller. */
  bakeTextureToSprite(object: Container, region?: Rectangle, { shrinks = false } = {}): Sprite {
    const texture = keepBaked(draw(object, region, { autoGenerateMipmaps: shrinks }));
    void keepPixels(texture);
    return new Sprite(texture);
  },

  /** The same without its pixels, and so empty once the graphics card is reset: for what is soon gone, or is then taken anew. */
  snapshot: (object: Container, region?: Rectangle): Sprite => new Sprite(keepBaked(draw(object, region))),

  /** How wide the object is in every row of its picture, from the top. */
  pixelWidthsArray: (object: Container): RowSpan[] => spansOf(paint(object)),

  /** To see which row is meant: adds the object's picture with that row in white, and tells the widths of all. */
  markRow(object: Container, row: number, parent: Container = object.parent ?? object): number[] {
    const painted = paint(object);
    const { pixels, width, height } = painted;
    const widths = spansOf(painted).map((span) => span.width);
    pixels.fill(255, row * width * 4, (row + 1) * width * 4);
    parent.addChild(new Sprite({ texture: textureOf(painted), x: -width / 2, y: -height }));
    return widths;
  },
};
