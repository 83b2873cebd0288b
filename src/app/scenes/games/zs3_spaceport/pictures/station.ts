/** The station: three waiting rooms above each other, each with an escalator, under one roof and on a pavement. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip, move } from '#workshop/figures/motion';
import type { Prop } from '#workshop/figures/prop';
import { area, cutOut, flat, soft } from '#workshop/scenery/plain';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { ESCALATOR, FLOOR, FRAME } from '../measures.ts';
import { INK } from './vehicles.ts';

const ORANGE = '#ff9a4d';
const WHITE = '#fff6e8';
const outlined = (d: string, fill: string, more: Partial<Shape> = {}) => thing(d, fill, { line: 6, lineColor: INK, shade: 0.4, ...more });

const CEILING = -150;
const { wall: LEFT, right: RIGHT, y: GROUND } = FLOOR;
const [MIDDLE, WIDTH] = [(LEFT + RIGHT) / 2, RIGHT - LEFT];

/** A lamp that hangs from the ceiling, and its light on the wall. */
const lamp = (x: number, wall: string): Shape[] => [
  { ...patch(ellipse(x, CEILING + 60, 96, 60), '#fff6d2', 0.35), blur: 18 },
  flat(x, CEILING + 10, 5, 24, lighter(wall, 0.6)),
  soft(
    smooth(`${x - 14} ${CEILING + 20}, ${x + 14} ${CEILING + 20}, ${x + 34} ${CEILING + 44}!, ${x - 34} ${CEILING + 44}!`),
    lighter(wall, 0.6),
    0.3,
  ),
];

/** An empty waiting room. The wall is pale, so that the passengers stand out. */
function waitingRoom(wall: string): Frame {
  const door = ESCALATOR.foot.x + 150;
  return cutOut(LEFT - 15, CEILING - 2, WIDTH + 30, 326, [
    area(LEFT + 15, CEILING - 2, RIGHT - 15, GROUND + 2, wall, lighter(wall, 0.25)),
    area(LEFT + 15, CEILING - 2, RIGHT - 15, CEILING + 50, `${darker(wall, 0.3)}90`, `${darker(wall, 0.3)}00`),
    ...Array.from({ length: 9 }, (_, i) => patch(box(LEFT + 70 + i * 104, 0, 50, 400, 0), '#ffffff', 0.1)),
    ...[-180, 40, 260].flatMap((x) => lamp(x, wall)),
    flat(door, GROUND - 176, 104, 170, lighter(wall, 0.55), 30),
    flat(door, GROUND - 170, 84, 162, darker(wall, 0.35), 22),
    ...[LEFT + 11, RIGHT - 11].map((x) => outlined(box(x, 0, 22, 320, 2), WHITE)),
    outlined(box(MIDDLE, GROUND + 12, WIDTH + 20, 28, 13), WHITE, { inside: [flat(MIDDLE, GROUND + 22, WIDTH + 26, 13, ORANGE)] }),
  ]);
}

const roof: Shape[] = [
  outlined(smooth('-364 -5!, -330 -44, -250 -60, 120 -62, 520 -60, 600 -44, 634 -5!'), ORANGE, {
    shine: 0.4,
    inside: Array.from({ length: 9 }, (_, i) => flat(-300 + i * 120, -34, 60, 70, WHITE)),
  }),
];

const pavement: Shape[] = [
  soft(box(0, 6, 1080, 92, 26), '#d6bfa4'),
  {
    ...soft(box(0, -8, 1080, 92, 26), '#f6e6cc', 0.2),
    inside: Array.from({ length: 12 }, (_, i) => stroke(`M${-470 + i * 96} -60l-24 100`, 3, '#e4cfb0')),
  },
];

/** The frame around a crowd, at its smallest size. */
const frame = box(0, 0, 60, 60, FRAME.corner);

export const station: Sheet = {
  Station_Block_0: waitingRoom('#a3dccf'),
  Station_Block_1: waitingRoom('#fad0a8'),
  Station_Block_2: waitingRoom('#b4ccf7'),
  Station_Up: cutOut(LEFT - 36, -70, WIDTH + 72, 70, roof),
  Pavement: { size: [1090, 116], shapes: pavement },
  Frame: {
    size: [80, 80],
    stretched: true,
    shapes: [stroke(frame, FRAME.bar + 2 * FRAME.edge, FRAME.ink), stroke(frame, FRAME.bar, FRAME.color)],
  },
};

const STEP = { w: 32, h: 22 };
/** Start of the slope of the escalator's side. The slope ends three steps higher. */
const SLOPE = { x: 22, y: -20 };
const END = { x: SLOPE.x + 3 * STEP.w, y: SLOPE.y - 3 * STEP.h };

/** There are four steps. The lowest one is level with the start of the slope. */
const steps = Array.from({ length: 4 }, (_, i): Shape[] => {
  const [x, y] = [SLOPE.x + (i - 1) * STEP.w, SLOPE.y - i * STEP.h];
  return [flat(x + 17, y + 12, 34, 24, '#c3cde8'), flat(x + 17, y + 4, 34, 8, '#f7f9ff')];
}).flat();

/**
 * An escalator that comes down from a door at the right to (0, 0). Its side is higher at both ends, to hide the steps that appear and vanish there.
 */
export const escalator: Prop = {
  name: 'escalator',
  scale: 1,
  parts: [
    { name: 'steps', at: [0, 0], shapes: steps },
    {
      name: 'side',
      at: [0, 0],
      shapes: [
        soft(
          smooth(
            `-20 -2!, -20 ${SLOPE.y - STEP.h + 10}, -10 ${SLOPE.y - STEP.h}, ${SLOPE.x} ${SLOPE.y - STEP.h}!, ${SLOPE.x} ${SLOPE.y}!, ${END.x} ${END.y}!, ${END.x} ${END.y - STEP.h}!, 206 ${END.y - STEP.h}!, 206 -2!`,
          ),
          '#ffd670',
          0.3,
        ),
        stroke('M-8 -40V-56Q-8 -70 8 -78L130 -160H204', 8, WHITE),
      ],
    },
  ],
  clips: { Eskalator: clip(0.7, move({ 'steps.x': `0 ${STEP.w} line, 0.7 0`, 'steps.y': `0 ${-STEP.h} line, 0.7 0` })) },
};
