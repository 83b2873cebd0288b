import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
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
    cloth: 'Back_Tile',
    tubesAt: [Math.min(760, width / 2 / scale - 185), 0],
  });
};
