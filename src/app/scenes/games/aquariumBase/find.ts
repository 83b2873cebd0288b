import type { Container } from 'pixi.js';
import type { Pers, PersOptions } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { fly } from '#kit/motion/fly';
import { glide, popIn } from '#kit/motion/glide';

/** Position and scale of a character that waits to be found. */
export interface Place extends Point {
  scale: number;
}

export const WATCHFUL: PersOptions = { autoUpdate: false, lookAtCursor: true, eyesResetTime: 2000 };

/** Length of a character's longer side when it arrives at the bag, in pixels. */
const SIZE = 100;

/** Maximum length of a character's longer side and of its diagonal, relative to the radius of its ball. Rounded corners need no room. */
const FIT = { side: 1.8, diagonal: 2.3 };

/**
 * A character that can be found. It floats or hangs in a ball of its own. `body` is the object that the child touches and that flies to the bag: the
 * character itself, or an object that contains it.
 */
export abstract class Find {
  isFound = false;

  constructor(
    protected readonly scope: Scope,
    readonly pers: Pers,
    readonly body: Container,
    { x, y, scale }: Place,
  ) {
    pers.setPivotToBone('EYES_PIVOT');
    body.position.set(x, y);
    body.scale.set(scale);
    body.eventMode = 'static';
  }

  /** Position and scale for the character that replaces this one. */
  abstract get place(): Place;

  /** Centres the character and scales it so that it fits into a ball of this radius. */
  protected fitInto(radius: number): void {
    const { pers } = this;
    const { x, y, width, height } = pers.getLocalBounds();
    pers.pivot.set(x + width / 2, y + height / 2);
    pers.scale.set(radius * Math.min(FIT.side / Math.max(width, height), FIT.diagonal / Math.hypot(width, height)));
  }

  popIn(): void {
    void popIn(this.scope, this.body, 1000, Easing.outBounce, this.body.scale.x);
  }

  /** Marks the character as found, and lets it fly to this point, where it arrives small and upright. */
  async flyTo(point: Point): Promise<void> {
    const { scope, body } = this;
    this.isFound = true;
    body.eventMode = 'none';
    const { width, height } = body.getLocalBounds();
    const size = SIZE / Math.max(width, height);
    void glide(scope, body, { scale: size, angle: body.angle < 180 ? 0 : 360 }, 500);
    await fly(scope, body, point, { height: 400, ms: 500 });
    this.pers.resetEyesPosition();
  }
}
