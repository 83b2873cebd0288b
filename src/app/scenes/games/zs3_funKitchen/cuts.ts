/** Calculates where food is cut, and how a straight cut divides a convex outline. */
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import type { FoodKind } from './config.ts';

export interface Cut {
  from: Point;
  to: Point;
}

/**
 * Starting points of the lines through round food. They are relative to its centre, and are fractions of its size. Each line ends on the opposite
 * side.
 */
const DIRECTIONS = {
  2: [
    { x: 0.5, y: 0.2 },
    { x: -0.2, y: 0.5 },
  ],
  3: [
    { x: 0.5, y: 0.2 },
    { x: -0.5, y: 0.25 },
    { x: 0.05, y: 0.5 },
  ],
};

/** Returns the lines along which the child cuts food of this size. The centre of the food is at (0, 0). */
export function cutsOf(shape: FoodKind['shape'], count: 2 | 3, { width, height }: { width: number; height: number }): Cut[] {
  if (shape === 'round') {
    const size = Math.max(width, height);
    return DIRECTIONS[count].map((way) => ({ from: vec2.multiply(way, size), to: vec2.multiply(way, -size) }));
  }
  return Array.from({ length: count }, (_, i) => {
    const x = ((i + 1) / (count + 1) - 0.5) * width;
    return { from: { x, y: -height / 2 }, to: { x, y: height / 2 } };
  });
}

export const reversed = ({ from, to }: Cut): Cut => ({ from: to, to: from });

/** Returns a vector of length 1 to the right of the cut's direction. */
export const rightOf = ({ from, to }: Cut): Point => vec2.normalize({ x: from.y - to.y, y: to.x - from.x });

export const edgesOf = (outline: readonly Point[]): Cut[] => outline.map((from, i) => ({ from, to: outline[(i + 1) % outline.length]! }));

const ON_THE_LINE = 0.01;

/** Returns the part of the outline to the right of the cut, or undefined if there is none. */
export function partOf(outline: readonly Point[], cut: Cut): Point[] | undefined {
  const right = rightOf(cut);
  const depth = ({ x, y }: Point) => (x - cut.from.x) * right.x + (y - cut.from.y) * right.y;
  const part = edgesOf(outline).flatMap(({ from, to }) => {
    const [a, b] = [depth(from), depth(to)];
    const kept = a > -ON_THE_LINE ? [from] : [];
    const crosses = Math.min(a, b) < -ON_THE_LINE && Math.max(a, b) > ON_THE_LINE;
    return crosses ? [...kept, vec2.add(from, vec2.multiply(vec2.subtract(to, from), a / (a - b)))] : kept;
  });
  return part.length > 2 ? part : undefined;
}
