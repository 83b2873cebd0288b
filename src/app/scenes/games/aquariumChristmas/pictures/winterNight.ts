import type { Shape } from '#workshop/drawing/paint';
import { ellipse, join, leaf, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { hills, house } from '#workshop/scenery/land';
import { area, soft } from '#workshop/scenery/plain';
import { patch, stroke } from '#workshop/scenery/setting';
import { moon, stars } from '#workshop/scenery/sky';
import { snowyFir } from '#workshop/scenery/snow';
import { BAUBLE } from '../baubleSize.ts';

const [W, H] = [2400, 1080];
const LIGHTS = ['#ffe07a', '#ffb38a', '#fff0b8'];

/** Calls `one` for every `step` pixels from the left edge of the picture to the right one, and returns the results. */
const across = <T>(step: number, one: (x: number, i: number) => T): T[] => Array.from({ length: W / step + 1 }, (_, i) => one(i * step, i));

const lamp = (x: number, y: number, fill: string): Shape[] => [
  { ...patch(ellipse(x, y, 44), fill, 0.34), blur: 16 },
  { ...patch(ellipse(x, y, 24), fill, 0.6), blur: 7 },
  patch(ellipse(x, y + 2, 12, 15), fill),
  patch(ellipse(x - 3, y - 3, 4, 5), '#ffffff'),
];

/** Greens of the fir, from the shade to the light. */
const GREENS = ['#1d5f55', '#206558', '#256d5e', '#2b7665'];

/** A row of fir boughs that hang from `y`. They differ in size, place and colour, so that no pattern is visible. */
const boughs = (y: number, row: number): Shape[] =>
  across(96, (x, i) => {
    const chance = (i * 7 + row * 5) % 11;
    const [left, top, size] = [x + (row % 2) * 48 + chance * 4 - 20, y + ((chance * 3) % 7) * 6, 0.9 + chance * 0.05];
    const needles = (reach: number, half: number, fill: string) =>
      [-72, -50, -26, 0, 26, 50, 72].map((out) =>
        patch(leaf([left, top], [left + out * size * reach, top + (130 - Math.abs(out) * 0.9) * size * reach], half), fill),
      );
    const tone = chance % 3;
    return [...needles(1, 12, GREENS[tone]!), ...needles(0.72, 5, GREENS[tone + 1]!)];
  }).flat();

/** A string of lights. The game hangs a row of baubles on it. */
const chain = (y: number): Shape[] => [
  stroke(`M0 ${y}${'q30 14 60 0'.repeat(W / 60)}`, 4, '#d8b860'),
  ...across(120, (x, i) => lamp(x + 30, y + 18, LIGHTS[i % 3]!)).flat(),
];

const hedge: Shape[] = [
  area(0, 500, W, H, '#1f6357', '#17504c'),
  ...[1020, 950, 880, 810, 740, 670, 600, 540, 496].flatMap(boughs),
  soft(join(...across(60, (x, i) => ellipse(x, 490, 46, 18 + (i % 3) * 4))), '#f8fcff', 0.2),
  ...BAUBLE.strings.flatMap((y) => chain(y * H)),
];

const christmasTree = (x: number, y: number): Shape[] => [
  ...snowyFir(x, y, 1.45, '#4fa88a'),
  ...[
    [-56, -58],
    [4, -48],
    [60, -60],
    [-38, -130],
    [36, -128],
    [0, -202],
  ].map(([dx, dy], i) => soft(ellipse(x + dx!, y + dy!, 12), i % 2 ? '#ffcf4a' : '#ff7f78')),
  soft(star(x, y - 318, 28), '#ffdf6a'),
];

/** A village at nightfall. In front of it are a snowy path for the sleigh and a hedge of firs for the baubles. */
export const winterNight: Scene = {
  w: W,
  h: H,
  sky: ['#323f98', '#8fa0e8', '#f0d8f0', '#f0d8f0', '#f0d8f0', '#f0d8f0'],
  shapes: [
    ...stars(W, 200, 50),
    ...moon(1064, 58, 46),
    hills(W, 520, 330, 90, 4, '#b4c6f0'),
    ...[60, 420, 800, 1010, 1360, 1640, 1960, 2340].flatMap((x, i) => snowyFir(x, 356, 0.55 + (i % 3) * 0.1, '#7fb0c0')),
    hills(W, 520, 366, 24, 3, '#dbe8fb'),
    ...house(170, 392, 1, '#f8fcff', '#f3c9b4'),
    ...house(2230, 392, 1, '#f8fcff', '#f6dfae'),
    hills(W, 520, 430, 14, 2, '#eaf2fd'),
    ...christmasTree(620, 430),
    ...hedge,
  ],
};
