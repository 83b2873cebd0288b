/** Rockets, and paper crackers that are pulled apart. When they burst, a flower of light opens. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, smooth, softStar } from '#workshop/drawing/path';
import { bothSides } from '#workshop/figures/arranged';
import { clip, event, keys, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { BLUE, flash, GREEN, gone, ORANGE, PINK, RED, ring, skins, VIOLET, YELLOW } from './common.ts';

/**
 * Moment of the burst in seconds, for both rockets and crackers. The parts that vanish and the
 * flower that replaces them must change at the same time.
 */
const BANG = 0.8;

/**
 * From the back to the front: a blurred halo, 12 rays from radius 46 to 128, 12 dots at radius
 * 160, 8 dots at radius 92, and a star. The inner dots are turned by 20 degrees so that they don't
 * line up with the rays. The dots take their colours from the skin.
 */
const light: Shape[] = [
  { d: ellipse(0, 0, 120), fill: '#fff3b0', line: 0, alpha: 0.5, blur: 26 },
  ...ring(12, 1).map(([x, y]): Shape => ({ d: `M${x * 46} ${y * 46}L${x * 128} ${y * 128}`, line: 13, lineColor: '#fff6c8' })),
  ...ring(12, 160).map(([x, y]): Shape => ({ d: ellipse(x, y, 17), fill: '@paint', line: 5 })),
  ...placed(
    ring(8, 92).map(([x, y]): Shape => ({ d: ellipse(x, y, 13), fill: '@other', line: 4 })),
    { turn: 20 },
  ),
  { d: softStar(5, 50, 26), fill: YELLOW, line: 6 },
];
/**
 * The flower of light is drawn at this scale, which saves space in the texture. The animations enlarge it. This makes it a little blurred, which
 * suits light.
 */
const DRAWN = 0.55;
/**
 * The point is used twice because shapes are given in the coordinates of the whole figure: `at`
 * sets the pivot, and `placed` moves the drawing onto it. With only one of them, the flower would
 * grow and turn around a point off its centre.
 */
const bloom = ([x, y]: Point): Part => ({ name: 'bloom', at: [x, y], hidden: true, shapes: placed(light, { x, y, scale: DRAWN }) });
/**
 * Division by `DRAWN` undoes the reduced drawing scale: 1.15 / 0.55 is about 2.09, which shows the
 * flower at 1.15 of its full size. `end` must be later than 1.05, the time of the middle key. With
 * an end of 1.7, the flower starts to fade at about 1.2.
 */
const open = (end: number) => [
  event(BANG, 'PlayParticles'),
  flash('bloom', BANG, end),
  sized('bloom', `${BANG} 0.2, 1.05 ${1.15 / DRAWN}, ${end} ${1.35 / DRAWN}`),
];

/**
 * Both layers start near y = 92, the pivot of the flame, so stretching its height lengthens it
 * downwards, away from the rocket.
 */
const flame: Shape[] = [
  { d: smooth('-30 92, 30 92, 24 140, 0 186!, -24 140'), fill: ORANGE, line: 6 },
  { d: smooth('-15 96, 15 96, 10 126, 0 150!, -10 126'), fill: '#fff09a', line: 0 },
];
const rocket: Shape[] = [
  { d: smooth('-46 40, -84 84, -78 108, -40 90'), fill: '@other', line: 7 },
  { d: smooth('46 40, 84 84, 78 108, 40 90'), fill: '@other', line: 7 },
  { d: box(0, 10, 96, 170, 18), fill: '@paint', line: 8, inside: [{ d: box(0, 62, 110, 26, 0), fill: '#ffffff', line: 0, alpha: 0.85 }] },
  { d: smooth('-60 -70, -52 -84, -10 -146, 10 -146, 52 -84, 60 -70!, -60 -70!'), fill: '@other', line: 8 },
  ...placed([{ d: softStar(5, 32, 17), fill: YELLOW, line: 6 }], { y: -12 }),
];

/**
 * In the burst, the rocket shakes, sinks by 30 and then shoots up by 110 while its flame doubles
 * in height. It ends close to the pivot of the flower at y = -120, so the light seems to come out
 * of it. The flame is attached to the rocket and moves with it.
 */
