import { lighter } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { flatCrate } from '#workshop/scenery/furniture';
import { bush, countryRoad, grassTuft, house, tree } from '#workshop/scenery/land';
import { driftingClouds } from '#workshop/scenery/sky';

const GRASS = '#a9dc82';

export const sky: Scene = { w: 64, h: 579, sky: ['#8fd4f8', '#c4ebfd', '#eefafe'], shapes: [] };

/** A meadow with a road. The picture can be repeated side by side. */
export const road: Scene = {
  w: 480,
  h: 499,
  sky: [GRASS, '#93cf6c', '#86c761'],
  shapes: [...countryRoad(480, 318), grassTuft(70, 120), grassTuft(300, 170), grassTuft(200, 450), grassTuft(420, 465)],
};

/** The things on the horizon, and the place where the boxes are put down. */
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
  House: { size: [230, 220], shapes: house(0, 106, 0.7, '#c5dcf3', '#fbfdff') },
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

/** The crate on which the characters stand. */
export const crate: Scene = { w: 520, h: 136, shapes: placed(flatCrate(), { x: 260, y: 68 }) };

export const clouds = driftingClouds();
