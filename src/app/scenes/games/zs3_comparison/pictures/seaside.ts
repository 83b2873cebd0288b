import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { bush, farHill, house } from '#workshop/scenery/land';
import { area, cutOut, flat, soft } from '#workshop/scenery/plain';
import { cloudFrame } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { FLOORS, STATION_WIDTH } from '../measures.ts';
import { INK } from './balance.ts';

export const sky: Scene = { w: 32, h: 930, sky: ['#8fd4f8', '#c4ebfd', '#f0fbfe'], shapes: [] };

const SHORE = 'M-160 92q80 -16 160 0t160 0t160 0t160 0';

/** The sea and the sand; one pattern, to be laid side by side. */
export const beach: Scene = {
  w: 320,
  h: 250,
  sky: ['#8fd9f0', '#74c9ea'],
  shapes: [
    ...[
      [70, 26],
      [220, 54],
    ].map(([x, y]): Shape => wavelet(x!, y!, 56, '#d9f5ff')),
    { d: `${SHORE}V260H-160Z`, fade: ['#fdeec0', '#f7dc9c'], line: 0 },
    { d: SHORE, line: 8, lineColor: '#ffffff' },
  ],
};

const GROUND = FLOORS[0] + 70;

/** Its left end is at x = 0; the rest goes on beyond the screen's edge. */
const station: Shape[] = [
  area(20, 240, 560, GROUND - 20, '#e6f7ea', '#d0eedc'),
  ...FLOORS.flatMap((y) => [130, 290, 450].map((x) => flat(x, y - 130, 116, 100, '#f6fdff', 20))),
  soft(box(22, 620, 30, 740, 6), '#9ad6b4'),
  ...FLOORS.map((y): Shape => ({ d: box(270, y + 9, 580, 24, 12), fill: '#8f9bb8', line: 5, lineColor: INK, shade: 0.4 })),
  soft(box(280, GROUND - 26, 570, 50, 8), '#b9c1d6'),
  { d: box(270, 160, 190, 112, 26), fill: '#45a5ee', line: 6, lineColor: INK },
  flat(270, 152, 130, 56, '#ffffff', 14),
  ...[-38, 0, 38].map((x) => flat(270 + x, 145, 28, 22, '#45a5ee', 5)),
  ...[-36, 36].map((x): Shape => ({ d: ellipse(270 + x, 182, 12), fill: '#ffffff', line: 4, lineColor: '#45a5ee' })),
  { d: smooth('-14 256!, 10 218, 70 204, 560 204!, 560 256!'), fill: '#5fc48d', line: 6, lineColor: INK, shine: 0.4 },
];

const tower: Shape[] = [
  { d: box(20, 640, 130, 730, 8), fill: '#c3b2ef', line: 6, lineColor: INK, shade: 0.4 },
  ...FLOORS.flatMap((y) => [soft(box(76, y - 66, 34, 180, 12), '#8f7ad1'), soft(ellipse(26, y - 70, 18), '#fff3b8')]),
  { d: smooth('-40 290!, -40 190!, 20 200, 80 240, 106 290!'), fill: '#ff8f7d', line: 6, lineColor: INK },
];

const sign = (d: string): Frame => ({
  size: [124, 124],
  shapes: [
    { d: ellipse(0, 0, 55), fill: '#ffffff', line: 9, lineColor: '#2f9e5b', shade: 0.15, gloss: 0 },
    { d, line: 15, lineColor: '#2f9e5b' },
  ],
});

export const seaside: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Hill: {
    size: [900, 220],
    scale: 0.5,
    shapes: [farHill(900, 220), bush(330, 96, 0.4, '#a0d78b')],
  },
  House: { size: [260, 250], scale: 0.7, shapes: house(0, 120, 0.96, '#f7c6b8', '#fffcf5') },
  Bridge: {
    size: [900, 150],
    scale: 0.6,
    shapes: [
      { d: 'M-450 40H450M-440 36Q-300 30 -200 -64Q0 110 200 -64Q300 30 440 36M-200 -64V75M200 -64V75', line: 8, lineColor: '#f6cfd0' },
    ],
  },
  Station: cutOut(-20, 90, STATION_WIDTH + 24, GROUND - 90, station),
  Tower: cutOut(-32, 180, 144, GROUND - 180, tower),
  Sign_0: sign('M20 -26L-26 0L20 26'),
  Sign_1: sign('M-24 -15H24M-24 15H24'),
  Sign_2: sign('M-20 -26L26 0L-20 26'),
};
