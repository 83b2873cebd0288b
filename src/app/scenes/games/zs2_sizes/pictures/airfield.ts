import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import { bush, cloud, type Scene, tree } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { house } from '#workshop/scenery/land';

const GRASS = '#a9dc82';

export const sky: Scene = { w: 64, h: 579, sky: ['#8fd4f8', '#c4ebfd', '#eefafe'], shapes: [] };

/** A meadow with a road; one pattern of it, to be laid side by side. */
export const road: Scene = {
  w: 480,
  h: 499,
  sky: [GRASS, '#93cf6c', '#86c761'],
  shapes: [
    { d: box(240, 318, 500, 176, 0), fill: '#b9d78c', line: 0 },
    { d: box(240, 318, 500, 160, 0), fade: ['#e2cda8', '#eddcbb', '#e2cda8'], line: 0 },
    ...[120, 360].map((x): Shape => ({ d: box(x, 318, 120, 9, 4), fill: '#f8eed8', line: 0 })),
    ...[
      [70, 120],
      [300, 170],
      [200, 450],
      [420, 465],
    ].map(
      ([x, y]): Shape => ({
        d: smooth(`${x! - 12} ${y}, ${x! - 7} ${y! - 14}, ${x} ${y! - 3}, ${x! + 7} ${y! - 16}, ${x! + 12} ${y}`, false),
        line: 5,
        lineColor: '#7fbd58',
      }),
    ),
  ],
};

/** What stands on the horizon, and the place where the boxes are put down. */
export const landscape: Sheet = {
  Grass: {
    size: [1840, 170],
    shapes: [
      {
        d: smooth('-940 100!, -940 -30, -700 -52, -420 -20, -120 -44, 180 -60, 480 -24, 740 -50, 940 -30, 940 100!'),
        fade: [lighter(GRASS, 0.35), GRASS],
        line: 0,
      },
    ],
  },
  House: { size: [230, 220], shapes: house(0, 106, 0.86, '#f7c6b8', '#fffcf5') },
  Trees: {
    size: [400, 230],
    shapes: [...tree(-120, 108, 0.4, '#a9dd93'), ...tree(70, 110, 0.48, '#a0d78b'), bush(-20, 108, 0.4, '#b2e29c')],
  },
  H_Place: {
    size: [680, 150],
    shapes: [
      { d: ellipse(0, 0, 326, 66), fill: '#cfe3ea', line: 0, shade: 0.2 },
      { d: ellipse(0, 0, 292, 55), line: 8, lineColor: '#ffffff' },
      { d: join(box(-62, 0, 26, 70, 4), box(62, 0, 26, 70, 4), box(0, 0, 120, 16, 4)), fill: '#ffffff', line: 0 },
    ],
  },
};

/** A flat crate on which the characters stand. */
export const crate: Scene = {
  w: 520,
  h: 136,
  shapes: [
    { d: smooth('40 10!, 480 10!, 512 66!, 8 66!'), fill: '#f3cf96', line: 7, lineColor: '#6b4232', shade: 0.4 },
    ...[150, 260, 370].map((x): Shape => ({ d: `M${260 + (x - 260) * 0.88} 14L${x} 62`, line: 4, lineColor: '#d9a868' })),
    { d: box(260, 98, 504, 62, 12), fill: '#e5b06c', line: 7, lineColor: '#6b4232', shade: 0.6 },
    { d: 'M18 98H502', line: 5, lineColor: '#b97f45' },
    ...[46, 260, 474].map((x): Shape => ({ d: box(x, 98, 30, 62, 6), fill: '#f3cf96', line: 5, lineColor: '#6b4232', shade: 0.4 })),
  ],
};

/** Two kinds of clouds take turns, so that the whole row can begin anew once each has come to the next of its kind. */
const APART = 560;
const row = [-4, -3, -2, -1, 0, 1, 2].map((i) => ({ name: `cloud_${i + 4}`, x: i * APART, isLarge: i % 2 === 0 }));

export const clouds: Prop = {
  name: 'clouds',
  scale: 0.5,
  parts: row.map(({ name, x, isLarge }) => ({
    name,
    at: [x, 0],
    shapes: [isLarge ? cloud(x, 70, 0.8) : cloud(x, 10, 0.5)],
  })),
  clips: {
    play: clip(90, {
      move: Object.fromEntries(
        row.map(({ name }) => [
          `${name}.x`,
          [
            [0, 0, 'line'],
            [90, 2 * APART, 'line'],
          ],
        ]),
      ),
    }),
  },
};
