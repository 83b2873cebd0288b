/*
 * Describes the scene as a tree of nodes, which the game builds and then reads by name through
 * `Nodes`, so each name there must also occur in the tree. The root stands at the middle of the
 * screen, which makes the horizontal positions in the measures valid as they are. Siblings are
 * painted in the order of the list: the belt covers `conveyor_2`, and `waterContainer` comes after
 * the swimmers' container.
 */
import type { Container, TilingSprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { picture } from '#kit/nodes';
import { BOX, DISPLAY, FRIEND, POOL_TOP } from './measures.ts';

/** Nodes that the game uses. */
export interface Nodes {
  friendHolder: Container;
  /**
   * The node itself stays in place. `Line` shifts its `tilePosition` to make it run.
   */
  belt: TilingSprite;
  conveyor: Spine;
  conveyor_2: Spine;
  hand_manipulator: Spine;
  boards: Container;
  persWaterHolder: Container;
  /**
   * Starts at the left edge of the screen, unlike its siblings, whose x = 0 is the centre.
   */
  waterContainer: Container;
  front: Container;
}

/** A hall where food is packed. A friend stands behind a conveyor belt, and a pool is in front of the belt. */
export const draft = (): DraftRoot => {
  const half = ScreenUtils.centerX;
  // Spans the whole screen: if `half` is 960, it runs from -960 to 960.
  const band = (key: string, y: number, height: number) =>
    ({ type: DB.TILING_SPRITE, key, pos: [-half, y], size: [2 * half, height] }) as const;
  const box = [BOX.x, BOX.y];
  return {
    name: 'moreAndLess',
    children: [
      {
        type: DB.CONTAINER,
        pos: [half, 0],
        children: [
          { type: DB.SPRITE, key: 'Wall', pos: [0, 0], anchor: [0.5, 0] },
          picture('Display', { pos: [DISPLAY.x, DISPLAY.y] }),
          { type: DB.CONTAINER, name: 'friendHolder', pos: [FRIEND.x, FRIEND.y], scale: [-FRIEND.scale, FRIEND.scale] },
          { type: DB.SPINE, name: 'conveyor_2', key: 'conveyor_2', pos: box },
          { ...band('BeltTile', BOX.y - 4, 60), name: 'belt' },
          { type: DB.SPINE, name: 'conveyor', key: 'conveyor', pos: box },
          { type: DB.SPINE, name: 'hand_manipulator', key: 'hand_manipulator', pos: box },
          { type: DB.CONTAINER, name: 'boards' },
          band('water_tile', POOL_TOP, 1080 - POOL_TOP),
          { type: DB.CONTAINER, name: 'persWaterHolder' },
          { type: DB.CONTAINER, name: 'waterContainer', pos: [-half, 0] },
          { type: DB.CONTAINER, name: 'front' },
        ],
      },
    ],
  };
};
