import { Container, Mesh, Rectangle, Sprite, type Texture } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import type { Loader } from '#engine/network/loader';
import { Physics } from '#engine/physics/physics';
import type { Scope } from '#engine/scene';
import { releaseBaked } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils } from '#engine/utils/imageUtils';
import { vec2 } from '#engine/utils/vec2';
import { showAlive } from '#kit/cast/figures';
import { cutOut } from '#kit/cutOut';
import { type FoodKind, INSIDES, scales } from './config.ts';
import { opened } from './measures.ts';

const AIR = 6;
const OPAQUE = 128;

/**
 * A food without its face, as it looks whole and as it looks after the first cut. Both are painted into textures once, in the size and direction in
 * which the food lies on the cutting board. All its pieces and pictures use these textures. Points are relative to the centre of the opened food.
 */
export class Food {
  readonly width: number;
  readonly height: number;
  /** Convex hull of the opened food. */
  readonly outline: Point[];
  /** Corners of the textures, clockwise. */
  readonly corners: Point[];
  /** Position of the centre while the whole food, with its leaves, is centred on (0, 0). */
  readonly aside: Point;
  private readonly whole: Texture;
  private readonly opened: Texture;
  /** Centre of the opened food, in pixels of the textures. */
  private readonly middle: Point;

  constructor(
    scope: Scope,
    type: PersType,
    readonly kind: FoodKind,
  ) {
    [this.whole, this.opened] = paint(type, kind);
    for (const texture of [this.whole, this.opened]) scope.own(() => releaseBaked(texture));
    const rim = rimOf(this.opened);
    const { width, height } = boundsOf(rim);
    this.width = width;
    this.height = height;
    this.middle = middleOf(boundsOf(rim));
    this.aside = vec2.subtract(this.middle, middleOf(boundsOf(rimOf(this.whole))));
    const fromMiddle = (point: Point) => vec2.subtract(point, this.middle);
    this.outline = Physics.Vertices.hull(rim as Parameters<typeof Physics.Vertices.hull>[0]).map(fromMiddle);
    const [right, bottom] = [this.opened.width, this.opened.height];
    this.corners = [
      { x: 0, y: 0 },
      { x: right, y: 0 },
      { x: right, y: bottom },
      { x: 0, y: bottom },
    ].map(fromMiddle);
  }

  /** Whether the opened food covers this point. */
  covers(point: Point): boolean {
    const { x, y } = vec2.add(point, this.middle);
    return isOpaque(this.opened, Math.round(x), Math.round(y));
  }

  /** Returns a picture of the whole food. */
  picture(): Sprite {
    return new Sprite({ texture: this.whole, pivot: this.middle });
  }

  /** Returns a picture of the whole food, upright and of this size. */
  portrait(size: number): Sprite {
    const { width, height } = boundsOf(rimOf(this.whole));
    const pivot = vec2.subtract(this.middle, this.aside);
    return Object.assign(this.picture(), { pivot, scale: size / Math.max(width, height), angle: this.kind.shape === 'tall' ? 90 : 0 });
  }

  /** Returns the part of the opened food's picture that is inside a convex outline. */
  section(outline: readonly Point[]): Mesh {
    return this.cutFrom(this.opened, outline);
  }

  /** Returns the part of the whole food's picture that is inside a convex outline, while the food is shown at this scale. */
  peel(outline: readonly Point[], scale: number): Mesh {
    const peel = this.cutFrom(
      this.whole,
      outline.map((point) => vec2.multiply(point, 1 / scale)),
    );
    peel.scale.set(scale);
    return peel;
  }

  private cutFrom(texture: Texture, outline: readonly Point[]): Mesh {
    const { middle } = this;
    const geometry = cutOut(outline, ({ x, y }) => ({ x: (x + middle.x) / texture.width, y: (y + middle.y) / texture.height }));
    const mesh = new Mesh({ texture, geometry });
    mesh.once('destroyed', () => geometry.destroy());
    return mesh;
  }
}

/** Queues the files of a food, but not its voice, because food neither speaks nor laughs in this game. */
export function preloadFood({ name, path }: PersType, loader: Loader): void {
  const { key, textureUrl, jsonUrl, atlasUrl } = path.spine;
  loader.addPack(jsonUrl.replace('.json', '.pack'));
  loader.addSpine(key, [textureUrl], jsonUrl, atlasUrl);
  loader.addTexture(insideKey(name), `${INSIDES}${name}.png`);
}

const insideKey = (name: string): string => `inside_${name}`;

/** Paints the whole food and the opened food. */
function paint(type: PersType, { shape }: FoodKind): [whole: Texture, opened: Texture] {
  const easel = new Container();
  const food = easel.addChild(new Container());
  const pers = new Pers(type, 0, food);
  showAlive(pers, false);
  if (shape === 'tall') food.angle = -90;
  const size = easel.getLocalBounds();
  food.scale.set(Math.min(scales.food, scales.room.width / size.width, scales.room.height / size.height));
  const { x, y, width, height } = easel.getLocalBounds();
  const frame = new Rectangle(x, y, width, height).pad(AIR).ceil();
  const textures = [pers, insideOf(type)].map((shown) => {
    food.removeChildren();
    food.addChild(shown);
    const texture = ImageUtils.textureOf(ImageUtils.paint(easel, frame));
    // The texture is also shown at a small size, on the recipes and in the dishes.
    texture.source.autoGenerateMipmaps = true;
    return texture;
  });
  pers.destroy({ children: true });
  easel.destroy({ children: true });
  return textures as [Texture, Texture];
}

function insideOf({ name }: PersType): Sprite {
  const texture = Game.cache.getTexture(insideKey(name))!;
  return new Sprite({ texture, anchor: { x: 0.5, y: 1 - opened.above / opened.height }, scale: 1 / opened.scale });
}

const middleOf = ({ x, y, width, height }: Rectangle): Point => ({ x: x + width / 2, y: y + height / 2 });

function boundsOf(points: readonly Point[]): Rectangle {
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return new Rectangle(x, y, Math.max(...xs) - x, Math.max(...ys) - y);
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
