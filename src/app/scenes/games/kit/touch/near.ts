import { Container } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';

/** A point of the screen, or a thing, which stands for where its origin is seen. */
export type Spot = Point | Container;

/** Where it is on the screen, or so far beside that. */
export function onScreen(spot: Spot, { x = 0, y = 0 }: Partial<Point> = {}): Point {
  return vec2.add(spot instanceof Container ? spot.getGlobalPosition() : spot, { x, y });
}

/** Whether the two are seen less than `reach` apart. */
export const isNear = (a: Spot, b: Spot, reach: number): boolean => vec2.distance(onScreen(a), onScreen(b)) < reach;
