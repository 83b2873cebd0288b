/*
 * Draws two animated props, a machine that washes fruit and a pipe that fills a bath, from paths
 * written out in code. A prop lists named parts, and its clip of six seconds moves them by these
 * names, so a part and its keys have to be renamed together. Both props share the `bubble` parts
 * and the `rising` moves, while `FALL` ties the stream, the suds and the drops to the measures of
 * the scene. The fruits, the needle and the drops end in the pose they began with and the bubbles
 * at size 0, so the clip can repeat without a jump.
 */
import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, thick } from '#workshop/drawing/path';
import { clip, type Key, type Moves, move, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { pulse, sized, travel } from '#workshop/figures/tracks';
import { hazy } from '#workshop/scenery/haze';
import { flat, soft } from '#workshop/scenery/plain';
import { pipe, valveWheel } from '#workshop/scenery/plumbing';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { soapBubble } from '#workshop/scenery/water';
import { POOL_TOP, TAP } from '../measures.ts';
import { AIR, INK } from './machines.ts';

const SOFT_INK = '#a8728c';
/**
 * `more` is spread last, so a part can replace these defaults or add to them: the panels pass
 * `line: 4` and still get the soft ink and the shade of 0.4.
 */
const built = (d: string, fill: string, more: Partial<Shape> = {}) => thing(d, fill, { lineColor: SOFT_INK, shade: 0.4, ...more });

/** The middle of the drum, as a child knows it from the washing machine at home. */
const DRUM = [0, -196] as const;
/**
 * Radius of the drum's window. The cream ring behind it has a radius of R + 24 = 156, so a rim of
 * 24 shows around the window. The glass is drawn at R - 3 = 129 to stay within the window's
 * outline.
 */
const R = 132;
/**
 * The fruits form one part whose `at` is the centre of the drum, so the single key `fruits.turn`
 * carries them round together.
 */
const tumbling = ['strawberry', 'lemon', 'tomato', 'orange'].flatMap((name, i) => {
  const { body, joy } = foodPortrait(name);
  // The fruits sit a quarter turn apart, 16 from the centre. For i = 1 the angle is 90 degrees,
  // which gives the point (0, -180), below the centre because y grows downwards, and a turn of
  // 180.
  const angle = (90 * i * Math.PI) / 180;
  const at = { x: DRUM[0] + 16 * Math.cos(angle), y: DRUM[1] + 16 * Math.sin(angle) };
  return placed([...body, ...joy], { ...at, turn: 90 * i + 90, scale: 0.178 });
});

/**
 * Drawn around the origin with its `at` there too, so the points given to `rising` are the places
 * of the bubble's centre.
 */
const bubble = (name: string, r: number): Part => ({ name, at: [0, 0], shapes: soapBubble(0, 0, r, '#8fcdee') });
/** It leaves a point, grows, drifts up and is gone. */
const rising = (name: string, from: number, [x, y]: readonly [number, number], height: number, drift: number): Moves[] => [
  travel(name, [
    [0, [x, y]],
    [from, [x, y]],
    [from + 2, [x + drift, y - height]],
  ]),
  sized(name, `0 0, ${from} 0, ${from + 0.5} 1, ${from + 1.85} 1.1, ${from + 2} 0`),
];

/** The machine that washes fruit; while a box is worked on it is hidden behind that. It stands on (0, 0). */
export const washer: Prop = {
  name: 'washer',
  ink: SOFT_INK,
  scale: 1,
  parts: [
    {
      name: 'body',
      at: [0, 0],
      shapes: [
        ...pipe('M-250 -330V-352Q-250 -372 -230 -372H-140', '#ffcf7a', 34, SOFT_INK),
        built(box(0, -180, 640, 340, 56), '#9fdcea', { inside: [flat(0, -30, 660, 60, '#7cc6dc')] }),
        ...[-1, 1].map((side) => built(box(side * 250, -10, 70, 24, 8), '#8f86b8')),
        built(box(-232, -196, 122, 250, 40), '#5fb0c8', { line: 4 }),
        built(box(232, -262, 122, 116, 26), '#fff6e0', { line: 4 }),
        built(ellipse(...DRUM, R + 24), '#fff6e0'),
        { d: ellipse(...DRUM, R), fill: '#d9f5ff', line: 5, inside: [flat(0, DRUM[1] + 84, 300, 190, '#8fdcf7')] },
      ],
    },
    { name: 'fruits', at: [...DRUM], shapes: tumbling },
    {
      name: 'glass',
      at: [...DRUM],
      shapes: [
        { d: ellipse(DRUM[0], DRUM[1], R - 3), fill: '#bfeeff', line: 0, alpha: 0.22 },
        stroke(`M${DRUM[0] - 96} ${DRUM[1] - 24}A100 100 0 0 1 ${DRUM[0] - 20} ${DRUM[1] - 98}`, 16, '#ffffff'),
        stroke(`M${DRUM[0] - 96} ${DRUM[1] + 8}v2`, 16, '#ffffff'),
      ],
    },
    { name: 'needle', at: [232, -232], shapes: [stroke('M232 -232V-286', 9, '#ff7a6b'), soft(ellipse(232, -232, 11), '#ff7a6b')] },
    ...[0, 1, 2].map((i): Part => {
      // Both states of a lamp come from this one function, so the lit shape covers exactly the
      // place of the dark one. The centres lie at x = 190, 232 and 274.
      const lamp = (fill: string): Shape[] => [{ d: ellipse(190 + 42 * i, -160, 15), fill, line: 4, shine: 0.6 }];
      // The clip shows `lit0` from second 0 to 1 and again from 3 to 4. The next lamps follow one
      // second later each, so the light runs through the row twice in six seconds.
      return {
        name: `lamp${i}`,
        at: [190 + 42 * i, -160],
        shapes: lamp('#fff0c2'),
        more: { [`lit${i}`]: lamp(['#ff8f7a', '#ffd34d', '#7ed36a'][i]!) },
      };
    }),
    ...[20, 14, 24].map((r, i) => bubble(`bubble${i}`, r)),
  ],
  clips: {
    wash: clip(
      6,
      move({ 'fruits.turn': '0 0 line, 6 360 line', 'needle.turn': '0 -40, 1.5 30, 2.5 -10, 4 44, 6 -40' }),
      ...[0, 1, 2].flatMap((i) => [
        show(`lamp${i}`, i, i + 1, `lit${i}`, `lamp${i}`),
        show(`lamp${i}`, i + 3, i + 4, `lit${i}`, `lamp${i}`),
      ]),
      ...[0, 1, 2].flatMap((i) => rising(`bubble${i}`, 0.2 + 1.7 * i, [-110 + 20 * i, -366], 150, 50 - 40 * i)),
    ),
  },
};

/** Where the stream meets the water of the bath, under the pipe's mouth at (0, 0). */
const FALL = POOL_TOP + 80 - TAP.y;
const puffy = (...circles: [number, number, number][]): Shape[] => [
  { d: join(...circles.map((circle) => ellipse(...circle))), fill: '#ffffff', line: 0, shade: 0.25 },
];

/** Twice a second it runs down the stream, beginning at that share of its way. */
const falling = (name: string, start: number): Moves => {
  // A drop is drawn down to y = 34, so after moving by FALL - 34 its lower end reaches the foot of
  // the stream.
  const way = FALL - 34;
  // Moments at which the drop is back at the top. With start = 1/3 two thirds of the way are left,
  // so the first is 0.5 * 2/3 = 0.333 and the last 5.833. With start = 0 they run from 0.5 to 6.
  const again = Array.from({ length: 12 }, (_, i) => 0.5 * (i + 1 - start));
  // Two keys a thousandth of a second apart make the jump back to the top. Without the first of
  // them the drop would never reach the foot of the stream.
  const keys = again.flatMap((time): Key[] => [
    [time - 0.001, way, 'line'],
    [time, 0, 'line'],
  ]);
  // For a start other than 0 a closing key is added: from 5.833 to 6 the drop covers a third of
  // the way and is where it was at 0. For start = 0 the jump at 6 already closes the loop.
  return { move: { [`${name}.y`]: [[0, start * way, 'line'], ...keys, ...(start ? [[6, start * way, 'line'] as Key] : [])] } };
};

/** A pipe that fills the bath, with suds under it. */
export const tap: Prop = {
  name: 'tap',
  ink: INK,
  scale: 1,
  parts: [
    {
      name: 'stream',
      at: [0, 0],
      shapes: [
        {
          d: `M-25 -6H25Q27 ${FALL / 2} 31 ${FALL}H-31Q-27 ${FALL / 2} -25 -6Z`,
          fade: ['#a5e6fb', '#d8f6ff'],
          line: 4,
          lineColor: '#58b9e0',
        },
      ],
    },
    ...[-12, 3, 14].map((x, i): Part => ({ name: `drop${i}`, at: [x, 0], shapes: [patch(thick(`M${x} 8V34`, 6), '#ffffff')] })),
    {
      name: 'pipe',
      at: [0, 0],
      shapes: hazy(
        [
          ...pipe('M-96 -92H-24Q0 -92 0 -66V-8', '#ffb347', 66, INK),
          { d: box(0, -8, 88, 26, 10), fill: '#ffcf4d', line: 6, shine: 0.5 },
          { d: box(-100, -92, 26, 88, 10), fill: '#ffcf4d', line: 6, shine: 0.5 },
        ],
        AIR,
        0.4,
      ),
    },
    { name: 'valve', at: [-36, -94], shapes: hazy(placed(valveWheel(62), { x: -36, y: -94, scale: 0.46 }), AIR, 0.4) },
    {
      name: 'suds',
      at: [0, FALL + 8],
      shapes: puffy([-48, FALL + 2, 18], [-26, FALL - 6, 24], [4, FALL, 26], [32, FALL - 5, 22], [54, FALL + 3, 15]),
    },
    ...[15, 10, 18].map((r, i) => bubble(`bubble${i}`, r)),
  ],
  clips: {
    pour: clip(
      6,
      ...[0, 1, 2].map((i) => falling(`drop${i}`, i / 3)),
      pulse('suds', 0, 6, 6, 1.06, 0.97),
      swing('valve.turn', 0, 6, 1, 16),
      ...[0, 1, 2].flatMap((i) => rising(`bubble${i}`, 0.4 + 1.7 * i, [-50 + 50 * i, FALL - 6], 120, 30 - 36 * i)),
    ),
  },
};
