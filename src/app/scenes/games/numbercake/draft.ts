import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { cakeDraft } from '../cakeBase/draft.ts';
import type { Level } from '../cakeBase/level.ts';
import { GRILLE, variant } from './config.ts';

/** Returns the scene: a cake on a cooling rack. */
export const draft = (level: Level): DraftRoot =>
  cakeDraft(variant, level, {
    scale: 1,
    cloth: 'numbercake_background',
    underCake: [{ type: DB.SPRITE, ...GRILLE, anchor: 0.5, angle: 45 }],
    tubesAt: [ScreenUtils.centerX - 180, 60],
  });
