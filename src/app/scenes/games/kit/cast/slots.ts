import type { Container } from 'pixi.js';
import type { SlotContainer } from '#engine/animations/skeletonView';
import { Utils } from '#engine/utils/utils';

/** Puts somebody into a slot of a skeleton, upright: in there y points up. */
export function seat(somebody: Container, slot: SlotContainer): void {
  slot.addChildAt(somebody, 0);
  somebody.position.set(0, 0);
  somebody.scale.y = -Math.abs(somebody.scale.y);
}

/** The same for somebody on the screen, who stays as large and as upright as they are. */
export function seatAsSeen(somebody: Container, slot: SlotContainer): void {
  Utils.changeParent(somebody, slot);
  somebody.position.set(0, 0);
}
