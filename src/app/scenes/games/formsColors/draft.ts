import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { picture } from '#kit/nodes';
import { cookieDraft, rackAtTheRight } from '../cookieBase/draft.ts';
import { variant } from './config.ts';

/** A pink table on blue tiles, dusted with flour. */
export const draft = (): DraftRoot =>
  cookieDraft(variant, {
    floor: 'formsColors_backgroundBottom',
    rug: 'formsColors_rug',
    table: 'formsColors_backgroundTop',
    drawer: 'formsColors_box',
    pin: 'formsColors_rollingPin',
    tray: 'formsColors_tray',
    flour: 'formsColors_flour',
    dough: picture('formsColors_dough_0', { name: 'dough', visible: false }),
    tubes: rackAtTheRight(238),
    company: [
      ['formsColors_jug', -732, 560, 0.75],
      ['formsColors_sack', -637, 736, 0.66],
    ],
  });
