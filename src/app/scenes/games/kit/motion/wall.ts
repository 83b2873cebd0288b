import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

type Two = [number, number];

/**
 * An invisible wall or floor for things that fall or roll. All static bodies have a friction of 1, so only the friction of the other body matters.
 */
export const wall = (pos: Two, size: Two, angle = 0): DraftNode => ({
  type: DB.PHYSICS_BLOCK,
  pos,
  size,
  angle,
  fill: { color: 0x000000, alpha: 0 },
  physicsOptions: { isStatic: true },
});
