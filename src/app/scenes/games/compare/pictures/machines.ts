/**
 * The things in the workshop that move, except the robot: the weights, the gears and a duck on wheels. The game shows the gears and the duck at a
 * scale of 0.6.
 */

import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth, thick } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { gear } from '#workshop/scenery/gear';
import { hazyProp } from '#workshop/scenery/haze';
import { ovalShadow } from '#workshop/scenery/plain';
import { eye, patch, stroke } from '#workshop/scenery/setting';
import { roll, wheel } from '#workshop/scenery/vehicle';
import { falling } from '../../comparingBase/pictures/acting.ts';
import { INK, robot } from './robot.ts';

/** A weight: an iron ball with a flat foot. Other weights can stand on its handle. */
export const kettlebell: Shape[] = [
  { d: thick('M-21 -52V-82H21V-52', 12), fill: '#7a63e8', line: 5 },
  { d: smooth('-24 0!, -40 -26, -30 -56, 0 -66, 30 -56, 40 -26, 24 0!'), fill: '#7a63e8', line: 6, shine: 1 },
  { d: ellipse(0, -30, 13), fill: '#ffd23f', line: 0 },
];
const weight = falling('compare_weight', kettlebell);

/** Gears to the left and right of the window. Neighbouring gears turn in opposite directions, by the same number of teeth. */
const GEARS = [
  { x: -1810, y: 200, teeth: 8, fill: '#b9dfe6', way: -1 },
  { x: -1560, y: 40, teeth: 12, fill: '#ffd68c', way: 1 },
  { x: -1290, y: 170, teeth: 8, fill: '#d3bdf2', way: -1 },
  { x: -1000, y: 90, teeth: 12, fill: '#ffd68c', way: 1 },
  { x: -1060, y: 384, teeth: 8, fill: '#a8e0d6', way: -1 },
  { x: 610, y: 60, teeth: 12, fill: '#ffd68c', way: 1 },
  { x: 890, y: 168, teeth: 8, fill: '#d3bdf2', way: -1 },
  { x: 1160, y: 40, teeth: 12, fill: '#a8e0d6', way: 1 },
];

const gears: Prop = {
  name: 'compare_gears',
  scale: 0.5,
  parts: GEARS.map(({ x, y, teeth, fill }, i) => ({ name: `gear_${i}`, at: [x, y], shapes: placed(gear(teeth, fill), { x, y }) })),
  clips: { play: clip(24, ...GEARS.map(({ teeth, way }, i) => roll(0, 24, (way * 24) / teeth, `gear_${i}`))) },
};

/** The x of the centre of the duck's back, where the characters ride between invisible walls. */
const MIDDLE = 23;
const SEATS = [
  [-180, -10],
  [0, -10],
  [180, -10],
  [-92, -190],
  [92, -190],
] as const;

const YELLOW = '#ffd23f';
const BEAK = '#ff8a3d';
const RIM = INK;

/** A duck on wheels with a handle, by which it can be pushed. */
const duck: Prop = {
  name: 'compare_wheelbarrow',
  parts: [
    { name: 'shadow', at: [MIDDLE, 280], shapes: [ovalShadow(MIDDLE, 282, 420, 20, INK)] },
    ...SEATS.map(([x, y], i): Part => ({ name: `pers_position_${i}`, at: [MIDDLE + x, y] })),
    {
      name: 'body',
      at: [MIDDLE, 160],
      shapes: [
        { d: thick('M-364 130L-434 104', 22), fill: '#dfe6f5', line: 8 },
        { d: thick('M-438 140V66', 30), fill: '#ff6f7d', line: 8 },
        {
          d: smooth(
            '-420 -40!, -372 34, -280 76, -100 86, 150 86, 300 74, 352 20, 366 -80, 430 -110, 494 -70, 494 40, 478 130, 430 190, 340 218, 200 224, -170 224, -290 214, -364 172, -402 90',
          ),
          fill: YELLOW,
          lineColor: RIM,
          shade: 0.8,
          shine: 0.8,
        },
        {
          d: smooth('130 136, 90 110, -30 112, -176 96!, -166 126, -138 138!, -142 158, -104 166!, -84 188, 20 194, 104 176'),
          fill: '#ffb930',
          line: 8,
          lineColor: RIM,
          shade: 0.5,
        },
      ],
    },
    {
      name: 'head',
      at: [430, -70],
      shapes: [
        { d: smooth('490 -146!, 530 -142, 572 -146, 594 -128, 580 -104, 530 -88, 490 -84!'), fill: BEAK, line: 8, lineColor: RIM },
        { d: smooth('400 -226!, 392 -262, 420 -272, 430 -246, 452 -264, 468 -240, 452 -216!'), fill: YELLOW, line: 8, lineColor: RIM },
        { d: ellipse(430, -136, 100, 98), fill: YELLOW, lineColor: RIM, shade: 0.8, shine: 0.8 },
        ...eye(452, -156, 27, 0.8),
        patch(ellipse(424, -100, 22, 14), '#ff9a6b', 0.7),
        stroke('M516 -114Q548 -108 578 -122', 7, INK),
      ],
    },
    wheel('wheel_back', [MIDDLE - 240, 216], 66, '#fffaf0', '#ff6f7d'),
    wheel('wheel_front', [MIDDLE + 240, 216], 66, '#fffaf0', '#ff6f7d'),
  ],
  clips: { wheelbarrow_idle: clip(0.5, roll(0, 0.5, 1, 'wheel_back', 'wheel_front'), swing('head.turn', 0, 0.5, 1, 4)) },
};

/** The duck in softer colours. If it were as bright as the balance, children would bring the characters to the duck. */
const softDuck = hazyProp(duck, '#fff1e0', 0.05);

export const machines = Object.fromEntries([robot, weight, gears, softDuck].map((prop) => [prop.name, prop]));
