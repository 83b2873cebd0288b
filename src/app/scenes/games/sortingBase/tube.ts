import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Roller } from './roller.ts';

/** A character that enters may push the one before it back by up to this distance, in pixels. */
const BEHIND = 150;

/** Lets the characters roll through the tube, one after the other. A character that has rolled out enters again later. */
export class Tube {
  /** Timer that runs while all characters stand still. */
  private stillness?: Ticker;

  constructor(
    private readonly scope: Scope,
    private readonly rollers: readonly Roller[],
    private readonly inlet: Point,
  ) {
    scope.listen(Game.physics, 'step', () => this.move());
  }

  get rolling(): Roller[] {
    return this.rollers.filter(({ state }) => state === 'rolling');
  }

  open(): void {
    this.letIn();
    this.scope.every(3000, () => this.letIn());
  }

  private letIn(): void {
    if (this.stillness) return;
    randomOf(this.rollers.filter(({ state }) => state === 'waiting'))?.enter(this.inlet);
  }

  private move(): void {
    for (const roller of this.rolling) {
      if (this.hasLeft(roller)) roller.leave();
      else if (!this.stillness) roller.roll();
    }
  }

  /** Characters leave the tube at its right end. One that has slipped out elsewhere must not stay away either, so every other side counts, too. */
  private hasLeft({ x, y }: Roller): boolean {
    return x > ScreenUtils.toX() + 100 || x < this.inlet.x - BEHIND || y < 0 || y > ScreenUtils.toY();
  }

  /** Stops all characters in the tube for a while. No character enters during this time. */
  pause(ms: number): void {
    for (const roller of this.rolling) roller.holdStill(true);
    this.stillness = this.scope.after(ms, () => this.goOn());
  }

  goOn(): void {
    this.stillness?.stop();
    this.stillness = undefined;
    for (const roller of this.rolling) roller.holdStill(false);
  }
}
