/*
 * Builds a character in a bubble and takes it from the sky to a seat. The constructor measures
 * everything at full size and then shrinks the character to nothing, so `appear` or `replace` has
 * to be called before a child can see it. Both let it grow back to the stored size, and `board`
 * ends that growth and hands the character over to a saucer.
 */
import { Circle, type Container, Sprite } from 'pixi.js';
import { type PersType, Surprise } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { Mover } from '#kit/motion/glide';
import { leapInto } from '#kit/motion/leap';
import { flight, floating } from './config.ts';
import type { Saucer } from './saucer.ts';

/** A character that floats in a bubble in the sky, turned at random. It is invisible until it is told to appear. */
export class Floater extends Pers {
  isFound = false;
  /**
   * Full scale of the character, kept because the scale itself is set to 0 until it grows.
   */
  private readonly size: number;
  /**
   * Kept in a field so that `board` can stop a growth that is still running.
   */
  private readonly growing = new Mover(this.scope, this.scale);
  private readonly bubble = new Sprite({ texture: Game.cache.getTexture('space_bubble'), anchor: 0.5 });

  constructor(
    kind: PersType,
    sky: Container,
    /** Position of its centre. */
    readonly place: Point,
    { isWatchful = true } = {},
  ) {
    super(kind, 0, sky, { autoUpdate: false, lookAtCursor: isWatchful, eyesResetTime: floating.eyesResetMs });
    Utils.resize(this, floating.size, floating.size);
    // Has to be read after the resize and before the scale becomes 0. The bubble and the touch
    // circle are children's measures in local units, hence the divisions: at a scale of 0.5, a
    // radius of 100 on the sky needs 200 here.
    this.size = this.scale.x;
    this.setPivotToBone('EYES_PIVOT');
    const { x, y, width, height } = this.getLocalBounds();
    const middle = { x: x + width / 2, y: y + height / 2 };
    this.angle = Math.round(randomBetween(-180, 180));
    // Puts the middle of the drawing, not its pivot, on `place`. Turn and scale must be set by
    // now, as both shift the middle. If it lies at (30, -10) and the place is (500, 300), the
    // position becomes (470, 310).
    this.position.copyFrom(Utils.vec2.subtract(place, sky.toLocal(middle, this)));
    this.bubble.position.copyFrom(middle);
    this.bubble.setSize(floating.bubble / this.size);
    // Cancels the turn of the character, so the shine on the bubble stays upright.
    this.bubble.angle = -this.angle;
    this.addChildAt(this.bubble, 0);
    this.hitArea = new Circle(middle.x, middle.y, floating.touch / this.size);
    this.scale.set(0);
    this.visible = false;
    this.eventMode = 'static';
  }

  appear(): void {
    this.grow(randomBetween(...floating.appearMs), Easing.outBack);
  }

  /** Appears in the place of another character. */
  replace(): void {
    this.scope.after(floating.replace.afterMs, () => this.grow(floating.replace.ms, Easing.outBounce));
  }

  /** Straightens up, flies to the saucer and takes a seat. */
  async board(saucer: Saucer): Promise<void> {
    const { scope } = this;
    const { leastMs, height, turnMs, hatch, sitMs } = flight;
    const { scaleInside } = saucer;
    // Reserved before the first await, so two characters that fly at the same time get different
    // seats.
    const { at, shadow } = saucer.reserveSeat();
    this.isFound = true;
    this.eventMode = 'none';
    // A touch may come while the character still grows, and the growth would then overwrite the
    // flight scale.
    this.growing.stop();
    this.bubble.destroy();
    // Adding it again moves it to the end of the list, so it flies in front of its neighbours.
    this.parent!.addChild(this);
    this.scale.set(flight.scale);
    void scope.move(this, { angle: 0 }, turnMs);
    // One millisecond for each unit of distance, but not less than `leastMs`, so a near character
    // does not dart in.
    const ms = Math.max(leastMs, Utils.vec2.distance(Utils.getWorldPosition(this), Utils.getWorldPosition(saucer.cabin)));
    // The y scale is negative because y points up in the cabin. Otherwise the character would
    // arrive upside down.
    await leapInto(scope, this, saucer.cabin, { at: hatch, scale: { x: scaleInside, y: -scaleInside }, ms, height, over: 0, behind: true });
    await scope.move(this, { ...at }, sitMs);
    shadow.visible = false;
    this.playAnimation(Surprise);
  }

  private grow(ms: number, easing: (share: number) => number): void {
    this.visible = true;
    void this.growing.to({ x: this.size, y: this.size }, ms, easing);
  }
}
