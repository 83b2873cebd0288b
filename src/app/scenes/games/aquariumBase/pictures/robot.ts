import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, type Moves, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { rod } from '#workshop/scenery/setting';
import { type BagLook, bag } from './bag.ts';

export interface RobotLook {
  ink: string;
  colors: Record<'upperArm' | 'forearm' | 'joint' | 'claw' | 'glow', string>;
  /** Shapes of the head, about 176 by 124 pixels, centred on (0, 0). The face is drawn on top of them. */
  head: Shape[];
  bag: BagLook;
  /** Distance by which the robot hangs higher than usual, in pixels. Usually, the bottom of its bag is 12 pixels above the origin. */
  raised?: number;
}

/** Parts of the robot itself, without its rod and its bag. */
export const HEAD_AND_ARMS = ['PLECHO_2', 'forearm', 'PALETS_1', 'PLECHO', 'PREDPLECH', 'PALETS_2', 'PLANKA_PERED', 'eyes'];

/** The y at which the robot is hidden above the screen. */
const AWAY = -760;
/** Height to which the robot lifts the bag to put it on the cart, which drives along the upper rim of the tank. */
const LIFT = 100;

/** Returns the right arm or, if `side` is -1, its mirror image on the left. */
function arm(side: 1 | -1, shoulder: string, elbow: string, claw: string, { ink, colors }: RobotLook): Part[] {
  const sided = (shapes: Shape[]) => (side === 1 ? shapes : placed(shapes, { mirrored: true }));
  return [
    { name: shoulder, at: [side * 74, -404], on: 'robot', shapes: sided(rod('M70 -404Q150 -420 184 -346', 20, colors.upperArm, 8, ink)) },
    {
      name: elbow,
      at: [side * 184, -346],
      on: shoulder,
      shapes: sided([
        ...rod('M184 -346Q196 -296 164 -262', 20, colors.forearm, 8, ink),
        { d: ellipse(184, -346, 21), fill: colors.joint, line: 8 },
      ]),
    },
    {
      name: claw,
      at: [side * 162, -262],
      on: elbow,
      shapes: sided([
        { d: smooth('176 -282!, 186 -250, 168 -214!, 156 -238, 142 -214!, 132 -244, 148 -282!'), fill: colors.claw, line: 8 },
      ]),
    },
  ];
}

const VISOR = '#2f2a55';
/** Place and scale of the head. Its top is just below the edge of the screen. */
const HEAD = { y: -380, scale: 1.2 };

const eyes = (draw: (x: number) => Shape[]): Shape[] => placed([-30, 30].flatMap(draw), HEAD);

/** A smiling mouth and red cheeks on a dark screen. */
const face = (glow: string): Shape[] => [
  { d: box(0, 2, 138, 88, 38), fill: VISOR, line: 0, shade: 0.3 },
  ...[-50, 50].map((x): Shape => ({ d: ellipse(x, 20, 11, 7), fill: '#ff8fb0', line: 0 })),
  { d: smooth('-17 19!, 0 24, 17 19!, 10 34, 0 38, -10 34'), fill: glow, line: 0 },
];

export const blink = (...times: number[]): Moves => ({
  show: {
    eyes: times.flatMap((time): [number, string][] => [
      [time, 'shut'],
      [time + 0.14, 'eyes'],
    ]),
  },
});

export const tiesBag = (time: number): Moves => ({ show: { bag_back: [[time, 'tied']], PAKET_OTKR: [[time, 'tied']] } });
export const handedOver: Moves = { show: { bag_back: [[0, null]], PAKET_OTKR: [[0, null]], BIRKA: [[0, null]] } };

function raise({ at: [x, y], shapes, more = {}, ...part }: Part, by: number): Part {
  const up = (picture: Shape[]) => placed(picture, { y: -by });
  return {
    ...part,
    at: [x, y - by],
    shapes: shapes && up(shapes),
    more: Object.fromEntries(Object.entries(more).map(([name, picture]) => [name, up(picture)])),
  };
}

/** Returns a robot whose head hangs on a rod. Its two arms hold the bag open. */
export function robotProp(look: RobotLook): Prop {
  const { ink, colors, head, raised = 0 } = look;
  const parts: Part[] = [
    { name: 'robot', at: [0, -440] },
    { name: 'KREPEZH', at: [0, -440], on: 'robot', shapes: [{ d: box(0, -720, 44, 620, 10), fill: '#b9c3dc' }] },
    { name: 'load', at: [0, -240], on: 'robot' },
    ...bag('robot', 0, -12, 'load', look.bag),
    ...arm(-1, 'PLECHO_2', 'forearm', 'PALETS_1', look),
    ...arm(1, 'PLECHO', 'PREDPLECH', 'PALETS_2', look),
    { name: 'PLANKA_PERED', at: [0, -400], on: 'robot', shapes: placed([...head, ...face(colors.glow)], HEAD) },
    {
      name: 'eyes',
      at: [0, -404],
      on: 'PLANKA_PERED',
      shapes: eyes((x) => [
        { d: ellipse(x, -12, 17, 22), fill: colors.glow, line: 0 },
        { d: ellipse(x + 3, -8, 10, 14), fill: VISOR, line: 0 },
        { d: ellipse(x - 1, -15, 5), fill: '#ffffff', line: 0 },
      ]),
      more: { shut: eyes((x) => [{ d: `M${x - 15} -8q15 -15 30 0`, line: 7, lineColor: colors.glow }]) },
    },
    { name: 'FLY_FIRST_POSITION', at: [0, -270] },
  ];
  return {
    name: 'aquarium_robot',
    ink,
    scale: 0.9,
    parts: parts.map((part) => raise(part, raised)),
    clips: {
      robot_show: clip(1, move({ 'robot.y': `0 ${AWAY}, 0.6 24 fall, 0.8 -10, 1 0` })),
      robot_idle: clip(6, swing('load.turn', 0, 6, 3, 2.5), swing('PLANKA_PERED.turn', 0.5, 3, 1, 6), blink(1, 2.6, 2.9, 5)),
      robot_action: clip(0.9, swing('robot.turn', 0, 0.9, 2, 5), blink(0.1, 0.4)),
      robot_add_pers: clip(1.4, move({ 'load.y': '0 0, 0.1 22, 0.25 -8, 0.4 0' }), swing('load.turn', 0, 1.4, 3, 3), blink(0.05)),
      robot_close_bag: clip(1.3, move({ 'load.y': `0 0, 0.9 ${-LIFT - 16}, 1.2 ${-LIFT}, 1.3 ${-LIFT}` }), tiesBag(0.25)),
      robot_hide: clip(1, move({ 'robot.y': `0 0, 0.2 0 rise, 1 ${AWAY}` }), handedOver),
    },
  };
}
