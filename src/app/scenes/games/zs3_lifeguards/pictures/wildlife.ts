/** Animals in the sky and the sea, away from the characters that the child counts. */
import type { Shape } from '#workshop/drawing/paint';
import { ellipse, leaf, type Point, polygon, puffs, smooth } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { patch } from '#workshop/scenery/setting';
import { figure, line, solid } from './parts.ts';
import { FOAM } from './rocks.ts';

/**
 * Places of the gulls within the flock. The first bird leads and the other two trail to its left,
 * which is behind it, because the gulls face right. The index ends up in part names such as
 * `gull_0` and also sets the rhythm of the wings in `flap`.
 */
const FLOCK = [
  [0, 0],
  [-130, -56],
  [-150, 60],
] as const;
/** Birds are far away, so their outlines are thin and pale. */
const feathers = (d: string, fill: string, ...inside: Shape[]): Shape => ({
  ...solid(d, fill, ...inside),
  line: 3.5,
  lineColor: '#7488b0',
});
/**
 * The root of the wing lies 38 to the right of its tip, at y -8. The far wing with its tip at x
 * -28 is thus rooted at x 10, and the near one with its tip at x -40 at x -2.
 */
const wing = (tip: Point, fat: number, fill: string): Shape =>
  feathers(leaf([tip[0] + 38, -8], tip, fat), fill, patch(ellipse(...tip, 26), '#8ea4cc'));

/** A gull that faces right. */
const gull = ([x, y]: readonly [number, number], i: number): Part[] => [
  { name: `gull_${i}`, at: [x, y], on: 'flock' },
  ...Object.entries({
    far: [wing([-28, -66], 15, '#d5e0f2')],
    bird: [
      feathers(polygon([50, -14], [74, -3], [50, 3]), '#ffb13d'),
      feathers(smooth('-80 2!, -40 -10, 4 -22, 32 -32, 56 -20, 53 4, 18 22, -30 18'), '#ffffff'),
      patch(ellipse(40, -12, 5), '#4b2a3f'),
      patch(ellipse(32, 0, 7, 4.5), '#ffb3b0'),
    ],
    near: [wing([-40, -78], 18, '#eef3fc')],
  }).map(([name, shapes]): Part => ({ name: `${name}_${i}`, at: [x, y - 6], on: `gull_${i}`, shapes: placed(shapes, { x, y }) })),
];
/**
 * Both wings of a bird get the same values, so they beat together. The fourth value is 30, 27 and
 * 24 for the three birds, so their beats differ. The names have to match the `far_` and `near_`
 * parts that `gull` builds.
 */
const flap = (i: number) => [`far_${i}`, `near_${i}`].map((wing) => swing(`${wing}.high`, 0, 24, 30 - 3 * i, -0.5, 1, 1));

/** Three gulls that fly to and fro. */
export const gulls = figure('gulls', [{ name: 'flock', at: [0, 0] }, ...FLOCK.flatMap(gull)], {
  Fly: clip(
    24,
    ...FLOCK.flatMap((_, i) => flap(i)),
    move({
      'flock.x': '0 -200, 11.5 200, 12 200, 23.5 -200, 24 -200',
      'flock.y': '0 0, 4 -50, 8 20, 12 0, 17 -40, 24 0',
      'flock.wide': '0 1, 11.5 1, 12 -1, 23.5 -1, 24 1',
    }),
  ),
});

/**
 * Drawn around 0, 0 and shared by both splashes. `splash` moves it to its place.
 */
const SPLASH = puffs(0, 0, 1, [-52, 2, 18], [-22, -18, 24], [14, -24, 22], [44, -4, 22], [0, 8, 26]);
const splash = (name: string, x: number): Part => ({
  name,
  at: [x, 12],
  shapes: placed([{ d: SPLASH, fill: FOAM, line: 4, lineColor: '#8fd6f0', shade: 0.2 }], { x, y: 0 }),
});
/**
 * `name` has to be the name of a `splash` part. The splash is largest 0.2 after `at`: `dive`
 * starts at 1.3 and peaks at 1.5, just when the dolphin is back at y 10.
 */
const burst = (name: string, at: number) => {
  // The last key, 5, is the length of the `Leap` clip, so `at + 0.8` has to stay below it. For
  // `at` 0.1, the size peaks at about 0.3 and is back to 0 at about 0.9.
  const size = `0 0, ${at} 0, ${at + 0.2} 1.1, ${at + 0.5} 0.9, ${at + 0.8} 0, 5 0`;
  // Width and height share one curve, so the splash keeps its proportions.
  return move({ [`${name}.wide`]: size, [`${name}.high`]: size });
};

/** A dolphin that leaps out of the water to the right, and dives again. */
export const dolphin = figure(
  'dolphin',
  [
    {
      name: 'dolphin',
      at: [0, 0],
      shapes: [
        solid(smooth('-80 4!, -128 -34, -150 -30!, -134 4, -156 34!, -126 32'), '#7fa8dc'),
        solid(
          smooth('-96 6, -50 -34, 30 -44, 86 -26, 106 -8!, 148 0, 146 12, 104 16, 40 30, -40 22'),
          '#8fb9ea',
          patch(ellipse(50, 36, 120, 24), '#f2f8ff'),
        ),
        solid(smooth('-16 -38!, -34 -72, -54 -84!, -50 -50, -52 -32!'), '#7fa8dc'),
        solid(leaf([34, 14], [2, 54], 13), '#7fa8dc'),
        patch(ellipse(84, -8, 7), '#4b2a3f'),
        line('M112 6q16 6 30 2', 4),
      ],
    },
    splash('rise', -190),
    splash('dive', 190),
  ],
  {
    Leap: clip(
      5,
      burst('rise', 0.1),
      burst('dive', 1.3),
      move({
        'dolphin.x': '0 -180, 0.2 -180 line, 1.5 180 line, 5 180',
        'dolphin.y': '0 10, 0.2 10 rise, 0.85 -170 fall, 1.5 10, 5 10',
        'dolphin.turn': '0 -56, 0.2 -56 line, 1.5 56, 5 56',
        'dolphin.wide': '0 0, 0.2 0, 0.4 1, 1.35 1, 1.5 0, 5 0',
        'dolphin.high': '0 0, 0.2 0, 0.4 1, 1.35 1, 1.5 0, 5 0',
      }),
    ),
  },
);
