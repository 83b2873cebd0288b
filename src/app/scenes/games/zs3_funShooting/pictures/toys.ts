/** The cannon, its ball, the balloon and the gutters. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, softStar, star, sym } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, type Moves, move, show, swing, together } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { numeral } from '#workshop/scenery/digits';
import { toyBalloon } from '#workshop/scenery/fair';
import { flat, groundShadow } from '#workshop/scenery/plain';
import { cloud } from '#workshop/scenery/sky';
import { wheel } from '#workshop/scenery/vehicle';
import { NUMBERS, RIDER_DY } from '../flyers.ts';

export const INK = '#4b2a3f';
export const YELLOW = '#ffd84d';
const RED = '#ff5f5a';
export const CONFETTI = ['#ffd84d', '#ff7eb3', '#6fca4e', '#45a5ee', '#ffa53d', '#b07be8'];

/** Hidden parts fly apart in all directions, turn and dwindle. */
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

/** Bits for `scatter`, one for each colour. */
export const bits = (name: string, d: string, colors = CONFETTI, on?: string): Part[] =>
  colors.map((fill, i) => ({ name: `${name}${i + 1}`, at: [0, 0], on, hidden: true, shapes: [{ d, fill, line: 4 }] }));

const BELLY = -120;

/** It points straight up from (0, 0). */
export const barrel: Shape[] = [
  {
    d: join(ellipse(0, BELLY, 128), sym('0 -330, 72 -330!, 104 -150!, 0 -150')),
    fill: '#4aa8f0',
    line: 8,
    shine: 0.7,
    inside: [flat(0, -278, 220, 22, '#ffffff')],
  },
  { d: box(0, -335, 190, 50, 24), fill: YELLOW, line: 8 },
];

/** The ball lies in a round window, so that its number is always seen. */
export const cannon: Prop = {
  name: 'cannon',
  ink: INK,
  scale: 0.8,
  parts: [
    { name: 'shadow', at: [0, 0], shapes: [groundShadow(-24, 82, 440)] },
    { name: 'CANNON_CONTROL', at: [0, BELLY] },
    { name: 'smoke', at: [0, -360], on: 'CANNON_CONTROL', hidden: true, shapes: [cloud(0, -385, 0.65)] },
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
    { size: [230, 200], shapes: numeral(n, n < 10 ? 180 : 160, { fill: '#ffe95c', lineColor: INK, shade: 0.2 }) },
  ]),
);

export const envelope = toyBalloon(RED);

const PLANK = 385;
const RIDER_SCALE = 0.32;
const shreds = bits('shred', leaf([-34, 0], [34, 0], 18), Array(7).fill(RED));

export const balloon: Prop = {
  name: 'balloon',
  ink: INK,
  scale: 0.8,
  parts: [
    { name: 'all', at: [0, 0] },
    { name: 'swing', at: [0, 180], on: 'all' },
    {
      name: 'ropes',
      at: [0, 180],
      on: 'swing',
      shapes: [
        { d: `M-92 ${PLANK}L-70 236L0 180L70 236L92 ${PLANK}`, line: 6, lineColor: '#8a5a3c' },
        { d: box(0, PLANK + 8, 216, 24, 12), fill: '#f2b266', line: 6 },
      ],
    },
    { name: 'PERS', at: [0, PLANK + RIDER_DY * RIDER_SCALE], on: 'swing', scale: RIDER_SCALE },
    { name: 'envelope', at: [0, 0], on: 'all', shapes: envelope },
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

/** A side of the left gutter between these heights. Its length, 1280, is what the screen stretches. */
const gutterSide = (top: number, bottom: number, fill: string, inside: Shape[]): Prop => ({
  name: 'gutter',
  ink: INK,
  scale: 0.8,
  parts: [{ name: 'side', at: [0, 0], shapes: [{ d: box(-210, (top + bottom) / 2, 1280, bottom - top, 36), fill, line: 7, inside }] }],
  clips: { Zholob: clip(2.6, move({ 'side.y': '0 0 line, 0.5 -150', 'side.turn': '0 0 line, 0.5 -20' })) },
});

export const gutterBack = gutterSide(-84, 40, '#d9822f', [flat(-210, -76, 1280, 20, '#ffc36b')]);
export const gutterFront = gutterSide(-40, 80, '#ffab45', [
  flat(-210, -32, 1280, 24, '#ffe09a'),
  ...Array.from({ length: 9 }, (_, i): Shape => ({ d: star(350 - i * 140, 30, 26), fill: '#fff6e0', line: 0 })),
]);
