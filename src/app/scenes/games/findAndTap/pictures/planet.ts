import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { hazy } from '#workshop/scenery/haze';
import { hills } from '#workshop/scenery/land';
import { crystals, moonBase } from '#workshop/scenery/moonBase';
import { centred, soft, strewn } from '#workshop/scenery/plain';
import { crater, ringedPlanet } from '#workshop/scenery/space';

const W = 2200;

/** A cloud of coloured dust. `half` is half its length. */
const dust = (x: number, y: number, half: number, fill: string): Shape[] =>
  placed([{ d: ellipse(0, 0, half, half * 0.3), fill, line: 0, alpha: 0.24, blur: 50 }], { x, y, turn: -12 });

/** The night sky. Its stars are only specks, so that the characters stand out. */
export const sky: Scene = {
  w: W,
  h: 780,
  sky: ['#10264f', '#164a72', '#2a8794', '#8fd0b8'],
  shapes: [
    ...dust(620, 250, 420, '#8a6ae0'),
    ...dust(1000, 330, 360, '#d977b8'),
    ...dust(1560, 190, 430, '#6fb4f0'),
    ...dust(1900, 380, 300, '#8a6ae0'),
    ...strewn(110, W, 620).map(({ x, y, size }) => ({
      d: ellipse(x, y, 1.5 + size * 2.5),
      fill: '#ffffff',
      line: 0,
      alpha: 0.25 + size * 0.5,
    })),
    // A moon that rises behind the dunes.
    ...hazy([soft(ellipse(1905, 590, 105), '#ffe3a8', 0.3)], '#5aaea3', 0.3),
    ...hazy(placed(ringedPlanet('#7fc4bd', '#a9dccb'), { x: 270, y: 560, scale: 0.95, turn: -14 }), '#3d9599', 0.45),
  ],
};

/** A thin, shiny bubble of 200 by 200 around a character in the sky. */
export const spaceBubble = centred(200, 200, [
  { d: ellipse(0, 0, 95), fill: '#bfeaff', line: 0, alpha: 0.2 },
  { d: ellipse(0, 0, 94), line: 5, lineColor: '#d9f6ff', alpha: 0.75 },
  { d: 'M-76 -28Q-64 -62 -34 -74', line: 11, lineColor: '#ffffff', alpha: 0.95 },
  { d: 'M32 78Q58 66 72 44', line: 5, lineColor: '#ffc4ec', alpha: 0.9 },
]);

/** A marked place on which a saucer lands. */
export const landingPlace = centred(440, 100, [
  soft(ellipse(0, 0, 206, 38), '#eda486', 0.3),
  { d: ellipse(0, -2, 180, 30), line: 7, lineColor: '#fff0d6' },
  soft(ellipse(0, -2, 90, 14), '#fff0d6', 0.2),
  ...Array.from({ length: 8 }, (_, i) => (i / 4) * Math.PI + 0.39).map((angle, i) =>
    soft(ellipse(200 * Math.cos(angle), 36 * Math.sin(angle), 12, 9), i % 2 ? '#45cfc0' : '#ff8f6b'),
  ),
]);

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
    ...placed(moonBase('#f3d0c4', '#bfe0dc'), { x: 1630, y: 150, scale: 0.6, mirrored: true }),
    hills(W, 490, 160, 50, 5, '#eda486'),
    hills(W, 490, 240, 50, 3, '#fbc18d'),
    hills(W, 490, 380, 40, 2, '#fdcc9a'),
    // The middle saucer hides this station while it waits.
    ...placed(moonBase('#d3d8f4', '#83d0e2'), { x: 1100, y: 296, scale: 0.9 }),
    ...CRATERS.flatMap(([x, y, r]) => crater(x, y, r, '#ffd9ae', '#f0ab7c')),
    ...[
      [330, 236, 0.7],
      [1790, 250, 0.7],
      [640, 330, 0.9],
      [1560, 350, 1],
    ].flatMap(([x, y, scale], i) => placed(crystals(i % 2 ? '#efb9bd' : '#c9d6c4'), { x, y, scale })),
  ],
};
