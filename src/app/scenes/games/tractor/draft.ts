/*
 * Describes the node tree of the space train scene as plain data and types the nodes that the game
 * looks up. Children are listed from back to front, so their order decides what covers what.
 * Crater positions come from craters.ts and the number of flames from config.ts. `Nodes` is not
 * tied to the tree by the return type, so a renamed node has to be changed in both places.
 */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { blinkStarsNode, type CometNodes, cometNodes } from '#kit/backdrop/space';
import { untouched } from '#kit/nodes';
import { backstage, overlay } from '../patternsBase/patternDraft.ts';
import type { PatternNodes } from '../patternsBase/variant.ts';
import { FLAMES } from './config.ts';
import { CRATERS } from './craters.ts';

/** Nodes that the game uses. */
export interface Nodes extends PatternNodes, CometNodes {
  flyStars: Spine;
  /**
   * Starts at x = -200, a fixed position that does not depend on the centre of the screen.
   */
  planet: Container;
  rocket: Container;
  train: Spine;
  /** Container for the flames until they are attached to the train. */
  fireContainerMain: Container;
  /**
   * The draft gives it no position, so it stays at the origin of the scene until it is placed.
   */
  starSpine: Spine;
}

/** Returns the scene: a planet with four craters under a starry sky. The train hovers in front of the craters. */
export const draft = (): DraftRoot => {
  // Read on each call, so a newly built scene uses the current centre of the screen.
  const x = ScreenUtils.centerX;
  // Each character's container sits between the back and front pictures of its crater, so the
  // front rim hides the lower body. For crater 3, the rim is at y = 490 - 189 = 301 and the
  // container 20 lower, at 321. `backstage` comes before the craters and is covered by them, while
  // `overlay` is last and lies over everything.
  return {
    name: 'tractorContainer',
    children: [
      { type: DB.SPRITE, key: 'tractor_bg_top', anchor: [0.5, 0], pos: [x, 0] },
      {
        type: DB.CONTAINER,
        name: 'bgAnimation',
        events: untouched,
        children: [
          { type: DB.SPINE, name: 'flyStars', key: 'fly_stars', pos: [x, 390], scale: 0.7 },
          blinkStarsNode([
            { skin: 'BLUE', pos: [ScreenUtils.toX(0.05), 200], scale: 0.5 },
            { skin: 'YELLOW', pos: [x - 100, 75.6], scale: 0.6 },
            { skin: 'PINK', pos: [x + 850, 200], scale: 0.6 },
          ]),
          { type: DB.SPRITE, name: 'planet', key: 'planet', anchor: 0.5, pos: [-200, 240] },
          { type: DB.SPRITE, name: 'rocket', key: 'rocket', anchor: 0.5, pos: [x - 300, 540] },
          ...cometNodes(0.7, [x, 540], [x, 440]),
        ],
      },
      { type: DB.SPRITE, key: 'tractor_bg_down', anchor: [0.5, 1], pos: [x, 1080] },
      backstage,
      ...CRATERS.map(
        ({ k, at, back, eyes }): DraftNode => ({
          type: DB.CONTAINER,
          name: `craterMain${k}`,
          pos: [x + at[0], at[1]],
          children: [
            { type: DB.SPRITE, key: `crater_back_${k}`, anchor: [0.5, 0], pos: back },
            { type: DB.CONTAINER, name: `craterPersContainer${k}`, pos: [back[0], back[1] + eyes] },
            { type: DB.SPRITE, key: `crater_front_${k}`, anchor: 0.5 },
          ],
        }),
      ),
      { type: DB.SPINE, name: 'train', key: 'tractor', pos: [x, 840] },
      {
        type: DB.CONTAINER,
        name: 'fireContainerMain',
        children: Array.from({ length: FLAMES }, (_, i): DraftNode => ({ type: DB.SPINE, name: `lightDown${i}`, key: 'fire' })),
      },
      { type: DB.SPINE, name: 'starSpine', key: 'star' },
      overlay,
    ],
  };
};
