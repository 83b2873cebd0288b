/** The numbers, the pipes and the valve, and the hand that shows each stroke. */

import { glove } from '#components/helperHand/glove';
import { extent, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { type Clip, clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { travel } from '#workshop/figures/tracks';
import { NUMBER_COLORS } from '#workshop/scenery/digits';
import { cutOut, groundShadow } from '#workshop/scenery/plain';
import { collar, pipe, valveWheel } from '#workshop/scenery/plumbing';
import { groove } from '../../tracing/pictures/groove.ts';
import { type PathDrawerConfig, Stroke } from '../../tracing/stroke.ts';
import { SKELETON_SCALE, zoom } from '../config.ts';
import { handClip, numberRows } from '../numbers.ts';

export const [COPPER, ENAMEL] = ['#ffb27a', '#8f9be8'];
const [WIDTH, FITTING] = [26, 33];

export const digitGroove = (strokes: readonly PathDrawerConfig[], digit: number): Shape[] =>
  groove(strokes, { width: 94, rim: NUMBER_COLORS[digit || 1]!, bed: '#fffaf0', arrows: '#35a8ec' });

/** The zero is the second half of the ten. */
function digitFrame(digit: number): Frame {
  const { strokes, corners } = numberRows[digit || 10]!;
  const shapes = digitGroove(digit ? strokes : strokes.slice(1), digit);
  const { x, y, w, h } = extent(shapes);
  const { x: left, y: top } = corners.at(-1)!;
  return { ...cutOut(left, top, Math.ceil(x + w - left), Math.ceil(y + h - top), shapes), scale: 1.25 };
}

/** A frame whose anchor, in shares of its size, lies on (0, 0) of the shapes. */
const fitting = (w: number, h: number, shapes: Shape[], [x, y]: Point = [0.5, 0.5]): Frame => ({
  ...cutOut(-x * w, -y * h, w, h, shapes),
  scale: zoom.scale,
});
const mouth = (x: number, y: number, turn = 0) => placed([collar(ENAMEL, 37, 11)], { x, y, turn });

export const plumbing: Sheet = {
  ...Object.fromEntries(Array.from({ length: 10 }, (_, digit) => [`Number_${digit}`, digitFrame(digit)])),
  Pipe_1: fitting(44, 44, [collar(ENAMEL, 36, 34), ...mouth(0, -14), ...mouth(0, 14)]),
  Pipe_2: fitting(64, 72, [...pipe('M0 0V34', ENAMEL, 22), collar(ENAMEL, 48, 33), ...mouth(-22, 0, 90), ...mouth(22, 0, 90)], [0.5, 0.33]),
  Pipe_4: fitting(30, 32, pipe('M0 -40V40', COPPER, WIDTH)),
  Pipe_6: fitting(62, 62, [...pipe('M0 -14V-8Q0 0 8 0H14', ENAMEL, FITTING), ...mouth(0, -26), ...mouth(26, 0, 90)], [0.34, 0.65]),
  Pipe_7: fitting(48, 48, [{ d: ellipse(0, 0, 20), fill: ENAMEL, line: 4, shine: 1 }]),
  Pipe_9: fitting(56, 28, [collar(ENAMEL, 48, 20)]),
  Kran: fitting(96, 160, [...pipe('M0 0H34Q54 0 54 20V136', COPPER, WIDTH + 4), ...mouth(8, 0, 90), ...mouth(54, 60)], [0, 0.125]),
  Kran_Down: cutOut(0, 0, 116, 44, [groundShadow(56, 24, 100), { d: box(56, 14, 74, 22, 8), fill: ENAMEL, line: 4 }]),
};

/** A hand wheel on a stem, which reaches down to the tap's pipe. */
export const valve: Prop = {
  name: 'ventil',
  scale: 1,
  parts: [
    { name: 'stem', at: [0, 0], shapes: [...pipe('M0 0V90', ENAMEL, 24), ...placed([collar(ENAMEL, 56, 50)], { y: 106 })] },
    { name: 'wheel', at: [0, 10], shapes: placed(valveWheel(44), { y: 10 }) },
  ],
  clips: { VODKran: clip(0.9, move({ 'wheel.turn': '0 0, 0.9 -360' })) },
};

/** The hand comes down on the stroke's beginning, follows it and fades. */
function showing(config: PathDrawerConfig): Clip {
  const stroke = new Stroke(config);
  const [down, seconds] = [0.5, 0.6 + stroke.length / 520];
  const steps = Math.ceil(stroke.length / 20);
  const stops = Array.from({ length: steps + 1 }, (_, i) => {
    const { x, y } = stroke.at(i / steps);
    return [down + (seconds * i) / steps, [x / SKELETON_SCALE, y / SKELETON_SCALE]] as const;
  });
  const [x, y] = stops[0]![1];
  const end = down + seconds + 0.4;
  const fading = { hand: [0, 0.25, end - 0.3, end].map((at, i): [number, string] => [at, i % 3 ? 'ffffffff' : 'ffffff00']) };
  return clip(end, travel('hand', [[0, [x + 30, y + 50]], [down - 0.15, [x, y]], ...stops]), { tint: fading });
}

export const hand: Prop = {
  name: 'hand',
  scale: 1.1,
  parts: [{ name: 'hand', at: [0, 0], shapes: placed(glove, { scale: 0.42, turn: -24 }) }],
  clips: Object.fromEntries(
    Object.entries(numberRows).flatMap(([number, { strokes }]) => strokes.map((stroke, i) => [handClip(+number, i), showing(stroke)])),
  ),
};
