import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, sym } from '#workshop/drawing/path';
import { type Clip, clip, type Key, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { flat, groundShadow } from '#workshop/scenery/plain';
import { FLOORS, GROUND, PANS, STATION, WEIGHT } from '../measures.ts';

export const INK = '#4b2a3f';
const RED = '#ff6b5e';
const GOLD = '#ffcf4d';
const BLUE = '#45a5ee';
const IRON = '#5d6684';

/** The ropes hang so far from the mast, out of two reels on the beam. */
const ARM = 232;
const PIVOT = 128;
/** From a pan's ring to its floor. */
const HEIGHT = 246;
const RING = FLOORS[1] - HEIGHT;
const ROPE = RING - PIVOT;

/** A cabin under a striped roof, hanging from (0, 0). */
const cabin = (color: string, wall: string): Shape[] => [
  { d: box(0, HEIGHT / 2 + 16, 388, HEIGHT - 28, 6), fill: wall, line: 0, shade: 0.12, gloss: 0 },
  ...[-194, 194].map((x): Shape => ({ d: box(x, HEIGHT / 2 + 16, 12, HEIGHT - 28, 4), fill: GOLD, line: 5, shade: 0.3 })),
  {
    d: sym('0 0, 110 6, 184 22, 204 42!, 0 42'),
    fill: color,
    line: 6,
    shade: 0.4,
    inside: [-160, -80, 0, 80, 160].map((x) => ({ d: `M${x * 0.7 - 14} -4h28L${x + 22} 46h-44Z`, fill: '#ffffff', line: 0 })),
  },
  { d: ellipse(0, -2, 14), fill: GOLD, line: 6 },
  {
    d: sym(`0 ${HEIGHT - 2}, 204 ${HEIGHT - 2}!, 194 ${HEIGHT + 24}, 160 ${HEIGHT + 36}!, 0 ${HEIGHT + 36}`),
    fill: GOLD,
    line: 6,
    shine: 0.5,
  },
];

/** A block of iron with a ring. It stands on (0, 0). */
export const weight: Shape[] = [
  { d: ellipse(0, 17 - WEIGHT.h, 11), line: 12, lineColor: INK },
  { d: ellipse(0, 17 - WEIGHT.h, 11), line: 5, lineColor: '#c9d1e6' },
  {
    d: 'M-15 -62H15Q19 -62 20 -57L29 -9Q30 -3 24 -3H-24Q-30 -3 -29 -9L-20 -57Q-19 -62 -15 -62Z',
    fill: IRON,
    line: 5,
    lineColor: INK,
    shine: 0.5,
  },
  { d: 'M-7 -38L2 -46V-18', line: 7, lineColor: '#ffffff' },
];

const side = (name: string, x: number, socket: string, shapes: Shape[]): Part[] => [
  {
    name: `rope_${name}`,
    at: [x, PIVOT],
    shapes: [
      { d: `M${x} ${PIVOT}V${RING - 6}`, line: 15, lineColor: INK },
      { d: `M${x} ${PIVOT}V${RING - 6}`, line: 7, lineColor: '#e9b877' },
    ],
  },
  { name: `hook_${name}`, at: [x, RING] },
  { name: `pan_${name}`, at: [x, RING], on: `hook_${name}`, shapes: placed(shapes, { x, y: RING }) },
  { name: socket, at: [x, FLOORS[1]], on: `pan_${name}` },
];

const dial = (x: number, r: number, fill: string): Shape[] => [
  { d: ellipse(x, PIVOT, r), fill, line: 7, shine: 0.5 },
  { d: ellipse(x, PIVOT, r - 14), fill: '#ffffff', line: 4, shade: 0.15, gloss: 0 },
];
const lamp = (fill: string) => dial(0, 90, fill);

/** A reel shows the number of what hangs from it. */
const reel = (name: string, x: number, fill: string): Part[] => [
  { name: `reel_${name}`, at: [x, PIVOT], on: 'beam', shapes: dial(x, 82, fill) },
  { name: `${name}_TABLO_NUMHOLDER`, at: [x, PIVOT], on: `reel_${name}` },
];

const LEDGE = FLOORS[1] + 54;
const WALL = STATION.left - 12;

/** A ledge that swings out of the station's wall, and holds the characters' pan while nothing weighs against it. */
const ledge: Part = {
  name: 'ledge',
  at: [WALL, LEDGE],
  on: 'hook_R',
  shapes: [
    { d: `M${WALL - 8} ${LEDGE + 150}L200 ${LEDGE + 8}`, line: 30, lineColor: INK },
    { d: `M${WALL - 8} ${LEDGE + 150}L200 ${LEDGE + 8}`, line: 19, lineColor: '#ff9f43' },
    { d: box((WALL + 70) / 2, LEDGE, WALL - 70, 32, 10), fill: '#ff9f43', line: 6, shine: 0.3 },
    { d: box(WALL - 4, LEDGE + 76, 30, 190, 12), fill: '#ff9f43', line: 6, shade: 0.4 },
    ...[LEDGE + 4, LEDGE + 146].map((y): Shape => ({ d: ellipse(WALL - 4, y, 6), fill: INK, line: 0 })),
  ],
};

/** From one pose to another, with a little swing beyond it. In each, one pan is as far up as the other is down. */
function travel(pan: 'L' | 'R', from: number, to: number): Clip {
  const [start, end] = [from, to].map((pose) => FLOORS[pose]! - FLOORS[1]) as [number, number];
  const beyond = from === to ? 10 : Math.sign(end - start) * 12;
  const drops: Key[] =
    from === to
      ? [
          [0, end],
          [0.25, end + beyond],
          [0.55, end - beyond / 2],
          [0.8, end],
        ]
      : [
          [0, start],
          [1, end + beyond],
          [1.3, end - beyond / 3],
          [1.5, end],
        ];
  const way = pan === 'L' ? -1 : 1;
  const hanging = {
    [`hook_${pan}.y`]: drops.map(([time, drop]): Key => [time, way * drop]),
    [`rope_${pan}.high`]: drops.map(([time, drop]): Key => [time, 1 + (way * drop) / ROPE]),
  };
  return clip(drops.at(-1)![0], { move: hanging });
}

const travels = (name: string, pan: 'L' | 'R') =>
  Object.fromEntries([0, 1, 2].flatMap((from) => [0, 1, 2].map((to) => [`${name}_${from}${to}`, travel(pan, from, to)])));

const blink = (color: string) =>
  clip(2.8, show('CHARHOLDER', 0, 1.1, color, 'CHARHOLDER'), show('CHARHOLDER', 1.4, 2.7, color, 'CHARHOLDER'));

/** A balance that is a lift as well. */
export const balance: Prop = {
  name: 'balance',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'mast',
      at: [0, GROUND],
      shapes: [
        {
          d: box(0, (PIVOT + GROUND) / 2, 40, GROUND - PIVOT, 8),
          fill: RED,
          line: 6,
          inside: [0, 1, 2, 3, 4].map((i) => flat(0, 290 + 160 * i, 44, 80, '#ffffff')),
        },
      ],
    },
    {
      name: 'foot',
      at: [0, GROUND],
      shapes: [
        groundShadow(0, GROUND + 8, 260),
        {
          d: sym(`0 ${GROUND - 26}, 30 ${GROUND - 26}!, 50 ${GROUND - 12}, 110 ${GROUND - 6}, 120 ${GROUND + 14}!, 0 ${GROUND + 16}`),
          fill: RED,
          line: 6,
        },
      ],
    },
    ...side('L', -ARM, PANS.weights, cabin(BLUE, '#e4f4ff')),
    ledge,
    ...side('R', ARM, PANS.characters, cabin(RED, '#ffefcf')),
    {
      name: 'beam',
      at: [0, PIVOT],
      shapes: [
        {
          d: smooth(`-390 ${PIVOT - 13}!, 0 ${PIVOT - 32}, 390 ${PIVOT - 13}!, 390 ${PIVOT + 13}!, 0 ${PIVOT + 32}, -390 ${PIVOT + 13}!`),
          fill: GOLD,
          line: 7,
        },
        ...[-396, 396].map((x): Shape => ({ d: ellipse(x, PIVOT, 25), fill: GOLD, line: 7, shine: 0.7 })),
      ],
    },
    ...reel('L', -ARM, BLUE),
    ...reel('R', ARM, RED),
    { name: 'CHARHOLDER', at: [0, PIVOT], shapes: lamp(GOLD), more: { green: lamp('#4fd65c'), red: lamp('#f0323c') } },
    { name: 'M_TABLO_NUMHOLDER', at: [0, PIVOT - 9], on: 'CHARHOLDER' },
  ],
  clips: {
    ...travels('Vesi', 'R'),
    ...travels('WeightsPan', 'L'),
    Weights_Jump: clip(0.5, move({ 'pan_L.high': '0 1, 0.12 1.06, 0.3 0.98, 0.5 1' })),
    LightGreen: blink('green'),
    LightRed: blink('red'),
  },
};
