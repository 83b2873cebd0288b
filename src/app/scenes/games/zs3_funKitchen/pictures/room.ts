/** The kitchen's walls and tables, and all that lies on them and does not move by itself. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { trailParticle } from '#workshop/scenery/baking';
import { ribbonBow, shinyStar } from '#workshop/scenery/emblems';
import { kitchenUnits, wallShelf } from '#workshop/scenery/furniture';
import { bottle, jar, plate, pottedPlant, tin, utensils } from '#workshop/scenery/kitchenware';
import { area, cutOut, flat, soft } from '#workshop/scenery/plain';
import { archedWindow, chequered, stripedWall, tiles } from '#workshop/scenery/room';

export const INK = '#4b2a3f';

/** A strip to be laid side by side; it is drawn from (0, 0) and beyond its edges. */
const strip = (w: number, h: number, shapes: Shape[]) => cutOut(0, 0, w, h, shapes);
const ground = (w: number, h: number, ...colors: string[]) => area(-4, -4, w + 4, h + 4, ...colors);

export const bands: Sheet = {
  wall_tile: strip(160, 573, [ground(160, 573, '#fff3c4', '#fff3c4'), ...stripedWall(160, 573, { colors: ['#ffedb0', '#fff3c4'] })]),
  Plitka_Tile: strip(150, 300, [
    ground(150, 300, '#f4fffb', '#f4fffb'),
    ...tiles(2, 4, { w: 75, shade: 0.15, color: chequered('#c6ebe0', '#d9f3ea') }),
    area(-4, -4, 154, 14, '#a5dccd', '#8fcdbd'),
  ]),
  wall_shadow_tile: strip(16, 244, [ground(16, 244, '#4b7a7000', '#4b7a7000', '#4b7a7050')]),
  Table_1: strip(16, 256, [ground(16, 256, '#d9d2ee', '#efeafa', '#f7f3ff'), area(-4, -4, 20, 6, '#c1b7e0', '#cfc6e8')]),
  Table_Down_Tile: strip(16, 44, [ground(16, 44, '#c3b6e6', '#a898d6'), area(-4, -4, 20, 6, '#ffffff', '#e4dcf7')]),
  Shelves: cutOut(0, 36, 480, 360, [
    area(-4, 0, 484, 400, '#9fd3c4', '#9fd3c4'),
    ...kitchenUnits(480, { body: '#9fd3c4', door: '#c9ede2', panel: '#bce6d9', knob: '#fff8e0' }),
  ]),
  Table_2: strip(136, 339, [
    ground(136, 339, '#fff6ee', '#fffaf4'),
    { ...flat(34, 170, 68, 350, '#ff9d9d'), alpha: 0.3 },
    ...[0, 1, 2, 3].map((row) => ({ ...flat(68, 20 + row * 80 + row * row * 3, 150, 34 + row * 6, '#ff9d9d'), alpha: 0.3 })),
    area(-4, -4, 140, 7, '#e99a9a', '#f3b5b0'),
  ]),
};

const CUTTING_BOARD = smooth('-250 -100, 0 -101, 250 -100, 278 -78, 302 62, 276 88, 0 89, -276 88, -302 62, -278 -78');

export const lettuce: Shape[] = [
  {
    d: join(
      ellipse(0, 0, 56, 26),
      ...[-48, -22, 8, 36].flatMap((x, i) => [ellipse(x, -16 - (i % 3) * 3, 19, 15), ellipse(x, 16 + (i % 3) * 3, 19, 14)]),
      ellipse(-58, 0, 16),
    ),
    fill: '#8fdc5a',
    line: 4,
    lineColor: '#2f6b2f',
    shade: 0.5,
  },
  { d: 'M52 0H-48M22 0L0 -19M22 0L0 19M-12 0L-32 -16M-12 0L-32 16', line: 4, lineColor: '#d6f7b0' },
];

const outlined = (d: string, fill: string, line = 6, more: Partial<Shape> = {}): Shape => ({
  d,
  fill,
  line,
  lineColor: INK,
  shade: 0.5,
  ...more,
});

export const chefsHat: Shape[] = [
  outlined(join(ellipse(-112, -36, 84), ellipse(0, -80, 96), ellipse(112, -36, 84), box(0, 50, 250, 150, 10)), '#ffffff', 10),
  { d: 'M-70 96Q-84 40 -70 -6M0 96V-20M70 96Q84 40 70 -6', line: 8, lineColor: '#ddd6ee' },
  outlined(smooth('-136 96!, 0 84, 136 96!, 140 170!, 0 156, -140 170!'), '#ffffff', 10),
];

