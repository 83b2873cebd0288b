import { box, ellipse, polygon, smooth, softStar, sym } from '#workshop/drawing/path';
import { type Clip, clip, event, type Key, keys, type Moves, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { type Part, type Prop, pop } from '#workshop/figures/prop';

const PAINT = '#ff8f5c';
const BRASS = '#ffc93d';

/** Half the length of the beam, and how far it leans when the weights win. */
const ARM = 340;
const LEFT = -9;
/** The middle of the beam, and the pans' height when they are level. */
const PIVOT = 170;
const PAN = -12;
/** Guests of the pans are as large as they were: the game shows the balance at this size. */
const SHOWN = 0.6;

/** The beam's way (clockwise, in degrees); the pans stay upright. */
const tilt = (way: string): Moves => {
  const turns = keys(way);
  const sink = (side: 1 | -1): Key[] => turns.map(([time, turn, ease]) => [time, side * ARM * Math.sin((turn * Math.PI) / 180), ease]);
  return { move: { 'beam.turn': turns, 'left.y': sink(-1), 'right.y': sink(1) } };
};

/** From `time` on the guests of the right pan lose their hold, one after the other. */
const lose = (length: number, time: number, ...moves: Moves[]): Clip =>
  clip(length, ...moves, ...[0, 1, 2, 3].map((i) => event(time + i / 30, `fly_${i}`)));

const pan = (side: 'left' | 'right', x: number): Part[] => [
  { name: side, at: [x, PIVOT], shapes: [{ d: box(x, (PAN + PIVOT) / 2 + 16, 30, PIVOT - PAN, 12), fill: PAINT }] },
  {
    name: `${side}_pan`,
    at: [x, PAN + 40],
    on: side,
    shapes: [
      {
        d: smooth(`${x - 300} ${PAN}!, ${x + 300} ${PAN}!, ${x + 240} 34, ${x + 90} 56, ${x - 90} 56, ${x - 240} 34`),
        fill: BRASS,
        shine: 1,
      },
      { d: ellipse(x, PAN, 300, 34), fill: '#ffe9a3', shade: 0.5, gloss: 0 },
    ],
  },
];

/** Weights lie on the left pan, the child puts characters on the right one. A pointer stands in the green when they are equal. */
export const balance: Prop = {
  name: 'zs2_comparing_libra',
  ink: '#6a2f3f',
  scale: 0.65,
  parts: [
    {
      name: 'stand',
      at: [0, 550],
      shapes: [
        { d: ellipse(10, 566, 250, 34), fill: '#6a4a86', line: 0, alpha: 0.3, blur: 8 },
        { d: sym('0 146, 30 150, 62 210, 62 470, 120 506, 210 524, 216 566!, 0 566'), fill: PAINT, shine: 0.8 },
        {
          d: ellipse(0, 300, 122),
          fill: '#fffaf0',
          shade: 0.5,
          inside: [
            { d: polygon([0, PIVOT], [-200, 520], [200, 520]), fill: '#ffe08a', line: 0 },
            { d: polygon([0, PIVOT], [-30, 520], [30, 520]), fill: '#8fdc6a', line: 0 },
            { d: ellipse(0, 260, 96), fill: '#fffaf0', line: 0 },
          ],
        },
      ],
    },
    ...pan('left', -ARM),
    ...pan('right', ARM),
    {
      name: 'beam',
      at: [0, PIVOT],
      shapes: [
        { d: polygon([-13, PIVOT], [13, PIVOT], [0, PIVOT + 218]), fill: '#e0475a', line: 7 },
        { d: box(0, PIVOT, 2 * ARM + 76, 52, 26), fill: BRASS, shine: 1 },
        { d: ellipse(0, PIVOT, 44), fill: PAINT, shine: 1 },
      ],
    },
    { name: 'star', at: [0, 300], shapes: placed([{ d: softStar(5, 78, 44), fill: '#ffd23f', shine: 1 }], { y: 300 }), hidden: true },
    { name: 'weight_position', at: [-ARM, PAN + 8], on: 'left_pan', scale: 1 / SHOWN },
    { name: 'pers_position', at: [ARM, PAN + 47], on: 'right_pan', scale: 1 / SHOWN },
  ],
  clips: {
    VESI_GIRYA: clip(0.9, tilt(`0 0, 0.16 ${LEFT - 4}, 0.4 ${LEFT + 2.5}, 0.62 ${LEFT - 1}, 0.85 ${LEFT}`)),
    VESI_RAVNO_RAVNO: clip(
      1.9,
      tilt(`0 ${LEFT}, 0.35 6, 0.65 -3.5, 0.95 2, 1.2 -0.8, 1.4 0`),
      { show: { star: [[0.95, 'star']] } },
      pop('star', 0.95, 1.3),
      move({ 'star.turn': '0.95 -40, 1.35 0' }),
    ),
    /** The guests are too light: the pan bobs, gathers its strength, and throws them up. */
    VESI_MALO_MALO_3: lose(
      1.9,
      1.0333,
      tilt(
        `0 ${LEFT}, 0.2 ${LEFT + 5}, 0.42 ${LEFT - 1}, 0.62 ${LEFT + 2}, 0.9 ${LEFT + 9} rise, 1.04 ${LEFT - 5}, 1.3 ${LEFT + 3}, 1.55 ${LEFT - 1}, 1.8 ${LEFT}`,
      ),
    ),
    /** They are too heavy: the pan sinks, tips over, and they fall. */
    VESI_MNOGO_MNOGO: lose(
      2.3,
      1.2333,
      tilt(`0 ${LEFT}, 0.35 13, 0.55 9, 0.75 12, 1.3 12, 1.75 ${LEFT - 3}, 2 ${LEFT + 1}, 2.2 ${LEFT}`),
      move({ 'right_pan.turn': '0 0, 0.95 0, 1.22 26, 1.35 26, 1.65 -4, 1.85 0' }),
    ),
  },
};
