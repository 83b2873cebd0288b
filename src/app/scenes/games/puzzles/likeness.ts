import { Container, Mesh, type Texture } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { releaseBaked } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils, type RowSpan } from '#engine/utils/imageUtils';
import { vec2 } from '#engine/utils/vec2';
import { cutOut } from '#kit/cutOut';
import { CARRIED, TOUCH_MARGIN } from './config';
import type { Part } from './cuts';

/** Pixels for each unit: as many as a carried piece shows. */
const DENSITY = CARRIED.scale;

/** The one picture of a character, without its face, from which all its pieces are cut. Points are seen from its middle. */
export class Likeness {
  readonly width: number;
  readonly height: number;
  /** Where its middle lies, seen from the character's position. */
  readonly middle: Point;
  private readonly texture: Texture;
  private readonly rows: readonly RowSpan[];

  /** The character has its size, and is nowhere yet. */
  constructor(
    private readonly scope: Scope,
    pers: Pers,
  ) {
    const enlarged = new Container({ scale: DENSITY, children: [pers] });
    const frame = new Container({ children: [enlarged] });
    pers.changeFaceVisibility(false);
    const picture = ImageUtils.bakeTextureToSprite(frame);
    this.texture = picture.texture;
    this.rows = ImageUtils.pixelWidthsArray(picture);
    pers.changeFaceVisibility(true);

    const { minX, minY } = frame.getLocalBounds();
    this.width = picture.width / DENSITY;
    this.height = picture.height / DENSITY;
    this.middle = { x: minX / DENSITY + this.width / 2, y: minY / DENSITY + this.height / 2 };
    for (const helper of [picture, enlarged, frame]) helper.destroy();
    scope.own(() => releaseBaked(this.texture));
  }

  /** What lies within the part, around its anchor. */
  cutOut({ polygon, anchor }: Part): Mesh {
    const outline = polygon.map((corner) => vec2.subtract(corner, anchor));
    const geometry = cutOut(outline, ({ x, y }) => ({ x: (x + anchor.x) / this.width + 0.5, y: (y + anchor.y) / this.height + 0.5 }));
    this.scope.own(() => geometry.destroy());
    return new Mesh({ geometry, texture: this.texture });
  }

  /** Is the point within the character's outline, or nearly? */
  covers({ x, y }: Point): boolean {
    const column = (x + this.width / 2) * DENSITY;
    const row = Math.round((y + this.height / 2) * DENSITY);
    const margin = Math.round(TOUCH_MARGIN * DENSITY);
    const near = this.rows.slice(Math.max(0, row - margin), Math.max(0, row + margin));
    return near.some(({ left, width }) => width > 0 && column > left - margin && column < left + width + margin);
  }
}
