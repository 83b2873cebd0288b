import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Baby, BabyAnimation, reportMascot } from '#kit/cast/mascot';
import { fly } from '#kit/motion/fly';
import type { Guest } from '../countingBase/variant';
import { ALIEN } from './config';

/** A baby from space: it jumps in, longs for every plate, and jumps away when it has eaten. */
export class Alien extends Baby implements Guest {
  private idle?: Ticker;

  constructor(scope: Scope, parent: Container) {
    super(scope);
    parent.addChild(this);
    this.scale.set(ALIEN.scale);
    this.position.set(ScreenUtils.toX() + ALIEN.away, ScreenUtils.toY() + ALIEN.below);
    this.visible = false;
    reportMascot('countToFive');
  }

  async enter(): Promise<void> {
    this.scope.play(ALIEN.sound);
    this.visible = true;
    await this.scope.wait(100);
    await this.jump(ALIEN.seat, { height: 200, over: this.x });
    this.sitStill();
  }

  async notice(): Promise<void> {
    this.idle?.stop();
    await this.act(BabyAnimation.Lick);
    this.passTime();
  }

  /** It is over with whichever animation ends next. */
  async grumble(): Promise<void> {
    this.idle?.stop();
    this.play(BabyAnimation.Unhappy);
    await this.scope.next(this, 'complete');
    if (this.getAnimationName(0) === BabyAnimation.Unhappy) this.sitStill();
  }

  async eat(): Promise<void> {
    this.idle?.stop();
    await this.act(BabyAnimation.Bite);
    await this.act(BabyAnimation.Happy);
    this.sitStill();
  }

  leave(): Promise<void> {
    this.idle?.stop();
    return this.jump(ALIEN.away, { height: 500, over: this.x });
  }

  private jump(fromRight: number, curve: { height: number; over: number }): Promise<void> {
    return fly(this.scope, this, { x: ScreenUtils.toX() + fromRight, y: this.y }, { ...curve, ms: ALIEN.jumpMs });
  }

  private sitStill(): void {
    this.idle?.stop();
    this.idle = this.scope.after(ALIEN.idleMs, () => this.passTime());
  }

  private passTime(): void {
    this.play(randomOf(Baby.PASTIMES)!);
    this.sitStill();
  }
}
