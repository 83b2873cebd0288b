import type { Container } from 'pixi.js';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred } from '#kit/nodes';
import { type SortingNodes, truckNodes, tubeNodes } from '../sortingBase/nodes.ts';
import { bars } from './config.ts';
import { TUBE, trucks } from './places.ts';

export interface Nodes extends SortingNodes {
  mascotContainer: Container;
}

/**
 * Returns the scene: a canyon with three trucks, a tube with a window in front of them, and the layer for carried characters in front of everything.
 */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  return {
    name: 'gameContainer',
    children: [
      { type: DB.SPRITE, name: 'bg', key: 'bg', anchor: 0.5, scale: 1.5, pos: [x, y] },
      ...truckNodes(trucks, 0.6),
      ...tubeNodes(bars, (key) => centred(key, x + TUBE.x, TUBE.y, TUBE.scale)),
      // The mascot is to the left of the window. There, it hides neither trucks nor characters that can be taken.
      { type: DB.CONTAINER, name: 'mascotContainer', pos: [x - 575, y + 470] },
      { type: DB.CONTAINER, name: 'dropContainer' },
    ],
  };
};
