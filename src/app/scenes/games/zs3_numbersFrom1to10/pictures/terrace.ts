/*
 * Draws the foreground of the café: the terrace floor, the furniture and dishes, the number signs,
 * and the awning with its pillars. The shapes of table, dish and sign are separate constants
 * because the icon uses them too, so a change to them shows in both places. In the game, Table and
 * Plate look up the frames Cloth, Table, Plate and Number_1 to Number_10 by these names.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { hintArrow } from '#workshop/scenery/arrow';
import { numeral } from '#workshop/scenery/digits';
import { scallopedAwning } from '#workshop/scenery/fair';
import { bush, fence, flower } from '#workshop/scenery/land';
import { area, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';

const CORAL = '#ff8f7d';
/**
 * Shared outline colour of the table, the signs and their digits. The dish uses it only for its
 * shadow.
 */
const INK = '#4b3a5a';

/** A low fence with tiles in front of it. The picture can be repeated side by side. */
export const terrace: Scene = {
  w: 320,
  h: 580,
  shapes: [
    area(-2, 90, 322, 150, '#b5e295', '#a4d884'),
    ...placed(fence(960, { planks: '#ffffff', rails: '#eef0f4' }), { x: 160, y: 72, scale: 1 / 3 }),
    flat(160, 357, 324, 450, '#f3d28a'),
    ...placed(tiles(2, 6, { w: 160, h: 76, joint: 4, round: 4, color: chequered('#ffe9a8', '#ffe093') }), { y: 132 }),
  ],
};

/** The long cloth of a round table, and its legs. Its origin is the centre of the cloth. */
const cloth = (fill: string, stripe: string): Shape[] => [
  groundShadow(-14, 128, 360),
  ...[-110, 110].map((x): Shape => ({ d: box(x, 96, 30, 76, 10), fill: '#c98a56', line: 6, lineColor: INK })),
  {
    d: sym('0 -110, 188 -110!, 198 -20, 204 76!, 168 100, 134 92!, 100 112, 66 100!, 34 116, 0 116'),
    fill,
    line: 7,
    lineColor: INK,
    shade: 0.5,
    inside: [{ d: 'M-210 44Q0 104 210 44', line: 14, lineColor: stripe }],
  },
];
/**
 * Kept apart from the cloth so that the game's tint does not colour it. The ellipse lies 114 above
 * the centre of the cloth, and the Table frame shifts it back by 114. The game therefore places
 * the cloth at -30 and the top at -30 - 114 = -144; change these numbers together.
 */
const tableTop: Shape[] = [{ d: ellipse(0, -114, 190, 44), fill: '#fffdf6', line: 7, lineColor: INK, shade: 0.25 }];

/**
 * The complete table in fixed colours, for the icon. The game puts its tables together from the
 * Cloth and Table frames instead, with a white cloth that takes the tint.
 */
export const table: Shape[] = [...cloth('#7fd0e8', '#ffffff'), ...tableTop];

/**
 * The 10 is drawn at 94 instead of 116, because its two digits have to fit on the same disc. With
 * its outline the disc is 2 * 78 + 7 = 163 wide, which fits the frame of 170.
 */
export const numberSign = (number: number): Shape[] => [
  { d: ellipse(0, 0, 78), fill: '#ffffff', line: 7, lineColor: INK, shade: 0.2, gloss: 0 },
  ...numeral(number, number === 10 ? 94 : 116, { lineColor: INK, line: 5 }),
];

/**
 * From back to front: a blurred shadow that is slightly offset, the white rim, and the blue
 * surface. The Plate frame of 476 by 250 leaves room around the shadow for its blur. Plate's hit
 * area is based on the rim's size, so adapt it when the rim changes.
 */
export const dish: Shape[] = [
  { d: box(3, 10, 444, 216, 84), fill: INK, line: 0, alpha: 0.22, blur: 4 },
  { d: box(0, 0, 450, 220, 84), fill: '#ffffff', line: 6, lineColor: '#6f7fb0', shade: 0.5 },
  { d: box(0, 2, 404, 174, 64), fade: ['#a9cdf6', '#cfe5fd'], line: 4, lineColor: '#9fbbe6' },
];

/** The things in the foreground: the table, the plate, the tray, the arrow and the numbers. */
export const things: Sheet = {
  /** The game tints the cloth. */
  Cloth: { size: [430, 350], shapes: cloth('#ffffff', '#dcdcdc') },
  Table: { size: [400, 110], shapes: placed(tableTop, { y: 114 }) },
  Plate: { size: [476, 250], shapes: dish },
  Podnos: {
    size: [1440, 270],
    shapes: [
      { d: box(0, 0, 1420, 250, 120), fill: '#d9905a', line: 8, lineColor: '#6b4232', shade: 0.4 },
      { d: box(0, -4, 1376, 206, 100), fill: '#eeb078', line: 0 },
      // A doily under each plate.
      ...[-462, 0, 462].map((x): Shape => ({ d: box(x, -6, 400, 170, 64), fill: '#fbdcb4', line: 7, lineColor: '#fff3e0', shade: 0 })),
    ],
  },
  Arrow: hintArrow,
  ...Object.fromEntries(
    Array.from({ length: 10 }, (_, i): [string, Frame] => [`Number_${i + 1}`, { size: [170, 170], shapes: numberSign(i + 1) }]),
  ),
};

/**
 * About 142. Twelve stripes make 1705, almost the 1708 of the Krisha frame, while the awning is
 * drawn with 14 stripes and is wider than the frame.
 */
const STRIPE = 1705 / 12;

/** The awning and its pillars. */
export const roof: Sheet = {
  Krisha: {
    size: [1708, 190],
    scale: 0.6,
    shapes: placed(scallopedAwning(14, STRIPE, 198, CORAL), { y: -110, mirrored: true }),
  },
  kolonna_tile: {
    size: [60, 1040],
    scale: 0.5,
    shapes: [soft(box(0, 0, 52, 1060, 4), '#fffaf0'), flat(-10, 0, 5, 1060, '#f1e4d2'), flat(10, 0, 5, 1060, '#f1e4d2')],
  },
  Vazon: {
    size: [220, 250],
    shapes: [
      bush(0, 10, 0.58, '#86cf6c'),
      ...[
        [-56, -20],
        [-10, -56],
        [48, -30],
      ].flatMap(([x, y]) => flower(x!, y!, 17, '#ff9db8')),
      soft(sym('0 20, 70 20!, 52 120!, 0 120'), '#ef9a74'),
      soft(box(0, 24, 164, 34, 12), '#f7b08c'),
    ],
  },
};
