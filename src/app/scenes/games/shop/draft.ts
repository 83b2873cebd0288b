import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import { tapZone } from '#kit/touch/tapZone';
import { dropPoints, machine, type SilhouettesNodes } from '../silhouettesBase/draft.ts';
import { cat, drops, horses } from './config.ts';
import { MACHINE, PICTURE, STAGE } from './machineSize.ts';

export interface Nodes extends SilhouettesNodes, Record<`horse${number}TapZone`, Container> {
  bgAnim: Spine;
  cat: Spine;
  catTapZone: Container;
  scooterAnim: Spine;
}

/**
 * Returns the scene: a park with a vending machine, a scooter with a basket in front of it, and the layer for carried characters in front of
 * everything.
 */
export const draft = (): DraftRoot => {
  const [x, y] = [ScreenUtils.centerX, ScreenUtils.centerY];
  return {
    name: 'shopContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'camera',
        children: [
          { type: DB.CONTAINER, pos: [x, y], children: park },
          machine(x + MACHINE.x, y + MACHINE.y),
          { type: DB.SPINE, name: 'danceAnimation', key: 'shop_dance', pos: [x + STAGE.x, y + STAGE.y] },
          { type: DB.PHYSICS_CONTAINER, name: 'scooterContainer', pos: [0, 1050], children: scooter },
        ],
      },
      { type: DB.CONTAINER, name: 'inputContainer' },
    ],
  };
};

const park: DraftNode[] = [
  { type: DB.SPINE, name: 'bgAnim', key: 'shop_bg_anim' },
  { type: DB.SPINE, name: 'cat', key: 'cat_anim', scale: 0.65 },
  { type: DB.SPRITE, key: 'shop_machine', pos: [MACHINE.x - PICTURE.x, MACHINE.y - PICTURE.y] },
  ...horses.map(({ area }, i) => tapZone(`horse${i + 1}`, area)),
  tapZone('cat', cat.area),
];

/** Nodes of the scooter. The characters lie in front of its picture, inside invisible walls that form the basket. */
const scooter: DraftNode[] = [
  { type: DB.SPINE, name: 'scooterAnim', key: 'shop_scooter_anim' },
  dropPoints(drops),
  {
    type: DB.CONTAINER,
    pos: [14, -52],
    children: [wall([6, -5], [800, 100]), wall([-366, -428], [100, 1300], -1), wall([374, -428], [100, 1300], 1)],
  },
];
