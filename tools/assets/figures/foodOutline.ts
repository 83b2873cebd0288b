/** Measures the drawings of the food characters, to attach limbs and to create outlines for physics. */
import { createCanvas, Path2D } from '@napi-rs/canvas';
import { box, join } from '../drawing/path.ts';
import type { Food } from './foodRecord.ts';

const ruler = createCanvas(1, 1).getContext('2d');

/** Returns the distance from x = 0 to the right edge of the outline at this height, or to the left edge if `side` is -1. */
export function edge(outline: string, y: number, side: 1 | -1 = 1): number {
  const path = new Path2D(outline);
  for (let x = 500; x > 0; x -= 4) if (ruler.isPointInPath(path, x * side, y)) return x;
  return 0;
}

/** Returns half the distance between the feet. */
export function stance({ feet, body }: Food): number {
  const [, top, , bottom] = new Path2D(body[0]!.d).computeTightBounds();
  return feet ?? Math.max(52, edge(body[0]!.d, (top + bottom) / 2) * 0.36);
}

/**
 * Returns a symmetric and convex outline for physics, divided into rows of equal height. The first number is the y of the top (y points down), and
 * the second the height of a row. The others are half the width of the outline: at the top, and at the lower edge of each row.
 */
export function halfOutline(food: Food): number[] {
  const rows = 14;
  const feet = stance(food) + 50;
  const shapes = [...food.body.map((shape) => shape.d), box(0, -14, feet * 2, 52, 20)];
  const [, highest, , lowest] = new Path2D(join(...shapes)).computeTightBounds();
  const top = Math.floor(highest);
  const step = Math.ceil((lowest - top) / rows);
  const widths = Array.from({ length: rows + 1 }, (_, row) => {
    const y = Math.min(lowest - 3, Math.max(highest + 3, top + row * step));
    return Math.round(Math.max(6, ...shapes.flatMap((d) => [edge(d, y), edge(d, y, -1)])));
  });
  const filled = widths.map((width, row) => {
    let reach = width;
    for (let above = 0; above < row; above++) {
      for (let below = row + 1; below <= rows; below++) {
        const share = (row - above) / (below - above);
        reach = Math.max(reach, widths[above]! + (widths[below]! - widths[above]!) * share);
      }
    }
    return Math.ceil(reach);
  });
  for (let dent = true; dent; ) {
    dent = false;
    for (let row = 1; row < rows; row++) {
      const least = Math.ceil((filled[row - 1]! + filled[row + 1]!) / 2);
      if (filled[row]! >= least) continue;
      filled[row] = least;
      dent = true;
    }
  }
  return [top, step, ...filled];
}
