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
            '-440 -90!, -374 -26, -318 38, -240 72, -110 86, 140 86, 276 66, 336 6, 350 -80, 430 -110, 500 -70, 512 40, 496 150, 424 222, 300 254, 150 264, -130 264, -296 252, -374 208, -400 130, -408 40',
          ),
          fill: YELLOW,
          lineColor: RIM,
          shade: 0.8,
          shine: 0.8,
        },
        {
          d: smooth('172 150, 120 108, 0 112, -186 84!, -178 122, -146 138!, -152 168, -110 178!, -108 204, -60 212!, 20 232, 130 208'),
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
        { d: smooth('504 -156!, 542 -152, 570 -156, 588 -136, 576 -110, 542 -92, 504 -88!'), fill: BEAK, line: 8, lineColor: RIM },
        { d: smooth('406 -252!, 396 -292, 426 -302, 438 -274, 462 -294, 480 -268, 462 -242!'), fill: YELLOW, line: 8, lineColor: RIM },
        { d: ellipse(432, -148, 118, 114), fill: YELLOW, lineColor: RIM, shade: 0.8, shine: 0.8 },
        ...eye(468, -170, 32, 0.8),
        patch(ellipse(432, -106, 26, 16), '#ff9a6b', 0.7),
        stroke('M536 -120Q556 -114 574 -126', 7, INK),
      ],
    },
    wheel('wheel_back', [MIDDLE - 230, 224], 58, '#fffaf0', '#ff6f7d'),
    wheel('wheel_front', [MIDDLE + 230, 224], 58, '#fffaf0', '#ff6f7d'),
  ],
  clips: { wheelbarrow_idle: clip(0.5, roll(0, 0.5, 1, 'wheel_back', 'wheel_front'), swing('head.turn', 0, 0.5, 1, 4)) },
};

/** The duck in softer colours. If it were as bright as the balance, children would bring the characters to the duck. */
const softDuck = hazyProp(duck, '#fff1e0', 0.05);

export const machines = Object.fromEntries([robot, weight, gears, softDuck].map((prop) => [prop.name, prop]));
