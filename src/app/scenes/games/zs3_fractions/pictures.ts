import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bakingTray, tableShadow } from '#workshop/scenery/baking';
import { SAUCES } from '#workshop/scenery/pizza';
import { cutOut, flat } from '#workshop/scenery/plain';
import { dottedCloth, litTable } from '#workshop/scenery/tableware';
import { sauceBadges } from '#workshop/scenery/toppings';
import { fractionsSheet, pizzaBox } from '../fractionsBase/pictures.ts';
import { variant } from './config.ts';

export const cloth: Scene = litTable(dottedCloth('#ffc9cf', '#fff1ef', '#f9aab6'), '#a8608c');

const INK = '#5a4a58';
/** Outline of a tube of sauce, with its nozzle on the left. It is short enough to be fully visible next to the pizza box. */
const TUBE = 'M-146 -42Q-138 -84 -94 -86L132 -96V96L-94 86Q-138 84 -146 42Z';
const squeezable = (d: string): Shape => ({ d, fade: ['#ffffff', '#ffffff', '#dddddd'], shade: 0, line: 8, lineColor: INK });
const board = box(12, 0, 370, 280, 70);

/** A drink, a napkin and a fork for a guest, seen from above. */
const laidFor = (juice: string, napkin: string): Shape[] => [
  ...tableShadow(box(0, 130, 150, 220, 14), 6),
  {
    d: box(0, 130, 150, 220, 14),
    fill: napkin,
    line: 5,
    shade: 0.2,
    inside: [{ d: 'M-60 20V240M60 20V240', line: 10, lineColor: '#ffffff' }],
  },
  { d: 'M-18 60V96Q-18 116 0 116T18 96V60M0 60V212', line: 20, lineColor: INK },
  { d: 'M-18 60V96Q-18 116 0 116T18 96V60M0 60V212', line: 10, lineColor: '#e6ecf7' },
  ...tableShadow(ellipse(0, -110, 74)),
  { d: ellipse(0, -110, 74), fill: '#fffdf8', line: 6, shade: 0.3 },
  { d: ellipse(0, -110, 56), fill: juice, line: 4, shade: 0.3 },
  { d: 'M8 -104L52 -196', line: 24, lineColor: INK },
  { d: 'M8 -104L52 -196', line: 14, lineColor: '#ff8fa8' },
];

const SKIN = '#ffcfa8';
const ARM = { w: 760, h: 220 };

/** An arm that reaches from the right under a plate whose centre is (0, 0). */
function arm(skin: string, sleeve: string): Shape[] {
  const stripes = [400, 480, 560, 640].map((x): Shape => ({ d: `M${x} -90V90`, line: 22, lineColor: lighter(sleeve, 0.55) }));
  return [
    ...[78, 52].map((y, i): Shape => ({ d: thick(`M${165 + i * 10} ${y - 34}L${78 + i * 20} ${y}`, 38), fill: skin, line: 7, shade: 0.4 })),
    { d: smooth('40 -50, 150 -72, 215 -52, 300 -42!, 300 46!, 215 54, 160 66, 40 40'), fill: skin, line: 7, shade: 0.4 },
    { d: 'M300 -60L690 -76V80L300 64Z', fill: sleeve, line: 7, shade: 0.4, inside: stripes },
    { d: box(296, 2, 56, 136, 22), fill: '#fffaf0', line: 7, lineColor: darker(sleeve, 0.55), shade: 0.4 },
  ];
}

const thumb = (skin: string): Shape[] => [
  { d: smooth('176 -60, 140 -62, 100 -48, 88 -24, 108 -12, 146 -20, 180 -16'), fill: skin, line: 0 },
  { d: smooth('170 -66, 138 -62, 100 -48, 88 -24, 108 -12, 146 -20, 168 -16', false), line: 7, lineColor: darker(skin, 0.6) },
  { d: ellipse(108, -30, 11, 9), fill: lighter(skin, 0.6), line: 0 },
];

export const things: Sheet = {
  ...fractionsSheet(variant, {
    sauces: [SAUCES.tomato, SAUCES.cheese, SAUCES.pesto],
    toppingSize: 196,
    plate: '#58c6b5',
  }),
  pizza_hand: { size: [ARM.w, ARM.h], shapes: placed(arm(SKIN, '#5fb0f0'), { x: -0.4 * ARM.w, y: 0.05 * ARM.h }) },
  pizza_hand_thumb: { size: [380, 150], shapes: thumb(SKIN) },
  Plate: { ...cutOut(-480, -490, 480, 980, pizzaBox('#f3d3a2', '#4fbfae')), scale: 0.8 },
  Podnos: { ...cutOut(-545, -490, 550, 980, bakingTray(1070, 930)), scale: 0.6 },
  Laid_0: { size: [200, 500], shapes: laidFor('#ffb84d', '#9fd8f2') },
  Laid_1: { size: [200, 500], shapes: laidFor('#ef6a7c', '#ffe08a') },
  Board_Hsv: {
    size: [420, 316],
    scale: 0.8,
    shapes: [...tableShadow(board), { d: board, fill: '#f2f2f2', line: 8, lineColor: INK, shade: 0.4 }],
  },
  Board_Blick: { size: [420, 316], scale: 0.8, shapes: [{ ...flat(12, 0, 336, 246, '#fffdf6', 54), alpha: 0.85 }] },
  Tubik_Hsv: { size: [400, 230], shapes: [...tableShadow(TUBE, 7), squeezable(TUBE), squeezable(box(150, 0, 50, 208, 10))] },
  Tubik_Blicks: {
    size: [400, 230],
    shapes: [
      { d: 'M-194 -13L-156 -26V26L-194 13Z', fill: '#f4f1fa', line: 7, lineColor: INK, shade: 0.4 },
      { d: 'M-76 -66L104 -73', line: 12, lineColor: '#ffffff', alpha: 0.6 },
      { d: 'M142 -88V88M158 -88V88', line: 4, lineColor: INK, alpha: 0.4 },
      { d: ellipse(-4, 4, 88, 68), fill: '#fffaf0', line: 0 },
    ],
  },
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
