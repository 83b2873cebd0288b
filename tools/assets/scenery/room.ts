/** Walls, floors, windows and doors. The top left corner of walls and floors is at (0, 0). */
import { lighter, type Shape } from '../drawing/paint.ts';
import { box, smooth } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import { hills } from './land.ts';
import { area, flat, soft } from './plain.ts';
import { cloud } from './sky.ts';

export const stripedWall = (
  w: number,
  h: number,
  { stripe = 80, colors: [first, second] = ['#ffdfd6', '#ffe3dc'] as [string, string] } = {},
): Shape[] => [
  area(0, 0, w, h, second),
  ...Array.from({ length: Math.ceil(w / stripe / 2) }, (_, i) => area(2 * i * stripe, 0, (2 * i + 1) * stripe, h, first)),
];

export interface Tiling {
  /** Width of a tile, including the joint next to it. By default, the height `h` is the same. */
  w: number;
  h?: number;
  joint?: number;
  round?: number;
  /** Strength of the light and shadow on each tile, from 0 to 1. */
  shade?: number;
  color: (column: number, row: number) => string;
}

export const chequered =
  (first: string, second: string): Tiling['color'] =>
  (column, row) =>
    (column + row) % 2 ? second : first;

/** Tiles of a wall or a floor. The joints are transparent. */
export const tiles = (columns: number, rows: number, { w, h = w, joint = 6, round = 8, shade = 0, color }: Tiling): Shape[] =>
  Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    return soft(box((column + 0.5) * w, (row + 0.5) * h, w - joint, h - joint, round), color(column, row), shade);
  });

/** A wooden floor. `rows` lists the y of the upper edge of each row of boards. If `w` is a multiple of 360, it can be repeated horizontally. */
export const floorBoards = (
  w: number,
  h: number,
  { wood = '#f3d6b4', joints = '#e2bd95', rows = Array.from({ length: Math.ceil(h / 64) }, (_, i) => i * 64) } = {},
): Shape[] => [
  flat(w / 2, h / 2, w + 4, h + 4, wood),
  ...rows.flatMap((y, row) => [
    flat(w / 2, y + 2, w + 4, 4, joints),
    ...Array.from({ length: Math.ceil(w / 360) }, (_, i) => flat(i * 360 + ((90 + row * 130) % 360), y + 32, 4, 64, joints)),
  ]),
];

const arch = (x: number, y: number, grow: number) =>
  smooth(
    `${x - 170 - grow} ${y + grow}!, ${x - 170 - grow} ${y - 270}, ${x - 120 - grow} ${y - 380 - grow}, ${x} ${y - 428 - grow}, ${x + 120 + grow} ${y - 380 - grow}, ${x + 170 + grow} ${y - 270}, ${x + 170 + grow} ${y + grow}!`,
  );

const farHills = (): Shape[] => [
  ...placed([cloud(0, 0, 0.42)], { x: -84, y: -262 }),
  ...placed([hills(700, 300, 90, 70, 2, '#cfe9c6'), hills(700, 300, 150, 50, 3, '#bfe0b4')], { x: -350, y: -210 }),
];

/** A window, 440 wide and 450 high. The centre of the glass's lower edge is at (0, 0), and `view` is drawn behind the glass. */
export const archedWindow = ({ frame = '#f8f0ff', sill = '#fdf7ff', sky = ['#c5e6fb', '#e9f6ff'], view = farHills() } = {}): Shape[] => [
  { d: arch(0, 0, 22), fill: frame, line: 0, shade: 0.3 },
  { d: arch(0, 0, 0), fade: sky, line: 0, inside: view },
  flat(0, -200, 12, 460, frame),
  flat(0, -190, 350, 12, frame),
  { d: box(0, 22, 440, 34, 12), fill: sill, line: 0, shade: 0.3 },
];

/** A glass door, centred on (0, 0), 200 wide and 610 high. */
export const glassDoor = ({ frame = '#fffaf0', handle = '#ffc14d' } = {}): Shape[] => [
  { d: box(0, 4, 196, 606, 18), fill: frame, line: 5, shade: 0.4 },
  {
    d: box(0, -40, 140, 420, 16),
    fade: ['#9fdcf8', '#d9f4ff'],
    line: 5,
    inside: [
      { d: smooth('-100 120, -40 60, 40 90, 100 40, 120 240!, -120 240!'), fill: '#a6dc8c', line: 0 },
      { d: 'M-80 160L50 -260H90L-40 160Z', fill: '#ffffff', line: 0, alpha: 0.4 },
    ],
  },
  { d: box(-76, 70, 14, 70, 7), fill: handle, line: 4 },
];

/** One stripe of an awning, centred on (0, 0) and 190 wide. */
export const awningStripe = (fill: string, line = 6): Shape[] => [
  {
    d: smooth('-94 -130!, 94 -130!, 94 60, 70 98, 0 108, -70 98, -94 60'),
    fill,
    line,
    shade: 0.5,
    gloss: 0.5,
    inside: [{ d: smooth('-92 44, 0 60, 92 44', false), line: 5, lineColor: lighter(fill, 0.5), alpha: 0.7 }],
  },
];

/** A row of small flags that hang down from y = 0, one every 60 units. */
export const bunting = (w: number, colors = ['#ffd9e2', '#fff0c2', '#cdeede', '#d3e6fb']): Shape[] =>
  Array.from({ length: Math.ceil(w / 60) }, (_, i) => ({
    d: smooth(`${4 + i * 60} 0!, ${56 + i * 60} 0!, ${30 + i * 60} 52!`),
    fill: colors[i % colors.length],
    line: 0,
    shade: 0.25,
  }));
