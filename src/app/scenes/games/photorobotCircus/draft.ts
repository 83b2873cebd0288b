import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { BOOTH_SCALE, ROW_WIDTH, reservoirsPos } from './config.ts';

/** Returns the scene: three booths in a circus ring. */
export const draft = (slots: readonly DraftNode[]): DraftRoot => ({
  name: 'puzzlesContainer',
  pos: [ScreenUtils.centerX, ScreenUtils.centerY],
  children: [
    { type: DB.SPRITE, name: 'photorobot_circus_bg', key: 'photorobot_circus_bg', anchor: 0.5 },
    {
      type: DB.CONTAINER,
      scale: Math.min(1, ScreenUtils.toX() / ROW_WIDTH),
      children: slots.map(
        (slot, i): DraftNode => ({
          type: DB.SPRITE,
          key: 'booth',
          pos: reservoirsPos[i],
          anchor: 0.5,
          scale: BOOTH_SCALE,
          children: [slot],
        }),
      ),
    },
  ],
});
