/** The meadow, the bed and the road. */

import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { bush, flower, grassVerge, hills, pebbles, tree, tuft } from '#workshop/scenery/land';
import { area, cutOut, groundShadow, soft, strewn } from '#workshop/scenery/plain';

const MEADOW = '#b4e08a';

export const garden: Sheet = {
  cloud_back: cutOut(0, 0, 16, 540, [area(-4, -4, 20, 544, '#8fd4f8', '#d9f3fd', '#eefafe')]),
  grass: { ...cutOut(0, 0, 1620, 120, [hills(1620, 120, 62, 50, 4, '#c4e8a4'), hills(1620, 120, 88, 34, 3, MEADOW)]), scale: 0.6 },
  greenTile: cutOut(0, 0, 16, 700, [area(-4, -4, 20, 704, MEADOW, '#a3d977', '#97d26c')]),
  tree: { size: [170, 220], shapes: [groundShadow(0, 98, 90), ...tree(0, 96, 0.42, '#a5d993')] },
  bush2: { size: [190, 100], shapes: [bush(0, 34, 0.48, '#a5d993')] },
  bush: {
    size: [120, 70],
    shapes: [...tuft(-16, 26), ...flower(30, 6, 16, '#ffffff')],
  },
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
