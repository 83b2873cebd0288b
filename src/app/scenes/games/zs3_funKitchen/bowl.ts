/*
 * Mixes by giving the heap a push every 200 ms for as long as the mixing animation runs, then
 * waits for the pieces to settle.
 */
import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { dishes } from './config.ts';
import { Dish } from './dish.ts';

/** The dish on the right, which tosses the salad. */
export class Bowl extends Dish {
  constructor(scope: Scope, parent: Container) {
    super(scope, parent, 'bowl', dishes.bowl);
    this.figure.play('Miska_idle');
  }

  override async jumpIn(): Promise<void> {
    await super.jumpIn();
    this.figure.play('Miska_appearing');
  }

  protected async cook(): Promise<void> {
    const { force, spin, everyMs } = dishes.bowl.toss;
    const tossing = this.scope.every(everyMs, () => this.heap.toss(force, spin));
    await this.work('Miska_mixing', 'bowl');
    tossing.stop();
    // The timer must have stopped by now, or another push could follow these zeros.
    this.heap.toss(0, 0);
    await this.scope.wait(dishes.restMs);
  }
}
