import { Container, Mesh, Rectangle, Sprite, type Texture } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import type { Loader } from '#engine/network/loader';
import { Physics } from '#engine/physics/physics';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils } from '#engine/utils/imageUtils';
import { vec2 } from '#engine/utils/vec2';
import { showAlive } from '#kit/cast/figures';
import { cutOut } from '#kit/cutOut';
import { type FoodKind, scales } from './config.ts';

const AIR = 6;
const OPAQUE = 128;

/**
 * A food without its face. It is painted into a texture once, in the size and direction in which it lies on the cutting board. All its pieces and
 * pictures use this texture. Points are relative to the food's centre.
 */
export class Food {
  readonly width: number;
  readonly height: number;
  /** Convex hull of the food. */
  readonly outline: Point[];
  /** Corners of the texture, clockwise. */
  readonly corners: Point[];
  private readonly texture: Texture;
  /** Centre of the food, in pixels of the texture. */
  private readonly middle: Point;

  constructor(
    type: PersType,
    readonly kind: FoodKind,
  ) {
    this.texture = paint(type, kind);
    const { width, height } = this.texture;
    const rim = rimOf(this.texture);
    const [xs, ys] = [rim.map(({ x }) => x), rim.map(({ y }) => y)];
    this.width = Math.max(...xs) - Math.min(...xs);
    this.height = Math.max(...ys) - Math.min(...ys);
    this.middle = { x: Math.min(...xs) + this.width / 2, y: Math.min(...ys) + this.height / 2 };
    const fromMiddle = (point: Point) => vec2.subtract(point, this.middle);
    this.outline = Physics.Vertices.hull(rim as Parameters<typeof Physics.Vertices.hull>[0]).map(fromMiddle);
    this.corners = [
      { x: 0, y: 0 },
      { x: width, y: 0 },
      { x: width, y: height },
      { x: 0, y: height },
    ].map(fromMiddle);
  }

  covers(point: Point): boolean {
    const { x, y } = vec2.add(point, this.middle);
    return isOpaque(this.texture, Math.round(x), Math.round(y));
  }

  /** Returns a picture of the whole food, upright and of this size. When the scene is destroyed, it also destroys the texture of this picture. */
  portrait(size: number): Sprite {
    const scale = size / Math.max(this.width, this.height);
    return new Sprite({ texture: this.texture, pivot: this.middle, scale, angle: this.kind.shape === 'tall' ? 90 : 0 });
  }

  /** Returns the part of the food's picture that is inside a convex outline. */
  section(outline: readonly Point[]): Mesh {
    const { texture, middle } = this;
    const geometry = cutOut(outline, ({ x, y }) => ({ x: (x + middle.x) / texture.width, y: (y + middle.y) / texture.height }));
    const mesh = new Mesh({ texture, geometry });
    mesh.once('destroyed', () => geometry.destroy());
    return mesh;
  }
}

/** Queues the files of a food, but not its voice, because food neither speaks nor laughs in this game. */
export function preloadFood({ path }: PersType, loader: Loader): void {
  const { key, textureUrl, jsonUrl, atlasUrl } = path.spine;
  loader.addPack(jsonUrl.replace('.json', '.pack'));
  loader.addSpine(key, [textureUrl], jsonUrl, atlasUrl);
}

function paint(type: PersType, { shape }: FoodKind): Texture {
  const easel = new Container();
  const pers = new Pers(type, 0, easel);
  showAlive(pers, false);
  if (shape === 'tall') pers.angle = -90;
  const whole = easel.getLocalBounds();
  pers.scale.set(Math.min(scales.food, scales.room.width / whole.width, scales.room.height / whole.height));
  const { x, y, width, height } = easel.getLocalBounds();
  const texture = ImageUtils.textureOf(ImageUtils.paint(easel, new Rectangle(x, y, width, height).pad(AIR).ceil()));
  easel.destroy({ children: true });
  // The texture is also shown at a small size, on the recipes and in the dishes.
  texture.source.autoGenerateMipmaps = true;
  return texture;
}

const isOpaque = ({ source, width, height }: Texture, x: number, y: number): boolean =>
  x >= 0 && x < width && y >= 0 && y < height && (source.resource as Uint8ClampedArray)[(y * width + x) * 4 + 3]! > OPAQUE;

/** Returns the first and the last visible pixel in every third row of the picture. */
function rimOf(texture: Texture): Point[] {
  const rim: Point[] = [];
  for (let y = 0; y < texture.height; y += 3) {
    let [left, right] = [0, texture.width - 1];
    while (left < right && !isOpaque(texture, left, y)) left++;
    while (left < right && !isOpaque(texture, right, y)) right--;
    if (left < right) rim.push({ x: left, y }, { x: right, y });
  }
  return rim;
}
