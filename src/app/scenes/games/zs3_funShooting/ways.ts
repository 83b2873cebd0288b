import type { Point } from '#engine/utils/busEvents';
import { randomInt, randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { skyObjBorder } from './config.ts';

/** Where something enters the sky, and to which side it flies. */
export interface Way extends Point {
  direction: number;
}

/** It moves by so many units a millisecond, to the left if that is negative. */
export interface Flight extends Point {
  speed: number;
}

const { top, left, right } = skyObjBorder;
const lowest = () => Math.floor(ScreenUtils.toY() - skyObjBorder.bottom);
const from = (direction: number, y: number): Way => ({ direction, x: direction > 0 ? -left : ScreenUtils.toX() + right, y });

/** From either side, at any height. */
export const anyWay = (): Way => from(randomOf([-1, 1])!, randomInt(top, lowest()));

/** So far down from the top of the sky, or up from its bottom, balloons fly: a low one never hides the number of a high one. */
const LANE = 24;

/** From both sides, high and low, in any order. */
export const lanes = (): Way[] =>
  shuffled(
    [-1, 1].flatMap((direction) => [from(direction, randomInt(top, top + LANE)), from(direction, randomInt(lowest() - LANE, lowest()))]),
  );

/** Nearer than this to one another, one balloon hides the other's number; further below, only its rider. */
const BALLOON = { w: 190, h: 160 };
const RIDER_SHARE = 0.2;

/** The time in which something at `x` is between two points. */
const timeWithin = (x: number, speed: number, from: number, to: number): [number, number] => {
  if (!speed) return x > from && x < to ? [0, Infinity] : [0, 0];
  const [a, b] = [(from - x) / speed, (to - x) / speed];
  return [Math.min(a, b), Math.max(a, b)];
};

/** Whether the horizontal distance between two balloons becomes less than `apart` within the next `ms` milliseconds. */
export function willMeet(one: Flight, other: Flight, apart: number, ms: number): boolean {
  const [begin, end] = timeWithin(one.x - other.x, one.speed - other.speed, -apart, apart);
  return begin < ms && end > 0;
}

/** For how many milliseconds two balloons will be in each other's way on the screen. */
export function hiddenMs(one: Flight, other: Flight): number {
  const times = [
    timeWithin(one.x - other.x, one.speed - other.speed, -BALLOON.w, BALLOON.w),
    ...[one, other].map(({ x, speed }) => timeWithin(x, speed, 0, ScreenUtils.toX())),
  ];
  const ms = Math.min(...times.map(([, end]) => end)) - Math.max(0, ...times.map(([begin]) => begin));
  return Math.max(0, ms) * (Math.abs(one.y - other.y) < BALLOON.h ? 1 : RIDER_SHARE);
}
