import { darker, extent, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, star, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { hintArrow } from '#workshop/scenery/arrow';
import { ferrisWheel, hotAirBalloon, scallopedAwning } from '#workshop/scenery/fair';
import { hazy } from '#workshop/scenery/haze';
import { bush, flower, pebbles, tree, wildflowers } from '#workshop/scenery/land';
import { area, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { patch, rod, stroke } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';
import { groundPlace, oval, photo, rail, tunnelPlace } from '../layout.ts';
import { DARK, RAINBOW, rim, turn } from './turn.ts';

const STEEL = '#f3fbff';
const PASTELS = ['#ffb9c6', '#ffe29a', '#a9e4c4', '#c9b2f5'];
const row = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));

/** Returns the picture for this place in the park. The shapes are in the coordinates of the park. */
const standingAt = ({ x, y, scale }: typeof groundPlace, w: number, h: number, shapes: Shape[]): Scene => ({
  w,
  h,
  shapes: placed(shapes, { x: w / 2 - x / scale, y: h - y / scale, scale: 1 / scale }),
});

export const sky: Scene = { w: 16, h: 512, sky: ['#55b7f3', '#68c3f6', '#80cff8', '#a3dffb', '#e6f8ff'], shapes: [] };

/** Width of a strut of the girder. Each picture has two. */
const STRUT = rail.size / rail.scale / 2;
/** A rail on a girder. The left and the right edge of this picture fit together. */
export const rails: Scene = {
  w: rail.size,
  h: rail.size,
  shapes: placed(
    [
      stroke(`M-${STRUT} 38${`l${STRUT} -30l${STRUT} 30`.repeat(2)}`, 6, '#ffd9a0'),
      stroke('M-20 38H80', 10, '#f7a08c'),
      stroke('M-20 7H80', 15, '#f26d6d'),
    ],
    { y: rail.above * rail.scale, scale: rail.scale },
  ),
};

/** A round flower bed. `rx` and `ry` are half its width and height. */
const flowerBed = (x: number, y: number, rx: number, ry: number): Shape[] => [
  patch(ellipse(x, y + 5, rx, ry), '#8fce6c'),
  { d: ellipse(x, y, rx, ry), fade: ['#b4e592', '#9ddb7b'], line: 0 },
  ...row(26, (i) => (2 * Math.PI * (i + 0.5)) / 26)
    .sort((a, b) => Math.sin(a) - Math.sin(b))
    .flatMap((angle, i) => flower(x + 0.86 * rx * Math.cos(angle), y + 0.76 * ry * Math.sin(angle), 12, PASTELS[i % PASTELS.length]!)),
];

/** Whether a shape on the lawn is on the path, in the flower bed or in front of the tunnel. */
function isInTheWay(d: string): boolean {
  const { x, y } = extent([{ d }]);
  return ((x - oval.x) / (oval.width + 150)) ** 2 + ((y - oval.y) / (oval.height + 95)) ** 2 < 1 || (x > 280 && x < 560 && y < 400);
}

export const ground = standingAt(groundPlace, 2560, 490, [
  { d: smooth('-1800 40!, -1800 -60!, -1350 -115, -800 -62, -200 -84, 500 -64, 1200 -120, 1940 -60!, 1940 40!'), fill: '#c2eaa6', line: 0 },
  area(-1800, -20, 1940, 590, '#a9e184', '#86d064'),
  ...[150, 290, 450].map((y, i) => ({ ...stroke(`M-1800 ${y}Q-800 ${y - 50} 0 ${y}T1940 ${y}`, 70 + 12 * i, '#c3ee9f'), alpha: 0.4 })),
  { d: 'M-100 335Q250 330 480 290', line: 96, lineColor: '#fbe9b9' },
  patch(ellipse(oval.x, oval.y - 4, oval.width + 115, oval.height + 70), '#8fce6c'),
  patch(ellipse(oval.x, oval.y - 4, oval.width + 105, oval.height + 60), '#fbe9b9'),
  ...pebbles(oval.x - 480, oval.y - 90, 900, 220, '#eed6a0'),
  ...flowerBed(oval.x, oval.y - 8, oval.width - 120, oval.height - 40),
  ...wildflowers(150, -1700, 90, 3400, 480, 15).filter(({ d }) => !isInTheWay(d)),
]);

const pillar = (type: number, width: number, fill: string, top: Shape[]): Sheet => ({
  [`Pillar_${type}_Down`]: {
    size: [width + 8, 16],
    shapes: [flat(0, 0, width, 24, fill), flat(width * 0.34, 0, width * 0.32, 24, darker(fill, 0.05))],
  },
  [`Pillar_${type}_Up`]: { size: [110, 80], shapes: top },
});
const trackPillar = (type: number, width: number, fill: string) =>
  pillar(type, width, fill, [soft(sym('0 -38!, 50 -38!, 46 -10, 20 30!, 0 30!'), darker(fill, 0.06))]);

