import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { looping, standing, untouched } from '#kit/nodes';

/** The nodes with which the game works. */
export interface Nodes {
  camera: Container;
  clouds: Container;
  stars: Container;
  transportPlace: Container;
  floor_0: Container;
  floor_1: Container;
  floor_2: Container;
  friendPlace: Container;
  dragContainer: Container;
}

/** All that the view ever reaches. */
const WORLD = { left: -3000, width: 4200, top: -1700, horizon: 250 };
const FLOORS = [350, 70, -210];

/** An airfield under a sky that reaches up to the stars; at its right end stands a station of three floors. */
export const draft = (): DraftRoot => {
  const { centerX, centerY } = ScreenUtils;
  const isNarrow = centerX / centerY < 1.4;
  const [scale, inset] = Game.config.viewport.ultraWide ? [1.1, 970] : isNarrow ? [0.9, 750] : [1, 910];
  const station = Math.max(centerX - (inset - 500) * scale, centerX / scale - 450);
  const { left, width, top, horizon } = WORLD;
  const background: DraftNode[] = [
    { type: DB.TILING_SPRITE, key: 'Sky_Tile', pos: [left, top], size: [width, horizon - top + 10] },
    { type: DB.CONTAINER, name: 'clouds' },
    { type: DB.CONTAINER, name: 'stars' },
    ...[-2600, -1500, -400, 700].map((x) => standing('Grass', x, horizon + 4)),
    standing('House_1', -1960, horizon, 0.7),
    standing('House_1', -1600, horizon),
    standing('House_2', -900, horizon),
    { type: DB.TILING_SPRITE, key: 'Road_Tile', pos: [left, horizon], size: [width, 360] },
    ...[60, -2200].map((x) => looping('flag', 'Flag_5', x, 280)),
  ];
  const floors = FLOORS.map(
    (y, i): DraftNode => ({
      type: DB.CONTAINER,
      name: `floor_${i}`,
      pos: [station, y],
      children: [{ type: DB.SPRITE, key: 'Station_Block', anchor: 0.5, pos: [70, 0] }, looping('Eskalator', 'Eskalator', 190, 110)],
    }),
  );
  const world: DraftNode[] = [
    { type: DB.CONTAINER, name: 'bg', events: untouched, children: background },
    { type: DB.CONTAINER, name: 'transportPlace' },
    standing('Station_Up', station + 70, FLOORS[2]! - 134),
    ...floors,
    { type: DB.CONTAINER, name: 'friendPlace', scale: 0.38, pos: [-(centerX + 300) / scale, 270] },
    { type: DB.CONTAINER, name: 'dragContainer' },
  ];
  return {
    name: 'spaceport',
    children: [{ type: DB.CONTAINER, scale, pos: [centerX, centerY], children: [{ type: DB.CONTAINER, name: 'camera', children: world }] }],
  };
};
