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

/**
 * A character that can be found. It is rotated by a random angle. `body` is the object that the child touches and that flies to the bag: the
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
    body.angle = Math.random() * 360;
    body.eventMode = 'static';
  }

  /** Position and scale for the character that replaces this one. */
  abstract get place(): Place;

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
