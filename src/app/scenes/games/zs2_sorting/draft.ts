import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { standing } from '#kit/nodes';
import { truckNodes, tubeNodes } from '../sortingBase/nodes.ts';
import { trucks } from './config.ts';
import { bars, OPEN } from './course.ts';
import { TUBE_PICTURES } from './tubePictures.ts';

/** The y at which the road begins. The fence is behind it. */
const VERGE = 324;

/** Things behind the fence, from far to near. x is relative to the centre of the screen. */
const farm: readonly (readonly [key: string, scale: number, x: number])[] = [
  ['Grass_2', 0.8, -1080],
  ['Grass_2', 0.7, -110],
  ['Grass_2', 0.8, 760],
  ['Tree_2', 0.9, -820],
  ['Tree_2', 0.8, -140],
  ['Tree_2', 0.9, 1120],
  ['Tree_1', 0.9, -960],
  ['Tree_1', 0.85, -650],
  ['Tree_1', 1, -10],
  ['Barn', 1, -360],
  ['Hay', 0.9, 300],
];

/**
 * Returns the scene: a farm road with three trucks, a tube across the whole screen in front of them, and the layer for carried characters in front of
 * everything.
 */
export const draft = (): DraftRoot => {
  const x = ScreenUtils.centerX;
  return {
    name: 'gameContainer',
    children: [
      { type: DB.CONTAINER, name: 'bgContainer', children: yard(x) },
      ...truckNodes(trucks, 1),
      ...tubeNodes(bars, (key) => {
        const shown = TUBE_PICTURES[key];
        return { type: DB.SPRITE, key, anchor: 0.5, scale: shown.scale, pos: [x + shown.x, shown.y] };
      }),
      // These areas take all touches at both sides of the screen, where characters cannot be taken out of the tube.
      { type: DB.CONTAINER, name: 'mask', children: [cover(0, x + OPEN.from), cover(x + OPEN.to, ScreenUtils.toX())] },
      { type: DB.CONTAINER, name: 'dropContainer' },
    ],
  };
};

const yard = (x: number): DraftNode[] => {
  const strip = (key: string, top: number, height: number, anchorY: 0 | 1, tileScale = 1): DraftNode => ({
    type: DB.TILING_SPRITE,
    key,
    size: [ScreenUtils.toX(), height],
    anchor: [0.5, anchorY],
    tileScale,
    pos: [x, top],
  });
  return [
    strip('Sky_Tile', 0, 330, 0),
    ...farm.map(([key, scale, dx]): DraftNode => ({ type: DB.SPRITE, key, scale, anchor: [0.5, 1], pos: [x + dx, VERGE - 30] })),
    standing('Mill', Math.min(x + 860, ScreenUtils.toX() - 120), VERGE - 30, 0.8),
    strip('Zabor', VERGE, 372 * 0.18, 1, 0.18),
    strip('Road_Tile', VERGE - 2, 507, 0),
    strip('Lawn_Tile', VERGE + 505, 253, 0),
    strip('Grass', VERGE + 8, 40, 1, 0.8),
  ];
};

/** Returns an invisible area that takes all touches between these edges. */
const cover = (left: number, right: number): DraftNode => ({
  type: DB.RECT,
  rect: { x: left, y: 0, w: right - left, h: ScreenUtils.toY() },
  beginFill: { color: 0x000000, alpha: 0.0001 },
  interactive: true,
});
