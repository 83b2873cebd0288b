import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { door, FRIDGE } from './config';

const { toX, toY } = ScreenUtils;

/** The nodes with which the game works. */
export interface Nodes {
  persesContainer: Container;
  shadow: Container;
  persesTopContainer: Container;
  door: Container;
  mascotContainer: Container;
}

/** A kitchen wall, and to its right a fridge with two shelves, the dark, and a sliding door. */
export const draft = (): DraftRoot => {
  const [x, y, side] = [ScreenUtils.centerX, ScreenUtils.centerY, toX(FRIDGE)];
  const inFridge = (key: string, height = y): DraftNode => ({ type: DB.SPRITE, key, anchor: [0, 0.5], pos: [side, height] });
  return {
    name: 'matchingContainer',
    children: [
      { type: DB.SPRITE, key: 'matching_left_bg', anchor: [1, 0.5], pos: [side, y] },
      inFridge('matching_right_bg'),
      inFridge('matching_board', toY(0.9)),
      inFridge('matching_board', toY(0.48)),
      { type: DB.CONTAINER, name: 'persesBottomContainer', pos: [x, y], children: [{ type: DB.CONTAINER, name: 'persesContainer' }] },
      {
        type: DB.CONTAINER,
        name: 'shadow',
        visible: false,
        children: [
          { type: DB.SPRITE, key: 'matching_shadow_0', anchor: [0, 0.5], scale: [1, 1.5], pos: [side, y] },
          { type: DB.SPRITE, key: 'matching_shadow_1', anchor: [0, 0.5], scale: [12, 1.5], pos: [side + 280, y] },
        ],
      },
      { type: DB.CONTAINER, name: 'persesTopContainer', pos: [x, y] },
      {
        type: DB.CONTAINER,
        name: 'door',
        pos: [side - door.overlap, y],
        children: [
          { type: DB.SPRITE, key: 'matching_door', anchor: [0, 0.5] },
          { type: DB.SPRITE, key: 'matching_door_items', anchor: [0, 0.5], pos: [toX(0.05), 0] },
        ],
      },
      { type: DB.CONTAINER, name: 'mascotContainer' },
    ],
  };
};
