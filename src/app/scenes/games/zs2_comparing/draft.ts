import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import { picture, standing } from '#kit/nodes';
import { carryingLayer, shelves, type WeighingNodes } from '../comparingBase/draft.ts';
import { WALL_HEIGHT } from './measures.ts';

export interface Nodes extends WeighingNodes {
  friendContainer: Container;
  wheelbarrowAnimBack: Spine;
  wheelbarrowAnimFront: Spine;
}

/** Width of the tiled wall and floor, in pixels. It covers the widest screen. */
const WIDTH = 2963;

/** The y at which the wall begins below the garland. */
const WALL_TOP = 118;

const RACK_WIDTH = 590;
/** Distance between the middle of the balance and the rack, so that neither the pan nor a group on it touches a group on the upper shelf. */
const PAN_REACH = 315;

/** Returns a picture that hangs in the middle between two things, unless there is too little room for it. */
const between = (left: number, right: number, key: string, y: number): DraftNode[] =>
  right - left < 170 ? [] : [picture(key, { pos: [(left + right) / 2, y] })];

/**
 * Returns the scene: a hall with a balance, and a rack with sliding shelves on the right. The cart is in front of them. The frontmost layer holds the
 * group of characters that the child carries.
 */
export const draft = (): DraftRoot => {
  const x = ScreenUtils.centerX;
  const balance = Math.min(x - 76, ScreenUtils.toX() - RACK_WIDTH - PAN_REACH);
  return {
    name: 'comparingContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'UP_Tile', size: [WIDTH, 236], anchor: 0.5, pos: [x, 0] },
      { type: DB.TILING_SPRITE, key: 'Floor_Tile', size: [WIDTH, 491], anchor: 0.5, pos: [x, ScreenUtils.toY()] },
      { type: DB.TILING_SPRITE, key: 'Wall_Tile', size: [WIDTH, WALL_HEIGHT], anchor: [0.5, 0], pos: [x, WALL_TOP] },
      picture('glow', { pos: [balance + 16, WALL_TOP + 302] }),
      // The balance stands in front of the window.
      picture('window', { pos: [balance + 16, WALL_TOP + 290] }),
      picture('sunlight', { pos: [x - 609, WALL_TOP + WALL_HEIGHT + 70] }),
      ...between(0, x - 480, x < 900 ? 'painting' : 'bookshelf', 270),
      ...between(x + 190, ScreenUtils.toX() - RACK_WIDTH, 'clock', 300),
      // On narrower screens, the friend would stand in front of the plant.
      ...(x < 900 ? [] : [standing('plant', 135, 880)]),
      shelves('zs2_comparing_rack', 'zs2_comparing_shelf'),
      { type: DB.SPINE, name: 'libra', key: 'zs2_comparing_libra', scale: 0.6, pos: [balance, 480] },
      { type: DB.PHYSICS_CONTAINER, name: 'wheelbarrowContainer', pos: [0, ScreenUtils.toY() - 120], children: cart },
      carryingLayer(),
    ],
  };
};

/**
 * Nodes of the cart and of the friend that pushes it. The friend is so small that its ears do not cover the weights. The characters lie behind the
 * front of the cart and in front of its back. Invisible walls keep them in the cart.
 */
const cart: DraftNode[] = [
  picture('shadow', { pos: [-560, 108] }),
  picture('shadow', { pos: [14, 112], scale: [2.5, 1.2] }),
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
