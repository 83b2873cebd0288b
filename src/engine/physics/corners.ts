import type { Point } from '../utils/busEvents.ts';

/** Maximum distance between a removed point and the simplified outline, as a fraction of the outline's size. */
const UNSEEN = 1 / 200;

/** Simplifies an outline, because each corner of a body takes time in every frame. */
export function cornersOf(outline: readonly Point[]): Point[] {
  const xs = outline.map(({ x }) => x);
  const ys = outline.map(({ y }) => y);
  const size = Math.max(Math.max(...xs) - Math.min(...xs), Math.max(...ys) - Math.min(...ys));
  const opposite = outline.length >> 1;
  const round = [...outline, outline[0]!];
  return [...between(round, 0, opposite, size * UNSEEN), ...between(round, opposite, outline.length, size * UNSEEN)];
}

/** Simplifies the part of the outline from `first` to `last`. The result includes `first` but not `last`. */
function between(outline: readonly Point[], first: number, last: number, tolerance: number): Point[] {
  const [a, b] = [outline[first]!, outline[last]!];
  const length = Math.hypot(b.x - a.x, b.y - a.y);
  let farthest = 0;
  let distance = tolerance;
  for (let i = first + 1; i < last; i++) {
    const { x, y } = outline[i]!;
    const away = Math.abs((b.x - a.x) * (y - a.y) - (b.y - a.y) * (x - a.x)) / length;
    if (away <= distance) continue;
    farthest = i;
    distance = away;
  }
  if (!farthest) return [a];
  return [...between(outline, first, farthest, tolerance), ...between(outline, farthest, last, tolerance)];
}
