import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth, softStar, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { clip, move, swing } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { alarmSign } from '#workshop/scenery/emblems';
import { farHill } from '#workshop/scenery/land';
import { area, cutOut, flat, soft } from '#workshop/scenery/plain';
import { cloudFrame } from '#workshop/scenery/sky';
import { CROWD } from '../measures.ts';
import { INK } from './vehicles.ts';

const ORANGE = '#ffa657';

/** From the stars down to the horizon. */
export const sky: Scene = { w: 16, h: 1960, sky: ['#232a6b', '#3a3f9a', '#5f8fe0', '#86cdf6', '#b4e5fc', '#eefafe'], shapes: [] };

export const runway: Scene = {
  w: 300,
  h: 360,
  sky: ['#c9ccda', '#aeb2c6'],
  shapes: [
    flat(150, 8, 304, 20, '#a9dc82'),
    flat(150, 30, 304, 6, '#ffffff'),
    flat(150, 150, 160, 14, '#ffffff', 7),
    flat(150, 270, 304, 8, '#ffe27a'),
  ],
};

/** One floor around its middle, open to the left; the rest goes on beyond the screen's edge. */
const floor: Shape[] = [
  area(-310, -140, 480, 120, '#fff0d6', '#fff8ea'),
  ...[-200, 0, 200].map((x) => flat(x, -72, 170, 84, '#e3f4fc', 22)),
  ...[-280, CROWD.x, 90].map((x) => flat(x, 66, 12, 96, '#f0d9b8')),
  soft(box(CROWD.x, CROWD.y - CROWD.bench + 5, 430, 14, 7), '#e9c596'),
  soft(box(-318, -10, 18, 270, 4), '#f7c28d'),
  { d: box(90, CROWD.y + 14, 860, 30, 15), fill: ORANGE, line: 6, lineColor: INK, shade: 0.4 },
];

const top: Shape[] = [
  { d: 'M-170 -50V-120', line: 10, lineColor: '#8f9bb8' },
  { d: smooth('-226 -176!, -206 -124, -150 -108!'), fill: '#f2f5fb', line: 6, lineColor: INK },
  { d: 'M-190 -140L-166 -172', line: 6, lineColor: INK },
  { d: ellipse(-164, -174, 8), fill: '#ff6f61', line: 4, lineColor: INK },
  { d: smooth('-336 -4!, -300 -50, -220 -66, 520 -66!, 520 -4!'), fill: ORANGE, line: 6, lineColor: INK, shine: 0.4 },
];

export const airfield: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Grass: {
    size: [1400, 160],
    scale: 0.3,
    shapes: [farHill(1400, 160)],
  },
  House_1: {
    size: [400, 220],
    scale: 0.7,
    shapes: [soft(sym('0 -100, 130 -60, 190 110!, 0 110'), '#d5dcf3'), soft(sym('0 -30, 80 -6, 110 110!, 0 110'), '#b9c4e8')],
  },
  House_2: {
    size: [220, 460],
    scale: 0.7,
    shapes: [
      soft(sym('0 -100, 36 -100!, 56 230!, 0 230'), '#f6f1fb'),
      soft(sym('0 -176, 98 -176!, 72 -92!, 0 -92'), '#b5dff4'),
      soft(box(0, -186, 210, 30, 14), '#f7c6b8'),
      soft(box(0, -88, 170, 22, 10), '#f7c6b8'),
    ],
  },
  Station_Block: cutOut(-346, -142, 832, 286, floor),
  Station_Up: cutOut(-346, -190, 832, 190, top),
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

/** A wind sock on its mast. */
export const flag: Prop = {
  name: 'flag',
  scale: 1,
  parts: [
    {
      name: 'sock',
      at: [0, -640],
      shapes: [
        {
          ...soft(polygon([-6, -676], [-190, -654], [-190, -624], [-6, -604]), '#fffaf0'),
          inside: [-26, -100, -174].map((x) => flat(x, -640, 38, 90, '#ff9d8a')),
        },
      ],
    },
    {
      name: 'mast',
      at: [0, 0],
      shapes: [soft(box(0, -340, 14, 690, 7), '#e9edf7'), soft(ellipse(0, -690, 14), '#ffd670'), soft(box(0, -8, 60, 24, 10), '#d3d9ea')],
    },
  ],
  clips: { Flag_5: clip(2.4, swing('sock.turn', 0, 2.4, 2, -9, 3), swing('sock.wide', 0, 2.4, 3, 0.92, 1, 1)) },
};

const STEP = { w: 40, h: 25 };
const stairs = `M0 0${`v${-STEP.h}h${STEP.w}`.repeat(7)}V${-6 * STEP.h}L${STEP.w} 0Z`;

/** It comes down from the right to (0, 0). */
export const escalator: Prop = {
  name: 'escalator',
  scale: 1,
  parts: [
    { name: 'rail', at: [0, 0], shapes: [{ d: 'M-20 -10V-56L300 -236', line: 10, lineColor: '#a9b4d2' }] },
    { name: 'steps', at: [0, 0], shapes: [{ d: stairs, fill: '#c3cbe2', line: 0 }] },
    { name: 'side', at: [0, 0], shapes: [soft(polygon([-44, 2], [-44, -26], [0, -26], [0, -2], [320, -200], [320, 2]), '#9fd8e6', 0.3)] },
  ],
  clips: { Eskalator: clip(0.7, move({ 'steps.x': `0 ${STEP.w} line, 0.7 0`, 'steps.y': `0 ${-STEP.h} line, 0.7 0` })) },
};
