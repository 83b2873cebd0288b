import { Rectangle } from 'pixi.js';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

export type Area = readonly [x: number, y: number, w: number, h: number];

/** Returns an area without a picture, which receives the "pointertap" events for a thing. Set its `visible` to false to turn it off. */
export const tapZone = (name: string, area: Area): DraftNode => ({
  type: DB.CONTAINER,
  name: `${name}TapZone`,
  events: { create: (zone) => Object.assign(zone, { eventMode: 'static', hitArea: new Rectangle(...area) }) },
});
