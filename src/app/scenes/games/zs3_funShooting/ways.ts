import type { Point } from '#engine/utils/busEvents';
import { randomInt, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { skyObjBorder } from './config.ts';

/** Point where something enters the sky, and its direction: 1 to the right, -1 to the left. */
export interface Way extends Point {
  direction: number;
}

/** Position of something that flies, and its horizontal speed in pixels per millisecond. A negative speed means to the left. */
export interface Flight extends Point {
  speed: number;
}

const { left, right } = skyObjBorder;
const from = (direction: number, y: number): Way => ({ direction, x: direction > 0 ? -left : ScreenUtils.toX() + right, y });

/**
 * Everything flies in two lanes. Both are this high, and so far apart that a low balloon never hides the character below a high one. The high lane is
 * below the buttons, and the low one above the cannon.
 */
const LANE = 4;
const HIGH_LANE = 190;
const lowLane = () => ScreenUtils.toY() - 580;

/** Returns four `Way`s in random order: a high one and a low one from each side. */
export const lanes = (): Way[] =>
  shuffled([-1, 1].flatMap((direction) => [HIGH_LANE, lowLane()].map((y) => from(direction, randomInt(y, y + LANE)))));

/** Two balloons in the same lane hide each other if they are closer than this, in pixels. */
const BALLOON_WIDTH = 190;
const inSameLane = (one: Flight, other: Flight) => Math.abs(one.y - other.y) <= LANE;

/** Returns after how many milliseconds something at `x` enters the range between two points, and after how many it leaves this range. */
const timeWithin = (x: number, speed: number, from: number, to: number): [number, number] => {
  if (!speed) return x > from && x < to ? [0, Infinity] : [0, 0];
  const [a, b] = [(from - x) / speed, (to - x) / speed];
  return [Math.min(a, b), Math.max(a, b)];
};

/** Returns for how many milliseconds two balloons will hide each other on the screen. */
export const hiddenMs = (one: Flight, other: Flight): number => (inSameLane(one, other) ? closeMs(one, other) : 0);

/** Returns for how many milliseconds two balloons will be in the same place or one above the other. */
export function closeMs(one: Flight, other: Flight): number {
  const times = [
    timeWithin(one.x - other.x, one.speed - other.speed, -BALLOON_WIDTH, BALLOON_WIDTH),
    ...[one, other].map(({ x, speed }) => timeWithin(x, speed, 0, ScreenUtils.toX())),
  ];
  const ms = Math.min(...times.map(([, end]) => end)) - Math.max(0, ...times.map(([begin]) => begin));
  return Math.max(0, ms);
}
