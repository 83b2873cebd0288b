/** Three identical wooden buckets. Only the egg on its front shows which kind a bucket takes. */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import { clip, hop, type Moves, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { type Part, pop, reveal } from '#workshop/figures/prop';
import { groundShadow } from '#workshop/scenery/plain';
import { setProp, stroke, thing } from '#workshop/scenery/setting';

const ALL = [0, 1, 2];
const APART = 316;

/** A bucket that stands on (0, 0). */
export const pail: { back: Shape[]; front: Shape[] } = {
  back: [groundShadow(0, -6, 280), thing(ellipse(0, -164, 146, 24), '#7a4a30', { line: 6, gloss: 0 })],
  front: [
    thing('M-146 -164Q0 -124 146 -164L120 -14Q0 14 -120 -14Z', '#dba066', {
      line: 6,
      inside: [
        ...[-1, -0.5, 0.5, 1].map((k) => stroke(`M${k * 112} -160L${k * 92} 4`, 4, '#b87c48')),
        ...[-134, -40].map((y) => stroke(`M-150 ${y}Q0 ${y + 40} 150 ${y}`, 15, '#8d93b3')),
      ],
    }),
    thing(ellipse(0, -72, 74, 68), '#fff8e6', { line: 4, lineColor: '#a8703c', shade: 0.15 }),
  ],
};

function partsOf(b: number): Part[] {
  const x = (b - 1) * APART;
  const on = `pail${b}`;
  return [
    { name: `place${b}`, at: [x, 0] },
    { name: on, at: [x, 0], on: `place${b}`, shapes: placed(pail.back, { x }) },
    ...[0, 2, 1].map((j): Part => ({ name: `persSlot${3 * b + j}`, at: [x + (j - 1) * 84, j === 1 ? -172 : -184], on })),
    { name: `front${b}`, at: [x, 0], on, shapes: placed(pail.front, { x }) },
    { name: `persSlotFront${b}`, at: [x, -78], on },
  ];
}

const eggsOf = (b: number) => ALL.map((j) => `persSlot${3 * b + j}`);
const leap = (egg: string, from: number, height: number, turn = 0): Moves =>
  move({
    [`${egg}.y`]: `${from} 0 rise, ${from + 0.45} ${-height} fall, ${from + 0.9} 0`,
    [`${egg}.turn`]: `${from + 0.1} 0 line, ${from + 0.8} ${turn} line, ${from + 0.801} 0`,
  });
const seconds = (from: number, to: number) => Array.from({ length: to - from }, (_, i) => from + i);
/** Returns the movement of a bucket that jumps towards the centre of the screen, and back at the end of the dance. */
const rising = (b: number, y: number) => move({ [`place${b}.y`]: `0 0, 1 ${y}, 11 ${y}, 12 0` });

/** One of two dances: a wave runs through the buckets and their eggs, and then all eggs turn somersaults. */
const wave = ALL.flatMap((b) => [
  rising(b, -30),
  ...seconds(0, 11).map((at) => hop(`pail${b}`, `pail${b}`, at + b * 0.25, at + b * 0.25 + 0.75, 50)),
  ...eggsOf(b).flatMap((egg, j) => [
    ...[1, 3, 5].map((at) => leap(egg, at + (3 * b + j) * 0.125, 220)),
    ...[7.5, 9.5].map((at) => leap(egg, at, j === 1 ? 380 : 260, j ? 360 : -360)),
  ]),
]);

/** The other dance: the buckets sway, and take turns in juggling their eggs. */
const juggling = ALL.flatMap((b) => [
  rising(b, b === 1 ? -50 : -20),
  move({ [`pail${b}.turn`]: ['0 0', ...seconds(0, 12).map((at) => `${at + 0.5} ${at % 2 ? -12 : 12}`), '12 0'].join(', ') }),
  ...seconds(0, 24).map((beat) => hop(`pail${b}`, `pail${b}`, beat / 2, beat / 2 + 0.5, 18, 0.08)),
  ...eggsOf(b).flatMap((egg, j) => [1 + b, 4 + b, 7 + b, 10.3].map((at) => leap(egg, at + j * 0.16, 280, b === 1 ? 360 : 0))),
]);

/** The node in which the buckets have the size of this drawing. The game shows them a little smaller. */
const FULL_SIZE = { pos: [0, 830], scale: 0.6 } as const;

export const buckets = setProp(FULL_SIZE, [0, 1070], {
  name: 'bucket',
  parts: ALL.flatMap(partsOf).map((part) => ({ ...part, hidden: true })),
  clips: {
    ...Object.fromEntries(ALL.map((b) => [`bucket${b}`, clip(0.7, reveal(partsOf(b)), pop(`place${b}`, 0, 0.7))])),
    Yayca: clip(12, ...wave),
    Yayca_1: clip(12, ...juggling),
  },
});
