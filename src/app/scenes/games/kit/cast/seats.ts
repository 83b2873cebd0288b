import { Excited, Happy } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { fly } from '../motion/fly.ts';
import { seatAsSeen } from './slots.ts';

/** The seats of a vehicle. Characters fill them one after the other. */
export class Seats {
  private readonly slots;
  private readonly guests: Pers[] = [];

  /** `names` are slots of the vehicle. */
  constructor(
    private readonly scope: Scope,
    vehicle: Spine,
    names: readonly string[],
  ) {
    this.slots = names.map((name) => vehicle.getSlot(name));
  }

  /** Position of the middle seat on the screen. */
  get middle(): Point {
    return Utils.getWorldPosition(this.slots[Math.floor(this.slots.length / 2)]!);
  }
  /** Position of the next free seat on the screen, or of the last seat if all are taken. */
  get next(): Point {
    return Utils.getWorldPosition(this.slots[this.guests.length] ?? this.slots.at(-1)!);
  }

  /**
   * Lets a character jump into the next free seat and cheer. When the vehicle is full, all passengers cheer. Returns whether this was the last seat.
   */
  async take(guest: Pers): Promise<boolean> {
    const end = this.next;
    const slot = this.slots[this.guests.push(guest) - 1]!;
    await fly(this.scope, guest, end, { height: 200, above: 'both', over: 0, ms: 300 });
    seatAsSeen(guest, slot);
    const isLast = slot === this.slots.at(-1);
    if (isLast) cheerInTurn(this.scope, this.guests);
    else guest.playAnimation(Excited);
    return isLast;
  }
}

/** Lets the guests cheer one after the other, in random order. */
export function cheerInTurn(scope: Scope, guests: readonly Pers[]): void {
  for (const [i, guest] of shuffled(guests).entries()) scope.after(100 * i, () => guest.playAnimation(Happy));
}
