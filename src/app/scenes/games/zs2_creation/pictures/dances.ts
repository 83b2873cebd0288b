/** The invisible skeleton that carries the character and its clothes. */
import type { Point } from '#workshop/drawing/path';
import { foodClips } from '#workshop/figures/foodActing';
import { type Clip, clip, hop, type Moves, move, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { bones } from '../config.ts';

/** Position of the character's feet. All bones that carry clothes start there, and the game moves each of them to its place on the character. */
const FEET: Point = [-83, 326];
const MIDDLE: Point = [FEET[0], FEET[1] - 320];

const costume = (slot: keyof typeof bones, on: string): Part[] => [
  { name: bones[slot], at: FEET, on },
  { name: slot, at: FEET, on: bones[slot] },
];

/** Returns an animation in which the clothes follow the character's body and eyebrows while the character plays its animation `name`. */
function inStep(name: string): Clip {
  const { length, move: own = {} } = foodClips('zs2')[name]!;
  const body = Object.entries(own).filter(([channel]) => /^(body|base)\./.test(channel));
  const brows = own['brow_l.y'];
  return { length, move: { ...Object.fromEntries(body), ...(brows && { 'EYEBROWS.y': brows }) } };
}

const beats = (each: (from: number, to: number, beat: number) => Moves): Moves[] => [0, 1, 2, 3].map((i) => each(i / 2, (i + 1) / 2, i));
const bouncing = (height: number, squash?: number) => beats((from, to) => hop('control', 'feet', from, to, height, squash));
const leaning = (angle: number) => move({ 'feet.turn': `0 0, 0.25 ${angle}, 0.75 ${-angle}, 1.25 ${angle}, 1.75 ${-angle}, 2 0` });
const jumping = (height: number) => [
  hop('control', 'feet', 0, 0.5, 20),
  hop('control', 'feet', 0.5, 1.5, height, 0.2),
  hop('control', 'feet', 1.5, 2, 20),
];
const tapping = beats((from, to, beat) =>
  move({ [`${beat % 2 ? 'LEG_L' : 'LEG_R'}.turn`]: `${from} 0, ${from + 0.25} ${beat % 2 ? 24 : -24}, ${to} 0` }),
);

/**
 * Movements of the dances, which have four beats each. In every dance, the character stands on the floor and faces the front 1.5 seconds
 * after the start. The last dance stops at that moment, and its picture stays behind the celebration.
 */
const dances: Moves[][] = [
  [...bouncing(0), ...tapping],
  [...jumping(170), move({ 'HAT.y': '0.9 0 rise, 1.1 -50 fall, 1.35 0' })],
  [...bouncing(30), leaning(12)],
  [...bouncing(60), move({ 'control.x': '0 0 line, 0.9 -380, 1.1 -380 line, 1.9 0' }), leaning(6)],
  [...jumping(90), move({ 'control.wide': '0.7 1, 0.97 -1, 1.24 1' })],
  [...bouncing(0, 0.08), move({ 'control.x': '0 0, 0.5 260, 1.5 -260, 2 0', 'feet.turn': '0 0, 0.3 -14, 1 14, 1.7 -14, 2 0' }), ...tapping],
  [...bouncing(14, 0.2), swing('feet.turn', 0, 2, 4, 8), swing('EYEBROWS.y', 0, 2, 4, -20, 0)],
  [...bouncing(60), move({ 'control.x': '0 0 line, 0.9 380, 1.1 380 line, 1.9 0' }), leaning(-6)],
  [
    hop('control', 'feet', 0, 1.5, 240, 0.22),
    move({ 'control.turn': '0.35 0 line, 1.08 360 line, 1.0801 0' }),
    hop('control', 'feet', 1.5, 2, 20),
  ],
  [
    move({ 'feet.high': '0 1, 0.5 0.86, 1 1.1, 1.5 0.86, 2 1', 'feet.wide': '0 1, 0.5 1.08, 1 0.94, 1.5 1.08, 2 1' }),
    swing('control.x', 0, 2, 6, 22),
    swing('MUSTASHE.turn', 0, 2, 4, 9),
  ],
];

export const danceSkeleton: Prop = {
  name: 'dance',
  parts: [
    { name: 'control', at: MIDDLE },
    { name: 'feet', at: FEET, on: 'control' },
    { name: 'body', at: MIDDLE, on: 'feet' },
    { name: 'base', at: FEET, on: 'body' },
    // The character stands in its shoes, so they are behind it.
    ...(['LEG_L', 'LEG_R'] as const).flatMap((slot) => costume(slot, 'body')),
    { name: 'PERS_STATIC', at: FEET },
    { name: 'PERS_ROOT', at: FEET, on: 'feet' },
    ...(['HAT', 'MUSTASHE', 'GLASSES', 'EYEBROWS'] as const).flatMap((slot) => costume(slot, 'base')),
  ],
  clips: {
    ...Object.fromEntries(['PERS_RADOST', 'PERS_UDIVLENIE', 'PERS_PodPalcem'].map((name) => [name, inStep(name)])),
    ...Object.fromEntries(dances.map((moves, i) => [`TANEC_${i}`, clip(2, ...moves)])),
  },
};
