import type { Shape } from '#workshop/drawing/paint';
import { ellipse, polygon } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { jellyfish, seaWindow } from '#workshop/scenery/deepSea';
import { castle } from '#workshop/scenery/land';
import { area, soft, strewn } from '#workshop/scenery/plain';
import { stripedWall } from '#workshop/scenery/room';
import { coral, lightRay, seaBed, seaweed, stone } from '#workshop/scenery/water';

const [W, H] = [2160, 1080];
/**
 * The y of the water's surface. The upper rim of the glass must cover it, even on very wide screens, where the game enlarges this picture and the
 * glass.
 */
const SURFACE = 455;
const SAND = 872;

/** A lilac wall with windows to the sea, and in front of it water with corals and a small castle. */
export const reef: Scene = {
  w: W,
  h: H,
  shapes: [
    ...stripedWall(W, SURFACE, { stripe: 90, colors: ['#c9cdfa', '#d1d5fc'] }),
    ...[270, 810, 1350, 1890].flatMap((x, i) => placed(seaWindow(460, 330, i % 2), { x, y: 236 })),
    area(0, SURFACE, W, H, '#dcfbf3', '#b4ede6', '#94dfe2'),
    ...[300, 700, 1150, 1600, 2050].map((x, i) => ({ ...lightRay(x, SURFACE, 90 + (i % 2) * 70, 440), alpha: 0.16 })),
    ...castle(1180, SAND + 10, 0.95, '#8fd2d8', '#a9e2df').map((shape) => ({ ...shape, alpha: 0.5 })),
    ...[120, 620, 900, 1500, 2020].flatMap((x, i) => seaweed(x, SAND + 20, 170 + (i % 3) * 50, '#6fcfb0')),
    ...[180, 400, 760, 1010, 1420, 1690, 1960].flatMap((x, i) =>
      placed(coral(['#f5cfd9', '#d2cbf1', '#f8dfc0'][i % 3]!), { x, y: SAND + 16, scale: 0.8 + (i % 2) * 0.4, mirrored: i % 2 === 1 }),
    ),
    stone(480, SAND + 14, 64, '#a5cfd8'),
    stone(1880, SAND + 14, 54, '#a5cfd8'),
    seaBed(0, SAND, W, H, '#f6ecd0'),
    ...strewn(90, W, 110).map(
      ({ x, y, size }): Shape => ({
        d: ellipse(x, SAND + 30 + y, 5 + size * 7, 4 + size * 3),
        fill: size < 0.5 ? '#e6d8b8' : '#ecd4d4',
        line: 0,
      }),
    ),
    ...strewn(26, W, 360).map(
      ({ x, y, size }): Shape => ({ d: ellipse(x, SURFACE + 50 + y, 5 + size * 8), line: 3, lineColor: '#ffffff', alpha: 0.6 }),
    ),
  ],
};

const GLASS = 650;
const FOOT = 555;

const gleam = (x: number, wide: number): Shape => ({
  d: polygon([x, 40], [x + wide, 40], [x + wide - 220, FOOT], [x - 220, FOOT]),
  fill: '#ffffff',
  line: 0,
  alpha: 0.12,
});

const rim = (top: number, bottom: number): Shape[] => [
  area(0, top, W, bottom, '#a79cf0', '#7f70d4'),
  area(0, top, W, top + 9, '#d9d3ff', '#c4bcfa'),
  ...Array.from({ length: W / 120 }, (_, i) => soft(ellipse(60 + i * 120, (top + bottom) / 2 + 4, 7), '#ffe29a')),
];

/** The front of the tank: two rims, a few reflections between them, and the floor below. */
export const glass: Scene = {
  w: W,
  h: GLASS,
  shapes: [
    gleam(520, 70),
    gleam(620, 24),
    gleam(1700, 90),
    gleam(1820, 30),
    ...rim(0, 44),
    area(0, FOOT + 36, W, GLASS, '#d9a97c', '#ecc59c'),
    ...rim(FOOT, FOOT + 40),
  ],
};

/** Floats behind two of the windows. */
export const floating = jellyfish('#cdbdf2');
