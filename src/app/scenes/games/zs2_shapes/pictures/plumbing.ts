/** The tap, the eleven shapes, and the pipes with the watering cans. All are drawn in their positions in the garden, so that their pipes meet. */

import { extent, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point } from '#workshop/drawing/path';
import { clip, event, type Moves, move, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { travel } from '#workshop/figures/tracks';
import { groundShadow, soft } from '#workshop/scenery/plain';
import { collar, pipe, valveWheel } from '#workshop/scenery/plumbing';
import { setProp } from '#workshop/scenery/setting';
import { groove } from '../../tracing/pictures/groove.ts';
import { Stroke } from '../../tracing/stroke.ts';
import { bed, hillPlaces, places, type ShapeRow } from '../config.ts';
import { ShapesPaths } from '../outlines.ts';

const [BLUE, BRASS] = ['#c4e8fa', '#ffd58a'];
const WIDTH = 27;
/** Point at which the tap's pipe meets the shape's pipe. */
const JOINT: Point = [-690, 20];

const RIMS: Record<string, string> = {
  square: '#ff6b5e',
  semicircle: '#ffb62e',
  triangle: '#ff8f3d',
  hexagon: '#a977e8',
  heart: '#ff5f8f',
  rectangle: '#e2844a',
  romb: '#ffb62e',
  oval: '#f277c6',
  circle: '#7d86f0',
  trapeze: '#ff8f3d',
  pentagon: '#a977e8',
};

const ring = ([x, y]: Point, turn = 0): Shape[] => placed([collar(BRASS, 40, 16)], { x, y, turn });
const elbow = ([x, y]: Point): Shape => ({ d: ellipse(x, y, 19), fill: BRASS, line: 4, shine: 1 });

/** Returns a pipe that runs from point to point. Each straight piece is a separate part, which keeps the pictures small. */
const pipeline = (name: string, way: readonly Point[]): Part[] => [
  ...way.slice(1).map((to, i): Part => ({ name: `${name}_${i}`, at: to, shapes: pipe(`M${way[i]}L${to}`, BLUE, WIDTH) })),
  ...way.slice(1, -1).map((at, i): Part => ({ name: `${name}_elbow_${i}`, at, shapes: [elbow(at)] })),
];

/** Moves a part along the points of `way` at a constant speed. The part marks where the water is. */
function run(part: string, way: readonly Point[], seconds: number): Moves {
  let gone = 0;
  const far = way.map(([x, y], i) => (gone += i && Math.hypot(x - way[i - 1]![0], y - way[i - 1]![1])));
  const stops = way.map((at, i) => [(seconds * far[i]!) / gone, at] as const);
  return together(travel(part, stops), event(0, 'scaleMax'), event(seconds - 0.02, 'scaleMin'));
}

/** Converts a prop from the coordinates of the garden to those of its skeleton. `pos` is the position of the skeleton in the garden. */
const standingAt = (pos: Point, prop: Prop): Prop => setProp({ pos }, [0, 0], prop);

const socket = (name: string, at: Point = [0, 0]): Part => ({ name, at });

const WELL: Point = [-540, 372];
const tapWay: Point[] = [WELL, [JOINT[0], WELL[1]], JOINT];

export const tap: Prop = standingAt(places.tap, {
  name: 'cran',
  scale: 0.85,
  parts: [
    ...pipeline('pipe', tapWay),
    {
      name: 'hydrant',
      at: WELL,
      shapes: placed(
        [
          groundShadow(0, 66, 130),
          { d: box(0, 12, 64, 104, 28), fill: '#4aa8f0', line: 6, shine: 1 },
          { d: box(0, 58, 92, 20, 8), fill: '#3c8fd8', line: 6 },
        ],
        { x: WELL[0], y: WELL[1] },
      ),
    },
    { name: 'wheel', at: WELL, shapes: placed(valveWheel(36), { x: WELL[0], y: WELL[1] }) },
    socket('vagon_wheel_in'),
  ],
  clips: {
    vent: clip(0.67, move({ 'wheel.turn': '0 0, 0.67 -270' }), event(0.67, 'ventEnd')),
    // The water has to reach the shape before the first hint, which comes five seconds after the start.
    play: clip(2, run('vagon_wheel_in', tapWay, 2), event(2, 'moveEnd')),
  },
});

export function shapeFigure({ shape, shapeOffsets, soundShape }: ShapeRow): Prop {
  const { offset, ...rest } = ShapesPaths[shape];
  const [x, y] = places.shape;
  const outline = { ...rest, offset: { x: offset.x + x, y: offset.y + y } };
  const [start, end] = [0, 1].map((share) => new Stroke(outline).at(share));
  const inlet: Point[] = [JOINT, [JOINT[0], start!.y], [start!.x - 40, start!.y]];
  const outlet: Point[] = [[end!.x, end!.y - 40], [end!.x, places.rig[1]], places.rig];
  return standingAt([x + shapeOffsets.x, y + shapeOffsets.y], {
    name: shape,
    scale: 0.8,
    parts: [
      ...pipeline('inlet', inlet),
      ...pipeline('outlet', outlet),
      { name: 'joint', at: JOINT, shapes: ring(JOINT) },
      { name: 'outline', at: [x, y], shapes: groove([outline], { width: 104, rim: RIMS[soundShape]!, bed: '#fffaf0' }) },
      socket('move_bone_first'),
      socket('move_bone_second'),
    ],
    clips: {
      playFirst: clip(0.8, run('move_bone_first', inlet, 0.8), event(0.8, 'firstEnd')),
      playSecond: clip(0.8, run('move_bone_second', outlet, 0.8), event(0.8, 'secondEnd')),
    },
  });
}

/** Returns the pipe above the bed. It ends at a post, and has a hook for a watering can above each hill. */
export function rig(count: number): Prop {
  const [left, y] = places.rig;
  const right = 905;
  const hooks = hillPlaces[count - 1]!.map(([hill]): Point => [bed.scale * hill + bed.x + 44, y]);
  const pourAt = (i: number) => 0.5 + i * 0.55;
  const end = pourAt(count - 1) + 0.1;
  const parts: Part[] = [
    { name: 'post', at: [right, y], shapes: [{ ...soft(box(right, y + 230, 20, 480, 8), '#dcb083'), line: 3 }] },
    {
      name: 'tube',
      at: [left, y],
      shapes: [...pipe(`M${left} ${y}H${right}`, BLUE, WIDTH), elbow([right, y]), ...[places.rig, ...hooks].flatMap((at) => ring(at, 90))],
    },
    ...hooks.map(([x], i) => socket(`wash_bone_${i + 1}`, [x, y + 8])),
    socket('vagon_wheel_in'),
  ];
  // The game moves the pipe to the right by half its width, so the origin is half the width to the right of the pipe's start.
  const { w } = extent(parts.flatMap(({ shapes = [] }) => shapes));
  const flow = travel('vagon_wheel_in', [[0, places.rig], ...hooks.map((at, i) => [pourAt(i), at] as const)]);
  const pouring = hooks.map((_, i) => event(pourAt(i), 'wash_play'));
  return standingAt([left + w / 2, y], {
    name: `wash_${count}`,
    scale: 0.85,
    parts,
    clips: { playStart: clip(end, flow, ...pouring, event(0, 'scaleMax'), event(end - 0.08, 'scaleMin'), event(end, 'end')) },
  });
}
