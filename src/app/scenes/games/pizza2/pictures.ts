/*
 * Draws a light blue table top and a sheet of baking things: box, tray, three topping plates and
 * three tubes of sauce. The general frames come from `fractionsSheet`, and the rest are added by
 * name.
 */
import { lighter } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { bakingTray, tableShadow, tube } from '#workshop/scenery/baking';
import { tableTop } from '#workshop/scenery/furniture';
import { SAUCES } from '#workshop/scenery/pizza';
import { flat } from '#workshop/scenery/plain';
import { sauceBadges } from '#workshop/scenery/toppings';
import { fractionsSheet, pizzaBox } from '../fractionsBase/pictures.ts';
import { recipe } from './config.ts';

export const table: Scene = tableTop({ w: 1840, h: 776, wood: '#a9ddf7', plank: 130 });

/**
 * Draws the rim and a paler inside around the same centre. The inside is 28 smaller each way,
 * which leaves a rim of 14. The plate sits 28 to the right of the middle of its frame.
 */
function dish(fill: string): Frame {
  const d = box(28, 0, 390, 284, 110);
  return {
    size: [470, 320],
    scale: 0.8,
    shapes: [...tableShadow(d), { d, fill, line: 8, shade: 0.3 }, flat(28, 0, 362, 256, lighter(fill, 0.85), 98)],
  };
}

/**
 * The spread comes first, so a frame named below it would replace one with the same name. The
 * sauces are in the order of the tubes: tomato 0, orange 1, pesto 2.
 */
export const things: Sheet = {
  ...fractionsSheet(recipe, {
    sauces: [SAUCES.tomato, SAUCES.orange, SAUCES.pesto],
    toppingSize: 138,
    skin: '#9bdc5a',
    sleeve: '#9273ee',
    plate: '#ffc23d',
  }),
  pizza2_box: { size: [960, 980], scale: 0.8, shapes: pizzaBox('#e9c08a', '#f2665a') },
  pizza2_tray: { size: [1100, 980], scale: 0.6, shapes: bakingTray(1070, 930, '#b08a86') },
  pizza2_plate_0: dish('#ff8fa8'),
  pizza2_plate_1: dish('#ffc23d'),
  pizza2_plate_2: dish('#a58af2'),
  pizza2_tube_0: tube(SAUCES.tomato, sauceBadges.tomato),
  pizza2_tube_1: tube(SAUCES.orange, sauceBadges.carrot),
  pizza2_tube_2: tube(SAUCES.pesto, sauceBadges.basil),
};
