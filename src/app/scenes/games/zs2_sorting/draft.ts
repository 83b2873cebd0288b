import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { truckNodes, tubeNodes } from '../sortingBase/nodes';
import { bars, trucks } from './config';
import { TUBE_PICTURES } from './tubePictures';

/** Trees and bushes on the horizon, from far to near; places are counted from the middle of the screen. */
const horizon: readonly (readonly [key: string, scale: number, angle: number, x: number, y: number])[] = [
  ['Tree_3', 0.8, 0, -1000, -270],
  ['Tree_3', 0.7, 0, -1150, -270],
  ['Grass', 1, 10, -720, -250],
  ['Tree_3', 0.7, -10, -250, -240],
  ['Grass', 0.9, -10, -100, -250],
  ['Tree_3', 0.7, 10, 750, -280],
  ['Tree_3', 0.5, 10, 650, -320],
  ['Tree_3', 0.7, -5, 1100, -280],
  ['Grass_2', 1, 0, 0, -200],
  ['Tree_2', 0.8, 0, -450, -200],
  ['Tree_2', 0.8, 0, 450, -200],
  ['Tree_1', 1, 0, -900, -200],
  ['Tree_1', 1, 0, 0, -200],
  ['Tree_1', 1, 0, 900, -200],
];

/** A yard with three trucks, before them a tube from one side of the screen to the other, and over all the layer in which fingers carry. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  return {
    name: 'gameContainer',
    children: [
      { type: DB.CONTAINER, name: 'bgContainer', children: yard(x, y) },
      ...truckNodes(trucks, 0.7),
      ...tubeNodes(bars, (key) => {
        const shown = TUBE_PICTURES[key];
        return { type: DB.SPRITE, key, anchor: 0.5, scale: shown.scale, pos: [x + shown.x, shown.y] };
      }),
      // Characters at the sides are not to be picked.
      { type: DB.CONTAINER, name: 'mask', children: [cover(0, x - 540), cover(x + 750, ScreenUtils.toX())] },
      { type: DB.CONTAINER, name: 'dropContainer' },
    ],
  };
};

const yard = (x: number, y: number): DraftNode[] => {
  const strip = (key: string, top: number, height: number, anchorY: 0 | 1, tileScale = 1): DraftNode => ({
    type: DB.TILING_SPRITE,
    key,
    size: [ScreenUtils.toX(), height],
    anchor: [0.5, anchorY],
    tileScale,
    pos: [x, top],
  });
  return [
    strip('Sky_Tile', 0, 421, 0),
    ...horizon.map(
      ([key, scale, angle, dx, dy]): DraftNode => ({ type: DB.SPRITE, key, scale, angle, anchor: [0.5, 1], pos: [x + dx, y + dy] }),
    ),
    strip('Road_Tile', y - 50, 843, 0),
    strip('Zabor', y - 30, 223.2, 1, 0.6),
    strip('Grass', y - 20, 40.8, 1, 0.6),
  ];
};

/** Takes all touches between these edges. */
const cover = (left: number, right: number): DraftNode => ({
  type: DB.RECT,
  rect: { x: left, y: 0, w: right - left, h: ScreenUtils.toY() },
  beginFill: { color: 0x000000, alpha: 0.0001 },
  interactive: true,
});
