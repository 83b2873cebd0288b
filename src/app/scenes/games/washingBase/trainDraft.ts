import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

/**
 * Returns the nodes of the wagons and of the vehicle that pulls them. `distances` are the distances of the wagons from the vehicle, and `scale` is
 * the scale of the wagons. Each wagon is drawn over the one that follows it. The files of their skeleton are called "tractor".
 */
export const trainNodes = (distances: readonly number[], wagonsY: number, headY: number, scale = 1): DraftNode[] => [
  ...distances.map((x, i): DraftNode => ({ type: DB.SPINE, name: `wagon${i + 1}`, key: 'tractor', pos: [x, wagonsY], scale })).reverse(),
  { type: DB.SPINE, name: 'tractor_head', key: 'tractor_head', pos: [0, headY] },
];

/**
 * Returns the layers in front of the train: one for the carried character, and three for the water before and behind it. (x, y) is the point from
 * which the water comes.
 */
export const waterNodes = (x: number, y: number): DraftNode[] => [
  { type: DB.SPRITE, name: 'stream', key: 'stream', anchor: [0.5, 0], pos: [x, y], alpha: 0 },
  { type: DB.CONTAINER, name: 'inputContainer' },
  { type: DB.CONTAINER, name: 'washContainer', pos: [x, y] },
  { type: DB.CONTAINER, name: 'dropsContainer' },
];