/** Returns a picture with more detail, because things at the station are seen from close up. */
const near = (size: Frame['size'], shapes: Shape[]): Frame => ({ size, scale: 1.3, shapes });

/** A striped circus tent that stands on (x, y), 200 wide and 270 high. */
const tent = (x: number, y: number, color: string): Shape[] =>
  placed(
    [
      stroke('M0 -200V-262', 6, '#c79a6a'),
      patch('M3 -262L48 -246L3 -230Z', '#ffc93c'),
      { ...soft(box(0, -55, 170, 110, 4), '#fffaf0', 0.2), inside: [-68, 0, 68].map((at) => flat(at, -55, 34, 120, color)) },
      {
        ...soft(smooth('0 -212!, 34 -158, 100 -104!, -100 -104!, -34 -158'), color, 0.3),
        inside: [-1, 1].map((side) => patch(`M0 -214L${side * 24} -96H${side * 62}Z`, '#fffaf0')),
      },
      ...placed(scallopedAwning(7, 28, 24, color), { y: -106 }),
    ],
    { x, y },
  );

export const things: Sheet = {
  ...turn,
  // Several clouds in one, because the camera comes so close that a single one looks like a white box.
  CLOUD1: { size: [900, 520], scale: 0.45, shapes: [cloud(-170, -50, 1.6), cloud(170, -20, 1.6), cloud(-30, 110, 1.9)] },
  BALLOON: {
    size: [440, 620],
    scale: 0.45,
    shapes: hotAirBalloon('#ff8fa3', '#fff0b8'),
  },
  base: { size: [340, 520], shapes: [stroke('M-150 250L0 -248L150 250M-90 50H90', 16, STEEL)] },
  wheel: {
    size: [590, 590],
    shapes: ferrisWheel(250, 12, STEEL, PASTELS),
  },
  ...trackPillar(1, 44, '#cfd3f7'),
  ...trackPillar(2, 50, '#c3d6f7'),
  ...trackPillar(3, 44, '#d6cff5'),
  ...pillar(4, 10, '#ffffff', [soft(ellipse(0, -24, 15), '#ffd24a')]),
  tree: { size: [330, 400], shapes: tree(0, 186, 0.8, '#8fd37a') },
  grove: near(
    [700, 300],
    hazy(
      [
        ...tent(-130, 146, '#ff7d6e'),
        ...tent(135, 146, '#a07be8'),
        ...[-265, 5, 265].flatMap((x, i) => tree(x, 147, 0.4 + (i % 2) * 0.07, i % 2 ? '#a9dd92' : '#93d38a')),
        ...[-290, -160, 50, 230].map((x, i) => bush(x + 10, 135, 0.3, i % 2 ? '#9fd98a' : '#b3e29a')),
      ],
      '#e6f7ee',
      0.35,
    ),
  ),
  bush: near([190, 100], [bush(0, 34, 0.5, '#6fc45c')]),
  flowers: near([100, 60], [flower(-24, -6, 17, '#ffffff'), flower(22, 8, 15, '#ffa9c4')].flat()),
  post: near([30, 270], [{ ...soft(box(0, 0, 20, 280, 4), '#fffaf0'), inside: row(7, (i) => flat(0, 42 * i - 126, 24, 18, '#ff9d94')) }]),
  awning: near([1350, 90], [...placed(scallopedAwning(21, 63, 66, '#ff8a80'), { y: -26 }), soft(box(0, -31, 1344, 24, 12), '#ffd15c')]),
  platform: near(
    [1380, 86],
    [
      { d: box(4, 30, 1360, 22, 11), fill: '#4b3a5a', alpha: 0.16, line: 0 },
      soft(box(0, 2, 1330, 60, 10), '#8fb4f2', 0.2),
      ...row(17, (i): Shape => ({ d: star(i * 76 - 608, 6, 13), fill: i % 2 ? '#ffffff' : '#ffe27a', line: 0 })),
      soft(box(0, -33, 1366, 16, 8), '#f26d6d', 0.3),
    ],
  ),
  shadow: { size: [760, 200], scale: 0.2, shapes: [groundShadow(-26, 5, 520)] },
  plate: {
    size: [440, 400],
    scale: 0.35,
    shapes: [{ d: ellipse(0, 0, 200, 180), fill: '#ffffff', line: 14, lineColor: '#8d62b3', shade: 0.15 }],
  },
  stick: { size: [44, 300], scale: 0.35, shapes: rod('M0 -128V128', 24, '#ffd15c', 7, '#a8761e') },
  // The rim of a photo. It also hides the edges of the mask, which are not smooth.
  rim: {
    size: [photo.width + 2 * photo.border + 4, photo.height + 2 * photo.border + 4],
    scale: 0.9,
    shapes: [
      { d: box(0, 0, photo.width + photo.border - 4, photo.height + photo.border - 4, 6), line: photo.border + 4, lineColor: '#ffffff' },
    ],
  },
  Arrow: { ...hintArrow, size: [78, 90], scale: 1.3, shapes: placed(hintArrow.shapes, { scale: 0.6 }) },
};

