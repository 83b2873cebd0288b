/** Rockets and crackers: their fuse burns down, then they open into a flower of light. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, smooth, softStar } from '#workshop/drawing/path';
import { clip, event, keys, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { BLUE, DARK, flash, GREEN, gone, ORANGE, PINK, RED, ring, skins, VIOLET, YELLOW } from './common.ts';

const BANG = 0.8;

const light: Shape[] = [
  { d: ellipse(0, 0, 120), fill: '#fff3b0', line: 0, alpha: 0.5, blur: 26 },
  ...ring(12, 1).map(([x, y]): Shape => ({ d: `M${x * 46} ${y * 46}L${x * 128} ${y * 128}`, line: 13, lineColor: '#fff6c8' })),
  ...ring(12, 160).map(([x, y]): Shape => ({ d: ellipse(x, y, 17), fill: '@paint', line: 5 })),
  ...placed(
    ring(8, 92).map(([x, y]): Shape => ({ d: ellipse(x, y, 13), fill: '@other', line: 4 })),
    { turn: 20 },
  ),
  { d: softStar(5, 50, 26), fill: YELLOW, line: 6 },
];
/** Light may be soft: it is drawn small and shown large. */
const DRAWN = 0.55;
const bloom = ([x, y]: Point): Part => ({ name: 'bloom', at: [x, y], hidden: true, shapes: placed(light, { x, y, scale: DRAWN }) });
const open = (end: number) => [
  event(BANG, 'PlayParticles'),
  flash('bloom', BANG, end),
  sized('bloom', `${BANG} 0.2, 1.05 ${1.15 / DRAWN}, ${end} ${1.35 / DRAWN}`),
];

const flame: Shape[] = [
  { d: smooth('-30 92, 30 92, 24 140, 0 186!, -24 140'), fill: ORANGE, line: 6 },
  { d: smooth('-15 96, 15 96, 10 126, 0 150!, -10 126'), fill: '#fff09a', line: 0 },
];
const rocket: Shape[] = [
  { d: smooth('-46 40, -84 84, -78 108, -40 90'), fill: '@other', line: 7 },
  { d: smooth('46 40, 84 84, 78 108, 40 90'), fill: '@other', line: 7 },
  { d: box(0, 10, 96, 170, 18), fill: '@paint', line: 8, inside: [{ d: box(0, 62, 110, 26, 0), fill: '#ffffff', line: 0, alpha: 0.85 }] },
  { d: smooth('-60 -70, -52 -84, -10 -146, 10 -146, 52 -84, 60 -70!, -60 -70!'), fill: '@other', line: 8 },
  ...placed([{ d: softStar(5, 32, 17), fill: YELLOW, line: 6 }], { y: -12 }),
];

export const fireworks: Prop = {
  name: 'fireworks',
  scale: 0.7,
  skins: skins('firework', [
    { paint: RED, other: YELLOW },
    { paint: BLUE, other: PINK },
    { paint: GREEN, other: ORANGE },
  ]),
  parts: [{ name: 'flame', at: [0, 92], on: 'rocket', shapes: flame }, { name: 'rocket', at: [0, 0], shapes: rocket }, bloom([0, -120])],
  clips: {
    idle: clip(0.8, swing('flame.high', 0, 0.8, 3, 1.25, 0.8, 1), swing('rocket.turn', 0, 0.8, 1, 3)),
    burning: clip(
      1.7,
      swing('rocket.x', 0, BANG, 7, 9),
      {
        move: {
          'rocket.y': keys(`0 0, 0.25 30, ${BANG} -110`),
          'flame.high': keys(`0 1, ${BANG} 2`),
          'bloom.turn': keys(`${BANG} 0, 1.7 50`),
        },
      },
      sized('rocket', `0 1, 0.25 0.9, ${BANG} 1.1`),
      gone(BANG, 'rocket', 'flame'),
      ...open(1.7),
    ),
  },
};

const FUSE = 'M0 -84q4 -34 34 -38';
const cracker: Shape[] = [
  { d: FUSE, line: 13, lineColor: '#6a4a52' },
  { d: FUSE, line: 6, lineColor: '#e9cfa8' },
  {
    d: box(0, 16, 116, 200, 26),
    fill: '@paint',
    line: 8,
    inside: [-44, 76].map((y): Shape => ({ d: box(0, y, 130, 24, 0), fill: '@other', line: 0 })),
  },
  ...[-21, 21].flatMap((x): Shape[] => [
    { d: ellipse(x, 0, 10, 14), fill: DARK, line: 0 },
    { d: ellipse(x + 3, -5, 4), fill: '#ffffff', line: 0 },
  ]),
  { d: 'M-18 28q18 20 36 0', line: 8, lineColor: DARK },
];
const spark: Shape[] = [
  { d: softStar(8, 34, 14), fill: '#ffdf4a', line: 5 },
  { d: ellipse(0, 0, 9), fill: '#ffffff', line: 0 },
];

export const firecrackers: Prop = {
  name: 'firecrackers',
  scale: 0.7,
  skins: skins('firecracker', [
    { paint: RED, other: YELLOW },
    { paint: VIOLET, other: GREEN },
    { paint: ORANGE, other: BLUE },
  ]),
  parts: [
    { name: 'cracker', at: [0, 100], shapes: cracker },
    { name: 'spark', at: [36, -122], on: 'cracker', shapes: placed(spark, { x: 36, y: -122 }) },
    bloom([0, -60]),
  ],
  clips: {
    idle: clip(
      0.8,
      swing('spark.high', 0, 0.8, 3, 1.3, 0.8, 1),
      swing('spark.wide', 0, 0.8, 3, 0.8, 1.3, 1),
      swing('cracker.turn', 0, 0.8, 1, 4),
    ),
    burning: clip(
      1.6,
      {
        move: {
          'spark.x': keys(`0 0, 0.5 -34, ${BANG} -36`),
          'spark.y': keys(`0 0, 0.5 30, ${BANG} 40`),
          'spark.turn': keys(`0 0 line, ${BANG} 300`),
        },
      },
      sized('spark', `0 1, ${BANG} 1.9`),
      swing('cracker.turn', 0.1, BANG, 6, 8),
      sized('cracker', `0 1, 0.5 0.94, ${BANG} 1.3`),
      gone(BANG, 'cracker', 'spark'),
      ...open(1.6),
    ),
  },
};
