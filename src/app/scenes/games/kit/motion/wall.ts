import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

type Two = [number, number];

/** An unseen wall or floor that holds whatever falls or rolls; 0 makes it as smooth as ice. */
export const wall = (pos: Two, size: Two, angle = 0, friction = 1): DraftNode => ({
  type: DB.PHYSICS_BLOCK,
  pos,
  size,
  angle,
  fill: { color: 0x000000, alpha: 0 },
  physicsOptions: { isStatic: true, friction },
});
