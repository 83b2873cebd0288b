import type { Container } from 'pixi.js';
import type { SlotContainer } from '../../../../engine/animations/skeletonView';

/** Puts somebody into a slot of a skeleton, upright: in there y points up. */
export function seat(somebody: Container, slot: SlotContainer): void {
  slot.addChildAt(somebody, 0);
  somebody.position.set(0, 0);
  somebody.scale.y = -Math.abs(somebody.scale.y);
}
