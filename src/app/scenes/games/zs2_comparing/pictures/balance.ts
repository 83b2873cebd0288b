import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, sym } from '#workshop/drawing/path';
import type { Part, Prop } from '#workshop/figures/prop';
import { shinyStar } from '#workshop/scenery/emblems';
import { eye, patch, stroke } from '#workshop/scenery/setting';
import { ARM, balanceClips, SHOWN } from '../../comparingBase/pictures/acting.ts';

const PAINT = '#ff8f5c';
const BRASS = '#ffc93d';

/** `PIVOT` is the y of the beam's centre. `PAN` is the y of the pans when they are level. */
const PIVOT = 110;
const PAN = -72;

const pan = (side: 'left' | 'right', x: number): Part[] => [
  { name: side, at: [x, PIVOT], shapes: [{ d: box(x, (PAN + PIVOT) / 2 + 16, 30, PIVOT - PAN, 12), fill: PAINT }] },
  {
    name: `${side}_pan`,
    at: [x, PAN + 40],
    on: side,
    shapes: [
      {
        d: smooth(
          `${x - 326} ${PAN}!, ${x + 326} ${PAN}!, ${x + 260} ${PAN + 46}, ${x + 90} ${PAN + 68}, ${x - 90} ${PAN + 68}, ${x - 260} ${PAN + 46}`,
        ),
        fill: BRASS,
        shine: 1,
      },
      { d: ellipse(x, PAN, 326, 36), fill: '#ffe9a3', shade: 0.5, gloss: 0 },
    ],
  },
];

/** The shelf on the wall on which the balance stands. It is so narrow and high that the cart in front of it does not cover it. */
const shelf: Shape[] = [
  { ...patch(ellipse(14, 484, 216, 56), '#4b3a7a', 0.3), blur: 12 },
  { d: sym('0 450, 176 450!, 150 488, 84 504, 52 540, 0 556'), fill: '#d9a066', line: 7 },
  { d: box(0, 438, 450, 52, 22), fill: '#f0bd7f', line: 7, shine: 0.5 },
];

/** A balance. The weights lie on the left pan, and the child puts characters on the right one. A star appears when both sides are equal. */
export const balance: Prop = {
  name: 'zs2_comparing_libra',
  ink: '#6a2f3f',
  scale: 0.65,
  parts: [
    {
      name: 'stand',
      at: [0, 490],
      shapes: [
        ...shelf,
        { d: sym('0 86, 30 90, 62 150, 62 350, 110 376, 160 386, 166 414!, 0 414'), fill: PAINT, shine: 0.8 },
        { d: ellipse(0, 244, 150), fill: '#fffaf0', shade: 0.5 },
        ...[-60, 60].flatMap((x) => eye(x, 214, 29)),
        ...[-96, 96].map((x) => patch(ellipse(x, 262, 19, 13), '#ff9fb0', 0.8)),
        stroke('M-40 270Q0 308 40 270', 10, '#6a2f3f'),
      ],
    },
    ...pan('left', -ARM),
    ...pan('right', ARM),
    {
      name: 'beam',
      at: [0, PIVOT],
      shapes: [
        { d: box(0, PIVOT, 2 * ARM + 76, 52, 26), fill: BRASS, shine: 1 },
        { d: ellipse(0, PIVOT, 44), fill: PAINT, shine: 1 },
      ],
    },
    { name: 'star', at: [0, 16], shapes: shinyStar(0, 16, 92), hidden: true },
    { name: 'weight_position', at: [-ARM, PAN + 8], on: 'left_pan', scale: 1 / SHOWN },
    { name: 'pers_position', at: [ARM, PAN + 47], on: 'right_pan', scale: 1 / SHOWN },
  ],
  clips: balanceClips,
};
