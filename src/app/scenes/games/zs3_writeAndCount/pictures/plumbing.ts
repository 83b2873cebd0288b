/** The numbers, the pipes, the valve, and the hand that shows each stroke. */

import { glove } from '#components/helperHand/glove';
import { extent, inkOf, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { type Clip, clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { travel } from '#workshop/figures/tracks';
import { NUMBER_COLORS } from '#workshop/scenery/digits';
import { cutOut, groundShadow } from '#workshop/scenery/plain';
import { valveWheel } from '#workshop/scenery/plumbing';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { waterDrop } from '#workshop/scenery/water';
import { groove } from '../../tracing/pictures/groove.ts';
import { type PathDrawerConfig, Stroke } from '../../tracing/stroke.ts';
import { SKELETON_SCALE, zoom } from '../config.ts';
import { handClip, numberRows } from '../numbers.ts';

export const COPPER = '#ffb27a';
/** Colours of the pipes and their fittings. They are pale, so that the number stands out. */
const [STEEL, FITTING, EDGE] = ['#e9f1f5', '#cfdfe9', '#8fa6ba'];
const tube = (d: string, color = STEEL, width = 15): Shape[] => [stroke(d, width, EDGE), stroke(d, width - 5, color)];
const ring = (w: number, h: number): Shape => thing(box(0, 0, w, h, 4), FITTING, { line: 2.5, lineColor: EDGE, shade: 0.3 });

export const digitGroove = (strokes: readonly PathDrawerConfig[], digit: number): Shape[] =>
  groove(strokes, { width: 102, rim: NUMBER_COLORS[digit || 1]!, bed: '#fffaf0', arrows: '#35a8ec' });

/** Returns the frame of a digit. The 0 occurs only in the number 10, so its strokes are taken from there. */
function digitFrame(digit: number): Frame {
  const { strokes, corners } = numberRows[digit || 10]!;
  const shapes = digitGroove(digit ? strokes : strokes.slice(1), digit);
  const { x, y, w, h } = extent(shapes);
  const { x: left, y: top } = corners.at(-1)!;
  return { ...cutOut(left, top, Math.ceil(x + w - left), Math.ceil(y + h - top), shapes), scale: 1.25 };
}

/** Returns the frame of a fitting. (x, y) is its anchor, as a fraction of its size. The anchor is at (0, 0) of the shapes. */
const fitting = (w: number, h: number, shapes: Shape[], [x, y]: Point = [0.5, 0.5]): Frame => ({
  ...cutOut(-x * w, -y * h, w, h, shapes),
  scale: zoom.scale,
});

const STAVES = 'M-46 0H46Q64 62 46 124Q0 134 -46 124Q-64 62 -46 0Z';
/** The water barrel. Its lid is at (0, 0). */
const barrel: Shape[] = [
  groundShadow(0, 126, 112),
  thing(STAVES, '#6cbdf0', { inside: [22, 98].map((y) => stroke(`M-60 ${y}q60 16 120 0`, 9, '#e9f4fb')) }),
  thing(ellipse(0, 0, 46, 10), '#a9def5', { line: 4, lineColor: inkOf('#6cbdf0') }),
  ...tube('M0 -30V-5'),
  ...placed([patch(waterDrop(19), '#ffffff')], { y: 70 }),
];

/** A sheet for each digit. */
export const digits: Record<string, Sheet> = Object.fromEntries(
  Array.from({ length: 10 }, (_, digit) => [`digit_${digit}`, { [`Number_${digit}`]: digitFrame(digit) }]),
);

export const plumbing: Sheet = {
  Pipe_1: fitting(28, 28, [ring(22, 20)]),
  Pipe_2: fitting(44, 54, [...tube('M0 0V24', FITTING), ring(36, 21)], [0.5, 0.33]),
  Pipe_4: fitting(20, 32, tube('M0 -40V40')),
  Pipe_6: fitting(44, 44, tube('M0 -13V-5Q0 0 5 0H13', FITTING, 21), [0.34, 0.65]),
  Pipe_7: fitting(28, 28, [ring(20, 20)]),
  Pipe_9: fitting(36, 24, [ring(30, 18)]),
  Kran: { ...cutOut(-72, -16, 144, 164, barrel), scale: zoom.scale },
};

/** A hand wheel on the pipe above the barrel. */
export const valve: Prop = {
  name: 'ventil',
  scale: 1,
  parts: [{ name: 'wheel', at: [0, 0], shapes: valveWheel(44) }],
  clips: { VODKran: clip(0.9, move({ 'wheel.turn': '0 0, 0.9 -360' })) },
};

/** Returns the animation in which the hand comes down at the start of the stroke, follows the stroke, and fades. */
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
