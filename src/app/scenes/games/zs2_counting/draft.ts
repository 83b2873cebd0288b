import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { picture } from '#kit/nodes';
import { SHELVES } from '../countingBase/config.ts';
import { bigNumber, type CountingNodes, plates } from '../countingBase/draft.ts';
import { ANIMAL, WALL_WIDTH } from './config.ts';

export interface Nodes extends CountingNodes {
  friendClickZone: Container;
  friendContainer: Container;
}

/** Returns a picture with its upper left corner at (x, y). */
const from = (x: number, key: string, y = 0): DraftNode => picture(key, { anchor: 0, pos: [x, y] });

/** Returns the scene: a kitchen. On the left is a fridge with a door, and with a plate on each shelf. On the right is room for an animal. */
export const draft = (onNumber: () => void, onAnimal: () => void): DraftRoot => ({
  name: 'gameContainer',
  children: [
    from(0, 'bg'),
    // Continues the wall on wide screens.
    from(WALL_WIDTH, 'bg'),
    from(80, 'fridge_tile'),
    { type: DB.TILING_SPRITE, key: 'wall_tile', pos: [900, 0], size: [80, ScreenUtils.toY()] },
    ...SHELVES.map((y) => from(-200, 'shelf', y)),
    plates(513, [1.22, 0.86]),
    // This strip of wall on the left of the fridge covers empty plates while they slide off the screen.
    from(0, 'wall_edge'),
    { type: DB.SPINE, name: 'door', key: 'door', pos: [480, 1100], scale: 0.8 },
    {
      type: DB.RECT,
      name: 'friendClickZone',
      pos: [ScreenUtils.toX() - ANIMAL.fromRight, ANIMAL.y],
      rect: { x: -340, y: -460, w: 680, h: 900 },
      beginFill: { color: 0x000000, alpha: 0.0001 },
      visible: false,
      interactive: true,
      events: { click: onAnimal },
    },
    { type: DB.CONTAINER, name: 'friendContainer' },
    bigNumber(onNumber),
  ],
});
