/** Nodes that every game with a balance has. */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { PhysicsContainer } from '#engine/physics/physicsContainer';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { SHELF, SHELF_HEIGHTS } from './config.ts';

export interface WeighingNodes {
  shelf_0: Container;
  shelf_1: Container;
  shelf_2: Container;
  libra: Spine;
  wheelbarrowContainer: PhysicsContainer;
  wheelbarrowPersContainer: Container;
  /** Layer for carried groups. */
  selectedPersesParent: Container;
}

const rightEdge = () => [ScreenUtils.toX(), ScreenUtils.centerY];

/** Returns a rack at the right edge of the screen, and the shelves that slide along it. `rack` and `shelf` are keys of pictures. */
export const shelves = (rack: string, shelf: string): DraftNode => ({
  type: DB.CONTAINER,
  name: 'shelfContainer',
  pos: rightEdge(),
  children: [
    { type: DB.SPRITE, key: rack, anchor: 1, pos: [0, ScreenUtils.centerY] },
    ...SHELF_HEIGHTS.map(
      (y, i): DraftNode => ({
        type: DB.CONTAINER,
        name: `shelf_${i}`,
        pos: [0, y],
        children: [{ type: DB.NINE_SLICE_PLANE, key: shelf, rect: SHELF.borders, size: SHELF.size, anchor: 0.5 }],
      }),
    ),
  ],
});

export const carryingLayer = (): DraftNode => ({ type: DB.CONTAINER, name: 'selectedPersesParent', pos: rightEdge() });
