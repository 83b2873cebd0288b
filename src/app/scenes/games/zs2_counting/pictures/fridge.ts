import type { Shape } from '#workshop/drawing/paint';
import { box, polygon, puffs } from '#workshop/drawing/path';
import { area, cutOut } from '#workshop/scenery/plain';

/** Colours of the fridge: its front, its side, and the seal of its door. */
export const ENAMEL = '#6fcfc9';
export const SIDE = '#4aa9a8';
export const SEAL = '#f6fbff';

/** Dimensions of the open fridge, in screen coordinates. To the right of `RIGHT`, its frame and its outer side take up another 80 px. */
const HEIGHT = 1080;
const GAP = 290;
const LEFT = 80;
const RIGHT = 900;

/** Returns a glass shelf, seen a little from above. Its board reaches from `y` - 55 to `y` + 35. */
const board = (y: number): Shape[] => [
  { d: polygon([172, y - 55], [858, y - 55], [RIGHT, y + 35], [126, y + 35]), fade: ['#c4e4f3', '#e2f4fc'], line: 0 },
  area(126, y + 35, RIGHT, y + 41, '#ffffff'),
  area(126, y + 41, RIGHT, y + 58, '#a9d6ea', '#8cc3de'),
  area(126, y + 58, RIGHT, y + 82, '#7fb4d055', '#7fb4d000'),
];

/** A warm lamp at the top of the fridge, which shines on the shelves. */
const lamp: Shape[] = [
  { d: polygon([400, 40], [626, 40], [840, 620], [186, 620]), fade: ['#fff7cfcc', '#fff7cf00'], line: 0, blur: 16 },
  { d: polygon([LEFT, -10], [LEFT + 870, -10], [858, 44], [172, 44]), fill: '#d5ebf5', line: 0 },
  area(172, 44, 858, 50, '#b4d7e7'),
  { d: box(513, 26, 270, 34, 17), fill: '#ffe27a', line: 5, lineColor: '#d9b04c', shade: 0.2, gloss: 0.8 },
  { d: box(513, 24, 210, 10, 5), fill: '#fffbe6', line: 0 },
];

/** The vegetable drawer at the bottom. Something green can be seen through its front. */
const drawer: Shape[] = [
  {
    d: box(513, 1070, 764, 130, 22),
    fill: '#bfe6ea',
    line: 5,
    lineColor: '#86bccb',
    shade: 0.25,
    inside: [
      {
        d: puffs(0, 0, 1, [230, 1076, 46], [300, 1064, 40], [370, 1080, 44], [660, 1074, 46], [730, 1064, 42], [800, 1082, 46]),
        fill: '#a5dcb4',
        line: 0,
      },
    ],
  },
  { d: box(513, 1040, 190, 26, 13), fill: '#ffffff', line: 5, lineColor: '#86bccb', shade: 0.3 },
];

/** The inside of the fridge without its shelves: a white lining, the lamp and the drawer. */
const inside: Shape[] = [
  area(LEFT, 0, LEFT + 870, HEIGHT, '#d3eaf5'),
  area(172, 0, 858, HEIGHT, '#e9f6fc', '#d6edf8'),
  area(166, 0, 174, HEIGHT, '#bddceb'),
  area(856, 0, 864, HEIGHT, '#bddceb'),
  ...lamp,
  ...drawer,
  area(LEFT, 0, LEFT + 26, HEIGHT, ENAMEL),
  area(LEFT + 26, 0, LEFT + 46, HEIGHT, SEAL),
  area(LEFT + 44, 0, LEFT + 47, HEIGHT, '#b9d6e4'),
];

/** The right edge of the fridge. The game repeats this picture from top to bottom. */
const edge: Shape[] = [
  area(RIGHT, 0, RIGHT + 20, GAP, SEAL),
  area(RIGHT + 20, 0, RIGHT + 50, GAP, ENAMEL),
  area(RIGHT + 50, 0, RIGHT + 80, GAP, SIDE),
  area(RIGHT, 0, RIGHT + 3, GAP, '#b9d6e4'),
];

export const fridge = {
  fridge_tile: { ...cutOut(LEFT, 0, 870, HEIGHT, inside), scale: 0.8 },
  wall_tile: cutOut(RIGHT, 0, 80, GAP, edge),
  shelf: cutOut(-200, 350, 1110, 84, board(350)),
};
