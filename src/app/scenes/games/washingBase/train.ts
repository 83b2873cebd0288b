import type { Scope } from '#engine/scene';
import { Loop } from '#kit/sound/loop';
import { config, sounds } from './config.ts';
import type { TractorHead } from './variant.ts';

/** Moves the wagons in and out, with the sounds of the vehicle that pulls them. */
export class Train {
  private readonly driving: Loop;
  private readonly standing: Loop;

  constructor(
    private readonly scope: Scope,
    private readonly head: TractorHead,
  ) {
    this.driving = new Loop(scope, sounds.driving);
    this.standing = new Loop(scope, sounds.standing, 0.5);
  }

  /** Moves the train in, and resolves when it has stopped. */
  async arrive(): Promise<void> {
    const { scope, driving } = this;
    await scope.wait(config.train.comesAfterMs);
    driving.start(1000);
    await this.head.show(() => scope.restart(sounds.brakes));
    this.standing.start(config.softMs);
    driving.stop(config.softMs);
  }

  /** Moves the train out, and resolves when it has left the screen. */
  async leave(): Promise<void> {
    const { scope, driving } = this;
    await scope.wait(config.train.leavesAfterMs);
    driving.start(150);
    scope.after(150, () => driving.stop(2000));
    this.standing.stop(config.softMs);
    await this.head.hide();
  }
}
