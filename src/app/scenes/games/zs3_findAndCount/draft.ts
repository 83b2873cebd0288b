import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';

const SKY = ['galaxyContainer', 'starParallax1', 'starParallax2', 'starParallax3'] as const;
const STAGE = ['hitArea', 'planetContainer', 'playerContainer', 'jumpContainer'] as const;

/** The nodes with which the game works. */
export type Nodes = Record<(typeof SKY | typeof STAGE)[number], Container>;

const layer = (name: string): DraftNode => ({ type: DB.CONTAINER, name });

/** Outer space, from the farthest to the nearest. */
export const draft = (): DraftRoot => ({
  name: 'findAndCountContainer',
  children: [
    {
      type: DB.CONTAINER,
      name: 'background',
      events: { create: (node) => (node.interactiveChildren = false) },
      children: [{ type: DB.SPRITE, key: 'sky_tile', size: [ScreenUtils.toX(), ScreenUtils.toY()] }, ...SKY.map(layer)],
    },
    ...STAGE.map(layer),
  ],
});
