import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import { standing } from '#kit/nodes';
import { dropPoints, machine, type SilhouettesNodes } from '../silhouettesBase/draft.ts';
import { drops } from './config.ts';

const { toX, toY } = ScreenUtils;

/** Nodes that the game uses. */
export interface Nodes extends SilhouettesNodes {
  friend: Container;
  paws: Container;
  cashbox: Spine;
  scooterAnimBack: Spine;
  scooterAnimFront: Spine;
}

/** The shop extends this many pixels beyond the right edge of the screen. On narrow screens, the close-up at the end shows this part. */
const BEYOND = 100;

/**
 * Returns the scene: a shop with a vending machine, a scooter with a basket in front of it, and the layer for carried characters in front of
 * everything.
 */
export const draft = (onCashbox: () => void): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  return {
    name: 'gameContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'camera',
        children: [
          { type: DB.CONTAINER, pos: [x, y], children: shop(onCashbox) },
          machine(x + 370, 905),
          { type: DB.SPINE, name: 'danceAnimation', key: 'shop_dance', pos: [x + 370, y] },
          { type: DB.PHYSICS_CONTAINER, name: 'scooterContainer', pos: [0, 805], children: scooter },
          ...awning(),
        ],
      },
      { type: DB.CONTAINER, name: 'inputContainer' },
    ],
  };
};

const shop = (onCashbox: () => void): DraftNode[] => {
  const [w, h] = [toX(), toY()];
  return [
    { type: DB.RECT, rect: { x: -w / 2, y: -h / 2, w: w + BEYOND, h }, beginFill: { color: 0xcdeee4 } },
    { type: DB.TILING_SPRITE, key: 'floor_tile', size: [w + BEYOND, 160], anchor: [0, 1], pos: [-w / 2, h / 2] },
    ...[10, -590].map((x): DraftNode => ({ type: DB.SPRITE, key: 'Bottles', anchor: 1, pos: [x, -150] })),
    { type: DB.CONTAINER, name: 'friend', pos: [-225, -82], scale: [-0.54, 0.54] },
    { type: DB.TILING_SPRITE, key: 'table_tile', size: [w / 2 + 100, h / 2 - 160], anchor: [1, 0], pos: [100, 0] },
    { type: DB.CONTAINER, name: 'paws', pos: [-225, 4] },
    { type: DB.SPRITE, key: 'Door', anchor: [0, 1], scale: 1.35, pos: [670, 407] },
    // On narrower screens, only the tip of a leaf would be visible in the close-up.
    ...(w > 2000 ? [standing('Plant', 1075, 430)] : []),
    { type: DB.SPRITE, key: 'Cupboard', anchor: [0, 1], scale: 1.3, pos: [0, 407] },
    { type: DB.SPINE, name: 'cashbox', key: 'cashbox', scale: 0.64, pos: [-545, 0] },
    {
      type: DB.RECT,
      rect: { x: -650, y: -200, w: 210, h: 195 },
      beginFill: { color: 0x00ffff, alpha: 0.0001 },
      interactive: true,
      events: { click: onCashbox },
    },
  ];
};

/** Nodes of the scooter. The characters lie between its back and its front picture, inside invisible walls that form the basket. */
const scooter: DraftNode[] = [
  { type: DB.SPINE, name: 'scooterAnimBack', key: 'silhouettes_scooter', scale: 0.7 },
  dropPoints(drops),
  {
    type: DB.CONTAINER,
    pos: [14, -52],
    children: [wall([86, 165], [780, 20]), wall([-298, -428], [100, 1300]), wall([449, -428], [100, 1300])],
  },
  { type: DB.SPINE, name: 'scooterAnimFront', key: 'silhouettes_scooter', scale: 0.7 },
];

/** Returns stripes of cloth along the upper edge of the screen. */
const awning = (): DraftNode[] =>
  Array.from({ length: Math.ceil((toX() + BEYOND) / 123) }, (_, i) => ({
    type: DB.SPRITE,
    key: i % 2 ? 'Roof_Red' : 'Roof_Yellow',
    anchor: 0.5,
    scale: 0.65,
    pos: [64 + 123 * i, 70],
  }));
