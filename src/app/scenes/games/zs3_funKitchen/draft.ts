/*
 * Describes both floors as one tree of plain data, which the game builds into display objects
 * before it fills the empty layers. Later siblings are drawn over earlier ones, so the order of
 * the children decides what hides what: the worktop covers the lower part of the boards and the
 * cook, and the dining table stands in front of the guest. The names of the layers are also the
 * keys of `Nodes`, so a layer and its key have to be renamed together.
 */
import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, standing } from '#kit/nodes';
import { DINING_Y, KITCHEN_Y } from './config.ts';

/** Nodes that the game uses. */
export interface Nodes {
  /**
   * Holds both floors, so moving this one node up or down changes the view.
   */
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

/** Returns the scene: two floors, centred on x = 0. The kitchen with its worktop is above, and the dining room is below. */
export const draft = (): DraftRoot => {
  // The anchor is at the bottom centre, so `bottom` is the lower edge and the band grows upwards.
  // For example, `band('wall_tile', -170, 430)` covers y from -600 to -170.
  const band = (key: string, bottom: number, height: number): DraftNode => ({
    type: DB.TILING_SPRITE,
    key,
    anchor: [0.5, 1],
    pos: [0, bottom],
    size: [ScreenUtils.toX(), height],
  });
  const layer = (name: string, ...children: DraftNode[]): DraftNode => ({ type: DB.CONTAINER, name, children });
  // The dining room lies at `DINING_Y` inside the room. When the dinner moves the room to y =
  // -DINING_Y, the two cancel out and the dining room's own y = 0 is at the top of the screen.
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
            band('wall_tile', -170, 430),
            band('Plitka_Tile', 0, 180),
            band('wall_shadow_tile', 0, 60),
            standing('Window', 0, -56),
            centred('Jars', -468, -280),
            centred('Shelves', 468, -280),
            ...[-1, 1].map((side) => centred('Cupboard', side * 950, -360)),
            ...(ScreenUtils.centerX > 1150 ? [standing('Utensils', 1040, -20, 0.55)] : []),
          ),
          layer('boardsContainer'),
          layer('cookContainer'),
          layer(
            'backTable',
            band('Table_1', 452, 456),
            band('Table_Down_Tile', DINING_Y, 30),
            // On narrow screens, there is no room for them beside the dishes.
            ...(ScreenUtils.centerX > 937 ? [standing('Kettle', -832, 360), standing('Herbs', 832, 360)] : []),
          ),
          layer('board', centred('Board_2_Shadow', 0, 218), centred('Board_2', 0, 218), centred('Knife', -268, 218, 0.8, -90)),
          layer('dishesContainer'),
          layer('persesContainer'),
          layer('pointerEmitterContainer'),
          {
            type: DB.CONTAINER,
            name: 'diningRoom',
            pos: [0, DINING_Y],
            children: [
              band('Dining_Wall', 720, 720),
              centred('Pear', -540, 240),
              centred('Cherries', 540, 240),
              ...[-1, 1].map((side) => standing('Window', side * 960, 560, 0.86)),
              standing('Sofa', 0, 720),
              layer('guestContainer'),
              band('Table_2', 1084, 390),
              standing('Vase', -600, 810),
              layer('foodContainer'),
            ],
          },
        ],
      },
    ],
  };
};
