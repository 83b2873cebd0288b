import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { GameMascot } from '#kit/cast/mascot';
import { fly } from '#kit/motion/fly';
import { guest } from './config.ts';

/** The mascot next to the fridge. It jumps in, idles, and reacts to every try. */
export class Guest {
  /** Scope of the current animation and of the pause after it. */
  private turn?: Scope;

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
    await this.jumpTo(Math.max(guest.reach, ScreenUtils.toX(0.5 - guest.aside.share) - guest.aside.units));
    await this.play(randomOf(guest.pastimes)!);
  }

  /** Plays an animation in place of the current one. Afterwards, the mascot idles again. */
  async play(animation: string): Promise<void> {
    this.turn?.end();
    const turn = (this.turn = this.scope.inner());
    await this.mascot.act(animation);
    turn.after(Math.random() * guest.longestPauseMs, () => void this.play(randomOf(guest.pastimes)!));
  }

  async leave(): Promise<void> {
    await this.jumpTo(guest.outside);
    this.turn?.end();
    this.mascot.anim.stop();
  }

  private jumpTo(x: number): Promise<void> {
    const { mascot, shadow } = this;
    return fly(this.scope, mascot, { x, y: mascot.y }, { ...guest.jump, over: 0, onUpdate: () => (shadow.x = mascot.x) });
  }
}
