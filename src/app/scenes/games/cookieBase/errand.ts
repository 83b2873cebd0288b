import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { Carry, type CarryOptions } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';

export interface ErrandOptions<Goal>
  extends Pick<CarryOptions, 'hand' | 'layer' | 'grow' | 'growMs' | 'mayTake' | 'onTake' | 'onMove' | 'onHome'> {
  /** Asked at every move: what has it reached? */
  goalAt(at: Point): Goal | undefined;
  /** It has left the finger there. */
  onReach(goal: Goal): void;
}

/** A cutter, a tube or a cookie on its way: it leaves the finger as soon as it reaches a goal, and is taken only from its home. */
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

  /** Also out of a finger. */
  goHome(): void {
    this.carry.enabled = true;
    this.carry.goHome();
  }
}
