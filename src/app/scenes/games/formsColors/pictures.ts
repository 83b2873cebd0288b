/*
 * Defines the drawings from which the game's picture sheets are made. Cookies get frames per shape
 * plus a glaze per shape and colour, while the other sheet holds tubes, glaze drops, dough, table
 * and guests' surroundings. Both put the variant's prefix before the frame names, and the scene
 * and party look pictures up by such names, so renaming a frame here means renaming it there.
 */
import { ellipse } from '#workshop/drawing/path';
import { prefixed, type Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { blob } from '#workshop/scenery/baking';
import { cutter, doughSheet, glare, icing, SHAPE_FORMS } from '#workshop/scenery/cookies';
import { flourSack, milkJug } from '#workshop/scenery/cosy';
import { standingFrame } from '#workshop/scenery/plain';
import * as common from '../cookieBase/pictures.ts';
import { variant } from './config.ts';

export const COCOA = '#bb7f52';
/**
 * The map icon uses this colour and the cocoa one too, so a change shows there as well.
 */
export const PLASTIC = '#ff8fb8';
const MAT = '#4f6fb0';

/**
 * Calls `of` once per paint and merges the results into one sheet. Frame names must contain the
 * colour number, because equal names would overwrite each other and only the last paint would
 * remain.
 */
const inEveryColor = (of: (paint: string, color: number) => Sheet): Sheet => Object.assign({}, ...common.PAINTS.map(of));

export const cookies = common.cookieSheets(SHAPE_FORMS, (name, form) =>
  prefixed(variant.prefix, {
    ...common.cookieFrames(name, form, COCOA, cutter(form, PLASTIC)),
    ...inEveryColor((paint, color) => ({
      [`${name}_glaze_${color}`]: { size: [200, 184], shapes: [...icing(form, paint), ...glare(form)] },
    })),
  }),
);

export const things = prefixed(variant.prefix, {
  ...inEveryColor((paint, color) => {
    // The same drop is used twice: enlarged 1.8 times as the label on the tube, and at its own
    // size as the glaze frame.
    const drop = [{ d: common.DROP, fill: paint, line: 5, shade: 0.4 }, common.dropLight];
    const { shadow, body, trim } = common.tubeParts(paint, placed(drop, { scale: 1.8 }));
    return {
      [`tube_${color}`]: common.tubeFrame([...shadow, ...body, ...trim]),
      [`glaze_square_${color}`]: common.dropFrame(...drop),
    };
  }),
  ...common.particleFrames,
  flour: {
    size: [900, 620],
    scale: 0.3,
    shapes: [-130, 130].map((x) => ({ d: blob(230, 30, { x, seed: x }), fill: '#ffffff', line: 0, alpha: 0.45, blur: 22 })),
  },
  dough_0: {
    size: [430, 350],
    scale: 1.6,
    shapes: [...doughSheet(400, 320, 2), { d: ellipse(-80, -80, 56, 26), fill: '#ffffff', line: 0, alpha: 0.5, blur: 10 }],
  },
  dough_1: { size: [940, 790], shapes: placed(doughSheet(906, 720, 6), { y: -18 }) },
  rug: common.halfRug('#fff4f7', '#f9c3d2', '#fbe3a6', '#f9c3d2'),
  box: common.drawer('#e58fa8', MAT),
  rollingPin: common.pin('#35c2a5'),
  tray: common.tray(1100, 7, '#b7e3dc', 580),
  jug: standingFrame(milkJug('#ffd27a')),
  sack: standingFrame(flourSack('#5aa9e0')),
});
