/*
 * Describes the scene as plain data, from which the scene class builds its display objects.
 * Positions come from the screen size at the moment of the call. Children listed later lie in
 * front, so a carried character passes over the boxes and the tree, and the snow falls in front of
 * everything.
 */
import type { Container, Sprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { boxes } from './config.ts';
import { SCALE } from './scales.ts';

/** Nodes that the game uses. */
export interface Nodes extends Record<`box${number}`, Spine> {
  snowman: Spine;
  christmasTree: Spine;
  dragContainer: Container;
  snowfallContainer: Container;
}

/** A Christmas tree next to a snowman, with three boxes in front of it, the layer for carried characters, and falling snow. */
export const draft = (): DraftRoot => {
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  // Stretches the background only when it is too narrow: on a screen 2400 wide, 2000 becomes 2400
  // and 2800 stays. The height is left alone.
  const fillWidth = (bg: Sprite) => (bg.width = Math.max(bg.width, w));
  return {
    name: 'christmasContainer',
    children: [
      { type: DB.SPRITE, name: 'bg', key: 'bg', anchor: 0.5, pos: [w / 2, h / 2], events: { create: fillWidth } },
      { type: DB.SPINE, name: 'snowman', key: 'snowman', pos: [w / 2 - 600, h / 2 + 30], scale: SCALE.snowman },
      { type: DB.SPINE, name: 'christmasTree', key: 'christmas_tree', pos: [w / 2, h / 2], scale: SCALE.tree },
      {
        type: DB.CONTAINER,
        name: 'boxes',
        children: boxes.map((x, i) => ({ type: DB.SPINE, name: `box${i + 1}`, key: 'box', pos: [w / 2 + x, h], scale: SCALE.box })),
      },
      { type: DB.CONTAINER, name: 'dragContainer' },
      { type: DB.CONTAINER, name: 'snowfallContainer' },
    ],
  };
};
