/*
 * Draws the tablecloth and the two picture sheets of the pizza game as vector shapes. Each sheet
 * spreads a shared fractions sheet, built from this game's `variant`, and then adds its own
 * entries, which replace shared ones of the same name. Tubes and boards are split in two: a pale
 * picture that draft.ts tints, and a picture with highlights and details that it lays on top
 * without a tint.
 */
import { friends } from '#components/friend/friends';
import { darker, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, softStar, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { around, bothSides } from '#workshop/figures/arranged';
import { friendRig } from '#workshop/figures/friend';
import { placed, posed } from '#workshop/figures/pose';
import { halfTray, tableShadow, woodenBoard } from '#workshop/scenery/baking';
import { SAUCES } from '#workshop/scenery/pizza';
import { flat } from '#workshop/scenery/plain';
import { dottedCloth, litTable } from '#workshop/scenery/tableware';
import { sauceBadges } from '#workshop/scenery/toppings';
import { BOARD_RADIUS } from '../fractionsBase/config.ts';
import { cookingSheet, servingSheet } from '../fractionsBase/pictures.ts';
import { FRIENDS, variant } from './config.ts';

export const cloth: Scene = litTable(dottedCloth('#ffc9cf', '#fff1ef', '#f9aab6'), '#a8608c');

const INK = '#5a4a58';
/** Outline of a tube of sauce, with its nozzle on the left. It is short enough to be fully visible next to the pizza box. */
const TUBE = 'M-146 -42Q-138 -84 -94 -86L132 -96V96L-94 86Q-138 84 -146 42Z';
/**
 * The fill is white to light grey because a tint multiplies colours: white takes the full tint,
 * and grey gives a darker shade of it. A red of 0xff, for example, becomes 0xdd at the grey end.
 */
const squeezable = (d: string): Shape => ({ d, fade: ['#ffffff', '#ffffff', '#dddddd'], shade: 0, line: 8, lineColor: INK });
/**
 * The paper in `Board_Blick` has the same centre and is 314 by 224, so a rim of 28 stays visible
 * on each side.
 */
const board = box(12, 0, 370, 280, 70);

/** A round wooden board with a paper doily, on which the pizza lies. */
const pizzaBoard: Shape[] = [
  ...woodenBoard(ellipse(0, 0, BOARD_RADIUS), 960, '#d9995c'),
  { d: softStar(36, 458, 442), fill: '#fffaf0', line: 5, lineColor: '#c9a27a', shade: 0 },
  ...around(36, () => [{ d: ellipse(0, -438, 7), fill: '#e9c9a4', line: 0 }]),
];

/** An animal friend who sits behind its plate. */
const guest = (name: string) => {
  // `guest` runs while this module loads, so a name in `FRIENDS` that `friends` lacks makes the
  // import fail at once.
  const friend = friends.find((it) => it.name === name)!;
  const rig = friendRig(friend);
  const { fur, shirt } = friend;
  // Sleeve and paw are drawn for one side, and `bothSides` supplies the pair. The paw is centred
  // near the sleeve's end at (100, -70) and is wider than the sleeve, so it hides that end.
  const sleeve: Shape = { d: thick('M40 -84L100 -70', 34), fill: shirt, line: 6, shade: 0.4 };
  const paw: Shape[] = [
    { d: ellipse(108, -78, 25, 23), fill: fur, line: 6, shade: 0.4 },
    { d: 'M92 -84l-8 7M94 -70l-8 7', line: 5, lineColor: darker(fur, 0.5) },
  ];
  // Slots whose names begin with HAND, RUKAV or TAIL are left out, because the sleeves and paws
  // above replace the rig's own arms. The pattern is case-sensitive and looks only at the start of
  // a name.
  const sitting = posed(rig, undefined, 0, (slot) => !/^(HAND|RUKAV|TAIL)/.test(slot));
  // The sleeves come before the figure, so the body covers their inner ends. The paws are returned
  // separately, which lets `servingSheet` put them on another layer than the body.
  return { body: [...bothSides([sleeve]), ...placed(sitting, { y: -116, scale: 0.37 })], hands: bothSides(paw) };
};

export const serving: Sheet = {
  ...servingSheet(variant, '#58c6b5', FRIENDS.map(guest)),
  Plate: { size: [980, 980], scale: 0.8, shapes: pizzaBoard },
};

/**
 * Pictures that lie on each other have equal sizes, 400 by 230 for the tubes and 420 by 316 for
 * the boards. draft.ts gives both the same position and anchor, so a different size would shift
 * the highlights. `Podnos` is only half a tray, since draft.ts builds the whole from two halves.
 */
export const cooking: Sheet = {
  ...cookingSheet(variant, [SAUCES.tomato, SAUCES.cheese, SAUCES.pesto], 196),
  Podnos: halfTray(1070, 930),
  Board_Hsv: {
    size: [420, 316],
    scale: 0.8,
    shapes: [...tableShadow(board), { d: board, fill: '#f6f6f6', line: 8, lineColor: INK, shade: 0.5, gloss: 0.6 }],
  },
  Board_Blick: {
    size: [420, 316],
    scale: 0.8,
    shapes: [
      { d: box(12, 4, 314, 224, 48), fill: '#5a4468', line: 0, alpha: 0.3 },
      flat(12, 0, 314, 224, '#fffdf6', 48),
      { d: 'M-130 -92Q-148 -84 -150 -62', line: 9, lineColor: '#ffffff', alpha: 0.9 },
    ],
  },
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
