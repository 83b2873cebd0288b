import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { area, flat } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { patch, rod, stroke } from '#workshop/scenery/setting';
import { wavelet } from '#workshop/scenery/water';
import { BOX, DISPLAY, POOL_TOP } from '../measures.ts';
import { INK } from './machines.ts';

const GOLD = '#ffcf4d';
const CORAL = '#ff7a6b';

/** The wall with the conveyor's casing. This picture and those of the belt and of the channel can be repeated side by side. */
export const wall: Scene = {
  w: 240,
  h: POOL_TOP + 4,
  sky: ['#f9d9c0', '#f9d9c0'],
  shapes: [
    ...Array.from({ length: 13 }).flatMap((_, row) =>
      [0, 1, 2].map((i) => flat(120 * i + (row % 2) * 60, 30 + 60 * row, 114, 54, (row + i) % 2 ? '#ffe9d4' : '#fee4cc', 8)),
    ),
  ],
};

export const belt: Scene = {
  w: 80,
  h: 60,
  shapes: [flat(40, 28, 84, 52, '#7d84a3'), flat(40, 28, 84, 42, '#9aa1bd'), { d: ellipse(40, 28, 13), fill: '#b9bfd5', line: 0 }],
};

/** Returns foam along the wall of the pool. It is the same at both edges, so that it can be repeated. */
const foam = (y: number): Shape => {
  const heaps = [15, 21, 13, 17, 11, 19, 14, 22, 12, 16, 13].flatMap((r, i) => {
    const x = (256 / 11) * i;
    return [x - 256, x, x + 256].map((at) => ellipse(at, y, r, r * 0.8));
  });
  return { d: join(...heaps), fill: '#ffffff', line: 0, shade: 0.2 };
};

export const pool: Scene = {
  w: 256,
  h: 1080 - POOL_TOP,
  sky: ['#c4e6f0', '#c4e6f0'],
  shapes: [
    ...placed(tiles(8, 2, { w: 32, joint: 3, round: 4, color: chequered('#f0fbfe', '#d3f0fb') }), { y: 24 }),
    area(-2, 76, 258, 1082 - POOL_TOP, '#c2f0fc', '#8fdcf7', '#6fcdf3'),
    foam(76),
    wavelet(24, 108, 56, '#e9fbff'),
    wavelet(150, 136, 64, '#e9fbff'),
    ...[
      [60, 232, 9],
      [82, 250, 5],
      [196, 244, 7],
    ].map(([x, y, r]) => stroke(ellipse(x!, y!, r!), 3, '#ffffff')),
    flat(128, 12, 260, 24, '#ffffff'),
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

const boardShapes = (rim: string): Shape[] => [
  { d: box(0, 0, 288, 252, 44), fill: rim, line: 9, lineColor: INK, shine: 0.4 },
  { d: box(0, 0, 248, 212, 28), fill: '#ffffff', line: 0, shade: 0.15 },
];
const board = (rim: string): Frame => ({ size: [304, 270], shapes: boardShapes(rim) });

/** A plate on the wall, in front of which the three boards are side by side. */
const display: Shape[] = [
  { d: box(0, 0, 3 * DISPLAY.apart + 16, 134, 34), fill: '#fff3e4', line: 5, lineColor: '#e3bd9b', shade: 0.1 },
  ...[-1, 0, 1].map((i) => flat(i * DISPLAY.apart, 0, 116, 102, '#f7e2cc', 20)),
];

/** Returns the far or the near half of a swim ring. A swimmer stands at (0, 0), between the two halves. */
const ring = (half: string, stripes: string): Frame => ({
  size: [150, 80],
  shapes: [...rod(half, 20, '#ffffff', 4, INK), stroke(stripes, 20, CORAL)],
});

export const fittings: Sheet = {
  Display: { size: [3 * DISPLAY.apart + 28, 146], shapes: display },
  Ring_Back: ring('M-56 -4A56 17 0 0 1 56 -4', 'M-12 -21H12'),
  Ring_Front: ring('M-56 -4A56 17 0 0 0 56 -4', 'M-56 -4Q-55 2 -46 6M-9 13H9M56 -4Q55 2 46 6'),
  Gap: { size: [BOX.apart, BOX.row], scale: 0.6, shapes: [patch(box(0, 0, BOX.apart - 10, BOX.row - 18, 26), '#ffffff')] },
  TABLO1: board(GOLD),
  TABLO2: board('#5cb8e8'),
};
