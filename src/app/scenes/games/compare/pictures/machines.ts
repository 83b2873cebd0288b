/** What moves in the factory: the hanging balance, its weights, the gears and the trolley. The game shows them at 0.6, but for the weights. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth, thick } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { shinyStar } from '#workshop/scenery/emblems';
import { gear } from '#workshop/scenery/gear';
import { ovalShadow } from '#workshop/scenery/plain';
import { roll, wheel } from '#workshop/scenery/vehicle';
import { ARM, balanceClips, falling, SHOWN } from '../../comparingBase/pictures/acting.ts';

const INK = '#2b3a5c';
const RED = '#ff6b5e';
const YELLOW = '#ffd23f';
const STEEL = '#dfe9f3';

/** The middle of the beam, and the pans' height when they are level. */
const PIVOT = -560;
const PAN = -80;

const rod = (x: number, from: number, to: number): Shape => ({ d: box(x, (from + to) / 2, 20, to - from, 10), fill: STEEL, line: 7 });

const pan = (side: 'left' | 'right', x: number): Part[] => [
  { name: side, at: [x, PIVOT], shapes: [rod(x, PIVOT, PAN)] },
  {
    name: `${side}_pan`,
    at: [x, PAN],
    on: side,
    shapes: placed(
      [
        { d: smooth('-300 0!, 300 0!, 284 50, 240 62, -240 62, -284 50'), fill: RED, shine: 1 },
        { d: ellipse(0, 0, 300, 32), fill: '#fff3dc', shade: 0.5, gloss: 0 },
      ],
      { x, y: PAN },
    ),
  },
];

