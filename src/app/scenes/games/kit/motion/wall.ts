import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

type Two = [number, number];

/**
 * An invisible wall or floor for things that fall or roll. Like all static bodies it has a friction of 1, so that the friction of the other body
 * counts.
 */
export const wall = (pos: Two, size: Two, angle = 0): DraftNode => ({
  type: DB.PHYSICS_BLOCK,
  pos,
  size,
  angle,
  fill: { color: 0x000000, alpha: 0 },
  physicsOptions: { isStatic: true },
});
