/** Calculates the points between which the characters hop. */
import type { Point } from '#engine/utils/busEvents';
import { clamp } from '#kit/geometry';
import { hop, linePath, spawnInterval } from './config.ts';
import { oval } from './layout.ts';

/** Angle between the middle of a row and its ends. */
const CORNER = 72;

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
 * Returns a point on the oval. 0 degrees is its front, and 90 degrees its right end. The oval is almost a rectangle: most characters stand in two rows,
 * and nobody covers a face behind.
 */
function onOval(degrees: number): Point {
  const off = (wanted: number) => Math.abs(((degrees - wanted + 540) % 360) - 180);
  const aside = clamp((90 - off(90)) / CORNER, -1, 1);
  const ahead = clamp(3 * Math.cos((degrees * Math.PI) / 180), -1, 1);
  return { x: oval.x + oval.width * aside, y: oval.y + oval.height * ahead };
}

/** Returns the place of a character on the oval if there are `count` characters. */
export const ringPlace = (index: number, count: number): Point => onOval((360 * index) / count);

/**
 * Returns the path to a place on the oval. It begins at the front left and leads round the back. The hops are so long that the characters are as far
 * apart on their way as they are in their places.
 */
export function ovalWalk(index: number, count: number): Point[] {
  const step = (360 * (hop.delay + hop.ms)) / (count * spawnInterval(count));
  const points = [];
  for (let at = 360 - step; at > (360 * index) / count + step / 2; at -= step) points.push(onOval(at));
  return [...points, ringPlace(index, count)];
}
