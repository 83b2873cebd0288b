import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { towards } from '../geometry.ts';

/** Tells whether the vehicle hides anybody once the world has gone that way. */
export type Hides = (way: Point) => boolean;

/** So finely it looks for the shortest way, and no farther. */
const SEARCH = { step: 25, courses: 24, most: 2000 };
/** Somebody may drift behind the vehicle. That is slow, so it need not look in every frame. */
const LOOK_EVERY_MS = 250;
/** Units per millisecond: slower towards the end. */
const SPEED = { least: 0.15, most: 0.7, from: 400 };

/**
 * Behind a vehicle that rests, the world moves on until it hides nobody. It keeps to one way until that is made, and does not go back
 * where the child has come from: else one who steers a little at a time would get nowhere.
 */
export class GivingWay {
  private rest?: Point;
  private sinceLook = LOOK_EVERY_MS;

  /** `look` gives the answer for the world as it stands. */
  constructor(private readonly look: () => Hides) {}

  /** The way of this frame, after the vehicle has flown that course; nothing while nobody is hidden. */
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

  /** The world has gone another way. */
  forget(): void {
    this.rest = undefined;
    this.sinceLook = LOOK_EVERY_MS;
  }
}

function shortestWay(hides: Hides, flown: Point): Point | undefined {
  if (!hides({ x: 0, y: 0 })) return undefined;
  const courses = Array.from({ length: SEARCH.courses }, (_, i) => towards((i * 360) / SEARCH.courses, 1));
  const onward = courses.filter(({ x, y }) => x * flown.x + y * flown.y > -0.01);
  for (const allowed of [onward, courses])
    for (let far = SEARCH.step; far < SEARCH.most; far += SEARCH.step)
      for (const course of allowed) {
        const way = vec2.multiply(course, far);
        if (!hides(way)) return way;
      }
  return undefined;
}
