/** The garden, the bed and the road. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { cabbages, scarecrow, sunflower, tulip } from '#workshop/scenery/garden';
import { hazy } from '#workshop/scenery/haze';
import { bush, fence, grassVerge, house, pebbles, tree, tuft, wildflowers } from '#workshop/scenery/land';
import { area, cutOut, groundShadow, soft, standingFrame, strewn } from '#workshop/scenery/plain';

/**
 * The colour that `hazy` gets for the things behind the road. The number beside it differs by
 * layer: 0.3 for the trees and houses at the fence and for the scarecrow, 0.25 for the vegetables
 * and flowers in front of them.
 */
const AIR = '#e2f4c8';

/**
 * `x` and `y` are the foot of the tree, and `k` scales the tree, its shadow and its apples
 * together. The eight apples are strewn over a field that is centred on the trunk. With `k` = 0.5,
 * the field is 110 wide and 95 high, and starts 55 to the left of the trunk and 195 above its
 * foot.
 */
const appleTree = (x: number, y: number, k: number): Shape[] => [
  groundShadow(x, y, 200 * k),
  ...tree(x, y, k, '#94d08a'),
  ...strewn(8, 220 * k, 190 * k).map((at) => soft(ellipse(x - 110 * k + at.x, y - 390 * k + at.y, 13 * k), '#ff9d8f')),
];

/** A bed of tulips along the road. */
const tulips = (x: number, y: number, count: number): Shape[] => [
  soft(ellipse(x + (count - 1) * 19, y, count * 21 + 8, 15), '#c9a377'),
  ...Array.from({ length: count }, (_, i) =>
    placed(tulip(62 - (i % 3) * 8, ['#ff9fb0', '#ffd76a', '#fff4f0'][i % 3]!), { x: x + i * 38, y: y + (i % 2) * 6 }),
  ).flat(),
];

/** Stones of a path from the fence to the road: x, y and half the width. */
// biome-ignore format: pairs
const STONES = [
  [-58, 420, 22], [-40, 456, 26], [-62, 500, 30], [-76, 552, 35],
  [-112, 612, 40], [-152, 680, 46], [-196, 756, 52], [-220, 842, 58],
] as const;

/** The garden between the sky and the road. Here, x is relative to the centre of the screen, and y to its top. */
const land: Shape[] = [
  soft(smooth('-1260 700!, -1260 300, -900 262, -420 318, 60 276, 560 322, 980 270, 1260 300, 1260 700!'), '#c2e6a2', 0.3),
  ...hazy(
    [
      ...appleTree(-1040, 362, 0.46),
      ...house(-800, 356, 0.9, '#f2917f'),
      ...appleTree(-520, 366, 0.42),
      ...appleTree(-150, 362, 0.44),
      bush(240, 344, 0.42, '#94d08a'),
      ...appleTree(590, 362, 0.44),
      bush(800, 344, 0.5, '#94d08a'),
      ...appleTree(1040, 362, 0.46),
      ...placed(fence(11_600, { planks: '#fff3dc', rails: '#f3e0ba' }), { y: 372, scale: 0.215 }),
    ],
    AIR,
    0.3,
  ),
  area(-1210, 400, 1210, 930, '#b9e28f', '#a5d97a', '#97d26c'),
  ...hazy(
    [
      ...[
        [-930, 462],
        [-1010, 524],
        [830, 722],
        [890, 800],
      ].flatMap(([x, y]) => placed(cabbages(310), { x, y })),
      ...wildflowers(16, -560, 440, 380, 400, 11),
      ...wildflowers(12, 20, 680, 800, 120, 11),
      ...placed([...sunflower(-46, 190), ...sunflower(8, 266), ...sunflower(54, 150), ...tuft(0, 6, '#62b872')], { x: -850, y: 850 }),
      ...tulips(-478, 886, 5),
    ],
    AIR,
    0.25,
  ),
  ...STONES.map(([x, y, r]) => soft(ellipse(x, y, r, r * 0.4), '#e9dcae', 0.35)),
];

/**
 * The keys are the textures that draft.ts and `GardenBed` ask for. `cloud_back` is only 16 wide,
 * because the draft stretches it to twice the screen's width. `land` is cut out from y = 150, and
 * the draft places its top at 150 too, so both numbers must change together. It ends at 150 + 770
 * = 920, which is 20 below the road's upper edge at 900, so no gap shows. The hills lie between
 * `clumba_bg_big` and `clumba_grass`, whose equal width of 850 keeps the back and the front of the
 * bed in line.
 */
export const garden: Sheet = {
  cloud_back: cutOut(0, 0, 16, 540, [area(-4, -4, 20, 544, '#8fd4f8', '#d9f3fd', '#eefafe')]),
  land: { ...cutOut(-1200, 150, 2400, 770, land), scale: 0.7 },
  scarecrow: standingFrame(hazy(scarecrow, AIR, 0.3)),
  roadTile: cutOut(0, 0, 480, 180, [area(-4, -4, 484, 184, '#e2c79a', '#eddab4', '#e6cfa5'), ...pebbles(30, 55, 420, 110, '#d8bb8c')]),
  road2Tile: cutOut(0, 0, 120, 50, grassVerge('#9dd571')),
  clumba_bg_big: cutOut(0, 0, 850, 150, [
    { d: smooth('60 6, 425 4, 800 6, 836 30, 842 100!, 8 100!, 18 30'), fill: '#9a6742', line: 0, shade: 0.5 },
    ...strewn(26, 760, 56).map(({ x, y }) => ({ d: ellipse(x + 45, y + 18, 6, 3), fill: '#7d4f33', line: 0 })),
  ]),
  clumba_hill: cutOut(0, 0, 150, 50, [soft(smooth('4 38, 30 14, 75 3, 120 14, 146 38, 75 47'), '#b98052', 0.7)]),
  clumba_grass: cutOut(0, 0, 850, 100, [
    { d: box(425, 74, 820, 20, 10), fill: '#4b3a5a', line: 0, alpha: 0.2, blur: 5 },
    { d: box(425, 50, 842, 46, 10), fill: '#e9bd7e', line: 4, lineColor: '#a8764e', shade: 0.5 },
    ...[16, 290, 560, 834].map((x) => ({ d: box(x, 48, 24, 62, 7), fill: '#d9a565', line: 4, lineColor: '#a8764e' })),
    ...[90, 210, 400, 640, 750].flatMap((x) => tuft(x, 92)),
  ]),
};
