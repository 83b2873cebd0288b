/** A pane of ice in a wreath of fir that hangs on a ribbon, and the night behind it. */

import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, polygon, smooth, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { ribbonBow } from '#workshop/scenery/emblems';
import { centred, groundShadow, soft } from '#workshop/scenery/plain';
import { moon, stars } from '#workshop/scenery/sky';
import { snowflake, snowyFir, snowyLand } from '#workshop/scenery/snow';
import { stillSnowman } from '#workshop/scenery/snowman';
import { stand } from '../../photorobotBase/pictures/strips.ts';

const RED = { fill: '#ee4048', lineColor: '#741a30' };
export const BALLS = ['#ff5560', '#ffd23e', '#58b8ff', '#ff8fd0'];

/** The y of the pane's centre in its wreath. */
const PANE_Y = 85;

/** Returns points around the pane, whose shape is between an oval and a rectangle. */
const around = (count: number, grow = 0, from = 0): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + from) / count) * 2 * Math.PI;
    const [x, y] = [Math.sin(angle), -Math.cos(angle)];
    const reach = (Math.abs(x) ** 3 + Math.abs(y) ** 3) ** (-1 / 3);
    return [x * reach * (240 + grow), PANE_Y + y * reach * (350 + grow)];
  });

/** A tuft of fir: dark twigs, with lighter ones on top of them. Some have snow on them. */
const tuft = ([x, y]: Point, i: number): Shape[] =>
  placed(
    [
      { d: star(0, 0, 41, 11, 0.5), fill: i % 2 ? '#1f8a54' : '#2a9a5c', line: 5, lineColor: '#0f4a3a', shade: 0.5 },
      ...placed([{ d: star(0, 0, 27, 9, 0.45), fill: i % 2 ? '#5cc878' : '#7ad68a', line: 0 }], { x: -4, y: -6, turn: 20 }),
    ],
    { x, y, turn: i * 37 },
  );
const snowCap = ([x, y]: Point, size: number): Shape[] =>
  placed(
    [{ d: smooth('-34 4, -26 -14, -4 -22, 20 -16, 34 2, 18 10, 4 4, -12 12'), fill: '#ffffff', line: 4, lineColor: '#9fc4ec', shade: 0.4 }],
    {
      x,
      y: y - 14,
      scale: size,
    },
  );

/** Places of the lamps among 32 points around the pane. */
const LAMPS = [2, 8, 13, 19, 24, 30];
/** A small lamp with a warm halo. */
const bulb = ([x, y]: Point, i: number): Shape[] => {
  const fill = BALLS[i % BALLS.length]!;
  return [
    { d: ellipse(x, y, 27), fill: lighter(fill, 0.35), line: 0, alpha: 0.9, blur: 9 },
    { d: ellipse(x, y, 19), fill, line: 5, lineColor: darker(fill, 0.45), shade: 0.4 },
    { d: ellipse(x - 3, y - 4, 9), fill: '#fffbe0', line: 0, blur: 2 },
  ];
};

/** What one sees through the window: the evening sky, and snow on the sill. */
const view: Shape[] = [
  ...[-176, 176, -118, 124].map(
    (x, i): Shape => ({ d: polygon([x - 44, 330], [x, 170 + (i % 2) * 50], [x + 44, 330]), fill: '#8fb4e0', line: 0, alpha: 0.7 }),
  ),
  { d: smooth('-260 330!, -150 296, -40 318, 80 290, 260 326!, 260 480!, -260 480!'), fill: '#ffffff', line: 0, shade: 0.25 },
];

const wreath: Shape[] = [
  { d: box(0, -400, 26, 280, 0), ...RED, line: 6, shade: 0.4 },
  { d: smooth(around(24)), fade: ['#8fc0f5', '#c3e0fb', '#ffeec0'], line: 0, inside: view },
  ...around(34, -7).flatMap(tuft),
  ...around(34).flatMap((at, i) => (i % 3 === 1 && Math.abs(at[0]) > 90 ? snowCap(at, i % 2 ? 1 : 0.8) : [])),
  ...LAMPS.map((i) => around(32, 2)[i]!).flatMap(bulb),
  ...placed(ribbonBow(RED.fill, 8, RED.lineColor), { y: -296, scale: 0.9 }),
];

export const garland: Scene = centred(560, 1040, wreath);

/** The block of ice on which a character stands. */
export const ice: Sheet = { IceStand: stand('#a4d0f7', '#ffffff', '#f2faff', '#3f6fae') };

export const glare: Scene = {
  w: 120,
  h: 380,
  shapes: [{ d: 'M10 12q28 16 40 50', line: 13, lineColor: '#ffffff', alpha: 0.85 }],
};

export const flake: Scene = { w: 72, h: 72, shapes: snowflake(36, 36, 30) };

const present = (x: number, y: number, size: number, fill: string): Shape[] =>
  placed(
    [
      groundShadow(0, 0, 130, '#6f8fc4'),
      ...[-1, 1].map((way) => ({ d: ellipse(way * 19, -94, 18, 11), line: 9, lineColor: '#ffc22e' })),
      { ...soft(box(0, -42, 100, 84, 8), fill), inside: [soft(box(0, -42, 20, 90, 0), '#ffd23e', 0)] },
    ],
    { x, y, scale: size },
  );

const land = snowyLand({
  horizon: 720,
  sky: ['#1f3a94', '#3f68c8', '#8fb0ee', '#b9cdf5'],
  above: [...stars(2400, 640), ...moon(410, 260, 58)],
});

export const night: Scene = {
  ...land,
  shapes: [
    ...land.shapes,
    ...snowyFir(130, 980, 1.7),
    ...present(470, 1000, 1.2, '#58a8f5'),
    ...present(556, 1040, 0.9, '#ee4048'),
    ...stillSnowman(950, 1050, 0.66),
    ...present(1060, 1045, 0.75, '#b07be8'),
    ...present(1400, 1010, 1.5, '#ee4048'),
    ...present(1520, 1030, 1.2, '#2fa35e'),
    ...present(1455, 1058, 0.8, '#58a8f5'),
    ...present(1880, 1040, 1.1, '#ff8fd0'),
  ],
};
