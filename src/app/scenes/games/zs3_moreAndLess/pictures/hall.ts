import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { area, flat, soft } from '#workshop/scenery/plain';
import { archedWindow, chequered, tiles } from '#workshop/scenery/room';
import { BOX, POOL_TOP } from '../measures.ts';
import { INK } from './machines.ts';

/** Each of these is one pattern, to be laid side by side: the wall with the conveyor's casing, its belt, and the channel. */
export const wall: Scene = {
  w: 240,
  h: POOL_TOP + 4,
  sky: ['#f3dcc6', '#f3dcc6'],
  shapes: [
    ...tiles(2, 8, { w: 120, h: 76, joint: 5, round: 8, color: chequered('#fff1de', '#fdebd4') }),
    area(-2, BOX.y + 20, 242, POOL_TOP + 6, '#9d93d8', '#b9b1ea'),
    flat(0, 730, 5, 220, '#8f85cc'),
    flat(240, 730, 5, 220, '#8f85cc'),
    ...[24, 216].flatMap((x) => [676, 796].map((y) => soft(ellipse(x, y, 7), '#d6d1f6'))),
  ],
};

export const belt: Scene = {
  w: 80,
  h: 60,
  shapes: [
    flat(40, 30, 84, 56, INK),
    flat(40, 30, 84, 46, '#646b88'),
    { d: ellipse(40, 30, 17), fill: '#ffd76b', line: 0, shade: 0.5 },
    { d: ellipse(40, 30, 5), fill: '#646b88', line: 0 },
  ],
};

export const pool: Scene = {
  w: 128,
  h: 1080 - POOL_TOP,
  sky: ['#c4e6f0', '#c4e6f0'],
  shapes: [
    ...placed(tiles(2, 4, { w: 64, joint: 4, round: 6, color: chequered('#f0fbfe', '#e2f6fc') }), { y: 10 }),
    flat(64, 5, 132, 14, '#ffffff'),
  ],
};

export const water: Scene = {
  w: 16,
  h: 400,
  shapes: [
    { ...area(-4, 2, 20, 404, '#3fc4f0', '#1590dc', '#1590dc'), alpha: 0.5 },
    { ...flat(8, 5, 24, 7, '#ffffff'), alpha: 0.9 },
  ],
};

export const boardShapes = (rim: string): Shape[] => [
  { d: box(0, 0, 288, 252, 44), fill: rim, line: 9, lineColor: INK, shine: 0.4 },
  { d: box(0, 0, 248, 212, 28), fill: '#ffffff', line: 0, shade: 0.15 },
];
const board = (rim: string): Frame => ({ size: [304, 270], shapes: boardShapes(rim) });

const PIPE = '#c5e2e0';

export const fittings: Sheet = {
  Window: { size: [340, 360], shapes: placed(archedWindow(), { y: 150, scale: 0.7 }) },
  Pipe_1: {
    size: [170, 600],
    scale: 0.7,
    shapes: [
      soft(box(0, 0, 64, 620, 4), PIPE),
      ...[-170, 190].map((y) => soft(box(0, y, 88, 30, 8), '#b0d5d3')),
      { d: `${ellipse(0, 10, 58)}M-58 10H58M0 -48V68`, line: 13, lineColor: '#f7ae9f' },
    ],
  },
  TABLO1: board('#ffcf4d'),
  TABLO2: board('#5cb8e8'),
};
