/*
 * Lays out the scene from the puzzle slots it is given. Wall and floor are sized from the screen's
 * full width and height, while the easels and props sit in a container at its middle and are
 * placed relative to that.
 */
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { band, centred, standing } from '#kit/nodes';
import { EASEL_ROOM, EASEL_SCALE, FLOOR } from './places.ts';

/** Returns the scene: three easels in a painter's studio, with splashes of paint on the wall. */
export const draft = (slots: readonly DraftNode[]): DraftRoot => {
  // The easels stand 0.32 of the screen's width apart, for example 614.4 on a screen 1920 wide.
  const distance = ScreenUtils.toX(0.32);
  // On a narrow screen the easels shrink to fit that distance; on a wide one they stop growing at
  // `EASEL_SCALE`.
  const scale = Math.min(EASEL_SCALE, distance / EASEL_ROOM);
  // Later children are drawn over earlier ones, so each slot covers its painting. Slots 0, 1 and 2
  // land at -distance, 0 and distance, and each needs a `Painting_` frame with its index.
  return {
    name: 'puzzlesContainer',
    children: [
      { type: DB.TILING_SPRITE, name: 'backTile', key: 'Back_Tile', size: [ScreenUtils.toX(), ScreenUtils.toY()] },
      band('Floor', FLOOR, ScreenUtils.toY() - FLOOR),
      {
        type: DB.CONTAINER,
        pos: [ScreenUtils.centerX, ScreenUtils.centerY],
        children: [
          centred('Spot_1', 320, -420),
          centred('Spot_2', -200, -360),
          centred('Spot_3', 530, -420),
          centred('Window', -distance / 2, -20),
          ...slots.map(
            (slot, i): DraftNode =>
              ({ ...centred('Plate', (i - 1) * distance, 0, scale), children: [centred(`Painting_${i}`, 0, -35), slot] }) as DraftNode,
          ),
          standing('Pots', -distance / 2, 512),
          standing('Brushes', distance / 2, 500),
        ],
      },
    ],
  };
};
