import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { config } from './config.ts';

const { scale } = config.marker;

/**
 * Invisible container that holds the characters and the question mark until they are put on the vehicle. The question mark is upside down here,
 * because y points up in a slot of the vehicle's skeleton.
 */
export const backstage: DraftNode = {
  type: DB.CONTAINER,
  name: 'persContainer',
  visible: false,
  children: [{ type: DB.SPRITE, name: 'unknownPers', key: 'unknown', anchor: [0.5, 0.7], scale: [scale, -scale] }],
};

export const overlay: DraftNode = { type: DB.CONTAINER, name: 'persContainerOverlay' };
