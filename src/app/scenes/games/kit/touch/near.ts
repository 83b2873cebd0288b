import { Container } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { clamp } from '../geometry.ts';

/** A point on the screen, or a container whose origin marks the point. */
export type Spot = Point | Container;

/** Returns the position on the screen, with an optional offset. */
export function onScreen(spot: Spot, { x = 0, y = 0 }: Partial<Point> = {}): Point {
  return vec2.add(spot instanceof Container ? spot.getGlobalPosition() : spot, { x, y });
}

/**
 * Returns the point on the screen at the feet of a group, below its middle. A helper hand at this point indicates the whole group, but covers none of
 * the things that the child has to count.
 */
export function feetOf(group: Container): Point {
  const { minX, maxX, maxY } = group.getLocalBounds();
  return group.toGlobal({ x: (minX + maxX) / 2, y: maxY - 20 });
}

/** Minimum distance of the helper hand's fingertip from the edges of the screen. Closer to them, the hand is hardly visible. */
const INSET = 70;

/** Moves a point into the area of the screen in which the helper hand is visible. */
export const onSurface = ({ x, y }: Point): Point => ({
  x: clamp(x, INSET, ScreenUtils.toX() - INSET),
  y: clamp(y, INSET, ScreenUtils.toY() - INSET),
});

/** Returns whether two spots are less than `reach` pixels apart on the screen. */
export const isNear = (a: Spot, b: Spot, reach: number): boolean => vec2.distance(onScreen(a), onScreen(b)) < reach;
