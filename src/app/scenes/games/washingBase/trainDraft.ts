import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

/** The wagons at these distances behind the head, the first one first; each is drawn before the one that it pulls. */
export const trainNodes = (distances: readonly number[], wagonsY: number, headY: number): DraftNode[] => [
  ...distances.map((x, i): DraftNode => ({ type: DB.SPINE, name: `tractor${i + 1}`, key: 'tractor', pos: [x, wagonsY] })).reverse(),
  { type: DB.SPINE, name: 'tractor_head', key: 'tractor_head', pos: [0, headY] },
];

/** What is in front of the train: whoever is carried, and the water that comes from the point. */
export const waterNodes = (x: number, y: number): DraftNode[] => [
  { type: DB.CONTAINER, name: 'inputContainer' },
  { type: DB.CONTAINER, name: 'washContainer', pos: [x, y] },
  { type: DB.CONTAINER, name: 'dropsContainer' },
];
