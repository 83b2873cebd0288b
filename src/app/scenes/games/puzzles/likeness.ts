import { Container, Rectangle, Sprite, type Texture } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { releaseBaked } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils, type Painted, type RowSpan } from '#engine/utils/imageUtils';
import { showAlive } from '#kit/cast/figures';
import { paintBoard } from './board.ts';
import { CARRIED, FIGURE, PIECE_SHADOW, TOUCH_MARGIN } from './config.ts';
import type { Part } from './cuts.ts';
import { paintPart } from './pieceLooks.ts';

/** Resolution of the pieces' textures, in pixels per unit. It is as high as the scale of a carried piece, so that the piece stays sharp. */
const DENSITY = CARRIED.scale;
/** Scale at which a character is measured. It is small, so that this is quick. */
const MEASURED = 0.3;

/** Returns the bounding box of an object's visible pixels, with a small margin, in the object's own coordinates. */
function filledBy(object: Container): Rectangle {
  const { minX, minY } = object.getLocalBounds();
  const rows = ImageUtils.pixelWidthsArray(object).flatMap((row, y) => (row.width ? [{ ...row, y }] : []));
  const left = Math.min(...rows.map((row) => row.left));
  const right = Math.max(...rows.map((row) => row.left + row.width));
  return new Rectangle(minX + left, minY + rows[0]!.y, right - left, rows.at(-1)!.y + 1 - rows[0]!.y).pad(2);
}

/** Returns the greatest distance of a visible pixel from the centre of the object's bounding box. */
function reachOf(object: Container): number {
  const rows = ImageUtils.pixelWidthsArray(object).flatMap((row, y) => (row.width ? [{ ...row, y }] : []));
  const left = Math.min(...rows.map((row) => row.left));
  const right = Math.max(...rows.map((row) => row.left + row.width));
  const middle = { x: (left + right) / 2, y: (rows[0]!.y + rows.at(-1)!.y + 1) / 2 };
  return Math.max(...rows.map((row) => Math.hypot(Math.max(middle.x - row.left, row.left + row.width - middle.x), row.y + 0.5 - middle.y)));
}

/** A still picture of a character without its face and limbs, from which all its pieces are cut. Points are relative to the centre of the picture. */
export class Likeness {
  readonly width: number;
  readonly height: number;
  /** Centre of the picture, relative to the character's position. */
  readonly middle: Point;
  private readonly whole: Painted;
  private readonly rows: readonly RowSpan[];

  /** Scales the character so that it fits on a plate. It must not have a parent, because taking the picture would remove it from there. */
  constructor(
    private readonly scope: Scope,
    pers: Pers,
  ) {
    const { radius, wide } = FIGURE;
    const mostScale = Math.min(1, wide / pers.width);
    const enlarged = new Container({ scale: MEASURED, children: [pers] });
    const frame = new Container({ children: [enlarged] });
    showAlive(pers, false);
    pers.scale.set(Math.min(mostScale, (MEASURED * radius) / reachOf(frame)));
    enlarged.scale.set(DENSITY);
    const region = filledBy(frame);
    this.whole = ImageUtils.paint(frame, region);
    this.rows = ImageUtils.spansOf(this.whole);
    showAlive(pers, true);

    this.width = this.whole.width / DENSITY;
    this.height = this.whole.height / DENSITY;
    this.middle = { x: region.x / DENSITY + this.width / 2, y: region.y / DENSITY + this.height / 2 };
    for (const helper of [enlarged, frame]) helper.destroy();
  }

  /**
   * Returns two pictures of a part and one of its board, with its anchor as their origin. The board is the wood under the piece, with its shadow.
   * `middle` is the centre of the visible pixels, relative to the anchor, and `high` their height.
   */
  cutOut({ polygon, anchor }: Part): { piece: Sprite; copy: Sprite; board: Container; middle: Point; high: number } {
    const inPixels = ({ x, y }: Point) => ({ x: (x + this.width / 2) * DENSITY, y: (y + this.height / 2) * DENSITY });
    const { piece, middle, high } = paintPart(this.whole, polygon.map(inPixels));
    const pivot = inPixels(anchor);
    const shown = (texture: Texture) => new Sprite({ texture, pivot, scale: 1 / DENSITY });
    const { board, left, top } = paintBoard(piece);
    const [picture, wood] = [this.bake(piece), this.bake(board)];
    const layer = (look = {}) => Object.assign(shown(wood), look, { pivot: { x: pivot.x - left, y: pivot.y - top } });
    return {
      piece: shown(picture),
      copy: shown(picture),
      board: new Container({ visible: false, children: [layer(PIECE_SHADOW), layer()] }),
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
