import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween } from '#engine/utils/random';
import type { Tween } from '#engine/utils/tween';
import { Find, type Place, WATCHFUL } from './find.ts';

/**
 * Smallest movement that is shown, in pixels. Smaller ones are not visible, and drawing twenty figures in every frame is too much work for a slow
 * phone.
 */
const STEP = 0.5;

/** A character that bobs in the water. */
export class Swimmer extends Find {
  private readonly bobbing: Tween;

  constructor(scope: Scope, kind: PersType, place: Place) {
    const pers = new Pers(kind, 0, undefined, WATCHFUL);
    super(scope, pers, pers, place);
    const bob = scope.tween({ y: place.y }).to({ y: place.y + 10 }, randomBetween(800, 1100));
    bob.onUpdate(({ y }) => {
      if (Math.abs(y - pers.y) >= STEP) pers.y = y;
    });
    this.bobbing = bob.delay(randomBetween(0, 500)).repeatDelay(0).yoyo().repeat(Number.POSITIVE_INFINITY).start();
  }

  get place(): Place {
    const { x, y, scale } = this.body;
    return { x, y, scale: scale.x };
  }

  override flyTo(point: Point): Promise<void> {
    this.bobbing.stop();
    return super.flyTo(point);
  }
}
