import type { Pers } from '#components/pers/pers';
import { ImageUtils } from '#engine/utils/imageUtils';

/** The ends of what is opaque in a row, seen from the eyes. */
interface Span {
  left: number;
  right: number;
}

const widthOf = ({ left, right }: Span): number => right - left;
const middleOf = ({ left, right }: Span): number => (left + right) / 2;
const reachOf = ({ left, right }: Span): number => Math.max(-left, right);

/** The pixel rows of a figure whose pivot is at its eyes, as it was when they were read. */
export class Outline {
  private readonly rows: readonly (Span | undefined)[];
  /** The row of the eyes. */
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

  /** How far the figure reaches to the side, in the units of its parent. */
  get reach(): number {
    return Math.max(...this.rows.map((row) => (row ? reachOf(row) : 0))) * this.pers.scale.x;
  }

  /** What is opaque so far below the eyes, in the units of the figure's parent. */
  at(y: number): Span | undefined {
    const row = this.rows[this.rowAt(y)];
    const { x } = this.pers.scale;
    return row && { left: row.left * x, right: row.right * x };
  }

  /**
   * Stretches and shifts the figure until it has the wanted span at the seam. Where either has nothing there it stays as it is. What
   * spreads out beyond the seam, as a mushroom's cap does, sits so much deeper that it keeps within `reach`.
   */
  fitToSeam(seam: number, wanted: Span | undefined, reach: number): void {
    const { pers } = this;
    const first = this.rowAt(seam);
    if (!wanted || !this.rows[first]) return;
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
      // Rows are whole pixels.
      if (reachOf({ left: x + beyond.left * stretch, right: x + beyond.right * stretch }) <= reach + 1) cut = i;
    }

    const { stretch, x } = fitTo(this.rows[cut]!);
    pers.scale.x = stretch;
    pers.x = x;
    pers.y = (first - cut) * pers.scale.y;
  }

  private rowAt(y: number): number {
    return Math.round(this.eyes + y / this.pers.scale.y);
  }
}
