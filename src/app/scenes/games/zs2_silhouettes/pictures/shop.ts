import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';

const flat = (x: number, y: number, w: number, h: number, fill: string, r = 0): Shape => ({ d: box(x, y, w, h, r), fill, line: 0 });

/** What stands on the shelves behind the counter, around the middle of its foot: pale, for the shopkeeper stands before it. */
const jar = (color: string, lid: string): Shape[] => [
  { d: box(0, -38, 62, 76, 16), fill: '#f4fffb', line: 0, shade: 0.3 },
  { d: join(box(0, -26, 50, 40, 12), ...[-14, 2, 16].map((x) => ellipse(x, -46, 10))), fill: color, line: 0, shade: 0.3 },
  { d: box(0, -80, 50, 14, 6), fill: lid, line: 0, shade: 0.4 },
];
const bottle = (color: string): Shape[] => [
  { d: smooth('-9 -104!, 9 -104!, 10 -76, 23 -58, 23 0!, -23 0!, -23 -58, -10 -76'), fill: color, line: 0, shade: 0.45 },
  flat(0, -30, 46, 26, '#ffffff'),
  { d: box(0, -106, 24, 12, 5), fill: '#ffffff', line: 0, shade: 0.3 },
];
const tin = (color: string): Shape[] => [
  { d: box(0, -31, 58, 62, 8), fill: color, line: 0, shade: 0.45 },
  { d: ellipse(0, -31, 17), fill: '#ffffff', line: 0, alpha: 0.5 },
];

const goods = [
  jar('#ffc2cf', '#f59db2'),
  bottle('#a8dcc0'),
  bottle('#f7d58e'),
  tin('#b9c8f0'),
  jar('#f9dc8c', '#eebd5c'),
  tin('#f3b8a2'),
  bottle('#c7b8ea'),
  jar('#b5e3a4', '#86c97e'),
];
const shelf = (y: number, first: number): Shape[] => [
  ...Array.from({ length: 16 }, (_, i) => placed(goods[(first + i * 3) % goods.length]!, { x: -560 + i * 75, y })).flat(),
  flat(0, y + 8, 1200, 16, '#f3d9ae'),
  flat(0, y + 19, 1200, 6, '#a9d3c6'),
];

/** Shelves in the machine, at the heights at which the game puts the characters. */
const BOARDS = [-147, 49, 242];
const board = (y: number): Shape[] => [
  flat(0, y + 12, 480, 8, '#dcc9a4'),
  { d: box(0, y + 4, 486, 12, 4), fill: '#ffffff', line: 0, shade: 0.3 },
];
const BODY = '#ff9a6e';
const machine: Shape[] = [
  { d: box(0, 1, 508, 630, 34), fill: BODY, line: 6, shade: 0.45, shine: 0.5 },
  {
    d: box(0, -18, 482, 540, 18),
    fill: '#fff6e2',
    line: 5,
    shade: 0.35,
    gloss: 0,
    inside: [
      ...[-200, 40].map(
        (x): Shape => ({ d: `M${x} 260L${x + 170} -300H${x + 230}L${x + 60} 260Z`, fill: '#ffffff', line: 0, alpha: 0.45 }),
      ),
      ...BOARDS.flatMap(board),
    ],
  },
  { d: box(-70, 285, 260, 36, 14), fill: '#7b3f4e', line: 5, shade: 0.5, gloss: 0 },
  { d: ellipse(110, 285, 14), fill: '#ffd34d', line: 5 },
  { d: ellipse(152, 285, 14), fill: '#7ddc8c', line: 5 },
  { d: box(200, 285, 30, 32, 8), fill: '#d8e4f2', line: 5, inside: [flat(200, 285, 6, 20, '#4a3a58', 3)] },
];

const door: Shape[] = [
  { d: box(0, 4, 196, 606, 18), fill: '#fffaf0', line: 5, shade: 0.4 },
  {
    d: box(0, -40, 140, 420, 16),
    fade: ['#9fdcf8', '#d9f4ff'],
    line: 5,
    inside: [
      { d: smooth('-100 120, -40 60, 40 90, 100 40, 120 240!, -120 240!'), fill: '#a6dc8c', line: 0 },
      { d: 'M-80 160L50 -260H90L-40 160Z', fill: '#ffffff', line: 0, alpha: 0.4 },
    ],
  },
  { d: box(-76, 70, 14, 70, 7), fill: '#ffc14d', line: 4 },
];

/** One stripe of the awning. */
const stripe = (fill: string): Shape[] => [
  { d: smooth('-94 -130!, 94 -130!, 94 60, 70 98, 0 108, -70 98, -94 60'), fill, line: 6, shade: 0.5, gloss: 0.5 },
  { d: smooth('-92 44, 0 60, 92 44', false), line: 5, lineColor: lighter(fill, 0.5), alpha: 0.7 },
];

export const shopSheet: Sheet = {
  Bottles: { size: [1190, 390], shapes: [...shelf(30, 0), ...shelf(168, 5)] },
  Cupboard: { size: [516, 640], shapes: machine },
  Door: { size: [204, 620], shapes: door },
  Roof_Yellow: { size: [190, 218], shapes: stripe('#fff0c9') },
  Roof_Red: { size: [190, 218], shapes: stripe('#ff7a6b') },
};

/** The floor, and the front of the counter with its board on top, as wide as one pattern of them. */
export const floor: Scene = {
  w: 240,
  h: 160,
  shapes: [
    flat(120, 80, 244, 164, '#f7e6c8'),
    ...[0, 1].flatMap((row) =>
      [0, 1].map((column) => flat(60 + 120 * column, 40 + 80 * row, 114, 74, (row + column) % 2 ? '#f3dcb6' : '#fbefd8', 8)),
    ),
    { d: box(120, 4, 244, 12, 0), fill: '#d9bd92', line: 0, alpha: 0.6 },
  ],
};
export const counter: Scene = {
  w: 200,
  h: 380,
  shapes: [
    flat(100, 190, 204, 384, '#8fd0c3'),
    { d: box(100, 210, 164, 270, 22), fill: '#a5ddd0', line: 0, shade: 0.25 },
    flat(100, 360, 204, 40, '#6fb5a8'),
    flat(100, 44, 204, 12, '#6fb5a8'),
    flat(100, 20, 204, 40, '#ffe9c2'),
    flat(100, 5, 204, 10, '#fff7e4'),
  ],
};
