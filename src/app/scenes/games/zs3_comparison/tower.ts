import type { Container } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { Hand } from '#engine/touch/carry';
import { Utils } from '#engine/utils/utils';
import { sayNumber } from '#kit/counting/numbers';
import { hintArrow, noHint } from '#kit/touch/hints';
import { feetOf, onScreen } from '#kit/touch/near';
import { CARRIED, hint, pauses } from './config.ts';
import type { Nodes } from './draft.ts';
import { Lift } from './lift.ts';
import { FLOORS } from './measures.ts';
import { relationOf, type Stage } from './stages.ts';

/** Three conveyors, each with a stack of weights. The child takes one stack at a time. */
export class Tower {
  private readonly lifts: readonly Lift[];
  private readonly hand = new Hand();
  /** Set only while the child may take a stack. `right` is the conveyor with the correct stack, and `made` is called when the child drops a stack. */
  private choice?: { right: Lift; made(lift: Lift): void };

  constructor(
    private readonly scope: Scope,
    nodes: Pick<Nodes, 'Elevator' | 'selectedWeightsParent'>,
  ) {
    this.lifts = FLOORS.map((_, i) => {
      const lift: Lift = new Lift(scope, i, nodes.Elevator, {
        layer: nodes.selectedWeightsParent,
        hand: this.hand,
        grow: CARRIED,
        mayTake: () => !!this.choice,
        onTake: () => sayNumber(scope, lift.count),
        fits: () => true,
        onPlace: () => this.choice!.made(lift),
      });
      return lift;
    });
  }

  load({ stacks }: Stage): void {
    for (const [i, lift] of this.lifts.entries()) lift.load(stacks[i]!);
  }

  /** Waits until the child has dropped a stack anywhere on the screen. Returns the conveyor that the stack came from. */
  async choose({ count, startBus }: Stage): Promise<Lift> {
    const right = this.lifts.filter((lift) => relationOf(lift.count, count) === startBus).at(-1)!;
    const lift = await new Promise<Lift>((made) => (this.choice = { right, made }));
    this.choice = undefined;
    return lift;
  }

  /** Removes all weights. Resolves when they are gone. */
  async clear(): Promise<void> {
    for (const lift of this.lifts) void lift.withdraw();
    await this.scope.wait(pauses.withdrawMs);
    for (const lift of this.lifts) lift.unload();
  }

  /** Shows how to carry the correct stack to the pan. If a finger already holds a stack, an arrow points at the pan instead. */
  showWay(pan: Container): void {
    const right = this.choice?.right;
    if (this.hand.holds) hintArrow(pan, hint.arrowAbove);
    else if (right?.carry.enabled) {
      const { stack } = right;
      const from = feetOf(stack);
      const { x, y } = Utils.vec2.subtract(from, onScreen(stack));
      Game.broadcast.publish('helperHand.swipe', from, onScreen(pan, { x, y: y - hint.above }), hint.ms, stack);
    } else noHint();
  }
}
