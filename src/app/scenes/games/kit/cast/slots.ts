import type { Container } from 'pixi.js';
import type { SlotContainer } from '#engine/animations/skeletonView';
import { Utils } from '#engine/utils/utils';

/** Puts a container upright into a slot of a skeleton, where y points up. */
export function seat(somebody: Container, slot: SlotContainer): void {
  slot.addChildAt(somebody, 0);
  somebody.position.set(0, 0);
  somebody.scale.y = -Math.abs(somebody.scale.y);
}

/** Moves a container from the screen into a slot. It keeps the size and angle that it has on the screen. */
export function seatAsSeen(somebody: Container, slot: SlotContainer): void {
  Utils.changeParent(somebody, slot);
  somebody.position.set(0, 0);
}
