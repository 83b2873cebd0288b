import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { kitchenUnits } from '#workshop/scenery/furniture';
import { jar, jug, plate, pottedPlant, tin, utensils } from '#workshop/scenery/kitchenware';
import { area, cutOut, groundShadow, soft } from '#workshop/scenery/plain';
import { stripedWall, tiles } from '#workshop/scenery/room';
import { WALL_WIDTH } from '../config.ts';
import { fridge } from './fridge.ts';

const HEIGHT = 1080;

const TILE = 80;
const WORKTOP = 770;

/** A wall shelf with jars. It hangs so high that the guests do not cover it. */
const board = placed(
  [
    soft(box(0, 8, 300, 18, 8), '#f1cfae'),
    ...[jar('#ffd3c4', '#f3b8a6'), tin('#f6d9a8'), jar('#f9e0a6', '#eec98a'), jug('#d5e6ea', '#c2d9df')].flatMap((thing, i) =>
      placed(thing, { x: -104 + i * 68, scale: 0.9 }),
    ),
  ],
  { x: 225, y: 206 },
);

/** The kitchen wall. Everything that hangs on it is above the heads of the guests, who take up much of a narrow screen. */
const wall: Shape[] = [
  ...stripedWall(WALL_WIDTH, HEIGHT, { colors: ['#ffdfd6', '#ffe3dc'] }),
  area(0, WORKTOP - 3 * TILE - 14, WALL_WIDTH, WORKTOP, '#f7d3c8'),
  ...placed(tiles(WALL_WIDTH / TILE, 3, { w: TILE, color: (column, row) => ((row * 2 + column) % 5 === 2 ? '#ffe9e4' : '#fff6f2') }), {
    y: WORKTOP - 3 * TILE,
  }),
  ...placed(utensils(), { x: 1024, y: 106, scale: 0.74 }),
  ...board,
  ...placed(kitchenUnits(WALL_WIDTH), { y: WORKTOP }),
  groundShadow(1114, WORKTOP + 6, 120),
  ...placed(pottedPlant('#f0a894', '#a5d4a0'), { x: 1114, y: WORKTOP + 6, scale: 1.5 }),
];

export const kitchen: Sheet = {
  // This picture has a lower resolution than the screen, because nothing on it has a sharp edge.
  bg: { ...cutOut(0, 0, WALL_WIDTH, HEIGHT, wall), scale: 0.7 },
  wall_edge: { ...cutOut(0, 0, 80, HEIGHT, wall), scale: 0.7 },
  ...fridge,
  plate: { size: [580, 116], shapes: [{ d: ellipse(0, 8, 268, 42), fill: '#4f93b0', line: 0, alpha: 0.35, blur: 5 }, ...plate()] },
};
