import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { gear } from '#workshop/scenery/gear';
import { area, flat, soft } from '#workshop/scenery/plain';
import { archedWindow, chequered, tiles } from '#workshop/scenery/room';
import { patch, rod, stroke, thing } from '#workshop/scenery/setting';
import { wavelet } from '#workshop/scenery/water';
import { BOX, DISPLAY, POOL_TOP } from '../measures.ts';
import { INK, TEAL } from './machines.ts';

const GOLD = '#ffcf4d';
const CORAL = '#ff7a6b';
const built = (d: string, fill: string, more: Partial<Shape> = {}) => thing(d, fill, { lineColor: INK, shade: 0.35, ...more });

/** Each of these is one pattern, to be laid side by side: the wall with the conveyor's casing, its belt, and the channel. */
export const wall: Scene = {
  w: 240,
  h: POOL_TOP + 4,
  sky: ['#f9d9c0', '#f9d9c0'],
  shapes: [
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap((row) =>
      [0, 1, 2].map((i) => flat(120 * i + (row % 2) * 60, 30 + 60 * row, 114, 54, (row + i) % 2 ? '#ffe9d4' : '#fee4cc', 8)),
    ),
    area(-2, BOX.y + 20, 242, POOL_TOP + 6, '#37a9a8', TEAL, '#7adbcf'),
    ...[60, 180].flatMap((x) => [BOX.y + 74, POOL_TOP - 20].map((y) => soft(ellipse(x, y, 6), '#c6f3ec'))),
  ],
};

export const belt: Scene = {
  w: 80,
  h: 60,
  shapes: [
    flat(40, 28, 84, 52, INK),
    flat(40, 28, 84, 42, '#646b88'),
    { d: ellipse(40, 28, 16), fill: '#ffd76b', line: 0, shade: 0.5 },
    { d: ellipse(40, 28, 5), fill: '#646b88', line: 0 },
  ],
};

export const pool: Scene = {
  w: 256,
  h: 1080 - POOL_TOP,
  sky: ['#c4e6f0', '#c4e6f0'],
  shapes: [
    ...placed(tiles(8, 2, { w: 32, joint: 3, round: 4, color: chequered('#f0fbfe', '#d3f0fb') }), { y: 24 }),
    area(-2, 76, 258, 270, '#c2f0fc', '#8fdcf7', '#6fcdf3'),
    stroke('M-64 76q32 10 64 0t64 0t64 0t64 0t64 0t64 0', 8, '#ffffff'),
    wavelet(24, 108, 56, '#e9fbff'),
    wavelet(150, 136, 64, '#e9fbff'),
    ...[
      [60, 232, 9],
      [82, 250, 5],
      [196, 244, 7],
    ].map(([x, y, r]) => stroke(ellipse(x!, y!, r!), 3, '#ffffff')),
    flat(128, 14, 260, 28, INK),
    ...[0, 1, 2, 3, 4].map((i) => flat(64 * i, 14, 65, 19, i % 2 ? '#ffffff' : GOLD)),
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

/** The frame in which the three boards stand side by side. */
const display: Shape[] = [
  built(box(0, 10, 2 * DISPLAY.apart + 290, 214, 40), '#4f5f9e', { line: 6 }),
  ...[-1, 0, 1].map((i) => flat(i * DISPLAY.apart, 0, 180, 156, '#3b4778', 26)),
  ...[-1, 1].flatMap((side) => [-50, 0, 50].map((y) => soft(ellipse(side * (DISPLAY.apart + 120), y, 10), '#ffe98f'))),
];

/** A window in the conveyor's casing. */
const works: Shape[] = [
  built(box(0, 0, 230, 128, 64), '#2f9c9f', {
    lineColor: '#24808a',
    inside: [...placed(gear(8, '#ffe08a'), { x: -42, scale: 0.42 }), ...placed(gear(6, '#a5e8de'), { x: 43, y: 6, scale: 0.42, turn: 8 })],
  }),
];

/** The machine out of which boxes come, and into which they go; its mouth is on the left. */
const tunnel: Shape[] = [
  built(box(40, 20, 340, 480, 50), '#cfc4f4', { inside: [flat(40, 170, 350, 22, '#ffffff')] }),
  built(box(-136, 16, 40, 450, 18), '#ffe08a', {
    inside: [0, 1, 2, 3, 4, 5].map((i) => patch(`M-162 ${-170 + 76 * i}l52 -26v36l-52 26Z`, '#a99be0')),
  }),
  built(ellipse(26, -80, 74), '#ffe08a'),
  built(ellipse(26, -80, 58), '#ffffff', { line: 4, shade: 0.15 }),
  stroke('M-14 -74a40 40 0 0 1 40 -46', 11, '#7ed36a'),
  stroke('M36 -119a40 40 0 0 1 30 45', 11, '#ffb347'),
  stroke('M26 -70L6 -104', 7, INK),
  patch(ellipse(26, -70, 10), INK),
  ...['#b5e6a0', '#fff0a8', '#ffc2bb'].map((fill, i) => soft(ellipse(-30 + 56 * i, 64, 18), fill)),
];

/** A swimmer stands at (0, 0), between the far half of its ring and the near one. */
const ring = (half: string, stripes: string): Frame => ({
  size: [150, 80],
  shapes: [...rod(half, 20, '#ffffff', 4, INK), stroke(stripes, 20, CORAL)],
});

export const fittings: Sheet = {
  Window: { size: [380, 400], shapes: placed(archedWindow({ frame: '#ffffff', sill: '#ffffff' }), { y: 170, scale: 0.8 }) },
  Tunnel: { size: [350, 464], shapes: tunnel },
  Display: { size: [2 * DISPLAY.apart + 304, 210], shapes: display },
  Works: { size: [244, 140], shapes: works },
  Ring_Back: ring('M-56 -4A56 17 0 0 1 56 -4', 'M-12 -21H12'),
  Ring_Front: ring('M-56 -4A56 17 0 0 0 56 -4', 'M-56 -4Q-55 2 -46 6M-9 13H9M56 -4Q55 2 46 6'),
  Surplus: { size: [BOX.apart, BOX.row], scale: 0.6, shapes: [patch(box(0, 0, BOX.apart - 8, BOX.row - 16, 26), '#ffb0a8')] },
  TABLO1: board(GOLD),
  TABLO2: board('#5cb8e8'),
};
