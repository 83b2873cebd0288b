import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { centred, looping, standing, untouched } from '#kit/nodes';
import { vehicles } from '../sizesBase/vehicles.ts';
import { variant } from './config.ts';

/** Returns the scene: helicopters hover over an airfield. A forklift comes and goes in front of them, and its boxes are in front of everything. */
export const draft = (): DraftRoot => {
  const x = ScreenUtils.centerX;
  const [width, height] = [ScreenUtils.toX(), ScreenUtils.toY()];
  return {
    name: 'gameContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'bgContainer',
        events: untouched,
        children: [
          { type: DB.TILING_SPRITE, key: 'skytile', size: [width, 579] },
          { type: DB.TILING_SPRITE, key: 'roadtile', size: [width, 499], anchor: [0, 1], pos: [0, height] },
          centred('Sun', width - 270, 190),
          looping('clouds', 'play', x, 80),
          centred('Balloon', x + 310, 130, 0.36),
          {
            type: DB.CONTAINER,
            pos: [x, 460],
            scale: 1.3,
            // The hills reach the edges of the widest screen.
            children: [
              standing('hills', 0, 95, [1.37, 1.33]),
              ...[-608, 144, 721].map((x) => standing('Firs', x, 5)),
              standing('Hangar', -330, 30, 0.8),
              standing('House', 270, 0),
              standing('Tower', Math.min(600, x / 1.3 - 60), 26, 0.62),
              standing('Trees', -720, 16),
            ],
          },
          standing('Garden', x + 690, 830),
          { type: DB.SPRITE, key: 'H_Place', anchor: 0.5, pos: [x, 930] },
          // The windsock is so low that the big helicopter does not cover it.
          { type: DB.CONTAINER, pos: [80, 850], scale: 0.72, children: [looping('windsock', 'blow', 0, 0)] },
          centred('Corner', 130, height - 50),
          centred('Corner', width - 130, height - 50, [-1, 1]),
        ],
      },
      ...vehicles(variant.sizes, { y: 770, scale: 0.8 }),
    ],
  };
};
