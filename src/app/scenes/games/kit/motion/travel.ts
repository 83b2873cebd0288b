import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { progress } from './glide.ts';

/** Divides the movement `way` into one step per frame, and calls `move` with each step. The movement starts and ends slowly. */
export function travel(scope: Scope, way: Point, ms: number, move: (step: Point) => void): Promise<void> {
  let done = 0;
  const go = (share: number) => {
    move(vec2.multiply(way, share - done));
    done = share;
  };
  return progress(scope, ms, go, Easing.inOutSine);
}
