import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { cookieDraft, rackAtTheRight } from '../cookieBase/draft.ts';
import { variant } from './config.ts';

/** Returns the scene: a wooden table on green tiles. */
export const draft = (): DraftRoot =>
  cookieDraft(variant, {
    floor: 'green_tile',
    rug: 'Rug',
    table: 'Table',
    drawer: 'Yashchik',
    pin: 'SKALKA_CTRL',
    tray: 'Podnos',
    dough: { type: DB.SPINE, name: 'dough', key: 'Testo', visible: false },
    tubes: rackAtTheRight(258),
    company: [
      ['Sack', -735, 560, 0.8],
      ['Jar', -634, 736, 0.72],
    ],
  });
