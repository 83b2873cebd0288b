import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { Carry, type CarryOptions } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';

export interface ErrandOptions<Goal>
  extends Pick<CarryOptions, 'hand' | 'layer' | 'grow' | 'growMs' | 'mayTake' | 'onTake' | 'onMove' | 'onHome'> {
  /** Called at every move, with the thing's position on the screen. Returns the goal that the thing has reached, if any. */
  goalAt(at: Point): Goal | undefined;
  /** Called when the thing has snapped to its goal. */
  onReach(goal: Goal): void;
}

/** Lets a finger carry a cutter, a tube or a cookie. The thing snaps to a goal as soon as it reaches one. It cannot be taken while it returns. */
export class Errand<Goal> {
  private readonly carry: Carry;

  constructor(scope: Scope, thing: Container, { goalAt, onReach, ...options }: ErrandOptions<Goal>) {
    let goal: Goal | undefined;
    this.carry = new Carry(scope, thing, {
      ...options,
      fromHomeOnly: true,
      snaps: (at) => !!(goal = goalAt(at)),
      onPlace: () => onReach(goal!),
    });
  }

  get isCarried(): boolean {
    return this.carry.isCarried;
  }

  /** Sends the thing back to its home, even if a finger holds it. */
  goHome(): void {
    this.carry.enabled = true;
    this.carry.goHome();
  }
}
