import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Carry, type Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { wriggle } from '#kit/touch/held';
import { isNear, onScreen } from '#kit/touch/near';
import type { Heli } from '../sizesBase/heli.ts';
import { Passenger } from '../sizesBase/passenger.ts';
import { CARRY } from './config.ts';

/** A passenger that follows a finger at once. The finger holds it at the point that was touched. */
export class Tripper extends Passenger {
  constructor(
    kind: PersType,
    heli: Heli,
    private readonly stage: Container,
    private readonly hand: Hand,
  ) {
    super(kind, heli);
  }

  settle(place: Point): void {
    const { heli, scope } = this;
    const { x, y } = this.scale;
    this.position.copyFrom(place);
    this.carry = new Carry(scope, this, {
      layer: this.stage,
      hand: this.hand,
      grow: CARRY.grow,
      growMs: CARRY.growMs,
      back: { ms: (distance) => distance * CARRY.msPerUnit },
      mayTake: () => this.dragEnabled,
      snaps: (at) => isNear(at, heli.doorFor(this), heli.reach),
      onTake: (held) => {
        wriggle(held, this);
        this.onLift();
      },
      onDrop: () => this.grumble(),
      onPlace: () => {
        void scope.move(this.scale, { x, y }, CARRY.seatMs);
        this.emit('there');
      },
    });
  }

  override get seat(): Point {
    return this.heli.seats.next;
  }

  get goal(): Point {
    return onScreen(this.heli.seats.next, { y: -50 });
  }
}
