import type { Shape } from '#workshop/drawing/paint';
import { ellipse, polygon } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { seaWindow } from '#workshop/scenery/deepSea';
import { hazy } from '#workshop/scenery/haze';
import { hills } from '#workshop/scenery/land';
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

/** A lilac wall with a wide window to the sea, and in front of it water with corals. */
export const reef: Scene = {
  w: W,
  h: H,
  shapes: [
    ...stripedWall(W, SURFACE, { stripe: 90, colors: ['#b9b2f6', '#c4bdfa'] }),
    ...placed(seaWindow(1740, 340), { x: W / 2, y: 240 }),
    area(0, SURFACE, W, H, '#cdf8ec', '#86e0d6', '#4cc0c9', '#37a3bd'),
    hills(W, H, SAND - 50, 120, 5, '#5cc6c8'),
    hills(W, H, SAND + 4, 70, 8, '#43aebd'),
    ...[180, 520, 860, 1240, 1600, 2000].map((x, i) => ({ ...lightRay(x, SURFACE, 90 + (i % 2) * 70, 440), alpha: 0.2, blur: 8 })),
    ...[120, 620, 880, 1400, 1560, 2020].flatMap((x, i) => seaweed(x, SAND + 20, 170 + (i % 3) * 50, '#4cbf95')),
    ...[180, 400, 760, 940, 1480, 1690, 1960].flatMap((x, i) =>
      placed(hazy(coral(['#ff9fb4', '#bda4f2', '#ffc58a'][i % 3]!), '#4cc0c9', 0.2), {
        x,
        y: SAND + 16,
        scale: 0.8 + (i % 2) * 0.4,
        mirrored: i % 2 === 1,
      }),
    ),
    stone(480, SAND + 14, 64, '#7fb3cf'),
    stone(1880, SAND + 14, 54, '#7fb3cf'),
    seaBed(0, SAND, W, H, '#fbe6b4'),
    ...strewn(90, W, 110).map(
      ({ x, y, size }): Shape => ({
        d: ellipse(x, SAND + 30 + y, 5 + size * 7, 4 + size * 3),
        fill: size < 0.5 ? '#eacb8c' : '#ffc9b8',
        line: 0,
      }),
    ),
  ],
};

const GLASS = 650;
const PANE = 720;
const FOOT = 555;

const gleam = (x: number, wide: number): Shape => ({
  d: polygon([x, 40], [x + wide, 40], [x + wide - 220, FOOT], [x - 220, FOOT]),
  fill: '#ffffff',
  line: 0,
  alpha: 0.12,
});

const rim = (top: number, bottom: number): Shape[] => [
  area(0, top, PANE, bottom, '#a79cf0', '#7f70d4'),
  area(0, top, PANE, top + 9, '#d9d3ff', '#c4bcfa'),
  ...Array.from({ length: PANE / 120 }, (_, i) => soft(ellipse(60 + i * 120, (top + bottom) / 2 + 4, 7), '#ffe29a')),
];

/** The front of the tank: two rims, a reflection between them, and the floor below. It can be repeated horizontally. */
export const glass: Scene = {
  w: PANE,
  h: GLASS,
  shapes: [gleam(400, 70), gleam(500, 24), ...rim(0, 44), area(0, FOOT + 36, PANE, GLASS, '#d9a97c', '#ecc59c'), ...rim(FOOT, FOOT + 40)],
};
