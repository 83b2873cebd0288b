/*
 * Computes the node tree of the scene from the screen size, as plain data that the game class then
 * builds. The positions of the station, the vehicle and the friend come from `layout()`, and the
 * origin is the centre of the screen. Children are painted in list order, so a later entry covers
 * an earlier one.
 */
import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, looping, standing, untouched } from '#kit/nodes';
import { PLATFORM_Y } from './config.ts';
import { layout } from './layout.ts';
import { ESCALATOR, FLOOR } from './measures.ts';

/** Nodes that the game uses. */
export interface Nodes {
  camera: Container;
  clouds: Container;
  stars: Container;
  /**
   * Lies midway between the left edge of the screen and the station's wall, less 14 units.
   */
  transportPlace: Container;
  /**
   * The floors count from the lowest up, so index 0 has the largest y.
   */
  floor_0: Container;
  floor_1: Container;
  floor_2: Container;
  friendPlace: Container;
  /**
   * The last child of the camera, so whatever is carried in it is painted over the station.
   */
  dragContainer: Container;
}

/** The area that the view can show, and the y of the horizon. */
const WORLD = { left: -3100, width: 4400, top: -1850, horizon: 250 };
/**
 * Neighbours are 322 apart, while the picture of a room is 326 high, so the floors overlap by 4
 * and no gap shows.
 */
const FLOORS = [348, 26, -296];
/** The x of the middle between the station's walls, in the coordinates of a floor. */
const MIDDLE = (FLOOR.wall + FLOOR.right) / 2;

/** An airfield under a sky that reaches up to the stars. At its right end is a station with three floors. */
export const draft = (): DraftRoot => {
  const { centerX, centerY } = ScreenUtils;
  const { scale, edge, station, parking } = layout();
  const { left, width, top, horizon } = WORLD;
  const background: DraftNode[] = [
    { type: DB.TILING_SPRITE, key: 'Sky_Tile', pos: [left, top], size: [width, horizon - top + 10] },
    { type: DB.CONTAINER, name: 'stars' },
    centred('Moon', -520, -1480),
    centred('Planet', 560, -1410),
    centred('Planet', -2350, -1130, 0.8, 30),
    { type: DB.CONTAINER, name: 'clouds' },
    centred('Balloon', -130, -380, 0.85),
    centred('Balloon', -1290, -400),
    ...[-2600, -1500, -400, 700].map((x) => standing('Grass', x, horizon + 4)),
    ...[-2480, -1330, 1200].map((x) => standing('Trees', x, horizon + 6)),
    standing('House_1', -2080, horizon + 4, 0.8),
    standing('House_1', -1720, horizon + 4),
    standing('Rocket', -1115, horizon + 4),
    standing('House_2', -915, horizon + 4),
    { type: DB.TILING_SPRITE, key: 'Road_Tile', pos: [left, horizon], size: [width, 360] },
    ...[-1480, -2300].map((x) => looping('flag', 'Flag_5', x, 266)),
    centred('Pavement', station + MIDDLE, 548),
  ];
  // A room's picture reaches from y -152 to 174 around the origin of its floor, which puts its
  // middle at 11.
  const floors = FLOORS.map(
    (y, i): DraftNode => ({
      type: DB.CONTAINER,
      name: `floor_${i}`,
      pos: [station, y],
      children: [centred(`Station_Block_${i}`, MIDDLE, 11), looping('Eskalator', 'Eskalator', ESCALATOR.foot.x, ESCALATOR.foot.y)],
    }),
  );
  // `friendPlace` lies 280 screen pixels beyond the left edge: dividing by `scale` cancels the
  // scale of the outer container.
  const world: DraftNode[] = [
    { type: DB.CONTAINER, name: 'bg', events: untouched, children: background },
    { type: DB.CONTAINER, name: 'transportPlace', pos: [parking, PLATFORM_Y] },
    ...floors,
    standing('Station_Up', station + MIDDLE, FLOORS[2]! - 146),
    { type: DB.CONTAINER, name: 'friendPlace', scale: 0.28, pos: [-edge - 280 / scale, 402] },
    { type: DB.CONTAINER, name: 'dragContainer' },
  ];
  return {
    name: 'spaceport',
    children: [{ type: DB.CONTAINER, scale, pos: [centerX, centerY], children: [{ type: DB.CONTAINER, name: 'camera', children: world }] }],
  };
};
