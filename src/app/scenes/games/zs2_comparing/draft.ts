import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import { carryingLayer, shelves, type WeighingNodes } from '../comparingBase/draft.ts';

export interface Nodes extends WeighingNodes {
  friendContainer: Container;
  wheelbarrowAnimBack: Spine;
  wheelbarrowAnimFront: Spine;
}

/** Wide enough for every screen. */
const WIDTH = 2963;

/**
 * A hall with a balance. Shelves slide along a rack on the right, a cart drives in in front of it, and the layer for carried groups is in front of
 * everything.
 */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  return {
    name: 'comparingContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'UP_Tile', size: [WIDTH, 236], anchor: 0.5, pos: [x, 0] },
      { type: DB.TILING_SPRITE, key: 'Floor_Tile', size: [WIDTH, 491], anchor: 0.5, pos: [x, ScreenUtils.toY()] },
      { type: DB.SPRITE, key: 'Background', anchor: 0.5, pos: [x, y] },
      shelves('zs2_comparing_rack', 'zs2_comparing_shelf'),
      { type: DB.SPINE, name: 'libra', key: 'zs2_comparing_libra', scale: 0.6, pos: [x - 60, 553] },
      { type: DB.PHYSICS_CONTAINER, name: 'wheelbarrowContainer', pos: [0, ScreenUtils.toY() - 120], children: cart },
      carryingLayer(),
    ],
  };
};

/**
 * The friend walks behind the cart, with its ears below the weights. The characters lie between the two halves of the cart's picture, inside
 * invisible walls.
 */
const cart: DraftNode[] = [
  { type: DB.CONTAINER, name: 'friendContainer', scale: [-0.43, 0.43], pos: [-560, -106] },
  { type: DB.SPINE, name: 'wheelbarrowAnimBack', key: 'zs2_comparing_wheelbarrow' },
  { type: DB.CONTAINER, name: 'wheelbarrowPersContainer' },
  { type: DB.SPINE, name: 'wheelbarrowAnimFront', key: 'zs2_comparing_wheelbarrow' },
  {
    type: DB.CONTAINER,
    pos: [14, -52],
    children: [wall([0, 190], [800, 100]), wall([-250, -50], [100, 800], -10), wall([250, -50], [100, 800], 10)],
  },
];
