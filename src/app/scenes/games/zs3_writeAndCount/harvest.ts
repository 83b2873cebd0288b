import { Happy } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { Carry, Hand } from '#engine/touch/carry';
import { randomOf } from '#engine/utils/random';
import { countAloud, POP_UP } from '#kit/counting/countNumber';
import { PERS_IDLE_TRACKS } from '#kit/counting/numberGame';
import { act } from '#kit/motion/act';
import { wriggle } from '#kit/touch/held';
import { type Hints, hintDrag, noHint } from '#kit/touch/hints';
import { isNear, onScreen } from '#kit/touch/near';
import type { Basket } from './basket.ts';
import { baskets, carrying, flyNumber } from './config.ts';
import type { Nodes } from './draft.ts';

/** Point at which the hand takes a character, relative to its feet. */
const BELLY = { y: -50 };

/** The child carries the characters from their plants into the baskets, which fill from left to right. Each character is counted. */
export class Harvest {
  private readonly hand = new Hand();
  private readonly onPlants = new Set<Carry<Pers>>();
  private readonly inBaskets = new Crowd();
  /** Baskets without a character. A basket is removed from this list as soon as a dragged character snaps to it. */
  private readonly empty: Basket[];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    private readonly hints: Hints,
    private readonly row: readonly Basket[],
  ) {
    this.empty = [...row];
    scope.own(() => this.inBaskets.stopIdleAnimation());
  }

  /** Lets the child carry the characters into the baskets. Resolves when all of them sit there. */
  async gather(perses: readonly Pers[]): Promise<void> {
    const { everyMs, spreadMs, afterMs } = baskets.idle;
    this.inBaskets.startIdleAnimation(everyMs + spreadMs * Math.random(), afterMs, PERS_IDLE_TRACKS);
    this.hints.activate();
    await Promise.all(perses.map(async (pers) => this.count(pers, await this.offer(pers))));
    this.hints.deactivate();
  }

  /** Lets the characters cheer, each after a random delay. Resolves shortly after the first one has finished. */
  async cheer(): Promise<void> {
    const { afterMs, spreadMs, leaveAfterMs } = baskets.cheer;
    const { scope } = this;
    // Otherwise, the characters would still giggle when the belt has taken them out of sight.
    this.inBaskets.stopIdleAnimation();
    await Promise.race(
      this.inBaskets.perses.map((pers) => scope.wait(afterMs + spreadMs * Math.random()).then(() => act(scope, pers, Happy))),
    );
    await scope.wait(leaveAfterMs);
  }

  showWay(): void {
    const pers = randomOf([...this.onPlants].filter(({ isHome }) => isHome))?.thing;
    if (pers) hintDrag(pers, onScreen(this.empty[0]!, BELLY), carrying.hintMs, onScreen(pers, BELLY));
    else noHint();
  }

  /** Lets the child carry a character to the next empty basket. Resolves with this basket. */
  private async offer(pers: Pers): Promise<Basket> {
    const { scope, hints, empty, onPlants } = this;
    const carry = new Carry(scope, pers, {
      hand: this.hand,
      layer: this.nodes.dragPersContainer,
      grow: carrying.grow,
      growMs: carrying.growMs,
      back: { ms: carrying.backMs, easing: Easing.inOutCirc, shrinkMs: carrying.growMs },
      fromHomeOnly: true,
      snaps: (at) => isNear(at, empty[0]!, carrying.reach),
      onTake(held) {
        hints.deactivate();
        wriggle(held, pers);
        empty[0]!.call(held);
      },
      onDrop() {
        hints.activate();
        scope.restart('system_whoosh');
        empty[0]!.rest();
      },
    });
    onPlants.add(carry);
    await carry.landed();
    hints.activate();
    onPlants.delete(carry);
    return empty.shift()!;
  }

  private async count(pers: Pers, basket: Basket): Promise<void> {
    const { scope } = this;
    const { size, above, drift } = flyNumber;
    const number = this.row.indexOf(basket) + 1;
    await basket.take(pers);
    this.inBaskets.add(pers);
    const at = { x: onScreen(basket).x, y: pers.getBounds().minY - above };
    void countAloud(scope, this.nodes.flyNumbersContainer, number, { ...POP_UP, at, drift, size });
  }
}
