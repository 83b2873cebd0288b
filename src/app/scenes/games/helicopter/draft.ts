import type { Sprite } from 'pixi.js';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { type SizesNodes, vehicles } from '../sizesBase/vehicles.ts';
import { BACKDROP, variant } from './config.ts';

export interface Nodes extends SizesNodes {
  sky: Sprite;
  bg: Sprite;
}

/** Helicopters hover over a harbour. A forklift comes and goes on the quay. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  const scale = Game.config.viewport.ultraWide ? BACKDROP.wide : BACKDROP.usual;
  return {
    name: 'gameContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'bgContainer',
        children: [
          { type: DB.SPRITE, name: 'sky', key: 'sky', anchor: [0.5, 1], pos: [x, 360], scale },
          { type: DB.SPINE, name: 'clouds', key: 'clouds', pos: [x, 80], events: { create: (clouds) => clouds.play('play', true) } },
          { type: DB.SPRITE, name: 'bg', key: 'bg', anchor: 0.5, pos: [x, y], scale },
        ],
      },
      ...vehicles(variant.sizes, { y: 840, scale: 1 }),
    ],
  };
};
