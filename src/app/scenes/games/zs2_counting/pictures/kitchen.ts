import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { kitchenUnits } from '#workshop/scenery/furniture';
import { jar, jug, plate, tin, utensils } from '#workshop/scenery/kitchenware';
import { area, cutOut, soft } from '#workshop/scenery/plain';
import { stripedWall, tiles } from '#workshop/scenery/room';
import { fridge } from './fridge.ts';

const WIDTH = 960;
const HEIGHT = 1080;

const TILE = 80;
const WORKTOP = 770;

/** Jars on a board, high enough for nothing of it to stick out behind a guest's head. */
const board = placed(
  [
    soft(box(0, 8, 300, 18, 8), '#f1cfae'),
    ...[jar('#ffd3c4', '#f3b8a6'), tin('#f6d9a8'), jar('#f9e0a6', '#eec98a'), jug('#d5e6ea', '#c2d9df')].flatMap((thing, i) =>
      placed(thing, { x: -104 + i * 68, scale: 0.9 }),
    ),
  ],
  { x: 690, y: 206 },
);

const wall: Shape[] = [
  ...stripedWall(WIDTH, HEIGHT, { colors: ['#ffdfd6', '#ffe3dc'] }),
  area(0, WORKTOP - 3 * TILE - 14, WIDTH, WORKTOP, '#f7d3c8'),
  ...placed(tiles(WIDTH / TILE, 3, { w: TILE, color: (column, row) => ((row * 2 + column) % 5 === 2 ? '#ffe9e4' : '#fff6f2') }), {
    y: WORKTOP - 3 * TILE,
  }),
  ...placed(utensils(), { x: 60, y: 345, scale: 0.85 }),
  ...board,
  ...placed(kitchenUnits(WIDTH), { y: WORKTOP }),
];

export const kitchen: Sheet = {
  bg: cutOut(0, 0, WIDTH, HEIGHT, wall),
  ...fridge,
  plate: { size: [580, 116], shapes: [{ d: ellipse(0, 8, 268, 42), fill: '#4f93b0', line: 0, alpha: 0.35, blur: 5 }, ...plate()] },
};
