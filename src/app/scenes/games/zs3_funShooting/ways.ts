import type { Point } from '#engine/utils/busEvents';
import { randomInt, randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { skyObjBorder } from './config';

/** Where something enters the sky, and to which side it flies. */
export interface Way extends Point {
  direction: number;
}

/** It moves by so many units a millisecond, to the left if that is negative. */
export interface Flight extends Point {
  speed: number;
}

/** From either side, at any height. */
export function anyWay(): Way {
  const { top, bottom, left, right } = skyObjBorder;
  const direction = randomOf([-1, 1])!;
  return { direction, x: direction > 0 ? -left : ScreenUtils.toX() + right, y: randomInt(top, Math.floor(ScreenUtils.toY() - bottom)) };
}

/** Nearer than this to one another, one balloon hides the other's number; further above, only the rider. */
const BALLOON = { w: 190, h: 160 };
const RIDER_SHARE = 0.2;

/** The time in which something at `x` is between two points. */
const timeWithin = (x: number, speed: number, from: number, to: number): [number, number] => {
  if (!speed) return x > from && x < to ? [0, Infinity] : [0, 0];
  const [a, b] = [(from - x) / speed, (to - x) / speed];
  return [Math.min(a, b), Math.max(a, b)];
};

/** For how many milliseconds two balloons will be in each other's way on the screen. */
export function hiddenMs(one: Flight, other: Flight): number {
  const times = [
    timeWithin(one.x - other.x, one.speed - other.speed, -BALLOON.w, BALLOON.w),
    ...[one, other].map(({ x, speed }) => timeWithin(x, speed, 0, ScreenUtils.toX())),
  ];
  const ms = Math.min(...times.map(([, end]) => end)) - Math.max(0, ...times.map(([begin]) => begin));
  return Math.max(0, ms) * (Math.abs(one.y - other.y) < BALLOON.h ? 1 : RIDER_SHARE);
}
