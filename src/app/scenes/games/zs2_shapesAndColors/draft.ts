import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { cookieDraft, rackAtTheRight } from '../cookieBase/draft.ts';
import { variant } from './config.ts';

/** Returns the scene: a wooden table on green tiles. */
export const draft = (): DraftRoot =>
  cookieDraft(variant, {
    floor: 'green_tile',
    table: 'Table',
    drawer: 'Yashchik',
    pin: 'SKALKA_CTRL',
    tray: 'Podnos',
    dough: { type: DB.SPINE, name: 'dough', key: 'Testo', visible: false },
    tubes: rackAtTheRight(258),
    pet: 'Pet',
    company: [
      ['Eggs', -1060, 500],
      ['Sack', -830, 560],
      ['Jar', -644, 736, 0.88],
    ],
  });
