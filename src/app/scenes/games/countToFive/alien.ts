import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Baby, BabyAnimation, reportMascot } from '#kit/cast/mascot';
import { fly } from '#kit/motion/fly';
import { spriteOf } from '#kit/nodes';
import type { Guest } from '../countingBase/variant.ts';
import { ALIEN } from './config.ts';

/** A baby from space. It jumps in, licks its lips when the child picks up a plate, and jumps away when it has eaten. */
export class Alien extends Baby implements Guest {
  /** Scope of the current action. It ends when the baby starts another action. */
  private turn?: Scope;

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
    await this.jump(ALIEN.seat, 200);
    this.sitStill();
  }

  async notice(): Promise<void> {
    const turn = this.turnTo();
    await this.act(BabyAnimation.Lick);
    if (!turn.ended) this.passTime();
  }

  async grumble(): Promise<void> {
    const turn = this.turnTo();
    await this.act(BabyAnimation.Unhappy);
    if (!turn.ended) this.sitStill();
  }

  /** Eats greedily, which leaves crumbs on the bib. */
  async eat(): Promise<void> {
    this.turnTo();
    await this.act(BabyAnimation.Bite);
    this.wear(spriteOf('crumbs'));
    await this.act(BabyAnimation.Happy);
    this.sitStill();
  }

  leave(): Promise<void> {
    this.turnTo();
    return this.jump(ALIEN.away, 500);
  }

  private jump(fromRight: number, height: number): Promise<void> {
    return fly(this.scope, this, { x: ScreenUtils.toX() + fromRight, y: this.y }, { height, over: 0, ms: ALIEN.jumpMs });
  }

  private turnTo(): Scope {
    this.turn?.end();
    return (this.turn = this.scope.inner());
  }

  private sitStill(): void {
    this.turnTo().after(ALIEN.idleMs, () => this.passTime());
  }

  private passTime(): void {
    this.play(randomOf(Baby.PASTIMES)!);
    this.sitStill();
  }
}
