/*
 * Lays out the scene as a tree of node descriptions, with positions worked out when `draft` is
 * called. The order of the children is the drawing order: first the backdrop, then the floating
 * characters, the saucers over them and the mascot on top.
 */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { blinkStarsNode, type CometNodes, cometNodes } from '#kit/backdrop/space';
import { centred } from '#kit/nodes';
import { drive, stars, stops } from './config.ts';

const { toX, toY } = ScreenUtils;

/** Nodes that the game uses. */
export interface Nodes extends CometNodes, Record<`fatUfo${number}`, Spine> {
  persesOverlayContainer: Container;
  /**
   * Starts `drive.distance` to the left of its resting place at 0. `Fleet.flyOn` adds that
   * distance once to arrive and once more to leave.
   */
  roverMainContainer: Container;
  mascotContainer: Container;
}

/** The night sky over a sandy planet. Three saucers wait to the left of the screen. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  // Both backdrops hang from the middle of their top edge, so the extra tenth spreads sideways and
  // downwards.
  const scale = Game.config.viewport.ultraWide ? 1.1 : 1;
  return {
    name: 'gameContainer',
    children: [
      { type: DB.SPRITE, key: 'fat_bg_up', anchor: [0.5, 0], pos: [x, 0], scale },
      ...cometNodes(0.5, [x, y + 100], [x, y]),
      blinkStarsNode(stars.map(({ at, ...star }) => ({ ...star, pos: [toX(at[0]), toY(at[1])] }))),
      { type: DB.SPRITE, key: 'fat_bg_down', anchor: [0.5, 0], pos: [x, toY(0.55)], scale },
      ...stops.map((stop) => centred('landing_place', x + stop, toY(0.955))),
      { type: DB.CONTAINER, name: 'persesOverlayContainer' },
      {
        type: DB.CONTAINER,
        name: 'roverMainContainer',
        pos: [-drive.distance, 0],
        children: stops.map((stop, i) => ({ type: DB.SPINE, name: `fatUfo${i}`, key: 'ufo', pos: [x + stop, toY(0.65)], scale: 0.75 })),
      },
      { type: DB.CONTAINER, name: 'mascotContainer', pos: [toX(), toY()] },
    ],
  };
};
