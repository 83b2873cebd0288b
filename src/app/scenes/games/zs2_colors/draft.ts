/*
 * Describes the garden as a tree of nodes, in which later children are drawn over earlier ones.
 * Most positions are offsets from the middle of the screen, so the basket and the shower keep
 * their distance from each other at any width. The train is the exception: it is placed from the
 * right edge, outside the view.
 */
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { band, centred, untouched } from '#kit/nodes';
import { trainNodes, waterNodes } from '../washingBase/trainDraft.ts';
import type { WashNodes } from '../washingBase/variant.ts';

/** Nodes that the game uses. */
export interface Nodes extends WashNodes {
  /**
   * The names in this interface have to equal the name fields in the tree below, since the scene
   * reads its nodes from the content by them.
   */
  clouds1: Spine;
  /**
   * Begins invisible, exactly over the first clouds, and is shown and started later by the scene.
   */
  clouds2: Spine;
  kran: Spine;
}

/** Returns the scene: a garden with a basket on the left and a shower on the right. The train drives along the road in front of them. */
export const draft = (): DraftRoot => {
  // Offsets inside a scaled container shrink with it. With x = 800, the tap's figure stands at 800
  // + 250 + 0.7 * 515 = 1410.5, not at 1565.
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  // The hedge is 1.25 times this width and then scaled by 0.8, which gives exactly one screen. On
  // a screen 1600 wide the train's container starts at 1600 + 450 = 2050.
  const width = ScreenUtils.toX();
  // The order of the children matters here. The container for spawn points lies between the back
  // and the front of the basket, so whatever is put into it appears to sit inside.
  return {
    name: 'gameContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'bgContainer',
        events: untouched,
        children: [
          band('skytile', -30, 540),
          centred('Sun', x + 30, 120),
          { type: DB.SPINE, name: 'clouds1', key: 'clouds', pos: [x, 80] },
          { type: DB.SPINE, name: 'clouds2', key: 'clouds', pos: [x, 80], visible: false },
          centred('Bush', x + 50, 270, 1.1, 8),
          centred('Bush', x - 950, 270, 1.1, -12),
          centred('Tree', x - 700, 110, 1.1, -5),
          centred('Tree', x - 500, 135, 0.8, 8),
          centred('Tree', x + 300, 190, 1.1, 5),
          centred('Tree', x + 550, 270, 0.8),
          { type: DB.SPRITE, key: 'Grass', anchor: [0.5, 0], pos: [x, 230] },
          band('greentile', 380, 800),
          centred('House', x - 250, 195, 1.1, 8),
          // The hedge stands on the meadow, from one edge of the screen to the other.
          { type: DB.TILING_SPRITE, key: 'zabortile', size: [1.25 * width, 200], scale: 0.8, pos: [0, 270] },
          ...[-850, 20].map((across) => centred('Sunflowers', x + across, 360)),
        ],
      },
      {
        type: DB.CONTAINER,
        name: 'gardenContainer',
        pos: [x + 400, y - 200],
        scale: 0.8,
        children: [
          centred('Garden_2', 120, 100, 0.75),
          // Parts of the garden that are visible only on wide screens.
          centred('Garden_1', 640, 130, 0.75),
          centred('Garden_2', 760, 230, 0.75),
          centred('Garden_2', -1700, 150, 0.75),
          centred('Garden_1', -1580, 250, 0.75),
        ],
      },
      {
        type: DB.CONTAINER,
        name: 'washTubeContainer',
        pos: [x + 250, y - 325],
        scale: 0.7,
        children: [
          centred('Pipe_1', 130, -117),
          centred('Leyka', 0, 0),
          centred('Pipe_2', 330, -30),
          centred('Pipe_3', 1340, 70),
          centred('Pipe_3', 730, 70),
          { type: DB.SPINE, name: 'kran', key: 'kran', pos: [515, 70] },
        ],
      },
      centred('Rakovina', x + 245, y + 120, 0.6),
      { type: DB.SPRITE, name: 'box_back', key: 'Korzina_Back', anchor: 0.45, scale: 0.88, pos: [x - 402, y - 190] },
      { type: DB.CONTAINER, name: 'spawnPoints' },
      { type: DB.SPRITE, name: 'box_forward', key: 'Korzina_Front', anchor: 0.45, scale: 0.88, pos: [x - 394, y - 60] },
      band('beachtile', 900, 180),
      band('roadtile', 900, 50),
      {
        type: DB.CONTAINER,
        name: 'tractorContainer',
        pos: [width + 450, 320],
        scale: 0.7,
        children: trainNodes([510, 940, 1365], y + 350, y + 250),
      },
      ...waterNodes(x + 250, y - 300),
    ],
  };
};
