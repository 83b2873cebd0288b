import type { Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { flat } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { fish, lightRay, seaBed, seaweed, stone } from '#workshop/scenery/water';

const TILE = 158;
/** Two by two tiles, one of them with a fish. */
const wall: Shape[] = [
  flat(0, 0, 2 * TILE, 2 * TILE, '#f5dcb0'),
  ...placed(tiles(2, 2, { w: TILE, joint: 8, round: 16, shade: 0.07, color: chequered('#fcebcb', '#fbe7c1') }), { x: -TILE, y: -TILE }),
  ...placed(fish('#f6dba9'), { x: -TILE / 2, y: -TILE / 2 }),
];

const water: Shape[] = [
  { d: box(0, 0, 1100, 540, 0), fade: ['#b5ecfb', '#86d6f4', '#5cbdea'], line: 0 },
  lightRay(-260, -280, 90),
  lightRay(-60, -280, 150),
  lightRay(330, -280, 110),
  ...seaweed(-430, 262, 250, '#5fc79a'),
  ...seaweed(-330, 262, 150, '#86d68c'),
  ...seaweed(120, 262, 190, '#5fc79a'),
  ...seaweed(400, 262, 280, '#86d68c'),
  ...seaweed(480, 262, 150, '#5fc79a'),
  stone(-230, 250, 70, '#a9b9dd'),
  stone(-150, 250, 44, '#c3b4dd'),
  stone(270, 250, 60, '#b5c4e2'),
  seaBed(-550, 244, 1100, 36),
];

/** Returns the frame of the glass, lit from above. */
const rim = (height: number): Shape[] => [
  flat(0, 0, 200, height, '#8fa8dd'),
  flat(0, 8 - height / 2, 200, 16, '#c6d6f7'),
  flat(0, height / 2 - 6, 200, 12, '#6a82bd'),
];

/** Pictures that are repeated across the whole screen. Each is as high as the strip that it fills. */
export const tank: Sheet = {
  'Plitka_Tile (2)': { size: [2 * TILE, 2 * TILE], shapes: wall },
  Water_Tile: { size: [1100, 540], shapes: water },
  Akvarium_Up_Tile: { size: [200, 54], shapes: rim(54) },
  Akvarium_Down_Tile: { size: [200, 71], shapes: rim(71) },
  Floor_Tile: { size: [200, 33], shapes: [flat(0, 0, 200, 33, '#c98d5e'), flat(0, -14, 200, 6, '#e3b184')] },
};
