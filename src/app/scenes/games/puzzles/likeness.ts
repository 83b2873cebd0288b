import { Container, Rectangle, Sprite, type Texture } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { releaseBaked } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils, type Painted, type RowSpan } from '#engine/utils/imageUtils';
import { showAlive } from '#kit/cast/figures';
import { CARRIED, PIECE_SHADOW, TOUCH_MARGIN } from './config.ts';
import type { Part } from './cuts.ts';
import { paintPart } from './pieceLooks.ts';

/** Resolution of the pieces' textures, in pixels per unit. It is as high as the scale of a carried piece, so that the piece stays sharp. */
const DENSITY = CARRIED.scale;

/** Returns the bounding box of an object's visible pixels, with a small margin, in the object's own coordinates. */
function filledBy(object: Container): Rectangle {
  const { minX, minY } = object.getLocalBounds();
  const rows = ImageUtils.pixelWidthsArray(object).flatMap((row, y) => (row.width ? [{ ...row, y }] : []));
  const left = Math.min(...rows.map((row) => row.left));
  const right = Math.max(...rows.map((row) => row.left + row.width));
  return new Rectangle(minX + left, minY + rows[0]!.y, right - left, rows.at(-1)!.y + 1 - rows[0]!.y).pad(2);
}

/** A still picture of a character without its face and limbs, from which all its pieces are cut. Points are relative to the centre of the picture. */
export class Likeness {
  readonly width: number;
  readonly height: number;
  /** Centre of the picture, relative to the character's position. */
  readonly middle: Point;
  private readonly whole: Painted;
  private readonly rows: readonly RowSpan[];

  /** The character must already have its final size. It must not have a parent, because taking the picture would remove it from there. */
  constructor(
    private readonly scope: Scope,
    pers: Pers,
  ) {
    const enlarged = new Container({ scale: DENSITY, children: [pers] });
    const frame = new Container({ children: [enlarged] });
    showAlive(pers, false);
    const region = filledBy(frame);
    this.whole = ImageUtils.paint(frame, region);
    this.rows = ImageUtils.spansOf(this.whole);
    showAlive(pers, true);

    this.width = this.whole.width / DENSITY;
    this.height = this.whole.height / DENSITY;
    this.middle = { x: region.x / DENSITY + this.width / 2, y: region.y / DENSITY + this.height / 2 };
    for (const helper of [enlarged, frame]) helper.destroy();
  }

  /** Returns the pictures of a part, with its anchor as their origin. `middle` is the centre of the visible pixels, relative to the anchor, and `high` their height. */
  cutOut({ polygon, anchor }: Part): { piece: Sprite; shadow: Sprite; hollow: Sprite; middle: Point; high: number } {
    const inPixels = ({ x, y }: Point) => ({ x: (x + this.width / 2) * DENSITY, y: (y + this.height / 2) * DENSITY });
    const { piece, hollow, middle, high } = paintPart(this.whole, polygon.map(inPixels));
    const pivot = inPixels(anchor);
    const shown = (texture: Texture) => new Sprite({ texture, pivot, scale: 1 / DENSITY });
    const texture = this.bake(piece);
    return {
      piece: shown(texture),
      shadow: Object.assign(shown(texture), PIECE_SHADOW),
      hollow: shown(this.bake(hollow)),
      middle: { x: (middle.x - pivot.x) / DENSITY, y: (middle.y - pivot.y) / DENSITY },
      high: high / DENSITY,
    };
  }

  /** Whether the point is inside the character's outline, or only a little outside. */
  covers({ x, y }: Point): boolean {
    const column = (x + this.width / 2) * DENSITY;
    const row = Math.round((y + this.height / 2) * DENSITY);
    const margin = Math.round(TOUCH_MARGIN * DENSITY);
    const near = this.rows.slice(Math.max(0, row - margin), Math.max(0, row + margin));
    return near.some(({ left, width }) => width > 0 && column > left - margin && column < left + width + margin);
  }

  private bake(painted: Painted): Texture {
    const texture = ImageUtils.textureOf(painted);
    this.scope.own(() => releaseBaked(texture));
    return texture;
  }
}
