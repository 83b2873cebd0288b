import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, farHill } from '#workshop/scenery/land';
import { area, cutOut, flat, soft } from '#workshop/scenery/plain';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { cloudFrame } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { FLOORS, GROUND, STATION, TOWER } from '../measures.ts';
import { INK } from './balance.ts';

export const sky: Scene = { w: 32, h: 930, sky: ['#7fcdf7', '#bfe9fd', '#f0fbfe'], shapes: [] };

const SHORE = 'M-160 132q80 -16 160 0t160 0t160 0t160 0';

/** The sea and the sand; one pattern, to be laid side by side. */
export const beach: Scene = {
  w: 320,
  h: 250,
  sky: ['#8fdff0', '#62c6ea'],
  shapes: [
    ...[
      [70, 36],
      [220, 84],
    ].map(([x, y]) => wavelet(x!, y!, 56, '#d9f5ff')),
    { d: `${SHORE}V260H-160Z`, fade: ['#fdeec0', '#f7dc9c'], line: 0 },
    stroke(SHORE, 8, '#ffffff'),
    patch(star(250, 186, 13), '#ffb9a0'),
  ],
};

const built = (d: string, fill: string, more: Partial<Shape> = {}) => thing(d, fill, { lineColor: INK, shade: 0.35, ...more });

const [LEFT, RIGHT] = [STATION.left, 1280];
const EAVES = FLOORS[2] - 250;
const GREEN = '#35b877';

/** A street with a row of arches behind it, through which one sees the sea. */
const street = (y: number): Shape[] => [
  ...[690, 860, 1030, 1200].flatMap((x) => [
    { d: `M${x - 60} ${y - 70}v-76a60 60 0 0 1 120 0v76Z`, fade: ['#bfe9fd', '#eefafe'], line: 0 },
    flat(x, y - 82, 120, 24, '#9fdff2'),
    flat(x, y - 66, 136, 10, '#ffffff', 5),
  ]),
  area(LEFT + 8, y - 34, RIGHT, y + 4, '#a9aec4', '#8b91ab'),
  ...[0, 1, 2, 3, 4, 5, 6].map((i) => flat(LEFT + 80 + 120 * i, y - 17, 60, 6, '#ffffff', 3)),
  built(box((LEFT + RIGHT + 20) / 2, y + 13, RIGHT + 20 - LEFT, 20, 8), GREEN),
];

const busSign: Shape[] = [
  ...[-60, 60].map((x) => built(box(x, 60, 14, 50, 2), '#c9d1e6')),
  built(box(0, 0, 200, 104, 26), '#45a5ee'),
  flat(0, -6, 140, 56, '#ffffff', 14),
  ...[-42, 0, 42].map((x) => flat(x, -13, 32, 22, '#45a5ee', 5)),
  ...[-38, 38].map((x): Shape => ({ d: ellipse(x, 24, 12), fill: '#ffffff', line: 4, lineColor: '#45a5ee' })),
];

/** It goes on beyond the screen's edge. */
const station: Shape[] = [
  built(box((LEFT + RIGHT + 28) / 2, (EAVES + GROUND) / 2, RIGHT + 12 - LEFT, GROUND - EAVES, 4), '#dcf5e4', { shade: 0 }),
  area(LEFT + 11, FLOORS[0], RIGHT, GROUND - 3, '#b4dfc4', '#a5d6b8'),
  ...FLOORS.flatMap(street),
  ...placed(busSign, { x: 640, y: EAVES - 108 }),
  built(
    smooth(`${LEFT - 2} ${EAVES + 8}!, ${LEFT + 36} ${EAVES - 40}!, ${RIGHT + 20} ${EAVES - 40}!, ${RIGHT + 20} ${EAVES + 8}!`),
    GREEN,
    {
      inside: [0, 1, 2, 3, 4, 5, 6].map((i) => patch(`M${LEFT + 92 + 120 * i} ${EAVES - 44}h60l-30 56h-66Z`, '#ffffff')),
    },
  ),
];

const MIDDLE = TOWER.right - 170;

/** A lighthouse, in which the weights are kept. */
const tower: Shape[] = [
  built(box(MIDDLE, 200, 130, 110, 8), '#fff8d6', {
    inside: [patch(star(MIDDLE, 198, 44), '#ffe36b'), soft(ellipse(MIDDLE, 198, 24), '#ffc933')],
  }),
  built(smooth(`${MIDDLE - 88} 152!, ${MIDDLE - 50} 112, ${MIDDLE} 96, ${MIDDLE + 50} 112, ${MIDDLE + 88} 152!`), '#45a5ee'),
  built(box(MIDDLE, (GROUND + 260) / 2, 340, GROUND - 260, 10), '#f7fbff', {
    inside: FLOORS.map((y) => flat(MIDDLE, y + 10, 350, 112, '#8ccbf7')),
  }),
  built(box(MIDDLE, 258, 366, 34, 14), '#45a5ee'),
  ...FLOORS.flatMap((y) => [
    built(box(TOWER.right - 10, y - 94, 28, 200, 12), '#45a5ee'),
    built(ellipse(MIDDLE, y - 116, 52), '#ffcf4d'),
    soft(ellipse(MIDDLE, y - 116, 40), '#b5e3fb', 0.2),
    stroke(`M${MIDDLE - 22} ${y - 112}l22 -24M${MIDDLE - 8} ${y - 100}l28 -30`, 6, '#ffffff'),
  ]),
];

const sign = (d: string): Frame => ({
  size: [160, 160],
  shapes: [
    { d: ellipse(0, 0, 74), fill: '#ffcf4d', line: 7, lineColor: INK, shine: 0.5 },
    { d: ellipse(0, 0, 61), fill: '#ffffff', line: 4, lineColor: INK, shade: 0.15, gloss: 0 },
    stroke(d, 19, '#128a3e'),
  ],
});

export const seaside: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Hill: {
    size: [900, 220],
    scale: 0.5,
    shapes: [farHill(900, 220), bush(330, 96, 0.4, '#a0d78b')],
  },
  Boat: {
    size: [130, 140],
    shapes: [patch('M2 -66L52 34H2Z', '#ffffff'), patch('M-6 -44V34H-46Z', '#ffd9c9'), patch('M-58 42H60L42 68H-42Z', '#f7a79b')],
  },
  Station: cutOut(LEFT - 10, 70, RIGHT - LEFT + 10, GROUND - 66, station),
  Tower: cutOut(MIDDLE - 190, 88, 380, GROUND - 84, tower),
  Sign_0: sign('M22 -30L-30 0L22 30'),
  Sign_1: sign('M-30 -17H30M-30 17H30'),
  Sign_2: sign('M-22 -30L30 0L-22 30'),
};
