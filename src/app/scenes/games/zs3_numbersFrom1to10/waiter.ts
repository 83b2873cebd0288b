import type { Container } from 'pixi.js';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { Scope } from '#engine/scene';
import { Carry, Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { sayNumber } from '#kit/counting/numbers';
import { ArrowHint } from '#kit/touch/arrowHint';
import { Hints, hintDrag, noHint } from '#kit/touch/hints';
import { isNear, onScreen } from '#kit/touch/near';
import { hint, serving } from './config.ts';
import type { Plate } from './plate.ts';
import type { Table } from './table.ts';

/** Lets the child carry one plate at a time to its table. The helper hand or an arrow shows the way. */
export class Waiter {
  /** The plates that are not served yet, and their tables. */
  private readonly waiting = new Map<Carry<Plate>, Table>();
  private readonly hand = new Hand();
  private readonly hints: Hints;
  private readonly arrow: ArrowHint;

  constructor(
    private readonly scope: Scope,
    private readonly layer: Container,
  ) {
    this.hints = new Hints(scope, () => this.showWay(), { delay: hint.delay });
    this.arrow = new ArrowHint(scope);
  }

  /**
   * Lets the child carry a plate to its table. Resolves when the guest there has eaten everything. Other guests frown when the plate comes near them.
   */
  async serve(plate: Plate, tables: readonly Table[]): Promise<void> {
    const { scope, hints, arrow } = this;
    const table = tables.find(({ number }) => number === plate.number)!;
    const tableAt = (at: Point, reach: number) => tables.find(({ dropPoint }) => isNear(at, dropPoint, reach));
    const carry = new Carry(scope, plate, {
      layer: this.layer,
      hand: this.hand,
      grow: serving.grow,
      growMs: serving.growMs,
      fromHomeOnly: true,
      onTake: (held) => {
        scope.restart('system_whoosh');
        hints.deactivate();
        table.friend.play(FriendAnimation.Lick);
        void sayNumber(scope, plate.number);
        plate.wriggle();
        arrow.begin(() => table.arrowPlace());
        held.own(() => arrow.stop());
      },
      onMove: (at) => {
        const passed = tableAt(at, serving.frownReach);
        if (passed !== table) passed?.react(FriendAnimation.NotHappy);
      },
      snaps: (at) => tableAt(at, serving.reach) === table,
      onDrop: () => {
        hints.activate();
        plate.idle();
      },
      onHome: () => scope.restart('system_whoosh'),
    });
    this.waiting.set(carry, table);
    await carry.landed();
    this.waiting.delete(carry);
    hints.activate();
    await table.serve(plate);
  }

  offerHelp(): void {
    if (!this.hand.holds) this.hints.activate();
  }

  rest(): void {
    this.hints.deactivate();
  }

  /** Removes the arrow, if there is one. Call this before the table to which the arrow points is destroyed. */
  removeArrow(): void {
    this.arrow.end();
  }

  showWay(): void {
    const [carry, table] = randomOf([...this.waiting].filter(([{ isHome }]) => isHome)) ?? [];
    if (carry && table) hintDrag(carry.thing, onScreen(table.dropPoint, hint.to), hint.ms, onScreen(carry.thing, hint.from));
    else noHint();
  }
}
