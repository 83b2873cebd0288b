import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { picture } from '#kit/nodes';
import { cookieDraft, rackAtTheRight } from '../cookieBase/draft';
import { recipe } from './config';

/** A pink table on blue tiles, dusted with flour. */
export const draft = (): DraftRoot =>
  cookieDraft(recipe, {
    floor: 'formsColors_backgroundBottom',
    table: 'formsColors_backgroundTop',
    drawer: 'formsColors_box',
    pin: 'formsColors_rollingPin',
    tray: 'formsColors_tray',
    flour: 'formsColors_flour',
    dough: picture('formsColors_dough_0', { name: 'dough', visible: false }),
    tubes: rackAtTheRight(238),
    company: [
      ['formsColors_eggs', -1040, 700],
      ['formsColors_sack', -830, 520],
      ['formsColors_jug', -640, 736],
      ['formsColors_pet', 0, 960],
    ],
  });
