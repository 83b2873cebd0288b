import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { gear } from '#workshop/scenery/gear';
import { hazy } from '#workshop/scenery/haze';
import { area, flat, soft } from '#workshop/scenery/plain';
import { archedWindow, chequered, tiles } from '#workshop/scenery/room';
import { patch, rod, stroke, thing } from '#workshop/scenery/setting';
import { wavelet } from '#workshop/scenery/water';
import { BOX, DISPLAY, ORDER, PANEL, POOL_TOP } from '../measures.ts';
import { AIR, INK, TEAL } from './machines.ts';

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

/** Suds along the wall of the bath, the same at both edges. */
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
    area(-2, 76, 258, 270, '#c2f0fc', '#8fdcf7', '#6fcdf3'),
    foam(76),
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

const boardShapes = (rim: string): Shape[] => [
  { d: box(0, 0, 288, 252, 44), fill: rim, line: 9, lineColor: INK, shine: 0.4 },
  { d: box(0, 0, 248, 212, 28), fill: '#ffffff', line: 0, shade: 0.15 },
];
const board = (rim: string): Frame => ({ size: [304, 270], shapes: boardShapes(rim) });

/** The box as it should be, in small: the game puts the wanted ones on its two shelves. */
const order: Shape[] = placed(
  [
    built(box(0, -195, 830, 430, 40), '#f3bd76', { line: 14, shade: 0.1 }),
    { d: box(0, -195, 770, 372, 24), fill: '#fff4dc', line: 8, lineColor: '#b57c3e', shade: 0, gloss: 0 },
    flat(0, -15 - BOX.row, 770, 16, '#d99a52'),
  ],
  { scale: ORDER.scale },
);

const panelX = (PANEL.left + PANEL.right) / 2;
/** The panel on which the boards stand side by side. */
const display: Shape[] = placed(
  [
    built(box(panelX, 2, PANEL.right - PANEL.left, 188, 40), '#4f5f9e', { line: 6 }),
    ...[0, 1, 2].map((i) => flat(DISPLAY.x + i * DISPLAY.apart, 0, 176, 152, '#3b4778', 26)),
    ...placed(order, { x: ORDER.x, y: ORDER.y - DISPLAY.y }),
  ],
  { x: -panelX },
);

/** A window in the conveyor's casing, behind which two wheels turn. */
const works: Shape[] = [built(box(0, 0, 230, 128, 64), '#2f9c9f', { lineColor: '#24808a' })];

const lorry: Shape[] = [
  built(box(-14, -8, 62, 46, 8), '#ff8f7a', { line: 4 }),
  built('M20 15V-18H36L50 -2V15Z', '#7cc4f2', { line: 4 }),
  ...[-24, 30].map((x) => built(ellipse(x, 19, 11), '#fff0cf', { line: 6, shade: 0 })),
];
const fruit: Shape[] = [
  built(smooth('0 -22, 12 -16, 14 -2, 28 14, 18 36, 0 40, -18 36, -28 14, -14 -2, -12 -16'), '#b9dc5a', { line: 4 }),
  stroke('M0 -20q2 -12 10 -16', 6, '#96602e'),
  built('M6 -26q14 -16 30 -8q-10 16 -30 8Z', '#5fb85a', { line: 3 }),
];

/** The house out of which boxes come, and into which they go; its door, with a curtain of strips, is on the left. */
const gate = (sign: Shape[]): Shape[] => [
  built(box(240, 16, 480, 460, 60), '#b9a6ee', {
    inside: [
      flat(240, 200, 500, 90, '#a48fe0'),
      ...[0, 1, 2, 3, 4, 5, 6].map((i) => soft(ellipse(70 + 70 * i, 200, 9), '#e2d8ff')),
      ...[330, 430].map((x) => flat(x, 10, 60, 180, '#fff3c4', 30)),
    ],
  }),
  built(box(22, 22, 74, 448, 26), GOLD, {
    inside: [
      flat(16, 30, 46, 420, '#54467c', 18),
      ...[0, 1, 2].map((i) => built(box(2 + 15 * i, 50 - i * 4, 13, 400, 6), i % 2 ? '#ffb3a6' : CORAL, { line: 0 })),
    ],
  }),
  built(ellipse(116, -90, 47), '#ffffff', { shade: 0.15 }),
  ...placed(sign, { x: 116, y: -91, scale: 0.92 }),
];
const gateFrame = (sign: Shape[]): Frame => ({
  size: [512, 476],
  shapes: hazy(placed(gate(sign), { x: -234, y: -16 }), '#ffe9d4', 0.5),
});

/** A swimmer stands at (0, 0), between the far half of its ring and the near one. */
const ring = (half: string, stripes: string): Frame => ({
  size: [150, 80],
  shapes: [...rod(half, 20, '#ffffff', 4, INK), stroke(stripes, 20, CORAL)],
});

export const fittings: Sheet = {
  Window: { size: [380, 400], shapes: placed(archedWindow({ frame: '#ffffff', sill: '#ffffff' }), { y: 170, scale: 0.8 }) },
  Gate_In: gateFrame(fruit),
  Gate_Out: gateFrame(lorry),
  Display: { size: [PANEL.right - PANEL.left + 14, 204], shapes: display },
  Works: { size: [244, 140], shapes: works },
  Gear_8: { size: [250, 250], scale: 0.6, shapes: hazy(gear(8, '#ffe08a'), AIR, 0.45) },
  Gear_6: { size: [190, 190], scale: 0.6, shapes: hazy(gear(6, '#a5e8de'), AIR, 0.45) },
  Ring_Back: ring('M-56 -4A56 17 0 0 1 56 -4', 'M-12 -21H12'),
  Ring_Front: ring('M-56 -4A56 17 0 0 0 56 -4', 'M-56 -4Q-55 2 -46 6M-9 13H9M56 -4Q55 2 46 6'),
  Gap: { size: [BOX.apart, BOX.row], scale: 0.6, shapes: [patch(box(0, 0, BOX.apart - 10, BOX.row - 18, 26), '#ffdf7e')] },
  TABLO1: board(GOLD),
  TABLO2: board('#5cb8e8'),
};
