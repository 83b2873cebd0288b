import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { GameMascot } from '#kit/cast/mascot';
import { fly } from '#kit/motion/fly';
import { guest } from './config';

/** The mascot beside the fridge: it jumps in, passes the time, and has a feeling about every try. */
export class Guest {
  private pause?: Ticker;

  constructor(
    private readonly scope: Scope,
    private readonly mascot: GameMascot,
    private readonly shadow: Container,
  ) {
    mascot.scale.set(-guest.scale, guest.scale);
    mascot.position.set(guest.outside, guest.y);
  }

  async comeIn(): Promise<void> {
    this.mascot.appear();
    await this.jumpTo(ScreenUtils.toX(0.5 - guest.aside.share) - guest.aside.units);
    await this.play(randomOf(guest.pastimes)!);
  }

  /** In place of whatever it is doing; afterwards it passes the time again. */
  async play(animation: string): Promise<void> {
    this.pause?.stop();
    await this.mascot.act(animation);
    this.pause = this.scope.after(Math.random() * guest.longestPauseMs, () => void this.play(randomOf(guest.pastimes)!));
  }

  async leave(): Promise<void> {
    await this.jumpTo(guest.outside);
    this.mascot.anim.stop();
    this.pause?.stop();
  }

  private jumpTo(x: number): Promise<void> {
    const { mascot, shadow } = this;
    return fly(this.scope, mascot, { x, y: mascot.y }, { ...guest.jump, over: mascot.x, onUpdate: () => (shadow.x = mascot.x) });
  }
}
