/*
 * Assembles the game's drawings from shared cookie, kitchen and scenery builders. Frames that
 * depend on a shape are generated per entry of `SHAPE_FORMS`; tools and scenery go into the sheets
 * `small` and `big`.
 */
import type { Sheet } from '#workshop/drawing/sheet';
import { cutter, SHAPE_FORMS } from '#workshop/scenery/cookies';
import { cookieJar, flourSack } from '#workshop/scenery/cosy';
import { standingFrame } from '#workshop/scenery/plain';
import { cookieFrames, cookieSheets, drawer, glazeFrames, halfRug, particleFrames, pin, tray, tubeFrames } from '../cookieBase/pictures.ts';

/**
 * Exported because the icon bakes its cookies in the same colour.
 */
export const BAKED = '#f0bd74';
const MAT = '#b0505c';

/**
 * Cookie, cutter and glaze are all derived from the same `form`, so a changed outline stays
 * matched in the three of them.
 */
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
  Rug: halfRug('#fff3d9', '#f7b9a8', '#fbd98c', '#f7b9a8'),
  Yashchik: drawer('#c9854a', MAT),
  Podnos: tray(1080, -35, '#d9776a'),
  Jar: standingFrame(cookieJar('#ef6a5e')),
  Sack: standingFrame(flourSack('#62b872')),
};
