import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred } from '#kit/nodes';
import { FIGURE, ROW_WIDTH, reservoirsPos } from './config.ts';
import { PANE_Y } from './places.ts';

export interface Nodes {
  robotChristmasParticle: Container;
}

const garland = (slot: DraftNode, i: number): DraftNode => ({
  type: DB.CONTAINER,
  pos: reservoirsPos[i],
  scale: 0.9,
  children: [
    centred('Pane', 0, PANE_Y),
    { type: DB.CONTAINER, pos: [0, FIGURE.y], scale: FIGURE.scale, children: [slot] },
    centred('glare', 164, -12),
  ],
});

/** Returns the scene: three wreaths of fir with panes of ice hang in front of a snowy night. */
export function draft(slots: readonly DraftNode[]): DraftRoot {
  const pos = [ScreenUtils.centerX, ScreenUtils.centerY];
  return {
    name: 'puzzlesContainer',
    children: [
      { type: DB.SPRITE, name: 'bg_christmas_pr', key: 'bg_christmas_pr', pos, anchor: 0.5 },
      { type: DB.CONTAINER, name: 'robotChristmasParticle' },
      { type: DB.CONTAINER, pos, scale: Math.min(1, ScreenUtils.toX() / ROW_WIDTH), children: slots.map(garland) },
    ],
  };
}
