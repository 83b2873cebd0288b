import type { Sheet } from '#workshop/drawing/sheet';
import { cutter, SHAPE_FORMS } from '#workshop/scenery/cookies';
import { cookieJar, eggCups, flourSack, mixingBowl, sleepingPet } from '#workshop/scenery/cosy';
import { standingFrame } from '#workshop/scenery/plain';
import { cookieFrames, cookieSheets, drawer, glazeFrames, mat, particleFrames, pin, tray, tubeFrames } from '../cookieBase/pictures.ts';

export const BAKED = '#f0bd74';
const MAT = '#b0505c';

export const cookies = cookieSheets(SHAPE_FORMS, (name, form) => ({
  ...cookieFrames(name, form, BAKED, cutter(form, '#dbe4f2')),
  ...glazeFrames(name, form),
}));

export const small: Sheet = {
  ...tubeFrames,
  ...particleFrames,
  SKALKA_CTRL: pin('#f0574d', '#f5cd92'),
};

export const big: Sheet = {
  Yashchik: drawer('#c9854a', MAT),
  Podnos: tray(1080, -35, '#d9776a'),
  Mat: mat(1130, '#cfe3f7'),
  Bowl: standingFrame(mixingBowl('#6fb4e8')),
  Jar: standingFrame(cookieJar('#ef6a5e')),
  Sack: standingFrame(flourSack('#62b872')),
  Eggs: standingFrame(eggCups('#ffd257')),
  Pet: standingFrame(sleepingPet('cat', '#f7b267', '#7aa7e0')),
};
