import type { Shape } from '#workshop/drawing/paint';
import { box, type Point, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bathShelf, roundWindow } from '#workshop/scenery/bathroom';
import { castle } from '#workshop/scenery/land';
import { flat } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { coral, lightRay, risingBubbles, seaBed, seaweed, stone, wavelet } from '#workshop/scenery/water';
import { airBubble } from '../../aquariumBase/pictures/airBubble.ts';

const TILE = 158;
/** Tiles with a blue border near the lower edge. The upper row is above the screen. */
const wall: Shape[] = [
  flat(0, 0, 6 * TILE, 4 * TILE, '#f3dcb4'),
  ...placed(tiles(6, 4, { w: TILE, joint: 6, round: 14, shade: 0.1, color: chequered('#fdf0d6', '#fbe9c8') }), {
    x: -3 * TILE,
    y: -2 * TILE,
  }),
  flat(0, 178, 6 * TILE, 66, '#e6eef6'),
  ...placed(tiles(18, 1, { w: TILE / 3, h: 52, joint: 6, round: 9, shade: 0.2, color: chequered('#bfdcf0', '#d9ebf7') }), {
    x: -3 * TILE,
    y: 152,
  }),
];

/** Rocks and plants in the distance. */
const reef = (fill: string, y: number): Shape => ({
  d: smooth(
    `-560 280!, -560 ${y}, -430 ${y - 60}, -300 ${y + 14}, -120 ${y - 20}, 30 ${y + 40}, 210 ${y - 70}, 360 ${y}, 560 ${y}, 560 280!`,
  ),
  fill,
  line: 0,
  alpha: 0.6,
  blur: 3,
});

const water: Shape[] = [
  { d: box(0, 0, 1100, 540, 0), fade: ['#d8f7fd', '#a9e4f9', '#84d0f3', '#74c3ec'], line: 0 },
  reef('#7cc8ee', 130),
  reef('#69b9e4', 200),
  ...[
    [-300, 90],
    [-120, 160],
    [110, 60],
    [300, 130],
  ].flatMap(([x, width]) => [{ ...lightRay(x!, -280, width!), alpha: 0.16, blur: 8 }]),
  ...Array.from({ length: 10 }, (_, i): Shape => ({ ...wavelet(i * 110 - 545, -226 + (i % 3) * 15, 90, '#ffffff', 5), alpha: 0.45 })),
  ...seaweed(-430, 262, 250, '#5fc79a'),
  ...seaweed(-330, 262, 150, '#86d68c'),
  ...seaweed(120, 262, 190, '#5fc79a'),
  ...seaweed(400, 262, 280, '#86d68c'),
  ...seaweed(480, 262, 150, '#5fc79a'),
  ...castle(-40, 262, 0.8, '#c6b8ea', '#d9e4fa').map((shape) => ({ ...shape, alpha: 0.6 })),
  ...placed(coral('#f3cbdc'), { x: 300, y: 262, scale: 0.9 }),
  ...placed(coral('#f6dcc6'), { x: -480, y: 262, scale: 0.7, mirrored: true }),
  ...placed(coral('#d6caf3'), { x: -250, y: 262, scale: 0.8 }),
  stone(-230, 250, 70, '#a9b9dd'),
  stone(-150, 250, 44, '#c3b4dd'),
  stone(270, 250, 60, '#b5c4e2'),
  seaBed(-550, 236, 1100, 44),
];

/** Bubbles all over the tank. The origin is the middle of the bottom. */
export const bubbles = risingBubbles(
  380,
  ...[-1010, -830, -560, -390, -90, 60, 340, 520, 790, 960].map((x, i): Point => [x, -20 - (i % 3) * 40]),
);

/** Returns the frame of the glass, lit from above. */
const rim = (height: number): Shape[] => [
  flat(0, 0, 200, height, '#8fa8dd'),
  flat(0, 8 - height / 2, 200, 16, '#c6d6f7'),
  flat(0, height / 2 - 6, 200, 12, '#6a82bd'),
];

/** Pictures that are repeated across the whole screen. Each is as high as the strip that it fills. */
export const tank: Sheet = {
  'Plitka_Tile (2)': { size: [6 * TILE, 4 * TILE], shapes: wall },
  Water_Tile: { size: [1100, 540], shapes: water },
  Akvarium_Up_Tile: { size: [200, 54], shapes: rim(54) },
  Akvarium_Down_Tile: { size: [200, 71], shapes: rim(71) },
  aquarium_bubble: { size: [200, 200], shapes: airBubble },
  Window: { size: [300, 300], shapes: roundWindow() },
  Shelf: { size: [380, 240], shapes: placed(bathShelf(), { y: 70 }) },
  Floor_Tile: { size: [200, 33], shapes: [flat(0, 0, 200, 33, '#c98d5e'), flat(0, -14, 200, 6, '#e3b184')] },
};
