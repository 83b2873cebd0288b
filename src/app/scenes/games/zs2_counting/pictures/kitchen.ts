import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { fridge } from './fridge.ts';

const WIDTH = 960;
const HEIGHT = 1080;

/** Soft things without outlines, so that the animals stand out. */
const soft = (d: string, fill: string, shade = 0.45): Shape => ({ d, fill, line: 0, shade, gloss: 0.5 });
const flat = (x: number, y: number, w: number, h: number, ...fade: string[]): Shape => ({
  d: box(x + w / 2, y + h / 2, w, h, 0),
  fade,
  line: 0,
});

const TILE = 80;
const WORKTOP = 770;
const CUPBOARD = 240;

const tiles = Array.from({ length: (WIDTH / TILE) * 3 }, (_, i): Shape => {
  const [x, y] = [(i % (WIDTH / TILE)) * TILE, WORKTOP - 3 * TILE + Math.floor(i / (WIDTH / TILE)) * TILE];
  return { d: box(x + TILE / 2, y + TILE / 2, TILE - 6, TILE - 6, 8), fill: i % 5 === 2 ? '#ffe9e4' : '#fff6f2', line: 0 };
});

const cupboards = Array.from({ length: WIDTH / CUPBOARD }, (_, i) => i * CUPBOARD + CUPBOARD / 2).flatMap((x): Shape[] => [
  soft(box(x, 960, CUPBOARD - 18, 290, 20), '#fdebd6', 0.2),
  soft(box(x, 960, CUPBOARD - 74, 234, 14), '#f8dfc2', 0.15),
  soft(ellipse(x + (x % (2 * CUPBOARD) < CUPBOARD ? 1 : -1) * 92, 880, 9), '#e2a985'),
]);

/** A ladle, a whisk and a pan hang on a rail. */
const utensils = placed(
  [
    flat(0, 0, 380, 12, '#eab9a4', '#dba38c'),
    ...[50, 150, 280].map((x) => ({ d: `M${x} 0v30`, line: 8, lineColor: '#cf9a86' })),
    { d: 'M50 30V168', line: 13, lineColor: '#e8b8a6' },
    soft(smooth('12 162!, 88 162!, 76 202, 50 212, 24 202'), '#e3ae9b'),
    { d: 'M150 30V118', line: 15, lineColor: '#e3ae9b' },
    ...[30, 17, 0].map((r) => ({ d: ellipse(150, 166, r, 52), line: 5, lineColor: '#deb0a1' })),
    { d: 'M280 30V88', line: 17, lineColor: '#d89f8c' },
    soft(ellipse(280, 152, 68), '#eab7a5'),
    soft(ellipse(280, 152, 50), '#f3cbbb', 0.2),
  ],
  { x: 60, y: 345, scale: 0.85 },
);

const leaf = (x: number, y: number): Shape =>
  soft(smooth(`0 0!, ${x - 14} ${10 + y * 0.6}, ${x} ${y}!, ${x + 18} ${12 + y * 0.5}`), '#b9dcb4');

/** A plant and a jug on a board. */
const board = placed(
  [
    soft(box(60, 80, 280, 20, 8), '#f1cfae'),
    ...[leaf(-52, -70), leaf(-22, -104), leaf(20, -100), leaf(54, -62)],
    soft(smooth('-36 -4!, 36 -4!, 24 70!, -24 70!'), '#f3b8a6'),
    soft(smooth('96 -30!, 156 -30!, 152 -4, 172 40, 152 70!, 100 70!, 82 40, 100 -4'), '#cfe3ee'),
    { d: 'M162 -10q34 8 8 48', line: 9, lineColor: '#bcd5e3' },
  ],
  { x: 610, y: 420 },
);

const wall: Shape[] = [
  flat(0, 0, WIDTH, HEIGHT, '#ffe3dc'),
  ...Array.from({ length: 6 }, (_, i) => flat(i * 160, 0, 80, WORKTOP, '#ffdfd6')),
  flat(0, WORKTOP - 3 * TILE - 14, WIDTH, WORKTOP, '#f7d3c8'),
  ...tiles,
  ...utensils,
  ...board,
  flat(0, WORKTOP + 30, WIDTH, 300, '#ecccaa'),
  ...cupboards,
  flat(0, WORKTOP + 34, WIDTH, 22, '#b98a6a55', '#b98a6a00'),
  flat(0, WORKTOP, WIDTH, 36, '#f3c99a', '#e4b07e'),
  flat(0, WORKTOP, WIDTH, 7, '#ffe2bd'),
];

const PLATE = '#ffd257';

export const kitchen: Sheet = {
  bg: { size: [WIDTH, HEIGHT], shapes: placed(wall, { x: -WIDTH / 2, y: -HEIGHT / 2 }) },
  ...fridge,
  plate: {
    size: [580, 116],
    shapes: [
      { d: ellipse(0, 8, 268, 42), fill: '#4f93b0', line: 0, alpha: 0.35, blur: 5 },
      { d: ellipse(0, 0, 276, 44), fill: PLATE, line: 6, lineColor: '#b9791c', shade: 0.5 },
      { d: ellipse(0, -3, 226, 30), fill: '#fff3cf', line: 0, shade: 0.3 },
    ],
  },
};