/** A flag, which is white so that it can be tinted. Its pole is at x = -135. */
export const flag: Prop = {
  name: 'pink_flag',
  scale: 0.5,
  parts: [
    {
      name: 'PINK_FLAG',
      at: [-130, 20],
      shapes: [soft(smooth('-130 -50!, -30 -44, 40 -10, 130 14!, 30 48, -40 60, -130 90!'), '#ffffff', 0.3)],
    },
  ],
  clips: { flag2: clip(2, swing('PINK_FLAG.wide', 0, 2, 3, 0.86, 1.04, 1), swing('PINK_FLAG.turn', 0, 2, 2, 3)) },
};

/** The springing movement of a character when it hops. */
export const jumpFrame: Prop = {
  name: 'jump_anim',
  parts: [
    { name: 'spring', at: [0, 0] },
    { name: 'pers_body', at: [0, 0], on: 'spring', scale: 1.16 },
  ],
  clips: {
    PERS_JUMP: clip(
      0.6,
      move({ 'spring.high': '0 1, 0.08 0.84, 0.2 1.1, 0.4 1, 0.6 1', 'spring.wide': '0 1, 0.08 1.1, 0.2 0.94, 0.4 1, 0.6 1' }),
    ),
  },
};

/**
 * `MOUTH` is the opening of the tunnel in the park. `RING` describes the rings of which the tunnel consists. Each ring is `rise` further up than the
 * one in front of it.
 */
const MOUTH = { x: 440, y: 200, rx: 66, ry: 122 };
const RING = { width: 72, rise: 5 };
const inTunnel = (shapes: Shape[]) =>
  placed(shapes, { x: -tunnelPlace.x / tunnelPlace.scale, y: -tunnelPlace.y / tunnelPlace.scale, scale: 1 / tunnelPlace.scale });
const atTunnel = (x: number, y: number) => [(x - tunnelPlace.x) / tunnelPlace.scale, (y - tunnelPlace.y) / tunnelPlace.scale] as const;
const { x, y, rx, ry } = MOUTH;
const nearEdge = `M${x} ${y - ry}a${rx} ${ry} 0 0 1 0 ${2 * ry}`;

/** A long play tunnel with a blind that rolls up. The passengers start at its far end. */
export const tunnel: Prop = {
  name: 'tunnel',
  scale: 0.65,
  parts: [
    {
      name: 'inside',
      at: [0, 0],
      shapes: inTunnel([
        { d: smooth('370 318, 520 344, 1330 280, 1340 230, 480 270'), fill: '#4b3a5a', alpha: 0.2, line: 0, blur: 6 },
        { d: ellipse(x, y, rx, ry), fade: DARK, line: 0 },
        ...rim(ellipse(x, y, rx, ry)),
      ]),
    },
    { name: 'Pers', at: atTunnel(1100, 212), scale: 0.9 },
    {
      name: 'blind',
      at: atTunnel(x, y - ry + 6),
      shapes: inTunnel([
        {
          d: ellipse(x + 2, y, rx - 6, ry - 7),
          fill: '#8fd0fa',
          line: 3,
          inside: [
            ...row(6, (i) => flat(x, y - 100 + 40 * i, 140, 20, lighter('#8fd0fa'))),
            { d: star(x, y, 36), fill: '#ffdc57', line: 3 },
          ],
        },
      ]),
    },
    {
      name: 'tube',
      at: [0, 0],
      shapes: inTunnel([
        ...row(11, (i): Shape => {
          const { width, rise } = RING;
          const d = `M${x + i * width} ${y - ry - i * rise}q${width / 2} -14 ${width} ${-rise}a${rx} ${ry} 0 0 1 0 ${2 * ry}q${-width / 2} 14 ${-width} ${rise}a${rx} ${ry} 0 0 0 0 ${-2 * ry}Z`;
          return { d, fill: RAINBOW[i % RAINBOW.length], line: 4, shade: 0.6 };
        }),
        ...rim(nearEdge),
      ]),
    },
  ],
  clips: { Tunnel: clip(0.6, move({ 'blind.high': '0 1, 0.6 0', 'blind.wide': '0 1, 0.3 0.8, 0.6 0.1' })) },
};
