import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { DRIVE, FLIGHT } from './config.ts';
import type { Size } from './variant.ts';

/** Nodes that every helicopter game has. */
export interface SizesNodes {
  helicopter1: Spine;
  helicopter2: Spine;
  helicopter3: Spine;
  tractor: Spine;
  boxContainer: Container;
}

/** Returns the nodes of three helicopters and a forklift, which are all beyond the right edge of the screen, and the layer of the boxes in front. */
export const vehicles = (sizes: readonly Size[], tractor: { y: number; scale: number }): DraftNode[] => [
  ...sizes.map(
    ({ heli, y }, i): DraftNode => ({
      type: DB.SPINE,
      name: `helicopter${i + 1}`,
      key: 'heli',
      scale: heli,
      pos: [ScreenUtils.centerX + FLIGHT.from[i]!, ScreenUtils.centerY + y],
    }),
  ),
  { type: DB.SPINE, name: 'tractor', key: 'tractor', scale: tractor.scale, pos: [ScreenUtils.toX() + DRIVE.from, tractor.y] },
  { type: DB.CONTAINER, name: 'boxContainer' },
];
