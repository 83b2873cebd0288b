/*
 * Builds the node tree of the scene around the slots it is given. Children are drawn in order, so
 * the snow container lies between the background and the wreaths, and each glare lies over its
 * character.
 */
import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { ROW_WIDTH, reservoirsPos } from './config.ts';

export interface Nodes {
  robotChristmasParticle: Container;
}

/**
 * A slot is scaled by 0.9 twice, to 0.81 of its size, before the scale of the row applies.
 */
const garland = (slot: DraftNode, i: number): DraftNode => ({
  type: DB.SPRITE,
  key: 'garland',
  pos: reservoirsPos[i],
  anchor: 0.5,
  scale: 0.9,
  children: [
    { type: DB.CONTAINER, pos: [0, 110], scale: 0.9, children: [slot] },
    { type: DB.SPRITE, key: 'glare', pos: [164, -12], anchor: 0.5 },
  ],
});

/** Returns the scene: three wreaths of fir with panes of ice hang in front of a snowy night. */
export function draft(slots: readonly DraftNode[]): DraftRoot {
  // Only the background and the row are centred. The snow container keeps the origin of the scene.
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
