import type { Bounds } from 'pixi.js';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import { randomOf } from '#engine/utils/random';

/** Whether somebody with the first bounds stands on somebody with the second ones. */
const standsOn = (a: Bounds, b: Bounds): boolean => a.bottom < (b.top + b.bottom) / 2 && a.right > b.left && a.left < b.right;

/** Characters that stand on each other. */
export class Heap<Member extends Pers = Pers> extends Crowd<Member> {
  /** Returns a character on which nobody stands. If it jumps or is carried away, nobody is left hanging in the air. */
  override getRandom(): Member | undefined {
    const heap = this.perses.filter(({ dragInProgress }) => !dragInProgress).map((pers) => ({ pers, bounds: pers.getBounds() }));
    return randomOf(heap.filter(({ bounds }) => !heap.some((other) => standsOn(other.bounds, bounds))))?.pers;
  }
}
