import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Roller } from './roller.ts';

/** Lets the characters roll through the tube, one after the other. A character that has rolled out enters again later. */
export class Tube {
  /** Timer that runs while all characters stand still. */
  private stillness?: Ticker;

  constructor(
    private readonly scope: Scope,
    private readonly rollers: readonly Roller[],
    private readonly inlet: Point,
  ) {}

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

  /** Moves the characters in the tube. Must be called in every frame. */
  update(): void {
    for (const roller of this.rolling) {
      if (roller.x > ScreenUtils.toX() + 100) roller.leave();
      else roller.roll();
    }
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
