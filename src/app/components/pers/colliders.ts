import type { PersType } from './baseConfig.ts';
import { outlines } from './outlines.ts';

/** Returns the outline of a character for physics. It is symmetric about x = 0 and runs clockwise from the top. */
export function colliderOf(name: string): PersType['collider'] {
  const [top = 0, step = 0, ...widths] = (outlines[name] ?? '').split(' ').map(Number);
  const right = widths.map((x, row) => ({ x, y: top + row * step }));
  const left = right.map(({ x, y }) => ({ x: -x, y })).reverse();
  let area = 0;
  let moment = 0;
  for (let row = 1; row < widths.length; row++) {
    const [upper, lower] = [widths[row - 1]!, widths[row]!];
    area += upper + lower;
    moment += (upper + lower) * (top + (row - 1) * step) + ((upper + 2 * lower) * step) / 3;
  }
  return { vertices: [...right, ...left], offset: { x: 0, y: -Math.round(moment / area) } };
}