export const things: Sheet = {
  Window: { size: [480, 500], shapes: placed(archedWindow({ frame: '#fffdf6', sill: '#ffffff' }), { y: 210 }) },
  Jars: {
    size: [460, 280],
    shapes: [
      ...placed(wallShelf(400), { y: 70 }),
      ...[jar(), bottle(), tin(), pottedPlant()].flatMap((thing, i) => placed(thing, { x: -140 + i * 90, y: 44 })),
    ],
  },
  Utensils: { size: [400, 250], shapes: placed(utensils('#e9bf86'), { x: -190, y: -115 }) },
  Towel: {
    size: [120, 180],
    shapes: [
      soft(ellipse(0, -74, 11), '#e9bf86'),
      {
        ...soft(smooth('-10 -70!, 10 -70!, 42 -10, 50 76!, 0 82, -50 76!, -42 -10'), '#ffc4c4'),
        inside: [flat(0, 40, 120, 12, '#ffffff'), flat(0, 60, 120, 6, '#ffffff')],
      },
    ],
  },
  Board_2_Shadow: { size: [660, 240], shapes: placed([{ d: CUTTING_BOARD, fill: '#4b3a5a', line: 0, alpha: 0.25, blur: 6 }], { y: 10 }) },
  Board_2: {
    size: [630, 220],
    shapes: [
      ...placed([outlined(CUTTING_BOARD, '#c98d4f', 6, { lineColor: '#7a4a2c' })], { y: 16 }),
      outlined(CUTTING_BOARD, '#f0c68a', 6, {
        lineColor: '#7a4a2c',
        shade: 0.3,
        inside: [
          {
            d: 'M-240 -60Q-60 -72 200 -58M-200 -14Q40 -2 250 -18M-260 34Q-80 22 120 36M-60 66Q100 58 250 64',
            line: 4,
            lineColor: '#e0ae6c',
          },
        ],
      }),
      { d: ellipse(-254, -4, 15, 11), fill: '#a8713f', line: 4, lineColor: '#7a4a2c' },
    ],
  },
  Podnos: {
    size: [680, 200],
    shapes: [
      { d: box(4, 22, 640, 140, 64), fill: '#4b3a5a', line: 0, alpha: 0.25, blur: 4 },
      outlined(box(0, 4, 650, 156, 70), '#ff8a6b', 5),
      { d: box(0, 2, 570, 120, 52), fill: '#ffc2a3', line: 3, lineColor: '#e0664a', shade: 0.3 },
      ...[-1, 1].map((side) => flat(side * 305, 4, 12, 56, '#b8452f', 6)),
    ],
  },
  FARTUK: {
    size: [290, 330],
    shapes: [
      { d: 'M-58 -100L-74 -154M58 -100L74 -154', line: 14, lineColor: '#e8483f' },
      outlined(
        smooth('-68 -108!, 68 -108!, 80 -24, 134 14!, 132 124, 104 152, 0 158, -104 152, -132 124, -134 14!, -80 -24'),
        '#ffffff',
        9,
        {
          inside: [flat(0, 22, 290, 20, '#ff6b5e')],
        },
      ),
      outlined(box(0, 90, 116, 66, 20), '#ff6b5e', 7),
      ...[-40, 40].map((x) => ({ d: ellipse(x, -80, 10), fill: '#ff6b5e', line: 0 })),
    ],
  },
  SHAPKA: { size: [420, 370], shapes: chefsHat },
  Board_1: {
    size: [396, 516],
    shapes: [
      outlined(box(0, 0, 384, 504, 36), '#e9ac66', 7, { lineColor: '#7a4a2c' }),
      { d: box(0, 0, 352, 472, 24), fill: '#fffdf4', line: 3, lineColor: '#c98d4f', shade: 0.1, gloss: 0 },
    ],
  },
  Bow: {
    size: [150, 110],
    shapes: [
      ...bothSides([outlined(smooth('0 -6!, 40 34!, 24 36!, 18 48!'), '#e8483f', 5)]),
      ...placed(ribbonBow('#ff6b5e', 8, INK), { y: -12, scale: 0.6 }),
    ],
  },
  line_1: { size: [260, 10], shapes: [flat(0, 0, 250, 5, '#f0c9a0', 2)] },
  ZAPECH_ZVEZDA: { size: [300, 300], shapes: shinyStar(0, 0, 140, { line: 14, lineColor: '#d98a14' }) },
  Plate_3: {
    size: [340, 150],
    shapes: [
      { d: ellipse(4, 12, 156, 54), fill: '#4b3a5a', line: 0, alpha: 0.25, blur: 3 },
      ...plate({ w: 320, h: 116, rim: '#6cc6f5', ink: '#2f5f8f', middle: '#ffffff' }).map((shape) => ({ ...shape, line: shape.line && 4 })),
    ],
  },
  Grass: { size: [160, 84], shapes: lettuce },
  trail_particle: trailParticle,
};
