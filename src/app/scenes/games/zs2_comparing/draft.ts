import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import type { PhysicsContainer } from '#engine/physics/physicsContainer';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/wall';
import { SHELVES } from './config';

/** The nodes with which the game works. */
export interface Nodes {
  shelf_0: Container;
  shelf_1: Container;
  shelf_2: Container;
  libra: Spine;
  wheelbarrowContainer: PhysicsContainer;
  friendContainer: Container;
  wheelbarrowAnimBack: Spine;
  wheelbarrowPersContainer: Container;
  wheelbarrowAnimFront: Spine;
  /** In it groups are carried. */
  selectedPersesParent: Container;
}

/** Wide enough for every screen. */
const WIDTH = 2963;

/** A hall with a balance. Shelves come out of its right wall, a cart drives in before it, and over all is the layer in which a finger carries. */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  const right = [ScreenUtils.toX(), y];
  return {
    name: 'comparingContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'UP_Tile', size: [WIDTH, 236], anchor: 0.5, pos: [x, 0] },
      { type: DB.TILING_SPRITE, key: 'Floor_Tile', size: [WIDTH, 491], anchor: 0.5, pos: [x, ScreenUtils.toY()] },
      { type: DB.SPRITE, key: 'Background', anchor: 0.5, pos: [x, y] },
      { type: DB.CONTAINER, pos: right, children: Array.from({ length: SHELVES }, (_, i) => shelf(i)) },
      { type: DB.SPINE, name: 'libra', key: 'zs2_comparing_libra', scale: 0.6, pos: [x - 60, 553] },
      { type: DB.PHYSICS_CONTAINER, name: 'wheelbarrowContainer', pos: [0, ScreenUtils.toY() - 120], children: cart },
      { type: DB.CONTAINER, name: 'selectedPersesParent', pos: right },
    ],
  };
};

const shelf = (i: number): DraftNode => ({
  type: DB.CONTAINER,
  name: `shelf_${i}`,
  pos: [0, -70 + i * 260],
  children: [{ type: DB.SPRITE, key: 'zs2_comparing_shelf', anchor: 0.5 }],
});

/** The friend walks behind it. The characters lie between the two halves of its picture, among unseen walls. */
const cart: DraftNode[] = [
  { type: DB.CONTAINER, name: 'friendContainer', scale: [-0.52, 0.52], pos: [-540, -140] },
  { type: DB.SPINE, name: 'wheelbarrowAnimBack', key: 'zs2_comparing_wheelbarrow' },
  { type: DB.CONTAINER, name: 'wheelbarrowPersContainer' },
  { type: DB.SPINE, name: 'wheelbarrowAnimFront', key: 'zs2_comparing_wheelbarrow' },
  {
    type: DB.CONTAINER,
    pos: [14, -52],
    children: [wall([0, 190], [800, 100]), wall([-250, -50], [100, 800], -10), wall([250, -50], [100, 800], 10)],
  },
];
