/** The station: three waiting rooms above each other, each with an escalator, under one roof and on a pavement. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth, sym } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { area, cutOut, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { CROWD } from '../measures.ts';
import { INK } from './vehicles.ts';

const ORANGE = '#ff9a4d';
const WHITE = '#fff6e8';
const outlined = (d: string, fill: string, more: Partial<Shape> = {}) => thing(d, fill, { line: 6, lineColor: INK, shade: 0.4, ...more });

/** A high bench under lamps. The wall is plain and of a middle tone, so that pale passengers stand out as well as dark ones. */
function waitingRoom(wall: string): Frame {
  const seat = CROWD.y - CROWD.bench;
  return cutOut(-350, -146, 940, 304, [
    area(-320, -146, 560, CROWD.y + 2, wall, lighter(wall, 0.22)),
    area(-320, -146, 560, -90, `${darker(wall, 0.3)}a0`, `${darker(wall, 0.3)}00`),
    soft(box(0, seat - 24, 570, 84, 36), lighter(wall, 0.25), 0.25),
    ...[-270, 270].map((x) => flat(x, seat + 70, 16, 124, darker(wall, 0.08))),
    soft(box(0, seat + 7, 590, 20, 10), lighter(wall, 0.55)),
    ...[-190, 0, 190].flatMap((x) => [
      { ...patch(ellipse(x, -132, 44, 30), '#fff3b8', 0.55), blur: 9 },
      patch(ellipse(x, -134, 20, 13), '#fff6c8'),
    ]),
    flat(492, -30, 104, 170, lighter(wall, 0.55), 30),
    flat(492, -24, 84, 162, darker(wall, 0.35), 22),
    soft(ellipse(372, -74, 32), WHITE),
    stroke('M372 -94V-74l14 9', 5, darker(wall, 0.3)),
    ...[-324, 564].map((x) => outlined(box(x, -8, 30, 290, 2), WHITE)),
    outlined(box(120, CROWD.y + 11, 932, 26, 13), WHITE, { inside: [flat(120, CROWD.y + 21, 940, 12, ORANGE)] }),
  ]);
}

const airplane = sym('0 -34, 7 -22, 7 -9!, 34 7!, 34 15!, 7 8!, 5 22!, 14 29!, 14 34!, 0 31');

const roof: Shape[] = [
  outlined(smooth('-364 -5!, -330 -44, -250 -60, 120 -62, 490 -60, 570 -44, 604 -5!'), ORANGE, {
    shine: 0.4,
    inside: Array.from({ length: 8 }, (_, i) => flat(-300 + i * 120, -34, 60, 70, WHITE)),
  }),
  outlined(ellipse(-60, -66, 54), '#4f9be8', { shine: 0.5 }),
  ...placed([patch(airplane, '#ffffff')], { x: -60, y: -66, turn: -50, scale: 1.1 }),
];

const suitcase = (x: number, w: number, h: number, fill: string): Shape[] => [
  groundShadow(x, 22, w * 1.2),
  stroke(`M${x - 12} ${22 - h}v-10h24v10`, 5, darker(fill, 0.4)),
  thing(box(x, 22 - h / 2, w, h, 8), fill, {
    line: 4,
    inside: [-1, 1].map((side) => flat(x + side * w * 0.28, 0, 7, 90, lighter(fill, 0.6))),
  }),
];

const pavement: Shape[] = [
  soft(box(0, 6, 1040, 92, 26), '#d6bfa4'),
  {
    ...soft(box(0, -8, 1040, 92, 26), '#f6e6cc', 0.2),
    inside: Array.from({ length: 11 }, (_, i) => stroke(`M${-450 + i * 96} -60l-24 100`, 3, '#e4cfb0')),
  },
  ...suitcase(10, 64, 42, '#ff8a84'),
  ...suitcase(74, 46, 34, '#ffd45e'),
];

export const station: Sheet = {
  Station_Block_0: waitingRoom('#58b8b2'),
  Station_Block_1: waitingRoom('#7fabe8'),
  Station_Block_2: waitingRoom('#b197e0'),
  Station_Up: cutOut(-372, -128, 984, 128, roof),
  Pavement: { size: [1050, 116], shapes: pavement },
};

const STEP = { w: 32, h: 22 };
const stairs = `M0 0${`v${-STEP.h}h${STEP.w}`.repeat(5)}V${-4 * STEP.h}L${STEP.w} 0Z`;

/** It comes down from a door at the right to (0, 0). */
export const escalator: Prop = {
  name: 'escalator',
  scale: 1,
  parts: [
    { name: 'steps', at: [0, 0], shapes: [{ d: stairs, fill: '#dfe5f4', line: 0 }] },
    {
      name: 'side',
      at: [0, 0],
      shapes: [
        soft(polygon([-20, -2], [-20, -20], [22, -20], [150, -108], [206, -108], [206, -2]), '#ffd670', 0.3),
        stroke('M-10 -20V-52Q-10 -66 6 -74L130 -156H204', 8, WHITE),
      ],
    },
  ],
  clips: { Eskalator: clip(0.7, move({ 'steps.x': `0 ${STEP.w} line, 0.7 0`, 'steps.y': `0 ${-STEP.h} line, 0.7 0` })) },
};