export const fireworks: Prop = {
  name: 'fireworks',
  scale: 0.7,
  skins: skins('firework', [
    { paint: RED, other: YELLOW },
    { paint: BLUE, other: PINK },
    { paint: GREEN, other: ORANGE },
  ]),
  parts: [{ name: 'flame', at: [0, 92], on: 'rocket', shapes: flame }, { name: 'rocket', at: [0, 0], shapes: rocket }, bloom([0, -120])],
  clips: {
    idle: clip(0.8, swing('flame.high', 0, 0.8, 3, 1.25, 0.8, 1), swing('rocket.turn', 0, 0.8, 1, 3)),
    burning: clip(
      1.7,
      swing('rocket.x', 0, BANG, 7, 9),
      {
        move: {
          'rocket.y': keys(`0 0, 0.25 30, ${BANG} -110`),
          'flame.high': keys(`0 1, ${BANG} 2`),
          'bloom.turn': keys(`${BANG} 0, 1.7 50`),
        },
      },
      sized('rocket', `0 1, 0.25 0.9, ${BANG} 1.1`),
      gone(BANG, 'rocket', 'flame'),
      ...open(1.7),
    ),
  },
};

/** The right end of a cracker, with a ribbon around it and a fringe. */
const twist: Shape[] = [
  {
    d: smooth('88 -12!, 112 -20, 160 -54!, 150 -36!, 170 -28!, 154 -12!, 174 0!, 154 12!, 170 28!, 150 36!, 160 54!, 112 20, 88 12!'),
    fill: '@paint',
    line: 8,
    inside: [-26, -9, 9, 26].map((y): Shape => ({ d: `M100 ${y * 0.3}L160 ${y * 1.2}`, line: 5, lineColor: '#ffffff', alpha: 0.6 })),
  },
  { d: box(97, 0, 18, 42, 8), fill: '@other', line: 7 },
];
/**
 * Makes the paper tube from its outline and adds a band at each end. The outline of a half covers
 * only the right side, so just the band at x = 58 lies within it.
 */
const roll = (d: string): Shape => ({
  d: smooth(d),
  fill: '@paint',
  line: 8,
  inside: [-58, 58].map((x): Shape => ({ d: box(x, 0, 22, 110, 0), fill: '@other', line: 0 })),
});
const cracker: Shape[] = [
  ...bothSides(twist),
  roll('-72 -44!, 72 -44!, 94 -18, 94 18, 72 44!, -72 44!, -94 18, -94 -18'),
  { d: softStar(5, 36, 19), fill: '@other', line: 6 },
];
/**
 * The right half of a torn cracker. Its left edge jumps between x = 4 and x = 18, which gives the
 * ragged tear. The left half is this same drawing turned by another 180 degrees.
 */
const half: Shape[] = [...twist, roll('4 -44!, 72 -44!, 94 -18, 94 18, 72 44!, 4 44!, 18 26!, 4 8!, 18 -12!')];

/** Angle between a cracker and the horizontal, in degrees. The right end is higher. */
const TILT = -28;

/**
 * The tilt is part of the drawings, so `turn` starts from 0 in the animations. The two halves stay
 * hidden until the whole cracker vanishes.
 */
export const firecrackers: Prop = {
  name: 'firecrackers',
  scale: 0.7,
  skins: skins('firecracker', [
    { paint: RED, other: YELLOW },
    { paint: VIOLET, other: GREEN },
    { paint: ORANGE, other: BLUE },
  ]),
  parts: [
    { name: 'cracker', at: [0, 0], shapes: placed(cracker, { turn: TILT }) },
    { name: 'left', at: [0, 0], hidden: true, shapes: placed(half, { turn: TILT + 180 }) },
    { name: 'right', at: [0, 0], hidden: true, shapes: placed(half, { turn: TILT }) },
    bloom([0, -30]),
  ],
  clips: {
    idle: clip(1.6, swing('cracker.turn', 0, 1.6, 1, 12)),
    // Both ends of the cracker are pulled until it tears in two.
    burning: clip(
      1.6,
      swing('cracker.turn', 0.1, BANG, 6, 7),
      move({ 'cracker.wide': `0 1, 0.3 0.9, ${BANG} 1.16`, 'cracker.high': `0 1, 0.3 1.05, ${BANG} 1.02` }),
      gone(BANG, 'cracker'),
      ...[-1, 1].flatMap((side) => {
        const name = side < 0 ? 'left' : 'right';
        // The halves fly apart along the tilt, the right one higher. At 1.05 the right half is at
        // y = -110 and the left one at y = 10. At 1.5 they have fallen to 30 and 150, with x at
        // 190 and -190.
        return [
          flash(name, BANG, 1.5),
          move({
            [`${name}.x`]: `${BANG} 0 fall, 1.5 ${side * 190}`,
            [`${name}.y`]: `${BANG} 0 rise, 1.05 ${side * -60 - 50} fall, 1.5 ${side * -60 + 90}`,
            [`${name}.turn`]: `${BANG} 0 line, 1.5 ${side * 130}`,
          }),
        ];
      }),
      ...open(1.6),
    ),
  },
};
