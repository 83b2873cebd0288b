import type { Container } from 'pixi.js';
import type { SlotContainer } from '../../../../engine/animations/skeletonView';
import { Utils } from '../../../../engine/utils/utils';

/** Puts somebody into a slot of a skeleton, upright: in there y points up. */
export function seat(somebody: Container, slot: SlotContainer): void {
  slot.addChildAt(somebody, 0);
  somebody.position.set(0, 0);
  somebody.scale.y = -Math.abs(somebody.scale.y);
}

/** Moves something that is on the screen into a slot; it stays as large and as upright as it is. */
export function moveInto(slot: SlotContainer, thing: Container): void {
  Utils.changeParent(thing, slot);
  thing.position.set(0, 0);
}
