import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { hazy } from '#workshop/scenery/haze';
import { hills, house, tree, windmill } from '#workshop/scenery/land';
import { area, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { housePlant } from '#workshop/scenery/playroom';
import { tiles } from '#workshop/scenery/room';
import { patch, rod, stroke } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { BOX, DISPLAY, POOL_TOP } from '../measures.ts';
import { INK } from './machines.ts';

const GOLD = '#ffcf4d';
const CORAL = '#ff7a6b';

/** Height of the line where the wall meets the floor. */
const SKIRTING = 636;
/** Height of the upper edge of the panels on the wall. */
const PANEL = 450;

/** Fields and fruit trees, from which the food comes. The centre of the view is at (0, 0). */
const orchard: Shape[] = [
  ...placed([cloud(0, 0, 0.5)], { x: -270, y: -116 }),
  ...placed([cloud(0, 0, 0.62)], { x: 268, y: -104 }),
  ...placed([hills(1000, 600, 60, 110, 3, '#d3edcb')], { x: -500 }),
  ...placed(hazy([...house(0, 0, 0.62, '#f4a48c'), ...windmill(190, 14, 0.56, '#f4a48c')], '#eef8ee', 0.35), { x: 70, y: 66 }),
  ...placed([hills(1000, 600, 116, 60, 4, '#c0e4b0')], { x: -500 }),
  ...placed(
    hazy([...tree(-330, 210, 0.5, '#8fd08a'), ...tree(-210, 190, 0.38, '#9bd88f'), ...tree(350, 206, 0.48, '#8fd08a')], '#eef8ee', 0.35),
    {},
  ),
];

/** A wide window, centred on (0, 0). */
const wideWindow: Shape[] = [
  soft(box(0, 0, 868, 428, 60), '#fff8ee', 0.3),
  { d: box(0, 0, 816, 376, 40), fade: ['#bfe4fa', '#eef9fe'], line: 0, inside: orchard },
  ...[-136, 136].map((x) => flat(x, 0, 16, 380, '#fff8ee')),
  { d: 'M-330 190L-180 -190H-120L-270 190ZM150 190L300 -190H322L172 190Z', fill: '#ffffff', line: 0, alpha: 0.22 },
  soft(box(0, 222, 900, 34, 14), '#fffaf2', 0.3),
];

/** The wall and the floor of the hall. The middle is for the crate, and the right for the friend and the boards, so only calm things are there. */
export const wall: Scene = {
  w: 2400,
  h: POOL_TOP + 4,
  sky: ['#f8cd94', '#f8cd94'],
  shapes: [
    ...tiles(20, 11, { w: 120, h: 60, joint: 5, color: () => '#ffdca6' }),
    area(0, PANEL, 2400, SKIRTING, '#7fcdbb', '#6fc0ae'),
    ...Array.from({ length: 20 }, (_, i) =>
      soft(box(60 + 120 * i, (PANEL + SKIRTING) / 2 - 4, 96, SKIRTING - PANEL - 56, 14), '#93d9c8', 0.15),
    ),
    flat(1200, PANEL, 2404, 18, '#fffaf0'),
    ...placed(wideWindow, { x: 1200 + BOX.x, y: 352 }),
    area(0, SKIRTING, 2400, POOL_TOP + 4, '#e9d3c6', '#f3e2d6'),
    ...Array.from({ length: 21 }, (_, i) => stroke(`M${i * 120} ${SKIRTING}L${1200 + (i * 120 - 1200) * 1.3} ${POOL_TOP}`, 4, '#dcc3b5')),
    flat(1200, SKIRTING - 12, 2404, 28, '#fff6ea'),
    flat(1200, SKIRTING + 4, 2404, 5, '#d9bca9'),
    groundShadow(396, 704, 100),
    ...placed(housePlant('#b5dcae', '#f6c3a8'), { x: 396, y: 706, scale: 0.62 }),
  ],
};

/** This picture and that of the pool can be repeated side by side. */
export const belt: Scene = {
  w: 80,
  h: 60,
  shapes: [
    flat(40, 30, 84, 56, '#e5a95b'),
    flat(40, 34, 84, 42, '#ffd48a'),
    flat(40, 9, 84, 18, '#6f7fb0'),
    ...[10, 30, 50, 70].map((x) => flat(x, 9, 5, 12, '#8f9dcb', 2)),
    soft(ellipse(40, 36, 15), '#7f8fc2', 0.3),
    patch(ellipse(40, 36, 6), '#e8ecfa'),
  ],
};

/** Returns foam along the wall of the pool. It is the same at both edges, so that it can be repeated. */
const foam = (y: number): Shape => {
  const heaps = [15, 21, 13, 17, 11, 19, 14, 22, 12, 16, 13].flatMap((r, i) => {
    const x = (256 / 11) * i;
    return [x - 256, x, x + 256].map((at) => ellipse(at, y, r, r * 0.8));
  });
  return { d: join(...heaps), fill: '#ffffff', line: 0, shade: 0.2 };
};

const MOSAIC = ['#f0fbfe', '#a9e0ee', '#d3f0fb', '#ffe3a6'];
/** Returns a line of light on the ground of the pool. */
const ripples = (y: number, bend: number): string => `M0 ${y}${`q16 ${bend} 32 0q16 ${-bend} 32 0`.repeat(4)}`;

export const pool: Scene = {
  w: 256,
  h: 1080 - POOL_TOP,
  sky: ['#c4e6f0', '#c4e6f0'],
  shapes: [
    ...placed(tiles(8, 2, { w: 32, joint: 3, round: 4, color: (column, row) => MOSAIC[(column + row) % 4]! }), { y: 24 }),
    area(-2, 76, 258, 1082 - POOL_TOP, '#c2f0fc', '#8fdcf7', '#6fcdf3'),
    ...[104, 132, 160, 188, 216, 244].map((y, i) => ({ ...stroke(ripples(y, i % 2 ? 9 : -9), 4, '#ffffff'), alpha: 0.35 })),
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
  size: [176, 90],
  shapes: placed([...rod(half, 22, '#ffffff', 4, INK), stroke(stripes, 22, CORAL)], { scale: 1.14 }),
});

export const fittings: Sheet = {
  Display: { size: [3 * DISPLAY.apart + 28, 146], shapes: display },
  Ring_Back: ring('M-56 -4A56 17 0 0 1 56 -4', 'M-12 -21H12'),
  Ring_Front: ring('M-56 -4A56 17 0 0 0 56 -4', 'M-56 -4Q-55 2 -46 6M-9 13H9M56 -4Q55 2 46 6'),
  Glow: {
    size: [240, 240],
    scale: 0.4,
    shapes: [
      { ...patch(ellipse(0, 0, 76), '#ffb627', 0.9), blur: 16 },
      { ...patch(ellipse(0, 0, 58), '#fff08a'), blur: 12 },
    ],
  },
  TABLO1: board(GOLD),
  TABLO2: board('#5cb8e8'),
};
