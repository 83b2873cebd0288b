import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { standing } from '#kit/nodes';
import { FLOORS, LEAST_WIDTH, STATION_WIDTH } from './measures';

/** The nodes with which the game works. */
export interface Nodes {
  clouds: Container;
  /** Its origin is at the screen's right edge. */
  Station: Container;
  Elevator: Container;
  libra: Spine;
  selectedPersesParent: Container;
  selectedWeightsParent: Container;
}

/** At the seaside a large balance stands between a tower of weights and a bus station of three floors. */
export const draft = (): DraftRoot => {
  const width = Math.max(ScreenUtils.toX(), LEAST_WIDTH);
  const scale = ScreenUtils.toX() / width;
  const ground = FLOORS[0] + 70;
  const shore: DraftNode[] = [
    standing('Hill', 250, 850),
    standing('Hill', width - 330, 850, 0.8),
    standing('Bridge', width / 2 + 60, 846),
    standing('House', 520, 800, 0.7),
    { type: DB.TILING_SPRITE, key: 'Beach_Tile', pos: [0, 830], size: [width, 250] },
  ];
  return {
    name: 'comparisonContainer',
    children: [
      { type: DB.TILING_SPRITE, key: 'Sky_Tile', size: [ScreenUtils.toX(), 930] },
      { type: DB.CONTAINER, name: 'clouds' },
      {
        type: DB.CONTAINER,
        scale,
        pos: [0, ScreenUtils.toY(1 - scale)],
        children: [
          ...shore,
          { type: DB.CONTAINER, name: 'Station', pos: [width, 0], children: [standing('Station', -STATION_WIDTH / 2 - 10, ground)] },
          { type: DB.CONTAINER, name: 'Elevator' },
          standing('Tower', 40, ground),
          { type: DB.SPINE, name: 'libra', key: 'comparison_libra', pos: [width / 2 - 40, 0] },
          { type: DB.CONTAINER, name: 'selectedPersesParent' },
          { type: DB.CONTAINER, name: 'selectedWeightsParent' },
        ],
      },
    ],
  };
};
