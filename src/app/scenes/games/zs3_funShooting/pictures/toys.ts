/** The cannon, its ball, the balloon and the gutters. */

import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, softStar, sym } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, type Moves, move, show, swing, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { numeral } from '#workshop/scenery/digits';
import { shinyStar } from '#workshop/scenery/emblems';
import { toyBalloon } from '#workshop/scenery/fair';
import { groundShadow } from '#workshop/scenery/plain';
import { eye, patch, stroke } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';
import { wheel } from '#workshop/scenery/vehicle';
import { BALLOON_COLORS, NUMBERS, RIDER_DY, RIDER_SCALE } from '../flyers.ts';

export const INK = '#4b2a3f';
export const YELLOW = '#ffd84d';
const RED = '#ff5f5a';
export const CONFETTI = ['#ffd84d', '#ff7eb3', '#6fca4e', '#45a5ee', '#ffa53d', '#b07be8'];

/** Makes hidden parts appear and fly apart in all directions. They turn, and shrink until they are gone. */
export const scatter = (parts: readonly Part[], seconds: number, reach: number): Moves =>
  together(
    ...parts.flatMap(({ name }, i) => {
      const angle = 0.4 + (i / parts.length) * 2 * Math.PI;
      const way = (to: number) => `0 0 rise, ${seconds} ${to.toFixed(0)}`;
      return [
        show(name, 0, seconds, name, null),
        move({
          [`${name}.x`]: way(Math.cos(angle) * reach),
          [`${name}.y`]: way(Math.sin(angle) * reach),
          [`${name}.turn`]: way(i * 50 - 140),
        }),
        sized(name, `0 1, ${seconds * 0.6} 1, ${seconds} 0`),
      ];
    }),
  );

/** Returns parts for `scatter`, one for each colour. */
export const bits = (name: string, d: string, colors = CONFETTI, on?: string): Part[] =>
  colors.map((fill, i) => ({ name: `${name}${i + 1}`, at: [0, 0], on, hidden: true, shapes: [{ d, fill, line: 4 }] }));

const BELLY = -104;

const MUZZLE = -316;

/** The barrel of the cannon, which has a face. It points straight up from (0, 0). */
export const barrel: Shape[] = [
  {
    d: join(ellipse(0, BELLY, 122), sym(`0 ${MUZZLE}, 92 ${MUZZLE}!, 110 -130!, 0 -130`)),
    fill: '#4aa8f0',
    line: 8,
    shine: 0.7,
  },
  { d: box(0, MUZZLE, 226, 50, 25), fill: YELLOW, line: 8, shine: 0.5 },
  ...shinyStar(0, MUZZLE - 2, 34, { fill: '#ff6f61', line: 5 }),
  ...[-38, 38].flatMap((x) => eye(x, -256, 21)),
  ...[-74, 74].map((x) => patch(ellipse(x, -226, 12, 9), '#ff9fb4', 0.9)),
  stroke('M-17 -231q17 15 34 0', 7, INK),
];

/** Confetti that flies out of the barrel. */
const confetti = bits('confetti', box(0, 0, 34, 18, 6), CONFETTI, 'CANNON_CONTROL').map((bit) => ({
  ...bit,
  at: [0, MUZZLE] as const,
  shapes: placed(bit.shapes!, { y: MUZZLE }),
}));

/** The cannon. Its ball lies in a round window, so that the number on the ball is always visible. */
export const cannon: Prop = {
  name: 'cannon',
  ink: INK,
  scale: 0.8,
  parts: [
    { name: 'shadow', at: [0, 0], shapes: [groundShadow(-24, 82, 440)] },
    { name: 'CANNON_CONTROL', at: [0, BELLY] },
    { name: 'smoke', at: [0, MUZZLE - 30], on: 'CANNON_CONTROL', hidden: true, shapes: [cloud(0, MUZZLE - 54, 0.65)] },
    ...confetti,
    { name: 'barrel', at: [0, BELLY], on: 'CANNON_CONTROL', shapes: barrel },
    { name: 'carriage', at: [0, 0], shapes: [{ d: sym('0 -50, 120 -50!, 140 44!, 0 44'), fill: RED, line: 8 }] },
    wheel('left', [-112, 26], 58),
    wheel('right', [112, 26], 58),
    {
      name: 'window',
      at: [0, BELLY],
      shapes: [
        { d: ellipse(0, BELLY, 108), fill: YELLOW, line: 7 },
        { d: ellipse(0, BELLY, 90), fill: '#d6efff', line: 6, gloss: 0 },
      ],
    },
    { name: 'cannonball', at: [0, BELLY] },
  ],
  clips: {
    Pushka_Babah: clip(
      0.5,
      move({ 'barrel.high': '0 1, 0.06 1.16, 0.2 0.84, 0.36 1.04, 0.5 1', 'barrel.wide': '0 1, 0.06 0.9, 0.2 1.1, 0.5 1' }),
      show('smoke', 0.02, 0.5, 'smoke', null),
      sized('smoke', '0 0.3 rise, 0.2 1.1, 0.5 0'),
      move({ 'smoke.y': '0 0 rise, 0.5 -90' }),
      scatter(confetti, 0.5, 190),
    ),
  },
};

