import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { controlTower, windsock } from '#workshop/scenery/airfield';
import { hotAirBalloon } from '#workshop/scenery/fair';
import { flatCrate } from '#workshop/scenery/furniture';
import { tulip } from '#workshop/scenery/garden';
import { hazy } from '#workshop/scenery/haze';
import { bush, countryRoad, fence, fir, flower, house, tree, wildflowers } from '#workshop/scenery/land';
import { ovalShadow, soft, standingFrame } from '#workshop/scenery/plain';
import { patch } from '#workshop/scenery/setting';
import { driftingClouds, sun } from '#workshop/scenery/sky';

const GRASS = '#a9dc82';
const AIR = '#e3f6fd';

export const sky: Scene = { w: 64, h: 579, sky: ['#8fd4f8', '#c4ebfd', '#eefafe'], shapes: [] };

/** A hill whose crest is at this height. It is as wide as the picture of the meadow. */
const swell = (y: number, height: number, fill: string): Shape => ({
  d: `M0 ${y}q240 ${-2 * height} 480 0t480 0V320H0Z`,
  fill,
  line: 0,
});

/** A bed of tulips in front of a fence, on (0, 0). */
const garden: Shape[] = [
  ovalShadow(0, 0, 220, 10, '#3f7f3a'),
  ...placed(fence(960), { y: -50, scale: 0.36 }),
  ...[-150, -90, -30, 30, 90, 150].flatMap((x, i) => placed(tulip(70, ['#ff8fa8', '#ffd25e', '#b79af0'][i % 3]!), { x, y: 6 })),
];

/** A meadow with a road. The picture can be repeated side by side. */
export const road: Scene = {
  w: 960,
  h: 499,
  sky: [GRASS, '#93cf6c', '#86c761'],
  shapes: [swell(70, 34, '#9cd674'), swell(150, -26, '#8acb62'), ...countryRoad(960, 318), ...wildflowers(4, 20, 430, 920, 50)],
};

/** Mountains in the haze, and a meadow that ends in the colour with which the picture of the road begins. */
export const hills: Scene = {
  w: 1380,
  h: 214,
  shapes: placed(
    [
      {
        d: smooth('-940 65!, -940 -45, -760 -135, -560 -85, -330 -161, -60 -89, 190 -149, 420 -95, 690 -169, 940 -75, 940 65!'),
        fade: ['#c3e6ea', '#d6f0e2'],
        line: 0,
      },
      {
        d: smooth('-940 65!, -940 -15, -620 -55, -260 -13, 60 -43, 380 -9, 720 -51, 940 -5, 940 65!'),
        fade: ['#c2e8c4', '#b5e2a8'],
        line: 0,
      },
      {
        d: smooth('-940 96!, -940 8, -700 -14, -420 18, -120 -6, 180 -22, 480 14, 740 -12, 940 8, 940 96!'),
        fade: [lighter(GRASS, 0.35), GRASS],
        line: 0,
      },
    ],
    { x: 690, y: 142, scale: 0.75 },
  ),
};

const firs = [fir(-50, 0, 0.22, '#7cc09a'), fir(0, 0, 0.32, '#7cc09a'), fir(46, 0, 0.27, '#7cc09a')].flat();

/** A bush with flowers, for the lower corners of the screen. */
const corner: Shape[] = [
  bush(-60, 90, 0.9, '#8fd06e'),
  bush(70, 96, 0.62, '#a3db82'),
  ...flower(-120, 20, 24, '#ffffff'),
  ...flower(-30, 54, 20, '#ffd0e2'),
  ...flower(64, 60, 22, '#ffffff'),
];

/** A hangar that stands on (0, 0), with a small aeroplane inside. */
const hangar: Shape[] = [
  ovalShadow(0, 0, 205, 13, '#3f7f3a'),
  soft(smooth('-170 0!, -170 -76, -118 -158, 0 -188, 118 -158, 170 -76, 170 0!'), '#f3c0a4', 0.5),
  {
    ...soft(smooth('-130 0!, -130 -60, -90 -118, 0 -140, 90 -118, 130 -60, 130 0!'), '#8ba3c7', 0.3),
    inside: [
      soft(box(0, -60, 220, 16, 8), '#ffe08f'),
      soft(ellipse(0, -52, 36), '#fff8ea'),
      patch(ellipse(0, -66, 22, 12), '#a9dcf0'),
      soft(box(0, -44, 88, 10, 5), '#f08f80'),
      soft(ellipse(0, -44, 9), '#f08f80'),
      ...[-22, 22].map((x) => patch(ellipse(x, -10, 10), '#5f6c8c')),
    ],
  },
];

/** The hard hat of the forklift's driver. Its origin is the top of the driver's head. */
const helmet: Shape[] = [
  { d: 'M-150 50C-150 -106 150 -106 150 50Z', fill: '#ffd34d', shine: 1 },
  { d: box(0, -22, 56, 118, 26), fill: '#ffe58a' },
  { d: box(0, 50, 372, 38, 19), fill: '#ffc233' },
];

/** The things on the horizon, the hard hat, and the place where the boxes are put down. */
export const landscape: Sheet = {
  Helmet: { size: [400, 240], scale: 0.5, shapes: helmet },
  Sun: { size: [360, 360], scale: 0.5, shapes: sun(0, 0, 84) },
  Firs: standingFrame(hazy(firs, '#c8e9d0', 0.45)),
  Tower: standingFrame(hazy(controlTower('#f3a58c'), AIR, 0.25)),
  Hangar: standingFrame(hazy(hangar, AIR, 0.45)),
  Balloon: { size: [420, 620], scale: 0.4, shapes: hazy(hotAirBalloon('#c79af0', '#fff3da'), AIR, 0.3) },
  Garden: standingFrame(garden),
  Corner: { size: [400, 190], shapes: corner },
  House: { size: [230, 220], shapes: house(0, 106, 0.7, '#c5dcf3', '#fbfdff') },
  Trees: {
    size: [400, 230],
    shapes: [
      ovalShadow(-120, 106, 46, 7, '#3f7f3a'),
      ovalShadow(70, 107, 54, 7, '#3f7f3a'),
      ...tree(-120, 108, 0.4, '#a9dd93'),
      ...tree(70, 110, 0.48, '#a0d78b'),
      bush(-20, 108, 0.4, '#b2e29c'),
    ],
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

export const sock = windsock('#ffb08f');
