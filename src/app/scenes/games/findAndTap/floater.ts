import type { Container } from 'pixi.js';
import { type PersType, Surprise } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { Mover } from '#kit/motion/glide';
import { leapInto } from '#kit/motion/leap';
import { flight, floating } from './config.ts';
import type { Saucer } from './saucer.ts';

/** A character that floats in the sky, turned any way up about its eyes. It is not seen until it is told to appear. */
export class Floater extends Pers {
  isFound = false;
  private readonly fittingScale: number;
  private readonly growing = new Mover(this.scope, this.scale);

  constructor(
    kind: PersType,
    sky: Container,
    readonly place: Point,
    { isWatchful = true } = {},
  ) {
    super(kind, 0, sky, { autoUpdate: false, lookAtCursor: isWatchful, eyesResetTime: floating.eyesResetMs });
    Utils.resize(this, floating.size, floating.size);
    this.fittingScale = this.scale.x;
    this.setPivotToBone('EYES_PIVOT');
    this.position.copyFrom(place);
    this.angle = Math.round(randomBetween(-180, 180));
    this.scale.set(0);
    this.visible = false;
    this.eventMode = 'static';
  }

  appear(): void {
    this.grow(randomBetween(...floating.appear.scale), randomBetween(...floating.appear.ms), Easing.outBack);
  }

  /** Springs up where the other one was. */
  replace(other: Floater): void {
    this.scope.after(floating.replace.afterMs, () => this.grow(other.fittingScale, floating.replace.ms, Easing.outBounce));
  }

  /** Straightens up, flies to the saucer and takes a seat. */
  async board(saucer: Saucer): Promise<void> {
    const { scope } = this;
    const { leastMs, height, turnMs, hatch, scaleInside, sitMs } = flight;
    const seat = saucer.reserveSeat();
    this.isFound = true;
    this.eventMode = 'none';
    this.growing.stop();
    this.parent!.addChild(this);
    this.scale.set(flight.scale);
    void scope.move(this, { angle: 0 }, turnMs);
    const ms = Math.max(leastMs, Utils.vec2.distance(Utils.getWorldPosition(this), Utils.getWorldPosition(saucer.cabin)));
    await leapInto(scope, this, saucer.cabin, { at: hatch, scale: { x: scaleInside, y: -scaleInside }, ms, height, over: 0, behind: true });
    await scope.move(this, { ...seat }, sitMs);
    this.playAnimation(Surprise);
  }

  private grow(scale: number, ms: number, easing: (share: number) => number): void {
    this.visible = true;
    void this.growing.to({ x: scale, y: scale }, ms, easing);
  }
}
