/** Cuts a picture into two or three parts. Points are relative to its centre, and polygons run clockwise. */
import type { Point } from '#engine/utils/busEvents';
import { randomBetween } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';

export interface Part {
  polygon: readonly Point[];
  /** Origin of the piece, around which it rotates when it flies away, and from which it grows when it is picked up. */
  anchor: Point;
  /** Offset by which the part moves when cracks open between the parts. */
  offset: Point;
}

/** Distance of a part from each of its cuts after the picture has cracked. */
const CRACK = 2;
/** Minimum ratio of a picture's width to its height for a cut into three parts, and for a cut from top to bottom. */
const LEAST_ASPECT = { three: 0.65, upright: 0.75 };

const cornersOf = (w: number, h: number) =>
  [
    { x: -w / 2, y: h / 2 },
    { x: -w / 2, y: -h / 2 },
    { x: w / 2, y: -h / 2 },
    { x: w / 2, y: h / 2 },
  ] as const;

export function cut(w: number, h: number): Part[] {
  return Math.random() < 0.5 && w / h > LEAST_ASPECT.three ? cutThreePieces(w, h) : cutTwoPieces(w, h);
}

/** Returns the two parts on either side of a straight cut through the centre. The angle of the cut is random, but no cut splits a stalk lengthwise. */
function cutTwoPieces(w: number, h: number): Part[] {
  const [c0, c1, c2, c3] = cornersOf(w, h);
  const isUpright = Math.random() < 0.5 && w / h > LEAST_ASPECT.upright;
  const p = isUpright
    ? { x: randomBetween(0.2, 0.49) * w * (Utils.randomBool() ? 1 : -1), y: -h / 2 }
    : { x: -w / 2, y: randomBetween(-0.49, 0.49) * h };
  const q = { x: -p.x, y: -p.y };
  const part = (polygon: Point[], way: number): Part => {
    const middle = (axis: 'x' | 'y') => (Math.min(...polygon.map((at) => at[axis])) + Math.max(...polygon.map((at) => at[axis]))) / 2;
    const push = (way * CRACK) / Math.hypot(p.x, p.y);
    return { polygon, anchor: { x: middle('x'), y: middle('y') }, offset: { x: -p.y * push, y: p.x * push } };
  };
  return isUpright ? [part([p, c2, c3, q], 1), part([p, q, c0, c1], -1)] : [part([p, c1, c2, q], 1), part([p, q, c3, c0], -1)];
}

/** Returns three parts. From the centre, one cut goes down and one to each upper corner, so that leaves and crowns stay whole. */
function cutThreePieces(w: number, h: number): Part[] {
  const [c0, c1, c2, c3] = cornersOf(w, h);
  const middle = { x: 0, y: 0 };
  const bottom = { x: 0, y: h / 2 };
  const angle = Math.acos(-h / Math.hypot(w, h));
  const down = CRACK / Math.tan(angle / 2);
  return [
    { polygon: [middle, c2, c3, bottom], anchor: { x: w / 4, y: 0 }, offset: { x: CRACK, y: down } },
    { polygon: [c0, c1, middle, bottom], anchor: { x: -w / 4, y: 0 }, offset: { x: -CRACK, y: down } },
    { polygon: [c1, c2, middle], anchor: { x: 0, y: -h / 4 }, offset: { x: 0, y: -CRACK / Math.sin(angle) } },
  ];
}

/** Returns how far a point is outside the polygon. The result is negative if the point is inside. */
export const beyond = (polygon: readonly Point[], { x, y }: Point): number =>
  Math.max(
    ...polygon.map((to, i) => {
      const from = polygon.at(i - 1)!;
      const [dx, dy] = [to.x - from.x, to.y - from.y];
      return ((x - from.x) * dy - (y - from.y) * dx) / Math.hypot(dx, dy);
    }),
  );
