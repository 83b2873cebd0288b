import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { towards } from '../geometry.ts';

/** Returns whether the vehicle would hide a character after a flight by `way`. On the screen, the world moves in the opposite direction. */
export type Hides = (way: Point) => boolean;

/** Limits of the search for the shortest movement of the world: the step and the maximum distance in pixels, and the number of directions. */
const SEARCH = { step: 25, courses: 24, most: 2000 };
/** Interval between checks whether the vehicle hides a character. Characters drift so slowly that a check in every frame is not needed. */
const LOOK_EVERY_MS = 250;
/** Speed in pixels per millisecond. The movement slows down over its last `from` pixels. */
const SPEED = { least: 0.15, most: 0.7, from: 400 };

/**
 * Moves the world while a vehicle stands still, until the vehicle no longer hides a character. Each movement is completed before the next one is
 * chosen. If possible, this does not take the vehicle back in the direction from which it has come. Otherwise, a child who steers a little at a time
 * would get nowhere.
 */
export class GivingWay {
  private rest?: Point;
  private sinceLook = LOOK_EVERY_MS;

  /**
   * `look` is called for each check. It returns the functions with which possible movements of the world are tested. If there is no movement that the
   * first one allows, the next one decides. The world stays where it is if that hides nobody.
   */
  constructor(private readonly look: () => readonly Hides[]) {}

  /**
   * Returns how far the vehicle moves relative to the world in this frame, or undefined if nothing moves. The caller has to move the world in the
   * opposite direction. `flown` is the direction in which the vehicle last flew.
   */
  step(dt: number, flown: Point): Point | undefined {
    this.sinceLook += dt;
    if (!this.rest && this.sinceLook >= LOOK_EVERY_MS) {
      this.sinceLook = 0;
      this.rest = shortestWay(this.look(), flown);
    }
    const { rest } = this;
    if (!rest) return undefined;
    const far = vec2.magnitude(rest);
    const speed = SPEED.least + (SPEED.most - SPEED.least) * Math.min(1, far / SPEED.from);
    const share = Math.min(1, (speed * dt) / far);
    const step = vec2.multiply(rest, share);
    this.rest = share < 1 ? vec2.subtract(rest, step) : undefined;
    return step;
  }

  /** Cancels the current movement of the world. Called when the vehicle starts or stops. */
  forget(): void {
    this.rest = undefined;
    this.sinceLook = LOOK_EVERY_MS;
  }
}

function shortestWay(tests: readonly Hides[], flown: Point): Point | undefined {
  const courses = Array.from({ length: SEARCH.courses }, (_, i) => towards((i * 360) / SEARCH.courses, 1));
  const onward = courses.filter(({ x, y }) => x * flown.x + y * flown.y > -0.01);
  for (const hides of tests) {
    if (!hides({ x: 0, y: 0 })) return undefined;
    for (const allowed of [onward, courses])
      for (let far = SEARCH.step; far < SEARCH.most; far += SEARCH.step)
        for (const course of allowed) {
          const way = vec2.multiply(course, far);
          if (!hides(way)) return way;
        }
  }
  return undefined;
}
