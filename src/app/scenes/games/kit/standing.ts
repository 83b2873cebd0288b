import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

/** A picture in a draft that stands on (x, y) with the middle of its lower edge. */
export const standing = (key: string, x: number, y: number, scale = 1): DraftNode => ({
  type: DB.SPRITE,
  key,
  anchor: [0.5, 1],
  pos: [x, y],
  scale,
});
