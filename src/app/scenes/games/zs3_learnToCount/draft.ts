/*
 * Lays out the scene as a tree of nodes, which entry.ts builds and then hands to the game's parts
 * by name. The shop and the shopper are in separate containers, so that the shop can slide past
 * while the shopper stays in view. Both are inside a container at the centre of the screen, so x
 * is measured from there.
 */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import { standing } from '#kit/nodes';
import { ways } from './config.ts';
import { INSIDE, WORKTOP } from './measures.ts';

/** Nodes that the game uses. */
export interface Nodes {
  mainContainer: Container;
  Aparat: Spine;
  cashbox: Spine;
  wallet: Spine;
  front: Container;
  cloud: Spine;
  friendHolder: Container;
  Cart: Spine;
  /**
   * Dragged food is carried in this layer. It is the last child of the root, so it is drawn above
   * the shop and the shopper.
   */
  dragContainer: Container;
}

const MACHINE = 402;
const COUNTER = { left: -430, top: 576 };

/** A shop with a vending machine at one end and the till at the other. The shopper and the cart are in front. */
export const draft = (): DraftRoot => {
  // The shop slides by this same distance on the walk to the till, so things placed around x =
  // `till` end up around the centre of the screen.
  const [till] = ways.till;
  const { left, right, floor } = INSIDE;
  // Later nodes cover earlier ones. The background runs from -1200 to 3600, which leaves 1200 on
  // both sides of the centre before the walk (0) and after it (2400). The walls are moved out by
  // 100, half their thickness, so that their inner faces lie on the edges of `INSIDE`.
  const shop: DraftNode[] = [
    { type: DB.TILING_SPRITE, key: 'background', pos: [-1200, 0], size: [2400 + till, 1080] },
    ...[-1010, 990, 1440].map((x, i) => standing(`Rack_${i % 2}`, x, 925)),
    ...[-545, till - 170, till + 960].map((x) => standing('Lamp', x, 170)),
    standing('Window', till - 545, 500, 0.8),
    { type: DB.TILING_SPRITE, key: 'Table_Tile', pos: [till + COUNTER.left, COUNTER.top + 14 - WORKTOP], size: [1800, 370 + WORKTOP] },
    standing('Table_End', till + COUNTER.left, COUNTER.top + 384),
    { type: DB.SPINE, name: 'Aparat', key: 'Aparat', pos: [MACHINE, 0] },
    wall([MACHINE + left - 100, 400], [200, 1600]),
    wall([MACHINE + right + 100, 400], [200, 1600]),
    wall([MACHINE, floor + 100], [1000, 200]),
    { type: DB.SPINE, name: 'cashbox', key: 'Cashbox', pos: [till + 400, COUNTER.top] },
    { type: DB.SPINE, name: 'wallet', key: 'wallet', pos: [till - 160, COUNTER.top], visible: false },
  ];
  // The cloud starts at scale 0, so it is unseen until it is made larger.
  const shopper: DraftNode[] = [
    { type: DB.SPINE, name: 'cloud', key: 'Cloud', pos: [-480, 480], scale: 0 },
    { type: DB.SPINE, name: 'Cart', key: 'Cart', pos: [-170, 1010] },
    { type: DB.CONTAINER, name: 'friendHolder', pos: [-590, 750], scale: 0.52 },
  ];
  return {
    name: 'learnToCount',
    children: [
      {
        type: DB.CONTAINER,
        pos: [ScreenUtils.centerX, 0],
        children: [
          { type: DB.CONTAINER, name: 'mainContainer', children: shop },
          { type: DB.CONTAINER, name: 'front', pos: [-ways.arrival[0], 0], children: shopper },
        ],
      },
      { type: DB.CONTAINER, name: 'dragContainer' },
    ],
  };
};
