import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

type Two = [number, number];

/** An unseen wall or floor that holds whatever falls or rolls. Like every static body it has a friction of 1, so that of the other body counts. */
export const wall = (pos: Two, size: Two, angle = 0): DraftNode => ({
  type: DB.PHYSICS_BLOCK,
  pos,
  size,
  angle,
  fill: { color: 0x000000, alpha: 0 },
  physicsOptions: { isStatic: true },
});
