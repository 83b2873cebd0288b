import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { config } from './config.ts';

const { scale } = config.marker;

/** The question mark is upside down, because y points up in the slots of a vehicle. */
export const backstage: DraftNode = {
  type: DB.CONTAINER,
  name: 'persContainer',
  visible: false,
  children: [{ type: DB.SPRITE, name: 'unknownPers', key: 'unknown', anchor: [0.5, 0.7], scale: [scale, -scale] }],
};

export const overlay: DraftNode = { type: DB.CONTAINER, name: 'persContainerOverlay' };
