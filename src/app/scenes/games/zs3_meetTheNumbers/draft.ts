import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { cookieDraft } from '../cookieBase/draft.ts';
import { variant } from './config.ts';

/** A blue table on lilac tiles, with the tubes in front of it. */
export const draft = (): DraftRoot =>
  cookieDraft(variant, {
    floor: 'Back_Tile',
    rug: 'Rug',
    table: 'table_nums',
    drawer: 'Shelf',
    pin: 'SKALKA_CTRL',
    tray: 'PodnosNums',
    dough: { type: DB.SPINE, name: 'dough', key: 'Testo', visible: false },
    tubes: [ScreenUtils.centerX - 388, ScreenUtils.toY() - 314],
    company: [
      ['Eggs', -970, 620, 1],
      ['Sack', -738, 520, 0.76],
      ['Jar', -738, 734, 0.8],
      ['Jug', 738, 734, 0.7],
    ],
  });
