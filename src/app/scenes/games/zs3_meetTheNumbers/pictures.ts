/*
 * Draws the sheets for the cookies, the kitchen and the tubes. `cookieShape` gives both the frame
 * names and the numbers, so its order decides which digit is drawn under which name. Other code
 * finds the pictures by these names.
 */
import { thick } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { along, cutter, digitForm, type Form } from '#workshop/scenery/cookies';
import { cookieJar, eggCups, flourSack, milkJug } from '#workshop/scenery/cosy';
import { numeral } from '#workshop/scenery/digits';
import { standingFrame } from '#workshop/scenery/plain';
import { cookieFrames, cookieSheets, drawer, glazeFrames, halfRug, particleFrames, pin, tray, tubeFrames } from '../cookieBase/pictures.ts';
import { cookieShape, variant } from './config.ts';

export const GINGERBREAD = '#dba061';
export const TRAY = '#f2b765';
const MAT = '#5a4a94';

/** Returns the form of a 4 that is wide enough for a fat line. */
function four(): Form {
  // One pen line gives all three paths. The widths 22 and 14 leave a rim of 4 on each side of the
  // top, about 7.7 after scaling by 1.93. The pricks use the scaled line too, so that they stay on
  // the cookie.
  const pen = 'M-10 -42L-34 16H36M20 -14V42';
  const [outline, top, line] = placed([{ d: thick(pen, 22) }, { d: thick(pen, 14) }, { d: pen }], { scale: 1.93 });
  return { outline: outline!.d, top: top!.d, pricks: along(line!.d, 46) };
}

const forms = Object.fromEntries(cookieShape.map((name, number) => [name, number === 4 ? four() : digitForm(number)]));

/**
 * The cutter is drawn at the inverse of `cutterScale`, which cancels that factor: for 0.8 it would
 * be drawn at 1.25, and 0.8 × 1.25 = 1.
 */
export const cookies = cookieSheets(forms, (name, form) => ({
  ...cookieFrames(name, form, GINGERBREAD, placed(cutter(form, '#ffd257', 8), { scale: 1 / variant.cutterScale })),
  ...glazeFrames(name, form),
}));

/**
 * The keys must match the names that `draft.ts` uses for the rug, drawer, pin, tray and the things
 * around the table.
 */
export const bg: Sheet = {
  Rug: halfRug('#fff6dd', '#a9d6f5', '#f9c7a0', '#a9d6f5'),
  ...particleFrames,
  Shelf: drawer('#6fb0dd', MAT),
  SKALKA_CTRL: pin('#a06be0', undefined, 1280),
  PodnosNums: tray(1220, 25, TRAY),
  Jug: standingFrame(milkJug('#ff9f8f')),
  Jar: standingFrame(cookieJar('#a06be0')),
  Sack: standingFrame(flourSack('#ff8a5c')),
  Eggs: standingFrame(eggCups('#8fd35e')),
};

/**
 * `DigitGlazing` looks up the labels as `label_` plus the cookie type. The 10 is drawn at 72
 * instead of 96 because it has two digits.
 */
export const tube: Sheet = {
  ...tubeFrames,
  ...Object.fromEntries(
    cookieShape.map((name, number): [string, Frame] => [
      `label_${name}`,
      { size: [120, 120], scale: 1.2, shapes: numeral(number, number < 10 ? 96 : 72, { fill: '#9a5fe0' }) },
    ]),
  ),
};
