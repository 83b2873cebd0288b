import type { Sheet } from '#workshop/drawing/sheet';
import { cutter, SHAPE_FORMS } from '#workshop/scenery/cookies';
import { cookieFrames, drawer, forEachForm, glazeFrames, particleFrames, pin, tray, tubeFrames } from '../cookieBase/pictures.ts';

export const BAKED = '#e8b26b';

export const small: Sheet = {
  ...forEachForm(SHAPE_FORMS, (name, form) => cookieFrames(name, form, BAKED, cutter(form, '#dbe4f2'))),
  ...tubeFrames,
  ...particleFrames,
  SKALKA_CTRL: pin('#f0574d', '#f5cd92'),
};

export const big: Sheet = { Yashchik: drawer('#c9854a', '#b0505c'), Podnos: tray(1080, -35) };

export const glaze: Sheet = forEachForm(SHAPE_FORMS, glazeFrames);
