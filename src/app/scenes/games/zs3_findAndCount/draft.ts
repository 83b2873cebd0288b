/*
 * Builds the node tree of the scene and derives the type of its containers from the same two lists
 * of names. A name added to a list therefore appears both in the tree and in `Nodes`.
 */
import type { Container } from 'pixi.js';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, picture, untouched } from '#kit/nodes';
import { glows } from './config.ts';

/**
 * Without `as const`, the names would widen to `string` and `Nodes` would accept any key.
 */
const SKY = ['galaxyContainer', 'starParallax1', 'starParallax2', 'starParallax3'] as const;
const STAGE = ['hitArea', 'planetContainer', 'playerContainer', 'jumpContainer'] as const;

/** Nodes that the game uses. */
export type Nodes = Record<(typeof SKY | typeof STAGE)[number], Container>;

/** Returns the scene: outer space. Its layers are listed from back to front. */
export function draft(): DraftRoot {
  // Positions are converted on each call of `draft`, not when the module loads.
  const clouds = glows.map(({ x, y, ...look }) => picture('glow', { ...look, pos: [ScreenUtils.toX(x), ScreenUtils.toY(y)] }));
  return {
    name: 'findAndCountContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'background',
        events: untouched,
        children: [
          { type: DB.SPRITE, key: 'sky_tile', size: [ScreenUtils.toX(), ScreenUtils.toY()] },
          ...clouds,
          ...SKY.map((name) => layer(name)),
        ],
      },
      ...STAGE.map((name) => layer(name)),
    ],
  };
}
