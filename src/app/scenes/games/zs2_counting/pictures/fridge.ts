import type { Shape } from '#workshop/drawing/paint';
import { polygon } from '#workshop/drawing/path';
import { area, cutOut } from '#workshop/scenery/plain';

/** Its paint, in the light and on its side. */
export const ENAMEL = '#6fcfc9';
export const SIDE = '#4aa9a8';
export const SEAL = '#f6fbff';

/** Places are those on the screen, where the fridge stands from x = 80 to 980; its shelves are that far apart. */
const GAP = 290;
const LEFT = 80;
const RIGHT = 900;

/** A glass shelf, seen a little from above. Its board lies from `y` - 55 to `y` + 35. */
const board = (y: number): Shape[] => [
  { d: polygon([172, y - 55], [858, y - 55], [RIGHT, y + 35], [126, y + 35]), fade: ['#c4e4f3', '#e2f4fc'], line: 0 },
  area(126, y + 35, RIGHT, y + 41, '#ffffff'),
  area(126, y + 41, RIGHT, y + 58, '#a9d6ea', '#8cc3de'),
  area(126, y + 58, RIGHT, y + 82, '#7fb4d055', '#7fb4d000'),
];

/** One shelf's height of the inside: the white lining, and cold light from above. */
const inside: Shape[] = [
  area(LEFT, 0, LEFT + 870, GAP, '#e4f3fa'),
  area(172, 0, 858, GAP, '#f3fbff'),
  area(172, 60, 858, 200, '#ffffff', '#ffffff00'),
  area(166, 0, 174, GAP, '#d0e7f2'),
  area(856, 0, 864, GAP, '#d0e7f2'),
  ...board(60),
  area(LEFT, 0, LEFT + 26, GAP, ENAMEL),
  area(LEFT + 26, 0, LEFT + 46, GAP, SEAL),
  area(LEFT + 44, 0, LEFT + 47, GAP, '#b9d6e4'),
];

const edge: Shape[] = [
  area(RIGHT, 0, RIGHT + 20, GAP, SEAL),
  area(RIGHT + 20, 0, RIGHT + 50, GAP, ENAMEL),
  area(RIGHT + 50, 0, RIGHT + 80, GAP, SIDE),
  area(RIGHT, 0, RIGHT + 3, GAP, '#b9d6e4'),
];

export const fridge = {
  fridge_tile: cutOut(LEFT, 0, 870, GAP, inside),
  wall_tile: cutOut(RIGHT, 0, 80, GAP, edge),
  shelf: cutOut(-200, 350, 1110, 84, board(350)),
};
