import { Happy, type PersType, Unhappy } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Scope } from '#engine/scene';
import { Utils } from '#engine/utils/utils';
import { leapInto, upright } from '#kit/motion/leap';
import { ArrowHint } from '#kit/touch/arrowHint';
import { Hints, hintDrag, noHint } from '#kit/touch/hints';
import type { Car } from './car.ts';
import { arrow, carScale, hintMs, ordinalKey, persesDragScale, persesScale, persIdleAnim, seating, spawnInterval } from './config.ts';
import type { Nodes } from './draft.ts';
import { JumpingPers } from './jumpingPers.ts';
import { trainPlace } from './layout.ts';
import { Ring } from './ring.ts';
import type { Train } from './train.ts';

/** Brings the passengers, lets the child carry each of them to its car, and gives hints. */
export class PersController {
  readonly ring: Ring;
  private readonly crowd = new Crowd();
  private readonly hints: Hints;
  private readonly arrow: ArrowHint;
  /** Number of gaps that passengers have left in the ring and that are not closed yet. */
  private gaps = 0;
  /** Passenger that the helper hand is pointing at. Until the hand is gone, this passenger does not swap places. */
  private pointedAt?: JumpingPers;
  /** Resolves when the number of the passenger who was seated last has been said. */
  private spoken?: Promise<void>;

  /** `kinds` has the kind of character for each passenger, in the order of the passengers' numbers. */
  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    private readonly train: Train,
    kinds: readonly PersType[],
  ) {
    this.ring = new Ring(scope, kinds.length, upright(nodes.tunnel.getSlot('Pers')), nodes.persesContainer);
    this.hints = new Hints(scope, () => this.showWay());
    this.arrow = new ArrowHint(scope);
    this.ring.once('complete', () => this.hints.activate());
    this.crowd.startIdleAnimation(persIdleAnim.interval, persIdleAnim.delay);
    void this.spawnPerses(kinds);
  }

  private async spawnPerses(kinds: readonly PersType[]): Promise<void> {
    const { scope, ring, crowd } = this;
    for (const [i, kind] of kinds.entries()) {
      await scope.wait(spawnInterval(kinds.length));
      const jumper = new JumpingPers(scope, kind, i + 1, persesScale(kinds.length), this.nodes.dragContainer);
      crowd.add(jumper.pers);
      ring.add(jumper);
      this.letCarry(jumper);
    }
    await scope.wait(spawnInterval(kinds.length));
    ring.startSwaps((jumper) => !this.gaps && !crowd.dragInProgress && jumper !== this.pointedAt);
  }

  private letCarry(jumper: JumpingPers): void {
    const { scope, nodes } = this;
    const { pers } = jumper;
    const own = this.carOf(jumper);
    const seatOf = (car: Car) => nodes.dragContainer.toLocal(car.seat.getGlobalPosition());
    let isBadCar = false;
    pers.on('drag.down', () => {
      isBadCar = false;
      scope.play('pers_tap');
      if (!own.isOpen) return;
      const { x, y } = seatOf(own);
      this.arrow.begin(() => ({ parent: nodes.persesContainer, from: { x, y: y + arrow.from }, to: { x, y: y + arrow.to } }));
    });
    pers.on('drag.move', () => {
      const near = this.train.cars.filter((car) => Utils.vec2.distance(pers, seatOf(car)) < seating.reach);
      isBadCar = near.length > 0;
      if (own.isOpen && near.includes(own)) void this.seat(jumper);
    });
    pers.on('drag.up', () => {
      this.arrow.end();
      scope.play('whoosh');
      if (isBadCar) this.crowd.animateAll([Unhappy]);
    });
  }

  private async seat(jumper: JumpingPers): Promise<void> {
    const { scope, ring, crowd } = this;
    const { pers, serial } = jumper;
    this.gaps++;
    this.arrow.end();
    pers.resetDrag();
    pers.disableDrag();
    pers.scale.set(persesDragScale);
    const spoken = scope.say(ordinalKey(serial));
    this.spoken = spoken;
    const { ms, height } = seating;
    await leapInto(scope, pers, this.carOf(jumper).seat, { scale: seating.scale / trainPlace.scale / carScale, ms, height, over: 0 });

    jumper.plateVanish();
    ring.remove(jumper);
    this.train.nextCar();
    if (serial === this.train.cars.length) {
      this.hints.deactivate();
      crowd.stopIdleAnimation();
    }
    pers.on('input.up', () => pers.sayName());
    await spoken;
    // The passengers cheer when the number has been said. If another passenger has been seated meanwhile, they cheer after that one's number.
    if (spoken === this.spoken) crowd.animateAll([Happy]);
    // Waits for the length of the cheer and not for its end, because a character that is picked up meanwhile does not finish it.
    await scope.wait(1000 * pers.getAnimation().spine.spineData.findAnimation(Happy)!.duration + seating.respaceDelay);
    ring.rebuildPersesPositions();
    this.gaps--;
  }

  private carOf({ serial }: JumpingPers): Car {
    return this.train.cars[serial - 1]!;
  }

  private showWay(): void {
    const jumper = this.ring.members.find((member) => this.carOf(member).isOpen);
    if (!jumper || jumper.isHopping || this.crowd.dragInProgress) return void noHint();
    const { pers } = jumper;
    this.pointedAt = jumper;
    this.scope.after(hintMs, () => (this.pointedAt = undefined));
    hintDrag(pers, this.carOf(jumper).seat, hintMs, pers.toGlobal(pers.getCenter()));
  }
}
