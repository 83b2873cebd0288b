import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { ScreenUtils } from '#engine/utils/screenUtils';

/** Three boards on a tablecloth with splashes of juice. */
export const draft = (slots: readonly DraftNode[]): DraftRoot => ({
  name: 'puzzlesContainer',
  children: [
    { type: DB.TILING_SPRITE, name: 'backTile', key: 'Back_Tile', size: [ScreenUtils.toX(), ScreenUtils.toY()] },
    {
      type: DB.CONTAINER,
      pos: [ScreenUtils.centerX, ScreenUtils.centerY],
      children: [
        { type: DB.SPRITE, key: 'Spot_1', pos: [320, -420], anchor: 0.5 },
        { type: DB.SPRITE, key: 'Spot_2', pos: [-200, -360], anchor: 0.5 },
        { type: DB.SPRITE, key: 'Spot_3', pos: [530, -420], anchor: 0.5 },
        ...slots.map(
          (slot, i): DraftNode => ({
            type: DB.SPRITE,
            key: 'Plate',
            pos: [(i - 1) * ScreenUtils.toX(0.32), 0],
            anchor: 0.5,
            scale: Game.config.viewport.ultraWide ? 0.75 : 0.65,
            children: [slot],
          }),
        ),
      ],
    },
  ],
});
