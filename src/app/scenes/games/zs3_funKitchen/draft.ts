import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { standing } from '#kit/nodes';
import { KITCHEN_Y } from './config';

/** The nodes with which the game works. */
export interface Nodes {
  room: Container;
  boardsContainer: Container;
  cookContainer: Container;
  board: Container;
  dishesContainer: Container;
  guestContainer: Container;
  persesContainer: Container;
  foodContainer: Container;
  pointerEmitterContainer: Container;
}

/** One tall room around x = 0: the kitchen with its worktop above, the dining table below. */
export const draft = (): DraftRoot => {
  const band = (key: string, bottom: number, height: number): DraftNode => ({
    type: DB.TILING_SPRITE,
    key,
    anchor: [0.5, 1],
    pos: [0, bottom],
    size: [ScreenUtils.toX(), height],
  });
  const layer = (name: string, ...children: DraftNode[]): DraftNode => ({ type: DB.CONTAINER, name, children });
  return {
    name: 'funKitchenContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'room',
        pos: [ScreenUtils.centerX, KITCHEN_Y],
        children: [
          layer(
            'background',
            band('wall_tile', -30, 573),
            band('Plitka_Tile', 270, 300),
            band('wall_shadow_tile', 270, 244),
            standing('Window', 70, -70),
            standing('Jars', 520, -130, 0.85),
            standing('Utensils', -330, -385, 0.7),
            standing('Towel', 330, 170),
          ),
          layer('boardsContainer'),
          layer('cookContainer'),
          layer('backTable', band('Table_1', 446, 256), band('Table_Down_Tile', 490, 44)),
          layer('board', standing('Board_2_Shadow', 5, 450), standing('Board_2', 0, 430)),
          layer('dishesContainer'),
          band('Shelves', 850, 360),
          layer('guestContainer'),
          layer('frontTable', band('Table_2', 1036, 339), band('Table_Down_Tile', 1080, 44)),
          layer('persesContainer'),
          layer('foodContainer'),
          layer('pointerEmitterContainer'),
        ],
      },
    ],
  };
};
