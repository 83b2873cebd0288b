import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { blinkStarsNode, type CometNodes, cometNodes } from '#kit/backdrop/space';
import { drive, stops } from './config.ts';

const { toX, toY } = ScreenUtils;

/** The nodes with which the game works. */
export interface Nodes extends CometNodes, Record<`fatUfo${number}`, Spine> {
  persesOverlayContainer: Container;
  roverMainContainer: Container;
  mascotContainer: Container;
}

/** The night sky over a sandy planet; three saucers wait to the left of it. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  const scale = Game.config.viewport.ultraWide ? 1.1 : 1;
  return {
    name: 'gameContainer',
    children: [
      { type: DB.SPRITE, key: 'fat_bg_up', anchor: [0.5, 0], pos: [x, 0], scale },
      ...cometNodes(0.5, [x, y + 100], [x, y]),
      // Far away: nobody is to take them for something to touch.
      {
        type: DB.CONTAINER,
        alpha: 0.5,
        children: [
          blinkStarsNode([
            { skin: 'BLUE', pos: [toX(0.05), y - 340], scale: 0.5 },
            { skin: 'BLUE', pos: [toX(0.35), y - 240], scale: 0.4 },
            { skin: 'BLUE', pos: [toX(0.25), y - 140], scale: -0.3 },
            { skin: 'YELLOW', pos: [x - 100, toY(0.07)], scale: -0.6 },
            { skin: 'YELLOW', pos: [x - 600, toY(0.15)], scale: 0.4 },
            { skin: 'YELLOW', pos: [x + 450, toY(0.2)], scale: 0.3 },
            { skin: 'PINK', pos: [x + 850, y - 340], scale: -0.6 },
            { skin: 'PINK', pos: [x, y - 100], scale: 0.3 },
            { skin: 'PINK', pos: [x + 200, y - 210], scale: 0.5 },
            { skin: 'BLUE', pos: [x + 750, y - 100], scale: -0.4 },
          ]),
        ],
      },
      { type: DB.SPRITE, key: 'fat_bg_down', anchor: [0.5, 0], pos: [x, toY(0.55)], scale },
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
