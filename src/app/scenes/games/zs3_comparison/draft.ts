import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, standing } from '#kit/nodes';
import { FLOORS, GROUND, LEAST_WIDTH, SHELVES, STATION } from './measures.ts';

/** Nodes that the game uses. */
export interface Nodes {
  clouds: Container;
  Station: Container;
  Elevator: Container;
  libra: Spine;
  selectedPersesParent: Container;
  selectedWeightsParent: Container;
}

/** Returns a stall with three equal storeys, from top to bottom, and an awning. `left` is the x of its left edge. */
const stall = (storey: string, awning: string, left: number): DraftNode[] => [
  ...[2, 1, 0].map(
    (i): DraftNode => ({ type: DB.SPRITE, key: storey, anchor: [0, 1], pos: [left - 10, GROUND + 4 + FLOORS[i]! - FLOORS[0]] }),
  ),
  standing(awning, left + SHELVES.w / 2, FLOORS[2] - 190),
];

/**
 * Returns the scene: a fair at the harbour, with a lift that has two cabins. On its left is a stall with weights, and on its right a bus station with
 * three floors.
 */
export const draft = (): DraftRoot => {
  const width = Math.max(ScreenUtils.toX(), LEAST_WIDTH);
  const scale = ScreenUtils.toX() / width;
  const mast = width / 2;
  const shore: DraftNode[] = [
    { type: DB.SPRITE, key: 'Town', pos: [-1060, 544] },
    { type: DB.SPRITE, key: 'Fair', pos: [396, 274] },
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
          centred('Shadow', SHELVES.x, GROUND + 4),
          ...stall('Shelf', 'Blue_Awning', SHELVES.x - SHELVES.w / 2),
          { type: DB.CONTAINER, name: 'Elevator' },
          ...stall('Bus_Stop', 'Red_Awning', STATION.left),
          { type: DB.SPINE, name: 'libra', key: 'comparison_libra' },
          { type: DB.CONTAINER, name: 'Station' },
          { type: DB.CONTAINER, name: 'selectedPersesParent' },
          { type: DB.CONTAINER, name: 'selectedWeightsParent' },
        ],
      },
    ],
  };
};
