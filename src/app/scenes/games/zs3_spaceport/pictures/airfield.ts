/** The sky, the runway, and the things behind it. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth, softStar, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { bothSides } from '#workshop/figures/arranged';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { alarmSign } from '#workshop/scenery/emblems';
import { hotAirBalloon } from '#workshop/scenery/fair';
import { bush, farHill, tree } from '#workshop/scenery/land';
import { flat, soft } from '#workshop/scenery/plain';
import { stroke } from '#workshop/scenery/setting';
import { cloudFrame, moon } from '#workshop/scenery/sky';
import { ringedPlanet } from '#workshop/scenery/space';
import { INK } from './vehicles.ts';

/**
 * The accent that the hangar, the tower, the balloon and the windsock share, so a change here
 * recolours them together.
 */
const CORAL = '#ff9d8a';

/** The sky, from the stars down to the horizon. */
export const sky: Scene = { w: 16, h: 2110, sky: ['#232a6b', '#3a3f9a', '#5f8fe0', '#86cdf6', '#b4e5fc', '#eefafe'], shapes: [] };

/**
 * One tile of a strip that repeats sideways. The long bands are 304 wide on a tile of 300, so they
 * run 2 units past both edges and leave no seam. The lamps at 75 and 225 are 150 apart, and the
 * distance across the seam is 150 too. The height equals that of the road in the draft.
 */
export const runway: Scene = {
  w: 300,
  h: 360,
  sky: ['#b4bad2', '#959cba'],
  shapes: [
    flat(150, 12, 304, 28, '#a9dc82'),
    flat(150, 40, 304, 6, '#ffffff'),
    ...[75, 225].flatMap((x) => [flat(x, 24, 22, 8, '#8189a8', 3), soft(ellipse(x, 14, 9, 10), '#ffe27a')]),
    flat(150, 196, 160, 16, '#ffffff', 8),
  ],
};

/**
 * The outlines list only the right half, which `sym` mirrors. The walls and the door end at y 110,
 * the lower edge of a picture 220 high, so that the hangar stands on the ground without a gap.
 */
const hangar: Shape[] = [
  soft(sym('0 -100, 130 -60, 190 110!, 0 110'), CORAL),
  soft(sym('0 -76, 114 -42, 166 110!, 0 110'), '#fff6ea', 0.2),
  { ...soft(box(0, 52, 200, 116, 10), '#a9c8ee'), inside: [16, 44, 72].map((y) => flat(0, y, 200, 5, '#8fb2e0')) },
  soft(ellipse(0, -38, 18), '#ffd670'),
];

/**
 * The mast comes first, so that the roof covers its foot. From the ball at -276 to the foot at
 * 280, the tower just fits its picture, which is 560 high; a taller mast needs a larger `size`.
 */
const tower: Shape[] = [
  stroke('M0 -200V-262', 6, '#9aa6c8'),
  soft(ellipse(0, -266, 10), CORAL),
  { ...soft(sym('0 -70, 38 -70!, 58 280!, 0 280'), '#fffaf4'), inside: [-10, 60, 130].map((y) => flat(0, y, 26, 38, '#9fd0f2', 10)) },
  soft(box(0, 254, 44, 70, 20), '#8fb2e0'),
  { ...soft(sym('0 -160, 92 -160!, 72 -72!, 0 -72'), '#6fb8e8'), inside: [-30, 30].map((x) => flat(x, -116, 7, 100, '#fffaf4')) },
  soft(sym('0 -208, 70 -194, 106 -156!, 0 -156'), CORAL),
  soft(box(0, -68, 176, 22, 10), '#ffd670'),
];

/**
 * The fins come before the hull, which hides their inner edges. The coloured bands are 130 wide,
 * more than the hull at its widest (116), and are cut to its outline because they are `inside` it.
 */
const rocket: Shape[] = [
  soft(box(0, 200, 190, 22, 8), '#b9c4e0'),
  ...bothSides([soft(smooth('36 70!, 78 130, 84 190!, 36 156!'), '#b9a4f0')]),
  soft(box(0, 168, 56, 30, 6), '#9aa6c8'),
  {
    ...soft(sym('0 -204!, 42 -120, 58 0, 42 160!, 0 160'), '#fffaf4'),
    inside: [flat(0, -160, 130, 100, '#b9a4f0'), flat(0, 110, 130, 20, '#ffd670')],
  },
  ...[-54, 24].flatMap((y) => [soft(ellipse(0, y, 27), '#ffd670'), soft(ellipse(0, y, 19), '#8fcff4')]),
];

/**
 * The keys are the names by which the draft and the dispatcher ask for the pictures, so rename
 * them in both places. Shapes are drawn around the centre of `size`. For `Signal_Flag`, the pole
 * at x -42 in a width of 110 is at 13 / 110, about 0.12, which is the anchor that the dispatcher
 * uses to hold the flag by its pole.
 */
export const airfield: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Grass: {
    size: [1400, 160],
    scale: 0.3,
    shapes: [farHill(1400, 160)],
  },
  Trees: {
    size: [380, 270],
    shapes: [...tree(-60, 133, 0.55, '#8fd078'), ...tree(60, 133, 0.42, '#a5da80'), bush(0, 139, 0.5, '#7fc878')],
  },
  House_1: { size: [400, 220], shapes: hangar },
  House_2: { size: [220, 560], shapes: tower },
  Rocket: { size: [200, 420], shapes: rocket },
  Balloon: { size: [190, 290], shapes: placed(hotAirBalloon('#ffd670', CORAL), { scale: 0.42 }) },
  Moon: { size: [420, 420], shapes: moon(0, 0, 80) },
  Planet: { size: [300, 220], shapes: placed(ringedPlanet('#ffa9dc'), { scale: 1.5 }) },
  alarm: { size: [180, 180], shapes: alarmSign },
  Star: { size: [90, 90], shapes: [soft(softStar(5, 40, 21), '#ffefa8')] },
  Signal_Flag: {
    size: [110, 150],
    shapes: [
      { d: 'M-42 -66V68', line: 8, lineColor: '#8a5a3c' },
      {
        d: box(4, -32, 90, 70, 4),
        fill: '#ffd34d',
        line: 5,
        lineColor: INK,
        inside: [{ d: polygon([-44, -70], [52, -70], [-44, 6]), fill: '#ff5a5a', line: 0 }],
      },
    ],
  },
};

/** A windsock on its mast. */
export const flag: Prop = {
  name: 'flag',
  scale: 1,
  parts: [
    {
      name: 'sock',
      at: [0, -340],
      shapes: [
        {
          ...soft(polygon([-6, -376], [-190, -354], [-190, -324], [-6, -304]), '#fffaf0'),
          inside: [-26, -100, -174].map((x) => flat(x, -340, 38, 90, CORAL)),
        },
      ],
    },
    {
      name: 'mast',
      at: [0, 0],
      shapes: [soft(box(0, -190, 14, 390, 7), '#e9edf7'), soft(ellipse(0, -390, 14), '#ffd670'), soft(box(0, -8, 60, 24, 10), '#d3d9ea')],
    },
  ],
  clips: { Flag_5: clip(2.4, swing('sock.turn', 0, 2.4, 2, -9, 3), swing('sock.wide', 0, 2.4, 3, 0.92, 1, 1)) },
};