export const cannonball: Prop = {
  name: 'cannonball',
  ink: INK,
  scale: 2.6,
  parts: [
    { name: 'flash', at: [0, 0], hidden: true, shapes: [{ d: softStar(9, 90, 52), fill: '#fff3a6', line: 3, lineColor: '#ffa53d' }] },
    { name: 'ball', at: [0, 0], shapes: [{ d: ellipse(0, 0, 85), fill: '#5348b8', line: 5, shine: 0.5 }] },
    ...NUMBERS.map(
      (n): Part => ({
        name: `${n}_WHITE`,
        at: [0, 0],
        on: 'ball',
        shapes: numeral(n, n < 10 ? 116 : 98, { fill: '#ffffff', shade: 0.15 }),
      }),
    ),
  ],
  clips: {
    Yadro: clip(0.4, sized('ball', '0 1, 0.1 0'), show('flash', 0, 0.4, 'flash', null), sized('flash', '0 1 rise, 0.15 3.4, 0.4 0')),
  },
};

export const numbers: Sheet = Object.fromEntries(
  NUMBERS.map((n) => [
    `${n}_YELLOW`,
    { size: [210, 180], shapes: numeral(n, n < 10 ? 158 : 134, { fill: '#fff27a', lineColor: INK, shade: 0.2 }) },
  ]),
);

export const envelope = toyBalloon(RED);

/** Scale of the balloon. It has just enough room for the number, so that it covers little of the sky. */
const SIZE = 0.72;
const KNOT = 184 * SIZE;
const PLANK = 318;
const shreds = bits('shred', leaf([-34, 0], [34, 0], 18), Array(7).fill('@paint'));

export const balloon: Prop = {
  name: 'balloon',
  ink: INK,
  scale: 0.8,
  skins: Object.fromEntries(Object.entries(BALLOON_COLORS).map(([name, paint]) => [name, { paint }])),
  parts: [
    { name: 'all', at: [0, 0] },
    { name: 'swing', at: [0, KNOT], on: 'all' },
    {
      name: 'ropes',
      at: [0, KNOT],
      on: 'swing',
      shapes: [
        { d: `M-84 ${PLANK}L-64 ${KNOT + 40}L0 ${KNOT}L64 ${KNOT + 40}L84 ${PLANK}`, line: 6, lineColor: '#8a5a3c' },
        { d: box(0, PLANK + 8, 196, 22, 11), fill: '#f2b266', line: 6 },
      ],
    },
    { name: 'envelope', at: [0, 0], on: 'all', shapes: placed(toyBalloon('@paint'), { scale: SIZE }) },
    // In front of the balloon, which would hide the eyes of tall riders
    { name: 'PERS', at: [0, PLANK + RIDER_DY * RIDER_SCALE], on: 'swing', scale: RIDER_SCALE },
    ...shreds,
    { name: 'Number', at: [0, -6], on: 'all' },
  ],
  clips: {
    SHAR: clip(3, swing('all.y', 0, 3, 1, -12), swing('swing.turn', 0, 3, 1, 5)),
    SHAR_Out: clip(
      0.8,
      sized('envelope', '0 1, 0.05 1.2, 0.08 0'),
      scatter(shreds, 0.8, 260),
      sized('ropes', '0 1, 0.3 0'),
      sized('Number', '0 1 rise, 0.5 1.6'),
    ),
    SHAR_Out_1: clip(
      1.7,
      move({ 'all.y': '0 0, 0.3 30 fall, 1.7 -1080', 'envelope.wide': '0 1, 0.1 0.8, 0.25 1.12, 0.4 1' }),
      swing('swing.turn', 0, 1.7, 2, 14),
    ),
  },
};

const LONG = 1280;
/** Returns a row of balls along the whole gutter, from right to left at intervals of `step` pixels. The first ball is at x = 400 - `from`. */
const balls = (from: number, step: number, y: number, r: number): Shape[] =>
  Array.from({ length: Math.floor((LONG - 60) / step) }, (_, i) => ({
    d: ellipse(400 - from - i * step, y + (i % 2) * 8, r),
    fill: lighter(CONFETTI[(i * 5 + (from % 6)) % CONFETTI.length]!, 0.3),
    line: 4,
    lineColor: '#8a7a9c',
    shine: 0.5,
  }));
const tube = (y: number, h: number, fill: string, shine = 0): Shape => ({ d: box(-210, y, LONG, h, h / 2), fill, line: 7, shine });

/** Returns the back or the front of the left gutter. The game stretches its length to fit the screen. It tips out the characters, and sinks back. */
const gutterSide = (shapes: Shape[]): Prop => ({
  name: 'gutter',
  ink: INK,
  scale: 0.8,
  parts: [{ name: 'side', at: [0, 0], shapes }],
  clips: {
    Zholob: clip(2.6, move({ 'side.y': '0 0 line, 0.5 -150, 2.25 -150, 2.6 0', 'side.turn': '0 0 line, 0.5 -20, 2.25 -20, 2.6 0' })),
  },
});

/** The back and the front of the gutter, which looks like an inflatable pool full of balls. */
export const gutterBack = gutterSide([tube(-62, 52, '#2fa7b0'), ...balls(38, 76, -46, 42)]);
export const gutterFront = gutterSide([...balls(0, 76, -6, 42), tube(48, 64, '#ffd84d'), tube(4, 56, '#45c4c9', 0.4)]);
