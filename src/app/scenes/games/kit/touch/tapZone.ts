import { Rectangle } from 'pixi.js';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';

export type Area = readonly [x: number, y: number, w: number, h: number];

/** An invisible rectangle over a thing, for "pointertap" events. It takes touches while it is `visible`, and costs no drawing time. */
export const tapZone = (name: string, area: Area): DraftNode => ({
  type: DB.CONTAINER,
  name: `${name}TapZone`,
  events: { create: (zone) => Object.assign(zone, { eventMode: 'static', hitArea: new Rectangle(...area) }) },
});
