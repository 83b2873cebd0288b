import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { hazy } from '#workshop/scenery/haze';
import { hills } from '#workshop/scenery/land';
import { crystals, moonBase } from '#workshop/scenery/moonBase';
import { soft, strewn } from '#workshop/scenery/plain';
import { crater, ringedPlanet } from '#workshop/scenery/space';

const W = 2200;

/** The night sky. Its stars are only specks, so that the characters stand out. */
export const sky: Scene = {
  w: W,
  h: 780,
  sky: ['#10264f', '#164a72', '#2a8794', '#8fd0b8'],
  shapes: [
    ...strewn(110, W, 620).map(({ x, y, size }) => ({
      d: ellipse(x, y, 1.5 + size * 2.5),
      fill: '#ffffff',
      line: 0,
      alpha: 0.25 + size * 0.5,
    })),
    ...hazy(placed(ringedPlanet('#7fc4bd', '#a9dccb'), { x: 270, y: 560, scale: 0.95, turn: -14 }), '#3d9599', 0.45),
  ],
};

const rock = (x: number, scale: number): Shape[] =>
  placed([soft(smooth('-90 0!, -60 -70, -44 -140, 0 -156, 30 -110, 44 -60, 74 -70, 110 0!'), '#d98f8a', 0.35)], { x, y: 176, scale });

// biome-ignore format: a table
const CRATERS = [[220, 330, 110], [850, 400, 77], [1350, 330, 66], [2000, 390, 121], [1860, 270, 55]] as const;

/** The sandy ground of a far planet. */
export const dunes: Scene = {
  w: W,
  h: 490,
  shapes: [
    ...[rock(150, 1), rock(330, 0.7), rock(850, 0.8), rock(1360, 0.7), rock(1900, 1), rock(2090, 0.75)].flat(),
    ...placed(moonBase('#f3d0c4', '#bfe0dc'), { x: 530, y: 146, scale: 0.72 }),
    ...placed(moonBase('#f3d0c4', '#bfe0dc'), { x: 1630, y: 150, scale: 0.6, mirrored: true }),
    hills(W, 490, 160, 50, 5, '#eda486'),
    hills(W, 490, 240, 50, 3, '#fbc18d'),
    hills(W, 490, 380, 40, 2, '#fdcc9a'),
    ...CRATERS.flatMap(([x, y, r]) => crater(x, y, r, '#ffd9ae', '#f0ab7c')),
    ...[
      [330, 236, 0.7],
      [1060, 268, 0.8],
      [1160, 252, 0.5],
      [1790, 250, 0.7],
      [640, 330, 0.9],
      [1560, 350, 1],
    ].flatMap(([x, y, scale], i) => placed(crystals(i % 2 ? '#efb9bd' : '#c9d6c4'), { x, y, scale })),
  ],
};
