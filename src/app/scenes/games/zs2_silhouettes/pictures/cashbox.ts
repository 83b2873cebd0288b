/*
 * Draws the toy cash register and its single animation. The drawer springs open, coins fly up and
 * fall back, the sign lights up, and the drawer shuts. Sign, top and drawer hang on the part
 * `box`, which has no picture of its own and only passes its squash on to them. The coins are
 * separate parts with their own timing, which has to fit the time that the drawer stays open.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, smooth, softStar } from '#workshop/drawing/path';
import { clip, type Moves, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { coin } from '#workshop/scenery/emblems';

const INK = '#5a2a4e';
const PAINT = '#f5709b';

/**
 * Offsets from x 10, the middle of the register, so the coins lie at -50, 10 and 70.
 */
const COINS = [-60, 0, 60];
/**
 * The name `coin_` plus index is the link to `toss`, which addresses its tracks by the same name.
 */
const coinPart = (i: number): Part => ({
  name: `coin_${i}`,
  at: [COINS[i]! + 10, -60],
  shapes: placed(coin, { x: COINS[i]! + 10, y: -60, scale: 0.56 }),
});
/** Makes a coin fly up out of the drawer and fall back into it. */
const toss = (i: number): Moves => {
  // Coins start 0.07 apart and fly for 0.52. Coin 1 leaves at 0.19, peaks at 0.45 at a height of
  // -240 and lands at 0.71; coins 0 and 2 reach only -190. The last one lands at 0.78, just after
  // the drawer begins to close at 0.75 and before it is shut at 0.9. The width swings between 1
  // and -1, which makes a coin seem to spin.
  const from = 0.12 + i * 0.07;
  return move({
    [`coin_${i}.y`]: `${from} 0 rise, ${from + 0.26} ${-190 - (i % 2) * 50} fall, ${from + 0.52} 0`,
    [`coin_${i}.wide`]: `${from} 1, ${from + 0.13} -1, ${from + 0.26} 1, ${from + 0.39} -1, ${from + 0.52} 1`,
  });
};

const KEYS = ['#ffd34d', '#7ddc8c', '#6cc5f4', '#ffffff', '#ffffff', '#ffffff'];
/**
 * Six keys in rows of three: the remainder of i gives the column and the quotient the row. Key 4
 * sits at x -58 + 62 = 4 and y -148 + 40 = -108.
 */
const keys: Shape[] = KEYS.map((fill, i) => ({
  d: box(-58 + (i % 3) * 62, -148 + Math.floor(i / 3) * 40, 44, 28, 12),
  fill,
  line: 6,
  shade: 0.6,
}));

/**
 * The coins come after the top and before the drawer in the list of parts, so that the drawer's
 * front hides them while they rest. The clip name `Kas_Apparat` is what the game plays when it
 * rings the cash box.
 */
export const cashbox: Prop = {
  name: 'cashbox',
  ink: INK,
  scale: 0.75,
  parts: [
    { name: 'box', at: [10, -10] },
    {
      name: 'sign',
      at: [10, -200],
      on: 'box',
      shapes: [
        { d: box(10, -214, 20, 50, 6), fill: '#d8dde8' },
        { d: box(10, -254, 130, 54, 22), fill: '#45305c', shade: 0.4 },
        ...placed([{ d: softStar(5, 19, 10), fill: '#8a7a9c', line: 0 }], { x: 10, y: -254 }),
      ],
      more: {
        lit: [
          { d: box(10, -214, 20, 50, 6), fill: '#d8dde8' },
          { d: box(10, -254, 130, 54, 22), fill: '#45305c', shade: 0.4 },
          ...placed([{ d: softStar(5, 23, 12), fill: '#ffe04d', line: 0 }], { x: 10, y: -254 }),
        ],
      },
    },
    {
      name: 'top',
      at: [10, -80],
      on: 'box',
      shapes: [{ d: smooth('-84 -196!, 104 -196!, 140 -86!, 140 -60!, -120 -60!, -120 -86!'), fill: PAINT, shine: 1 }, ...keys],
    },
    ...COINS.map((_, i) => coinPart(i)),
    {
      name: 'drawer',
      at: [10, -40],
      on: 'box',
      shapes: [
        { d: box(10, -38, 288, 70, 18), fill: PAINT, shine: 0.6 },
        { d: box(10, -38, 224, 40, 12), fill: '#ffd9e4', line: 7, shade: 0.4 },
        { d: box(10, -38, 70, 14, 7), fill: '#ffffff', line: 6 },
      ],
    },
  ],
  clips: {
    Kas_Apparat: clip(
      1,
      move({
        'drawer.y': '0 0, 0.1 14, 0.75 14, 0.9 0',
        'drawer.wide': '0 1, 0.1 1.07, 0.75 1.07, 0.9 1',
        'drawer.high': '0 1, 0.1 1.1, 0.75 1.1, 0.9 1',
        'box.high': '0 1, 0.06 0.93, 0.16 1.05, 0.26 1, 0.84 1, 0.92 0.96, 1 1',
        'sign.turn': '0.05 0, 0.15 -7, 0.25 6, 0.35 -5, 0.45 4, 0.6 0',
      }),
      show('sign', 0.05, 0.95, 'lit', 'sign'),
      ...COINS.map((_, i) => toss(i)),
    ),
  },
};
