import { Container } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { clamp } from '../geometry.ts';

/** A point of the screen, or a thing, which stands for where its origin is seen. */
export type Spot = Point | Container;

/** Where it is on the screen, or so far beside that. */
export function onScreen(spot: Spot, { x = 0, y = 0 }: Partial<Point> = {}): Point {
  return vec2.add(spot instanceof Container ? spot.getGlobalPosition() : spot, { x, y });
}

/** The lower right corner of a row of things, on the screen. There the hand covers none of the things, which the child has to count. */
export function cornerOf(row: Container): Point {
  const { maxX, maxY } = row.getLocalBounds();
  return row.toGlobal({ x: maxX - 15, y: maxY - 40 });
}

/** So much of the surface around the hand's fingertip shows the hand. */
const INSET = 70;

/** The nearest point at which the helper hand is seen. */
export const onSurface = ({ x, y }: Point): Point => ({
  x: clamp(x, INSET, ScreenUtils.toX() - INSET),
  y: clamp(y, INSET, ScreenUtils.toY() - INSET),
});

/** Whether the two are seen less than `reach` apart. */
export const isNear = (a: Spot, b: Spot, reach: number): boolean => vec2.distance(onScreen(a), onScreen(b)) < reach;
