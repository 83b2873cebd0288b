import { box, ellipse } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bakingTray, TUBE_BODY, tableShadow, tubeParts } from '#workshop/scenery/baking';
import { SAUCES } from '#workshop/scenery/pizza';
import { cutOut, flat } from '#workshop/scenery/plain';
import { sauceBadges } from '#workshop/scenery/toppings';
import { fractionsSheet, pizzaBox } from '../fractionsBase/pictures.ts';
import { recipe } from './config.ts';

/** A pink cloth with dots. */
export const cloth: Scene = {
  w: 256,
  h: 256,
  sky: ['#ffcfd2', '#ffcfd2'],
  shapes: [
    { d: ellipse(64, 64, 26) + ellipse(192, 192, 26), fill: '#ffeceb', line: 0 },
    { d: ellipse(192, 64, 9) + ellipse(64, 192, 9), fill: '#fbb4bd', line: 0 },
  ],
};

const INK = '#5a4a58';
const tube = tubeParts('#ffffff', [], INK);
const board = box(12, 0, 370, 280, 70);

export const things: Sheet = {
  ...fractionsSheet(recipe, {
    sauces: [SAUCES.tomato, SAUCES.cheese, SAUCES.pesto],
    toppingSize: 196,
    skin: '#ffcfa8',
    sleeve: '#5fb0f0',
    plate: '#58c6b5',
  }),
  Plate: { ...cutOut(-480, -490, 480, 980, pizzaBox('#f3d3a2', '#4fbfae')), scale: 0.8 },
  Podnos: { ...cutOut(-545, -490, 550, 980, bakingTray(1070, 930)), scale: 0.6 },
  Board_Hsv: {
    size: [420, 316],
    scale: 0.8,
    shapes: [...tableShadow(board), { d: board, fill: '#f2f2f2', line: 8, lineColor: INK, shade: 0.4 }],
  },
  Board_Blick: { size: [420, 316], scale: 0.8, shapes: [{ ...flat(12, 0, 336, 246, '#fffdf6', 54), alpha: 0.85 }] },
  Tubik_Hsv: { size: [660, 240], shapes: [...tableShadow(TUBE_BODY), ...tube.body] },
  Tubik_Blicks: { size: [660, 240], shapes: tube.trim },
  ...Object.fromEntries(
    [sauceBadges.tomato, sauceBadges.cheese, sauceBadges.basil].map((badge, i) => [
      `Tubik_Badge_${i}`,
      { size: [140, 140], shapes: placed(badge, { scale: 0.76 }) },
    ]),
  ),
  Krishka_Tubik: {
    size: [110, 124],
    shapes: [
      { d: box(8, 10, 84, 84, 18), fill: '#f4f1fa', line: 8, lineColor: INK, shade: 0.5 },
      { d: 'M-18 -10H34M-18 10H34M-18 30H34', line: 5, lineColor: '#bdb4cc' },
    ],
  },
};
