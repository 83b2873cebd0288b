/*
 * Describes the scene as a tree of nodes: the backdrop first, then the shared vehicles in front of
 * it. The screen's centre and the viewport are read at each call, so the tree fits the screen as
 * it is at that moment.
 */
import type { Container, Sprite } from 'pixi.js';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred } from '#kit/nodes';
import { type SizesNodes, vehicles } from '../sizesBase/vehicles.ts';
import { BACKDROP, variant } from './config.ts';
import { HARBOUR_TOP } from './measures.ts';

/**
 * entry.ts rescales these two when a banner changes the scale, so their names must match those in
 * the tree.
 */
export interface Nodes extends SizesNodes {
  sky: Container;
  bg: Sprite;
}

/** Helicopters hover over a harbour. A forklift comes and goes on the quay. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  const scale = Game.config.viewport.ultraWide ? BACKDROP.wide : BACKDROP.usual;
  // The anchor of `bg` lies at the centre of the screen, so the picture scales around that point.
  // With a centre y of 540 it is (540 - 290) / (1080 - 290), about 0.316, which puts the upper
  // edge at 290 at scale 1.
  return {
    name: 'gameContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'bgContainer',
        children: [
          // The sky is a narrow strip, stretched to the width of the harbour.
          {
            type: DB.CONTAINER,
            name: 'sky',
            pos: [x, 360],
            scale,
            children: [{ type: DB.SPRITE, key: 'sky', anchor: [0.5, 1], scale: [140, 1] }, centred('Sun', 780, -130)],
          },
          { type: DB.SPINE, name: 'clouds', key: 'clouds', pos: [x, 80], events: { create: (clouds) => clouds.play('play', true) } },
          { type: DB.SPRITE, name: 'bg', key: 'bg', anchor: [0.5, (y - HARBOUR_TOP) / (2 * y - HARBOUR_TOP)], pos: [x, y], scale },
        ],
      },
      ...vehicles(variant.sizes, { y: 840, scale: 1 }),
    ],
  };
};
