/*
 * Draws the till and the purse from which the child pays, with the clips that open them. The
 * drawer grows from its top edge at y = -20, a little beyond full height and back, and carries ten
 * coin places in two rows of five. In the purse the flap lifts first, and the coins, which start
 * 90 lower behind the pouch, rise after it. The game plays both opening clips backwards to close
 * things, and holds their first frame to show them closed.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, star, sym } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { coin } from '#workshop/scenery/emblems';
import { flat, ovalShadow } from '#workshop/scenery/plain';
import { INK } from './machine.ts';

const GOLD = '#ffcb3d';
const TEAL = '#4fc3c7';

/**
 * Takes only an outline, so that the small keys and the large one beside them look alike.
 */
const key = (d: string): Shape => ({ d, fill: '#fffaf0', line: 4 });
/**
 * Twelve keys in three rows of four. The columns are centred at x = -150, -84, -18 and 48, so the
 * last one ends at 74 and leaves room for the large key, which begins at 108.
 */
const keys = [0, 1, 2].flatMap((row) => [0, 1, 2, 3].map((column) => key(box(-150 + column * 66, -206 + row * 46, 52, 34, 10))));

/** The till stands on a cabinet between the parts of the counter, whose top is at y = 0. The drawer in the cabinet opens towards the child. */
export const cashbox: Prop = {
  name: 'cashbox',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'cabinet',
      at: [0, 0],
      shapes: [
        ovalShadow(0, 350, 350, 18),
        { d: box(0, 166, 650, 364, 20), fill: TEAL, line: 7, shade: 0.4, gloss: 0.3 },
        { d: box(0, 130, 592, 290, 18), fill: '#3aa3ad', line: 6, shade: 0.4 },
        { d: box(0, 130, 520, 218, 26), fill: '#5fd0d2', line: 0, shade: 0.3 },
        { d: star(0, 108, 66), fill: GOLD, line: 6, shine: 0.8 },
        { d: box(0, 212, 170, 26, 13), fill: GOLD, line: 5, shine: 0.6 },
      ],
    },
    {
      name: 'drawer',
      at: [0, -20],
      shapes: [
        { d: box(0, 118, 580, 276, 18), fill: '#3aa3ad', line: 7 },
        flat(0, 118, 548, 232, '#fdf6e8', 14),
        { d: box(0, 266, 592, 44, 14), fill: TEAL, line: 7 },
        { d: box(0, 266, 110, 16, 8), fill: GOLD, line: 4 },
      ],
    },
    ...Array.from(
      { length: 10 },
      (_, i): Part => ({ name: `MONETKA_V_JASHIKE_${i + 1}`, at: [((i % 5) - 2) * 107, i < 5 ? 64 : 172], on: 'drawer' }),
    ),
    {
      name: 'body',
      at: [0, 0],
      shapes: [
        { d: box(0, -280, 60, 90, 6), fill: '#3aa3ad', line: 7 },
        { d: sym('0 -254, 206 -254!, 262 -60!, 0 -60'), fill: TEAL, line: 7, shine: 0.4 },
        ...keys,
        key(box(150, -160, 84, 126, 18)),
        { d: box(0, -34, 592, 70, 16), fill: '#3aa3ad', line: 7 },
        { d: ellipse(0, -34, 13), fill: GOLD, line: 4 },
        { d: box(0, -392, 340, 204, 34), fill: TEAL, line: 7, shine: 0.4 },
        { d: box(0, -392, 296, 164, 20), fill: '#ffffff', line: 5, shade: 0.15, gloss: 0 },
      ],
    },
    { name: 'BELAJA_TABLICHKA', at: [0, -392] },
  ],
  clips: {
    Kassa_2: clip(0.6, move({ 'drawer.high': '0 0, 0.45 1.05, 0.6 1' })),
    Kassa_3: clip(1, swing('drawer.high', 0, 1, 1, 1.03, 1, 1)),
  },
};

const PURSE = '#f272a8';
/**
 * The position is given twice, because shapes are drawn in the coordinates of the whole figure,
 * while `at` sets the part's own pivot. Hanging on `coins` makes the three rise together. The game
 * points the helper hand at MONETKA_3, the highest one.
 */
const peeping = (name: string, x: number, y: number): Part => ({ name, at: [x, y], on: 'coins', shapes: placed(coin, { x, y }) });

/** A purse with a clasp, standing on (0, 0). */
export const wallet: Prop = {
  name: 'wallet',
  ink: INK,
  scale: 1,
  parts: [
    { name: 'purse', at: [0, 0], shapes: [ovalShadow(8, -3, 168, 17)] },
    {
      name: 'flap',
      at: [0, -160],
      on: 'purse',
      shapes: [
        { d: ellipse(0, -272, 17), fill: GOLD, line: 5 },
        { d: sym('0 -258, 80 -242, 118 -160!, 0 -150'), fill: '#9c3f72', line: 9, lineColor: '#d99a2b' },
      ],
    },
    { name: 'coins', at: [0, -120], on: 'purse' },
    peeping('MONETKA_1', -62, -172),
    peeping('MONETKA_2', 62, -172),
    peeping('MONETKA_3', 0, -196),
    {
      name: 'pouch',
      at: [0, 0],
      on: 'purse',
      shapes: [
        { d: sym('0 -160, 112 -160!, 150 -80, 136 -14, 70 0, 0 0'), fill: PURSE, line: 7, shine: 0.6 },
        ...placed(coin, { y: -76, scale: 0.8 }),
        { d: box(0, -158, 244, 20, 10), fill: GOLD, line: 5 },
      ],
    },
  ],
  clips: {
    Koshelek: clip(0.8, move({ 'flap.high': '0 0, 0.35 0, 0.65 1', 'coins.y': '0 90, 0.45 90, 0.8 0' })),
  },
};
