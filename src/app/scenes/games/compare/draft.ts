import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import { carryingLayer, shelves, type WeighingNodes } from '../comparingBase/draft.ts';

export interface Nodes extends WeighingNodes {
  gearsAnim: Spine;
  shelfContainer: Container;
  wheelbarrowAnim: Spine;
  mascotContainer: Container;
}

/**
 * Returns the scene: a toymaker's workshop. A robot holds the pans of the balance, and shelves slide into a doll's house on the right. A duck on
 * wheels arrives in front of everything.
 */
export const draft = (): DraftRoot => {
  const { centerX, centerY } = ScreenUtils;
  return {
    name: 'compareContainer',
    children: [
      { type: DB.SPRITE, key: 'compare_background', anchor: 0.5, pos: [centerX, centerY] },
      { type: DB.SPINE, name: 'gearsAnim', key: 'compare_gears', scale: 0.6, pos: [centerX, 0] },
      { type: DB.SPRITE, key: 'compare_stand', anchor: 0.5, pos: [ScreenUtils.toX(0.45), 742] },
      shelves('compare_rack', 'compare_shelf'),
      { type: DB.SPINE, name: 'libra', key: 'compare_libra', scale: 0.6, pos: [ScreenUtils.toX(0.45), ScreenUtils.toY(0.55)] },
      carryingLayer(),
      { type: DB.PHYSICS_CONTAINER, name: 'wheelbarrowContainer', pos: [-500, ScreenUtils.toY() - 220], children: trolley },
    ],
  };
};

/**
 * The duck on wheels. The characters ride on its back, between invisible walls. The mascot, who pushes it from the left, is fully visible even on the
 * narrowest screen.
 */
const trolley: DraftNode[] = [
  { type: DB.CONTAINER, name: 'wheelbarrowPersContainer' },
  { type: DB.SPINE, name: 'wheelbarrowAnim', key: 'compare_wheelbarrow', scale: 0.6 },
  {
    type: DB.CONTAINER,
    pos: [14, -52],
    children: [wall([0, 170], [800, 100]), wall([-250, -50], [100, 800], 10), wall([250, -50], [100, 800], -10)],
  },
  { type: DB.CONTAINER, name: 'mascotContainer', scale: [-0.92, 0.92], pos: [-420, 170] },
];
