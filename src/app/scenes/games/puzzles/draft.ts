import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { PLATES } from './config.ts';

export interface Nodes {
  /** Its origin is the centre of the screen. Characters and pieces are added in front of the plates. */
  gameContainer: Container;
  crab: Spine;
}

/** Returns the scene: three plates on a blanket by the sea, and a crab below the screen. */
export const draft = (): DraftRoot => ({
  children: [
    {
      type: DB.CONTAINER,
      name: 'gameContainer',
      pos: [ScreenUtils.centerX, ScreenUtils.centerY],
      children: [
        { type: DB.SPRITE, name: 'bg', key: 'bg', anchor: 0.5 },
        { type: DB.SPINE, name: 'crab', key: 'crab', pos: [850, 1250 - ScreenUtils.centerY], scale: 0.75 },
        ...PLATES.map(({ x, y }, i): DraftNode => ({ type: DB.SPRITE, name: `plate${i}`, key: `plate${i + 1}`, pos: [x, y], anchor: 0.5 })),
      ],
    },
  ],
});
