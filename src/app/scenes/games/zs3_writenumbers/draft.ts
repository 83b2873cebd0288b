import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { cakeDraft } from '../cakeBase/draft.ts';
import type { Level } from '../cakeBase/level.ts';
import { variant } from './config.ts';

/** The cake stands on a chequered cloth. On a narrow screen everything is smaller, so that the boxes of candles fit next to the cake. */
export const draft = (level: Level): DraftRoot => {
  const [width, height] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const scale = width / height < 1.6 ? 0.9 : 1;
  return cakeDraft(variant, level, {
    scale,
    cloth: { type: DB.TILING_SPRITE, key: 'Back_Tile', anchor: 0.5, pos: [-0.2 * width, 0], size: [2 * width, 1.2 * height] },
    tubesAt: [Math.min(760, width / 2 / scale - 185), 0],
  });
};