/** Its pointer stands in the green when both pans are equal. */
const libra: Prop = {
  name: 'compare_libra',
  ink: INK,
  parts: [
    {
      name: 'dial',
      at: [0, PIVOT],
      shapes: [
        { d: box(0, -860, 44, 300, 10), fill: STEEL },
        { d: ellipse(0, PIVOT - 110, 140), fill: RED, shine: 1 },
        {
          d: ellipse(0, PIVOT - 110, 110),
          fill: '#fffaf0',
          line: 7,
          shade: 0.4,
          inside: [
            { d: polygon([0, PIVOT], [-230, PIVOT - 300], [230, PIVOT - 300]), fill: '#ffe08a', line: 0 },
            { d: polygon([0, PIVOT], [-28, PIVOT - 300], [28, PIVOT - 300]), fill: '#6fd65a', line: 0 },
            { d: ellipse(0, PIVOT - 50, 96), fill: '#fffaf0', line: 0 },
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
        { d: polygon([-14, PIVOT], [14, PIVOT], [0, PIVOT - 200]), fill: INK, line: 5 },
        { d: box(0, PIVOT, 2 * ARM + 80, 56, 28), fill: YELLOW, shine: 1 },
        ...[-ARM, 0, ARM].map((x): Shape => ({ d: ellipse(x, PIVOT, x ? 20 : 42), fill: RED, line: 8, shine: 1 })),
      ],
    },
    { name: 'star', at: [0, PIVOT], shapes: shinyStar(0, PIVOT, 100), hidden: true },
    { name: 'weight_position', at: [-ARM, PAN + 8], on: 'left_pan', scale: 1 / SHOWN },
    { name: 'pers_position', at: [ARM, PAN + 47], on: 'right_pan', scale: 1 / SHOWN },
  ],
  clips: balanceClips,
};

/** A ball of iron with a flat foot and a handle on which others can stand. */
export const kettlebell: Shape[] = [
  { d: thick('M-21 -52V-82H21V-52', 12), fill: '#8d6be6', line: 5 },
  { d: smooth('-24 0!, -40 -26, -30 -56, 0 -66, 30 -56, 40 -26, 24 0!'), fill: '#8d6be6', line: 6, shine: 1 },
  { d: ellipse(0, -30, 13), fill: YELLOW, line: 0 },
];
const weight = falling('compare_weight', kettlebell);

/** Left and right of the balance; each turns against its neighbour, and by the same number of teeth. */
const GEARS = [
  { x: -1560, y: 40, teeth: 12, fill: '#8ec7d8', way: 1 },
  { x: -1290, y: 170, teeth: 8, fill: '#9ad6c8', way: -1 },
  { x: -1000, y: 90, teeth: 12, fill: '#9db9e2', way: 1 },
  { x: -712, y: 176, teeth: 8, fill: '#d9d6a4', way: -1 },
  { x: -452, y: 26, teeth: 12, fill: '#86bdd9', way: 1 },
  { x: 210, y: 60, teeth: 12, fill: '#8ec7d8', way: 1 },
  { x: 500, y: 140, teeth: 8, fill: '#9ad6c8', way: -1 },
  { x: 770, y: 10, teeth: 12, fill: '#9db9e2', way: 1 },
  { x: 1050, y: 120, teeth: 8, fill: '#86bdd9', way: -1 },
  { x: 1336, y: 30, teeth: 12, fill: '#d9d6a4', way: 1 },
];

const gears: Prop = {
  name: 'compare_gears',
  scale: 0.5,
  parts: GEARS.map(({ x, y, teeth, fill }, i) => ({ name: `gear_${i}`, at: [x, y], shapes: placed(gear(teeth, fill), { x, y }) })),
  clips: { play: clip(24, ...GEARS.map(({ teeth, way }, i) => roll(0, 24, (way * 24) / teeth, `gear_${i}`))) },
};

/** Its floor and sides as its unseen walls bound them. */
const FLOOR = 114;
const RIM = -70;
const [LEFT, RIGHT] = [-364, 410];
const MIDDLE = (LEFT + RIGHT) / 2;
const SEATS = [
  [-180, -10],
  [0, -10],
  [180, -10],
  [-92, -190],
  [92, -190],
] as const;

/** The sides are of glass, so that those inside are seen. */
const wheelbarrow: Prop = {
  name: 'compare_wheelbarrow',
  ink: INK,
  parts: [
    { name: 'shadow', at: [MIDDLE, 280], shapes: [ovalShadow(MIDDLE, 282, 420, 20, INK)] },
    ...SEATS.map(([x, y], i): Part => ({ name: `pers_position_${i}`, at: [MIDDLE + x, y] })),
    {
      name: 'body',
      at: [MIDDLE, FLOOR],
      shapes: [
        { d: thick(`M${LEFT} 130L${LEFT - 70} 104`, 22), fill: STEEL, line: 8 },
        { d: thick(`M${LEFT - 74} 140V66`, 30), fill: RED, line: 8 },
        { d: box(MIDDLE, (RIM + FLOOR) / 2, RIGHT - LEFT, FLOOR - RIM, 0), fill: '#e2f8ff', line: 0, alpha: 0.14 },
        { d: `M${LEFT + 50} 70l70 -110M${LEFT + 100} 70l36 -56`, line: 12, lineColor: '#ffffff', alpha: 0.6 },
        { d: `M${LEFT} ${RIM}H${RIGHT}`, line: 7, lineColor: '#ffffff', alpha: 0.85 },
        ...[LEFT, RIGHT].map((x): Shape => ({ d: box(x, 24, 34, 220, 17), fill: YELLOW, line: 9 })),
        {
          d: box(MIDDLE, FLOOR + 44, RIGHT - LEFT + 60, 92, 30),
          fill: '#ff9a3d',
          shine: 0.8,
          inside: [{ d: `M${LEFT - 40} ${FLOOR + 44}H${RIGHT + 40}`, line: 18, lineColor: YELLOW }],
        },
        { d: ellipse(RIGHT + 26, FLOOR + 44, 20, 26), fill: '#fff6c4', line: 8, shine: 1 },
      ],
    },
    wheel('wheel_back', [MIDDLE - 240, 216], 66, STEEL, RED),
    wheel('wheel_front', [MIDDLE + 240, 216], 66, STEEL, RED),
  ],
  clips: { wheelbarrow_idle: clip(0.5, roll(0, 0.5, 1, 'wheel_back', 'wheel_front')) },
};

export const machines = Object.fromEntries([libra, weight, gears, wheelbarrow].map((prop) => [prop.name, prop]));
