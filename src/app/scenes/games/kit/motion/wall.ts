import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

type Two = [number, number];

/**
 * An invisible wall or floor for things that fall or roll. Its friction is always 1. When two bodies touch, the lower friction counts, so only the
 * friction of the moving thing matters.
 */
export const wall = (pos: Two, size: Two, angle = 0): DraftNode => ({
  type: DB.PHYSICS_BLOCK,
  pos,
  size,
  angle,
  fill: { color: 0x000000, alpha: 0 },
  physicsOptions: { isStatic: true },
});
