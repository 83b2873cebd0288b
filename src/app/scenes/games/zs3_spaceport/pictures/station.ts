/** The station: three waiting rooms above each other, each with an escalator, under one roof and on a pavement. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, move } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { miniature, partsOf } from '#workshop/scenery/icon';
import { area, cutOut, flat, soft } from '#workshop/scenery/plain';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { ESCALATOR, FLOOR } from '../measures.ts';
import { helicopter, INK, plane, ufo } from './vehicles.ts';

const ORANGE = '#ff9a4d';
const WHITE = '#fff6e8';
const outlined = (d: string, fill: string, more: Partial<Shape> = {}) => thing(d, fill, { line: 6, lineColor: INK, shade: 0.4, ...more });

const CEILING = -150;
const RIGHT = 660;

/** A high step, on which a second row stands. The wall is plain and of a middle tone, so that pale passengers stand out as well as dark ones. */
function waitingRoom(wall: string): Frame {
  const { y, left, width, step } = FLOOR;
  const [top, middle, door] = [y - step, left + width / 2, ESCALATOR.foot.x + 150];
  return cutOut(-350, CEILING - 2, 1010, 326, [
    area(-320, CEILING - 2, RIGHT, y + 2, wall, lighter(wall, 0.25)),
    area(-320, CEILING - 2, RIGHT, CEILING + 50, `${darker(wall, 0.3)}90`, `${darker(wall, 0.3)}00`),
    ...[-240, -65, 110, 285].flatMap((x) => [
      { ...patch(ellipse(x, CEILING + 12, 44, 30), '#fff3b8', 0.55), blur: 9 },
      patch(ellipse(x, CEILING + 10, 20, 13), '#fff6c8'),
    ]),
    flat(door, y - 176, 104, 170, lighter(wall, 0.55), 30),
    flat(door, y - 170, 84, 162, darker(wall, 0.35), 22),
    outlined(box(middle - 6, y - step / 2 + 8, width - 6, step, 4), darker(wall, 0.08), {
      line: 5,
      inside: Array.from({ length: 9 }, (_, i) => flat(left + 40 + i * 79, y - step / 2 + 14, 63, step - 44, darker(wall, 0.15), 14)),
    }),
    outlined(box(middle - 4, top + 2, width + 10, 24, 10), lighter(wall, 0.72), { line: 5 }),
    outlined(box(-324, 0, 30, 320, 2), WHITE),
    outlined(box(155, y + 12, 1004, 28, 13), WHITE, { inside: [flat(155, y + 22, 1010, 13, ORANGE)] }),
  ]);
}

const roof: Shape[] = [
  outlined(smooth('-364 -5!, -330 -44, -250 -60, 120 -62, 560 -60, 640 -44, 674 -5!'), ORANGE, {
    shine: 0.4,
    inside: Array.from({ length: 9 }, (_, i) => flat(-300 + i * 120, -34, 60, 70, WHITE)),
  }),
];

/** Which vehicle flies next. */
const board = (vehicle: Prop, names: string[]): Frame => ({
  size: [236, 112],
  shapes: [
    outlined(box(0, 0, 220, 98, 22), '#ffd34d', { shade: 0.3, inside: [flat(0, 0, 202, 80, '#fffbe8', 14)] }),
    ...miniature(partsOf(vehicle, names), { y: 34, scale: 0.082 }),
  ],
});

const pavement: Shape[] = [
  soft(box(0, 6, 1080, 92, 26), '#d6bfa4'),
  {
    ...soft(box(0, -8, 1080, 92, 26), '#f6e6cc', 0.2),
    inside: Array.from({ length: 12 }, (_, i) => stroke(`M${-470 + i * 96} -60l-24 100`, 3, '#e4cfb0')),
  },
];

export const station: Sheet = {
  Station_Block_0: waitingRoom('#4fb5a6'),
  Station_Block_1: waitingRoom('#f0ac74'),
  Station_Block_2: waitingRoom('#7fa6ec'),
  Station_Up: cutOut(-372, -70, 1054, 70, roof),
  Board_plane: board(plane, ['far', 'wheel_0', 'wheel_1', 'propeller', 'body']),
  Board_helicopter: board(helicopter, ['tail', 'tail_rotor', 'rotor', 'body']),
  Board_ufo: board(ufo, ['legs', 'dome', 'body', 'lamps']),
  Pavement: { size: [1090, 116], shapes: pavement },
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
