import { Circle, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween, randomInt } from '#engine/utils/random';
import type { Tween } from '#engine/utils/tween';
import { Find, type Place, WATCHFUL } from './find.ts';
import { halfWay } from './spread.ts';

/**
 * Smallest movement that is shown, in pixels. Smaller ones are not visible, and drawing all figures in every frame is too much work for a slow
 * phone.
 */
const STEP = 0.5;

/** Radius of an air bubble at a place with the scale 1, in pixels. */
const RADIUS = 400;
/** Size of the bubble's picture, relative to its radius. The picture has a narrow margin. */
const PICTURE = 2.1;

/** A character that drifts in the water, in an air bubble of its own. It may be upside down. */
export class Swimmer extends Find {
  private readonly bubble = new Sprite({ texture: Game.cache.getTexture('aquarium_bubble'), anchor: 0.5 });
  private readonly bobbing: Tween;

  constructor(
    scope: Scope,
    kind: PersType,
    readonly place: Place,
  ) {
    const pers = new Pers(kind, 0, undefined, WATCHFUL);
    super(scope, pers, pers, place);
    pers.angle = randomInt(0, 360);
    const radius = RADIUS * place.scale;
    this.fitInto(radius);
    this.bubble.position.copyFrom(pers.pivot);
    this.bubble.setSize((PICTURE * radius) / pers.scale.x);
    // The light always comes from above.
    this.bubble.angle = -pers.angle;
    pers.addChildAt(this.bubble, 0);
    // Where there is room between the bubbles, a touch beside one counts as well.
    const reach = Math.max((PICTURE / 2) * radius, halfWay());
    pers.hitArea = new Circle(pers.pivot.x, pers.pivot.y, reach / pers.scale.x);
    const bob = scope.tween({ y: place.y }).to({ y: place.y + 10 }, randomBetween(800, 1100));
    bob.onUpdate(({ y }) => {
      if (Math.abs(y - pers.y) >= STEP) pers.y = y;
    });
    this.bobbing = bob.delay(randomBetween(0, 500)).repeatDelay(0).yoyo().repeat(Number.POSITIVE_INFINITY).start();
  }

  override flyTo(point: Point): Promise<void> {
    this.bobbing.stop();
    this.bubble.destroy();
    return super.flyTo(point);
  }
}
