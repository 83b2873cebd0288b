import { Happy } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { countAloud, POP_UP } from '#kit/counting/countNumber';
import { type Hints, PERS_IDLE_TRACKS } from '#kit/counting/numberGame';
import { perform } from '#kit/motion/act';
import { Carry, Hand } from '#kit/touch/carry';
import type { Basket } from './basket';
import { baskets, carrying, flyNumber } from './config';
import type { Nodes } from './draft';

const { getWorldPosition, vec2 } = Utils;

/** From a character's feet to where the hand takes it. */
const BELLY = { x: 0, y: -50 };

/** The child carries the characters from their plants into the baskets, which fill from left to right and count. */
export class Harvest {
  private readonly hand = new Hand();
  private readonly onPlants = new Set<Carry<Pers>>();
  private readonly inBaskets = new Crowd();
  /** A basket is taken from the moment at which a character leaves the finger for it. */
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

  /** Completes when all sit in their baskets. */
  async gather(perses: readonly Pers[]): Promise<void> {
    const { everyMs, spreadMs, afterMs } = baskets.idle;
    this.inBaskets.startIdleAnimation(everyMs + spreadMs * Math.random(), afterMs, PERS_IDLE_TRACKS);
    this.hints.activate();
    await Promise.all(perses.map(async (pers) => this.count(pers, await this.offer(pers))));
    this.hints.deactivate();
  }

  /** Completes a little after the first has rejoiced. */
  async cheer(): Promise<void> {
    const { afterMs, spreadMs, leaveAfterMs } = baskets.cheer;
    await Promise.race(
      this.inBaskets.perses.map((pers) => this.scope.wait(afterMs + spreadMs * Math.random()).then(() => perform(pers, Happy))),
    );
    await this.scope.wait(leaveAfterMs);
  }

  showWay(): void {
    const pers = randomOf([...this.onPlants].filter(({ isHome }) => isHome))?.thing;
    if (!pers) {
      Game.broadcast.publish('helperHand.interrupt');
      return;
    }
    const [from, to] = [pers, this.empty[0]!].map((thing) => vec2.add(getWorldPosition(thing), BELLY));
    Game.broadcast.publish('helperHand.drag', from!, to!, carrying.hintMs, pers);
  }

  /** Gives the basket to which the character is brought. */
  private offer(pers: Pers): Promise<Basket> {
    const { scope, hints, empty, onPlants } = this;
    const letGo = () => {
      pers.stopPointerAnimation();
      hints.activate();
    };
    return new Promise((accepted) => {
      const carry = new Carry(scope, pers, {
        hand: this.hand,
        layer: this.nodes.dragPersContainer,
        grow: carrying.grow,
        growMs: carrying.growMs,
        back: { ms: carrying.backMs, easing: Easing.inOutCirc },
        mayTake: (): boolean => carry.isHome,
        snaps: (at) => vec2.distance(at, getWorldPosition(empty[0]!)) < carrying.reach,
        onTake() {
          hints.deactivate();
          pers.startPointerAnimation();
          empty[0]!.call();
        },
        onDrop() {
          letGo();
          scope.restart('system_whoosh');
          empty[0]!.rest();
        },
        onPlace() {
          letGo();
          onPlants.delete(carry);
          accepted(empty.shift()!);
        },
      });
      onPlants.add(carry);
    });
  }

  private async count(pers: Pers, basket: Basket): Promise<void> {
    const { scope } = this;
    const { style, colors, from, drift } = flyNumber;
    const number = this.row.indexOf(basket) + 1;
    await basket.take(pers);
    this.inBaskets.add(pers);
    const at = vec2.add(getWorldPosition(basket), from);
    void countAloud(scope, this.nodes.flyNumbersContainer, number, { ...POP_UP, at, drift, style: { ...style, fill: randomOf(colors) } });
  }
}
