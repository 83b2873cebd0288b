import type { Container } from 'pixi.js';
import { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Carry, type CarryOptions } from '#kit/touch/carry';

export interface ErrandOptions<Goal> extends Pick<CarryOptions, 'hand' | 'layer' | 'grow' | 'growMs' | 'mayTake' | 'onMove' | 'onHome'> {
  /** `held` ends when it leaves the finger. */
  onTake(held: Scope): void;
  /** Asked at every move: what has it reached? */
  goalAt(at: Point): Goal | undefined;
  /** It has left the finger there. */
  onReach(goal: Goal): void;
}

/** A cutter, a tube or a cookie on its way: it leaves the finger as soon as it reaches a goal, and is taken only from its home. */
export class Errand<Goal> {
  private readonly carry: Carry;
  private letGo = () => {};

  constructor(scope: Scope, thing: Container, { onTake, goalAt, onReach, ...options }: ErrandOptions<Goal>) {
    let goal: Goal | undefined;
    this.carry = new Carry(scope, thing, {
      ...options,
      mayTake: () => this.carry.isHome && options.mayTake?.() !== false,
      onTake: () => {
        const held = new Scope();
        this.letGo = scope.own(() => held.end());
        onTake(held);
      },
      snaps: (at) => !!(goal = goalAt(at)),
      onDrop: () => this.letGo(),
      onPlace: () => {
        this.letGo();
        onReach(goal!);
      },
    });
  }

  get isCarried(): boolean {
    return this.carry.isCarried;
  }

  /** Also out of a finger. */
  goHome(): void {
    this.letGo();
    this.carry.enabled = true;
    this.carry.goHome();
  }
}
