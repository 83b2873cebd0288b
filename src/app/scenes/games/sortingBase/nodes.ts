import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { wall } from '#kit/motion/wall';
import type { Bar } from './config.ts';

/** The nodes with which every such game works. */
export interface SortingNodes {
  tractor1: Spine;
  tractor2: Spine;
  tractor3: Spine;
  inputContainer: Container;
  dropContainer: Container;
}

/** For a draft: the trucks from far to near, so far below the screen's middle. */
export const truckNodes = (trucks: readonly { y: number; skin: string }[], scale: number): DraftNode[] =>
  trucks.map(({ y, skin }, i) => ({
    type: DB.SPINE,
    name: `tractor${i + 1}`,
    key: 'tractor',
    scale,
    pos: [0, ScreenUtils.centerY + y],
    events: { create: (truck: Spine) => truck.setSkin(skin) },
  }));

/** And the tube: its unseen bars, and the layer of those who roll, between its two pictures. */
export const tubeNodes = (bars: readonly Bar[], picture: (key: 'tube_back' | 'tube_forward') => DraftNode): DraftNode[] => [
  picture('tube_back'),
  {
    type: DB.PHYSICS_CONTAINER,
    name: 'tubeColliders',
    pos: [ScreenUtils.centerX - 300, 500],
    visible: false,
    children: bars.map(([x, y, length, angle]) => wall([x, y], [length, 100], angle)),
  },
  { type: DB.CONTAINER, name: 'inputContainer' },
  picture('tube_forward'),
];
