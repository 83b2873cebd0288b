/*
 * Plain arithmetic on points: each function returns a new value and leaves its arguments
 * unchanged, and normalize and the angles build on magnitude.
 */
import type { Point } from './busEvents.ts';

const degrees = (radians: number): number => (radians * 180) / Math.PI;

export const vec2 = {
  add: (a: Point, b: Point): Point => ({ x: a.x + b.x, y: a.y + b.y }),
  subtract: (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y }),
  multiply: (v: Point, by: number): Point => ({ x: v.x * by, y: v.y * by }),
  divide: (v: Point, by: number): Point => ({ x: v.x / by, y: v.y / by }),
  magnitude: (v: Point): number => Math.hypot(v.x, v.y),
  distance: (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y),
  // (3, 4) has the length 5 and becomes (0.6, 0.8).
  normalize: (v: Point): Point => vec2.divide(v, vec2.magnitude(v)),

  /** Returns the angle between two vectors, or a right angle if one of them has length 0. */
  angleRad(a: Point, b: Point): number {
    const lengths = vec2.magnitude(a) * vec2.magnitude(b);
    const cosine = lengths === 0 ? 0 : (a.x * b.x + a.y * b.y) / lengths;
    // Rounding can push the cosine of parallel vectors slightly past 1, where Math.acos would
    // return NaN.
    return Math.acos(Math.min(Math.max(cosine, -1), 1));
  },
  angleDeg: (a: Point, b: Point): number => degrees(vec2.angleRad(a, b)),
};
