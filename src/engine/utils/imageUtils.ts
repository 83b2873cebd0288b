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

/** The opaque part of a pixel row: its width, and the number of pixels to its left and right. */
export interface RowSpan {
  width: number;
  left: number;
  right: number;
}

/** RGBA pixels with premultiplied alpha. */
export interface Painted {
  pixels: Uint8ClampedArray;
  width: number;
  height: number;
}

/** Pixels with a greater alpha than this count as opaque. */
const OPAQUE = 200;

/** Renders the object as it looks now, but without its own position, scale and rotation. Only masks inside the object clip it. */
function draw(target: Container, frame?: Rectangle, textureSourceOptions = {}): Texture {
  advanceSkeletons(target, Game.time.frameTime / 1000);
  const { isRenderGroup } = target;
  if (!isRenderGroup) standAlone(target);
  const texture = withoutOuterMasks(target, () =>
    Game.renderer.renderer.generateTexture({ target, frame, resolution: 1, textureSourceOptions }),
  );
  // Rendering has made the object a render group. Its children must leave this group, because the renderer will reuse the group for other objects.
  if (!isRenderGroup) target.renderGroup?.removeChildren(target.children);
  target.isRenderGroup = isRenderGroup;
  putBack(target);
  return texture;
}

/**
 * Makes the object a render group with a neutral transform and colour. The matrix is reset and not replaced, because the renderer
 * keeps a reference to it.
 */
function standAlone(target: Container): void {
  target.isRenderGroup = true;
  target.groupTransform = target.relativeGroupTransform.identity();
  target.groupColorAlpha = 0xffffffff;
}

/** Restores transforms and visibility, which rendering has changed. Pointer events may need them before the next frame. */
function putBack(target: Container): void {
  const { parentRenderGroup } = target;
  if (target.renderGroup) placeGroup(target.renderGroup);
  else if (parentRenderGroup) {
    target._updateFlags = UPDATE_COLOR | UPDATE_BLEND | UPDATE_VISIBLE;
    updateRenderGroupTransforms(parentRenderGroup);
    parentRenderGroup.renderGroupChildren.forEach(placeGroup);
  }
}

/** Updates only the transforms. All other changes wait for the next frame, in which the renderer first checks whether it can reuse its batches. */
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

/** Creates a texture that keeps its pixels, so that it can be restored after a reset of the graphics card. */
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

/** Creates textures from display objects. The caller owns them and must release them. */
export const ImageUtils = {
  /**
   * Functions for work with pixels: `paint` returns the pixels of an object, `spansOf` returns the opaque part of each row, and `textureOf` creates a
   * texture from pixels.
   */
  paint,
  spansOf,
  textureOf,

  /**
   * Returns a sprite that shows the object, or a region of it, as it looks now. Set `shrinks` if the sprite will be scaled down a lot. It then gets
   * mipmaps, so that it looks smooth.
   */
  bakeTextureToSprite(object: Container, region?: Rectangle, { shrinks = false } = {}): Sprite {
    const texture = keepBaked(draw(object, region, { autoGenerateMipmaps: shrinks }));
    void keepPixels(texture);
    return new Sprite(texture);
  },

  /** Returns a sprite like `bakeTextureToSprite`, but it becomes empty when the graphics card is reset. For pictures that are shown only briefly. */
  snapshot: (object: Container, region?: Rectangle): Sprite => new Sprite(keepBaked(draw(object, region))),

  /** Returns the opaque part of each pixel row of the object, from top to bottom. */
  pixelWidthsArray: (object: Container): RowSpan[] => spansOf(paint(object)),

  /** For debugging: adds a picture of the object with this row in white, and returns the widths of all rows. */
  markRow(object: Container, row: number, parent: Container = object.parent ?? object): number[] {
    const painted = paint(object);
    const { pixels, width, height } = painted;
    const widths = spansOf(painted).map((span) => span.width);
    pixels.fill(255, row * width * 4, (row + 1) * width * 4);
    parent.addChild(new Sprite({ texture: textureOf(painted), x: -width / 2, y: -height }));
    return widths;
  },
};
