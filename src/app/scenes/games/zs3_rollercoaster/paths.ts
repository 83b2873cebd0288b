/** Calculates the points between which the characters hop. */
import type { Point } from '#engine/utils/busEvents';
import { linePath } from './config.ts';
import { CAR_PLACES, oval } from './layout.ts';

const WALK_STEP = 360 / (CAR_PLACES + 2);

/** Returns the path out of the tunnel. The first third, where nobody is visible, is a single hop. */
export function lineWalk(): Point[] {
  const { from, to, stepWidth } = linePath;
  const steps = Math.hypot(to.x - from.x, to.y - from.y) / stepWidth;
  const points = Array.from({ length: Math.ceil(steps) }, (_, i) => ({
    x: from.x + ((to.x - from.x) * i) / steps,
    y: from.y + ((to.y - from.y) * i) / steps,
  }));
  return points.slice(Math.floor(points.length / 3));
}

/**
 * Returns a point on the oval. 0 degrees is its front, and 90 degrees its right end. The angles are changed so that places are not too close together
 * at the ends.
 */
function onOval(degrees: number): Point {
  const axis = 180 * Math.round(degrees / 180);
  const off = Math.abs(degrees - axis);
  const bent = ((axis + Math.sign(degrees - axis) * (off === 90 ? 90 : 0.0012 * off ** 2 + 0.125 * off)) * Math.PI) / 180;
  const turn = Math.atan2(oval.width * Math.sin(bent), oval.height * Math.cos(bent));
  return { x: oval.x + oval.width * Math.sin(turn), y: oval.y + oval.height * Math.cos(turn) };
}

/** Returns the place of a character on the oval if there are `count` characters. */
export const ringPlace = (index: number, count: number): Point => onOval((360 * index) / count);

/** Returns the path to a place on the oval. It begins at the front left and leads round the back. */
export function ovalWalk(index: number, count: number): Point[] {
  const points = [];
  for (let at = 360 - WALK_STEP; at - WALK_STEP > (360 * index) / count; at -= WALK_STEP) points.push(onOval(at));
  return [...points, ringPlace(index, count)];
}
