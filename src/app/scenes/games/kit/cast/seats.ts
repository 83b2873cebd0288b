import { Excited, Happy } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { fly } from '../motion/fly.ts';
import { seatAsSeen } from './slots.ts';

/** The seats of a vehicle, taken one after the other by characters that are brought near. */
export class Seats {
  private readonly slots;
  private readonly guests: Pers[] = [];

  /** `names` are the vehicle's slots. */
  constructor(
    private readonly scope: Scope,
    vehicle: Spine,
    names: readonly string[],
  ) {
    this.slots = names.map((name) => vehicle.getSlot(name));
  }

  /** Where the middle seat is on the stage, and where the next free one. */
  get middle(): Point {
    return Utils.getWorldPosition(this.slots[Math.floor(this.slots.length / 2)]!);
  }
  get next(): Point {
    return Utils.getWorldPosition(this.slots[this.guests.length] ?? this.slots.at(-1)!);
  }

  /** Somebody jumps into the next free seat and is glad; with the last one all cheer. Tells whether it was the last. */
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

/** One after the other, in any order. */
export function cheerInTurn(scope: Scope, guests: readonly Pers[]): void {
  for (const [i, guest] of shuffled(guests).entries()) scope.after(100 * i, () => guest.playAnimation(Happy));
}
