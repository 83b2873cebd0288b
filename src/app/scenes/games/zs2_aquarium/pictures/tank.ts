/*
 * Draws the still pictures of the bathroom and the tank, and collects them in a sheet under the
 * keys that the scene's draft asks for. Shapes are listed from back to front, so the water's
 * colour comes first and the sea bed and its pebbles last. Variety comes from the index of each
 * item: the second coral, with i = 1, takes the second colour, a scale of 0.7 + 0.3 = 1 and is
 * mirrored. The water's box is 2420 wide in a picture of 2400, so it reaches 10 past each side.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, type Point } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bathShelf, roundWindow } from '#workshop/scenery/bathroom';
import { hazy } from '#workshop/scenery/haze';
import { hills } from '#workshop/scenery/land';
import { flat, strewn } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { coral, lightRay, risingBubbles, seaBed, seaweed, stone, wavelet } from '#workshop/scenery/water';
import { airBubble } from '../../aquariumBase/pictures/airBubble.ts';
import { foam, foot, rim, tap } from './tub.ts';

/**
 * Side of a large wall tile; the wall's whole size follows from it. Four rows make 4 * 158 = 632,
 * laid from y = -316 to 316 around the middle. The border's tiles are a third as wide, about 52.7.
 */
const TILE = 158;
/**
 * Must stay even. The wall is repeated sideways and its two colours alternate, so with three
 * columns two tiles of one colour would meet at each seam. The border has 3 * 2 = 6 tiles over the
 * same width of 316, which is even too.
 */
const COLUMNS = 2;
/** Tiles with a blue border near the lower edge. The upper row is above the screen. */
const wall: Shape[] = [
  flat(0, 0, COLUMNS * TILE, 4 * TILE, '#f2bf84'),
  ...placed(tiles(COLUMNS, 4, { w: TILE, joint: 6, round: 14, shade: 0.1, color: chequered('#ffe3b3', '#ffd9a0') }), {
    x: (-COLUMNS / 2) * TILE,
    y: -2 * TILE,
  }),
  flat(0, 178, COLUMNS * TILE, 66, '#e9f8f2'),
  ...placed(tiles(3 * COLUMNS, 1, { w: TILE / 3, h: 52, joint: 6, round: 9, shade: 0.2, color: chequered('#7fd3cd', '#a9e4dc') }), {
    x: (-COLUMNS / 2) * TILE,
    y: 152,
  }),
];

/** The sea behind the characters: light from above, and rocks and plants. */
const water: Shape[] = [
  { d: box(0, 0, 2420, 540, 0), fade: ['#c9f5fb', '#8bdcf4', '#58bbe9', '#3f9dd9'], line: 0 },
  ...placed([hills(2420, 540, 450, 120, 5, '#5cb9e4'), hills(2420, 540, 500, 90, 6, '#47a6da')], { x: -1210, y: -270 }),
  ...[-1000, -620, -280, 60, 440, 800, 1120].map((x, i) => ({ ...lightRay(x, -280, 90 + (i % 3) * 50, 520), alpha: 0.17, blur: 9 })),
  ...Array.from({ length: 22 }, (_, i): Shape => ({ ...wavelet(i * 110 - 1205, -226 + (i % 3) * 15, 90, '#ffffff', 5), alpha: 0.5 })),
  ...[-1120, -880, -590, -240, 190, 330, 690, 930, 1150].flatMap((x, i) =>
    seaweed(x, 262, 150 + ((i * 5) % 4) * 45, i % 2 ? '#6fd3a0' : '#3fb79b'),
  ),
  ...[-1010, -760, -410, 250, 560, 810, 1060].flatMap((x, i) =>
    placed(hazy(coral(['#ff9fb4', '#ffc08a', '#b9a2f0'][i % 3]!), '#58bbe9', 0.2), {
      x,
      y: 258,
      scale: 0.7 + (i % 2) * 0.3,
      mirrored: i % 2 > 0,
    }),
  ),
  ...[-960, -330, 110, 620, 1000].map((x, i) => stone(x, 252, 48 + (i % 3) * 14, '#7f9fd6')),
  seaBed(-1210, 226, 2420, 54, '#f9dfa2'),
  ...strewn(60, 2400, 30).map(({ x, y, size }) => flat(x - 1200, 240 + y, 10 + size * 10, 6, size < 0.5 ? '#eac984' : '#ffc9b8', 3)),
];

/** Bubbles all over the tank. The origin is the middle of the bottom. */
export const bubbles = risingBubbles(
  380,
  ...[-1010, -830, -560, -390, -90, 60, 340, 520, 790, 960].map((x, i): Point => [x, -20 - (i % 3) * 40]),
);

/** Pictures that fill the whole width of the screen. All but the water are repeated. Each is as high as the strip that it fills. */
export const tank: Sheet = {
  'Plitka_Tile (2)': { size: [COLUMNS * TILE, 4 * TILE], shapes: wall },
  Water_Tile: { size: [2400, 540], scale: 0.6, shapes: water },
  Akvarium_Up_Tile: { size: [200, 54], shapes: rim(54) },
  Akvarium_Down_Tile: { size: [200, 71], shapes: rim(71) },
  Foam: { size: [380, 160], shapes: foam },
  Tap: { size: [320, 260], shapes: tap },
  Foot: { size: [150, 80], shapes: foot },
  aquarium_bubble: { size: [200, 200], shapes: airBubble },
  Window: { size: [300, 300], shapes: roundWindow() },
  Shelf: { size: [380, 240], shapes: placed(bathShelf(), { y: 70 }) },
  Floor_Tile: {
    size: [200, 44],
    shapes: [flat(0, 0, 200, 44, '#e8eef8'), ...[-50, 50].map((x) => flat(x, 1, 94, 36, x < 0 ? '#8fc4ea' : '#b4dcf5', 6))],
  },
};
