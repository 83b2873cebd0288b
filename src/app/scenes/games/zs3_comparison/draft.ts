import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, standing } from '#kit/nodes';
import { GROUND, LEAST_WIDTH, SHELVES, STATION } from './measures.ts';

/** Nodes that the game uses. */
export interface Nodes {
  clouds: Container;
  Station: Container;
  Elevator: Container;
  libra: Spine;
  selectedPersesParent: Container;
  selectedWeightsParent: Container;
}

/**
 * Returns the scene: a fair at the harbour, with a lift that has two cabins. On its left is a stall with weights, and on its right a bus station with
 * three floors.
 */
export const draft = (): DraftRoot => {
  const width = Math.max(ScreenUtils.toX(), LEAST_WIDTH);
  const scale = ScreenUtils.toX() / width;
  const mast = width / 2;
  const shore: DraftNode[] = [
    { type: DB.SPRITE, key: 'Harbour', pos: [-1060, 274] },
    centred('Balloon', -610, 124, 0.36),
    { type: DB.TILING_SPRITE, key: 'Beach_Tile', pos: [-mast, 830], size: [width, 250] },
  ];
  return {
    name: 'comparisonContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'Sky_Tile', size: [ScreenUtils.toX(), 930] },
      { type: DB.CONTAINER, name: 'clouds' },
      {
        type: DB.CONTAINER,
        scale,
        pos: [mast * scale, ScreenUtils.toY(1 - scale)],
        children: [
          ...shore,
          standing('Shelves', SHELVES.x, GROUND + 20),
          { type: DB.CONTAINER, name: 'Elevator' },
          { type: DB.SPRITE, key: 'Station', anchor: [0, 1], pos: [STATION.left - 10, GROUND + 20] },
          { type: DB.SPINE, name: 'libra', key: 'comparison_libra' },
          { type: DB.CONTAINER, name: 'Station' },
          { type: DB.CONTAINER, name: 'selectedPersesParent' },
          { type: DB.CONTAINER, name: 'selectedWeightsParent' },
        ],
      },
    ],
  };
};
