import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, sym } from '#workshop/drawing/path';
import { type Clip, clip, type Key, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { FLOORS, PANS, WEIGHT } from '../measures.ts';

export const INK = '#4b2a3f';
const RED = '#ff7462';
const GOLD = '#ffcf4d';

/** The beam is so long and swings so far that the pans come to the floors of the station. */
const ARM = 295;
const SWING = 41;
const ROPE = 235;
const PIVOT = FLOORS[1] - ROPE;
const BOARD = 165;

/** A pan on two ropes, hanging from (0, 0). */
export const pan: Shape[] = [
  { d: `M0 0C-150 10 -204 60 -204 ${ROPE}M0 0C150 10 204 60 204 ${ROPE}`, line: 6, lineColor: '#8a6a58' },
  { d: sym(`0 ${ROPE - 2}, 212 ${ROPE - 2}!, 188 ${ROPE + 32}, 110 ${ROPE + 46}, 0 ${ROPE + 48}`), fill: GOLD, line: 7, shine: 0.6 },
  { d: ellipse(0, 0, 20), fill: GOLD, line: 7 },
];

/** It stands on (0, 0). */
export const weight: Shape[] = [
  { d: box(0, 16 - WEIGHT.h, 32, 26, 10), line: 13, lineColor: INK },
  { d: box(0, 16 - WEIGHT.h, 32, 26, 10), line: 6, lineColor: '#9aa6d6' },
  { d: sym('0 -47, 17 -45, 25 -28, 27 -3!, 0 -3'), fill: '#6f7fc4', line: 5, lineColor: INK, shine: 0.9 },
];

const side = (name: string, x: number, socket: string): Part[] => [
  { name: `hook_${name}`, at: [x, PIVOT], on: 'beam' },
  { name: socket, at: [x, FLOORS[1]], on: `pan_${name}` },
  { name: `pan_${name}`, at: [x, PIVOT], on: `hook_${name}`, shapes: placed(pan, { x, y: PIVOT }) },
];

const pane = (x: number): Shape => ({ d: box(x, BOARD, 150, 134, 28), fill: '#ffffff', line: 6, shade: 0.15, gloss: 0 });
const lamp = (fill: string): Shape[] => [
  { d: ellipse(0, BOARD, 88), fill, line: 7, shine: 0.5 },
  { d: ellipse(0, BOARD, 68), fill: '#ffffff', line: 4, shade: 0.15, gloss: 0 },
];

/** From one pose to another, with a little swing beyond it; the pans hang straight all the while. */
function tilt(from: number, to: number): Clip {
  const [start, end] = [from, to].map((pose) => (1 - pose) * SWING) as [number, number];
  const beyond = from === to ? 3 : Math.sign(end - start) * 4;
  const turns: Key[] =
    from === to
      ? [
          [0, end],
          [0.25, end + beyond],
          [0.55, end - 1.5],
          [0.8, end],
        ]
      : [
          [0, start],
          [1, end + beyond],
          [1.3, end - beyond / 3],
          [1.5, end],
        ];
  const against = turns.map(([time, turn]): Key => [time, -turn]);
  return clip(turns.at(-1)![0], { move: { 'beam.turn': turns, 'hook_L.turn': against, 'hook_R.turn': against } });
}

const blink = (color: string) =>
  clip(2.8, show('CHARHOLDER', 0, 1.1, color, 'CHARHOLDER'), show('CHARHOLDER', 1.4, 2.7, color, 'CHARHOLDER'));

export const balance: Prop = {
  name: 'balance',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'stand',
      at: [0, 1000],
      shapes: [
        groundShadow(0, 1022, 380),
        { d: box(0, 600, 42, 760, 12), fill: '#5cb8e8', line: 7 },
        { d: sym('0 940, 40 946, 80 984, 150 1000, 156 1026!, 0 1030'), fill: '#5cb8e8', line: 7, shine: 0.6 },
      ],
    },
    { name: 'board', at: [0, BOARD], shapes: [{ d: box(0, BOARD, 540, 176, 44), fill: RED, line: 8, shine: 0.5 }, pane(-176), pane(176)] },
    { name: 'CHARHOLDER', at: [0, BOARD], shapes: lamp(GOLD), more: { green: lamp('#4fd65c'), red: lamp('#f0323c') } },
    { name: 'M_TABLO_NUMHOLDER', at: [0, BOARD - 9], on: 'CHARHOLDER' },
    { name: 'L_TABLO_NUMHOLDER', at: [-176, BOARD] },
    { name: 'R_TABLO_NUMHOLDER', at: [176, BOARD] },
    {
      name: 'beam',
      at: [0, PIVOT],
      shapes: [
        {
          d: smooth(
            `${-ARM} ${PIVOT - 12}!, 0 ${PIVOT - 24}, ${ARM} ${PIVOT - 12}!, ${ARM} ${PIVOT + 12}!, 0 ${PIVOT + 24}, ${-ARM} ${PIVOT + 12}!`,
          ),
          fill: RED,
          line: 7,
        },
        { d: ellipse(0, PIVOT, 40), fill: GOLD, line: 7, shine: 0.7 },
        { d: ellipse(0, PIVOT, 12), fill: RED, line: 5 },
      ],
    },
    ...side('L', -ARM, PANS.weights),
    ...side('R', ARM, PANS.characters),
  ],
  clips: {
    ...Object.fromEntries([0, 1, 2].flatMap((from) => [0, 1, 2].map((to) => [`Vesi_${from}${to}`, tilt(from, to)]))),
    Weights_Jump: clip(0.5, move({ 'pan_L.high': '0 1, 0.12 1.06, 0.3 0.98, 0.5 1' })),
    LightGreen: blink('green'),
    LightRed: blink('red'),
  },
};
