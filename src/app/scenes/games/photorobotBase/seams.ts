import type { Pers } from '#components/pers/pers';
import { ImageUtils } from '#engine/utils/imageUtils';
import { LEAST_BELOW } from './config.ts';

/** The leftmost and the rightmost opaque pixel of a row, relative to the figure's eyes. */
export interface Span {
  left: number;
  right: number;
}

const widthOf = ({ left, right }: Span): number => right - left;
const middleOf = ({ left, right }: Span): number => (left + right) / 2;
const reachOf = ({ left, right }: Span): number => Math.max(-left, right);

/**
 * The outline of a figure: the leftmost and the rightmost opaque pixel of each row. The figure's pivot must already be at its eyes when the
 * constructor measures the outline.
 */
export class Outline {
  private readonly rows: readonly (Span | undefined)[];
  /** Index of the row with the eyes. */
  private readonly eyes: number;

  constructor(private readonly pers: Pers) {
    const skeleton = pers.getAnimation();
    const widths = ImageUtils.pixelWidthsArray(skeleton);
    const { minX, minY } = skeleton.getLocalBounds();
    const { pivot } = skeleton;
    this.eyes = pivot.y - minY;
    this.rows = widths.map(({ left, width }) =>
      width ? { left: minX - pivot.x + left, right: minX - pivot.x + left + width } : undefined,
    );
  }

  /** Largest horizontal distance of a pixel from the eyes, in units of the figure's parent. */
  get reach(): number {
    return Math.max(...this.rows.map((row) => (row ? reachOf(row) : 0))) * this.pers.scale.x;
  }

  /** Distance of the lowest pixel below the eyes, in units of the figure's parent. */
  get bottom(): number {
    return (this.rows.findLastIndex(Boolean) - this.eyes) * this.pers.scale.y;
  }

  /** Returns the opaque span at a distance of `y` below the eyes, in units of the figure's parent. */
  at(y: number): Span | undefined {
    const row = this.rows[this.rowAt(y)];
    const { x } = this.pers.scale;
    return row && { left: row.left * x, right: row.right * x };
  }

  /**
   * Stretches and moves the figure so that it fills the span `wanted` at the seam. Does nothing if `wanted` is undefined, or if the figure has no
   * pixels there. Some figures get much wider beyond the seam, such as a mushroom with its cap. Such a figure is also moved up or down until
   * a wider row is at the seam, so that no pixel is further than `reach` to the left or right of the eyes. A figure that ends just below the lower
   * seam is moved down.
   */
  fitToSeam(seam: number, wanted: Span | undefined, reach: number): void {
    const { pers } = this;
    const atSeam = this.rowAt(seam);
    const first = Math.min(atSeam, this.rowAt(this.bottom - LEAST_BELOW.decoy));
    if (!wanted || !this.rows[atSeam]) return;
    const fitTo = (row: Span) => {
      const stretch = widthOf(wanted) / widthOf(row);
      return { stretch, x: middleOf(wanted) - middleOf(row) * stretch };
    };

    const outwards = Math.sign(seam);
    const beyond: Span = { left: Number.POSITIVE_INFINITY, right: Number.NEGATIVE_INFINITY };
    let cut = first;
    for (let i = outwards < 0 ? 0 : this.rows.length - 1; i !== first - outwards; i -= outwards) {
      const row = this.rows[i];
      if (!row) continue;
      beyond.left = Math.min(beyond.left, row.left);
      beyond.right = Math.max(beyond.right, row.right);
      const { stretch, x } = fitTo(row);
      // The tolerance is one pixel, because the rows are measured in whole pixels.
      if (reachOf({ left: x + beyond.left * stretch, right: x + beyond.right * stretch }) <= reach + 1) cut = i;
    }

    const { stretch, x } = fitTo(this.rows[cut]!);
    pers.scale.x = stretch;
    pers.x = x;
    pers.y = (atSeam - cut) * pers.scale.y;
  }

  private rowAt(y: number): number {
    return Math.round(this.eyes + y / this.pers.scale.y);
  }
}
