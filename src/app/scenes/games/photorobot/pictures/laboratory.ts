/** The laboratory, and the bubbles, smoke and sparks in it. */

import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, puffs, smooth, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { around } from '#workshop/figures/arranged';
import { clip, type Moves, move, show, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { inked } from '#workshop/scenery/inked';
import { area, flat, soft, strewn } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { stroke } from '#workshop/scenery/setting';
import { soapBubble } from '#workshop/scenery/water';

/**
 * Width and height of the room, and the y at which the wall meets the floor. The floor is drawn
 * from these values, but the shelves and the shadows also have fixed coordinates, which do not
 * follow a change.
 */
const [W, H, FLOOR] = [1680, 840, 650];

/** Returns a glass vessel with its foot at (0, 0). `level` is the height of the liquid in it. */
const glass = (d: string, liquid: string, level: number): Shape => ({
  d,
  fill: '#dff7f3',
  line: 0,
  shade: 0.25,
  inside: [
    area(-60, -level, 60, 4, lighter(liquid, 0.2), liquid),
    ...[-14, 10].map((x) => ({ d: ellipse(x, -level / 2 + x / 2, 5), fill: '#ffffff90', line: 0 })),
  ],
});
/**
 * The neck widens below y -60 and the liquid is only 40 high, so its surface stays in the wide
 * part. The rim comes last and covers the upper edge of the glass.
 */
export const cone = (liquid: string): Shape[] => [
  glass(smooth('-11 -96!, 11 -96!, 11 -60!, 42 -8, 34 0!, -34 0!, -42 -8, -11 -60!'), liquid, 40),
  flat(0, -96, 32, 9, '#f2fffc', 4),
];
/**
 * The neck is painted first because the round vessel has to cover its lower end: the neck reaches
 * down to y -58, and the vessel begins at -73. The stopper ends at -97, which is below the top of
 * the neck at -102, so no gap shows.
 */
const globe = (liquid: string): Shape[] => [
  flat(0, -80, 20, 44, '#dff7f3'),
  glass(ellipse(0, -36, 37), liquid, 42),
  flat(0, -104, 24, 14, '#e2b184', 4),
];
/**
 * The tubes stand at x -26, 0 and 26, with liquid 50, 58 and 66 high. The two bars of the rack are
 * painted afterwards, so they pass in front of the glass, and the lower one hides the round ends
 * at y -4.
 */
const tubes = (): Shape[] => [
  ...['#ff5f8c', '#ffc93d', '#6f8cf8'].flatMap((liquid, i) =>
    placed([glass(box(0, -46, 18, 84, 9), liquid, 50 + i * 8)], { x: i * 26 - 26 }),
  ),
  flat(0, -38, 88, 9, '#e2b184', 3),
  flat(0, -4, 88, 9, '#e2b184', 3),
];

/** A shelf with one thing on it. The point between them is at (x, y). */
const shelf = (x: number, y: number, thing: Shape[]): Shape[] => [
  ...inked(placed(thing, { x, y, scale: 1.3 }), 3),
  ...[-40, 40].map((dx) => flat(x + dx, y + 24, 12, 30, '#8a5fc0', 4)),
  ...inked([soft(box(x, y + 7, 136, 18, 7), '#b78aec')], 3),
];

/** A gauge on the wall. */
const gauge = (x: number, y: number, field: string): Shape[] => [
  { d: ellipse(x, y, 34), fill: '#ffb83d', line: 3, lineColor: '#9a5f1a', shade: 0.5 },
  { d: ellipse(x, y, 26), fill: '#fffdf4', line: 0 },
  {
    d: smooth(`${x - 20} ${y}, ${x - 14} ${y - 14}, ${x} ${y - 20}, ${x + 14} ${y - 14}, ${x + 20} ${y}`, false),
    line: 6,
    lineColor: field,
  },
  { d: `M${x} ${y + 4}l10 -16`, line: 4, lineColor: '#8d6bb5' },
];

/** A pipe along the wall from (x, y) to the right, with a sleeve at each end. */
const pipe = (x: number, y: number, w: number, fill: string): Shape[] => [
  soft(box(x + w / 2, y, w, 22, 0), fill, 0.7),
  ...[x, x + w].map((end) => soft(box(end, y, 20, 36, 6), darker(fill, 0.08), 0.6)),
];

const AIR = '#ffe6cb';

/**
 * The shapes are painted from back to front: tiles, a soft glow, the things on the wall, the
 * floor, and the shadows on it. The long pipe runs from x -20 to W + 20, which puts its end
 * sleeves outside the picture. The pipes of width 0 add only sleeves, both at the same place. The
 * floor lines are 110 apart at the wall and 190 apart at the lower edge, so they fan out as in
 * perspective.
 */
export const room: Scene = {
  w: W,
  h: H,
  sky: ['#ffdcb6', AIR, '#fff3dc'],
  shapes: [
    ...tiles(14, 6, { w: 120, h: 110, joint: 5, round: 10, color: chequered('#ffe2c2', '#ffe9d0') }),
    { d: ellipse(W / 2, 330, 760, 330), fill: '#fffbe6', line: 0, alpha: 0.55, blur: 70 },
    ...[
      ...pipe(-20, 120, W + 40, '#9a7fe0'),
      ...[250, 640, 1040, 1430].flatMap((x) => pipe(x, 120, 0, '#9a7fe0')),
      ...gauge(620, 62, '#8fd08a'),
      ...gauge(W - 620, 62, '#ff9fb5'),
      ...shelf(222, 300, tubes()),
      ...shelf(222, 480, globe('#ffd24a')),
      ...shelf(W - 206, 300, globe('#a97ff0')),
      ...shelf(W - 206, 480, cone('#7fd06a')),
    ],
    area(0, FLOOR, W, H, '#8a6fd0', '#b49cf0'),
    ...[44, 104, 184].map((y) => flat(W / 2, FLOOR + y, W, 4, '#bda6ea')),
    ...Array.from({ length: 19 }, (_, i) => stroke(`M${W / 2 + (i - 9) * 110} ${FLOOR}L${W / 2 + (i - 9) * 190} ${H}`, 4, '#bda6ea')),
    flat(W / 2, FLOOR, W, 20, '#fff6e6'),
    ...[455, 840, 1225].map(
      (x, i): Shape => ({ d: ellipse(x + 6, i === 1 ? 776 : 814, 168, 16), fill: '#3a2468', line: 0, alpha: 0.45, blur: 7 }),
    ),
  ],
};

/**
 * Subtracting 190, half of 380, centres the bubbles on x 0. `from` is the time at which a bubble
 * starts in the clip. It rises for 3.8, so the bubble with index 3 starts at 1.8 and ends at 5.6,
 * within the clip's length of 6. One with index 4 would end at 6.2, which is too late.
 */
const swarm = strewn(4, 380, 1).map(({ x, size }, i) => ({
  name: `bubble_${i}`,
  x: x - 190,
  r: 12 + Math.round(size * 12),
  from: i * 0.6,
}));

/** Bubbles in a flask. They appear one after the other from behind its lower cap, and disappear under its upper cap. */
export const bubbles: Prop = {
  name: 'bubbles',
  scale: 0.9,
  parts: swarm.map(({ name, x, r }) => ({ name, at: [x, 436], shapes: soapBubble(x, 436, r, '#ffffff'), hidden: true })),
  clips: {
    bubbles_loop: clip(
      6,
      ...swarm.map(({ name, from }) =>
        together(
          show(name, from, from + 3.8, name, null),
          move({
            [`${name}.y`]: `${from} 0 line, ${from + 3.8} -720`,
            [`${name}.x`]: `${from} 0, ${from + 1} 14, ${from + 2} -14, ${from + 3} 12, ${from + 3.8} 0`,
          }),
        ),
      ),
    ),
  },
};

/**
 * Strokes the same path four times, the widest first, so that each stroke leaves a rim of the one
 * below: a blurred glow, a dark outline, the yellow bolt and a pale core. The outline shows 3.5 on
 * each side, half of 20 - 13.
 */
const bolt = (d: string): Shape[] => [
  { d, line: 36, lineColor: '#ffd84a', alpha: 0.8, blur: 9 },
  { d, line: 20, lineColor: '#c9741a' },
  { d, line: 13, lineColor: '#ffcf2e' },
  { d, line: 4, lineColor: '#fffbe0' },
];
/** Golden sparks around a knob of a pipe. The knob itself covers their middle. */
const spark = (x: number, y: number, turn: number): Shape[] =>
  placed([...around(3, () => bolt('M0 -14l14 -16l-18 -10l14 -22')), { d: star(0, 0, 22, 4, 0.45), fill: '#fffbe0', line: 0 }], {
    x,
    y,
    turn,
  });

/**
 * Holds two drawings of the same sparks: `one` under the part's own name and `other` as an extra.
 * `crackle` switches between them by these names.
 */
const crackling = (name: string, one: Shape[], other: Shape[]): Part => ({ name, at: [0, 0], shapes: one, more: { other }, hidden: true });
/**
 * Alternates the two drawings every 0.17, then hides the part. With `from` 0 and `times` 3,
 * `spark` shows its own drawing at 0, `other` at 0.17, its own again at 0.34, and nothing from
 * 0.51. The extra entry in the array is that final `null`, without which the last drawing would
 * stay.
 */
const crackle = (name: string, from: number, times: number): Moves => ({
  show: { [name]: Array.from({ length: times + 1 }, (_, i) => [from + i * 0.17, i === times ? null : i % 2 ? 'other' : name]) },
});

/**
 * Two puffs for each of four places, 10 to the left and right of it. The second starts 0.6 after
 * the first, and places with an odd index start 0.3 later. The last puff therefore starts at 0.9
 * and is gone at 3.3, just before the smoke clip ends at 3.4.
 */
const PUFFS = [-830, -250, 250, 830].flatMap((x, i) =>
  [0, 1].map((k) => ({ name: `puff_${i}_${k}`, x: x + k * 20 - 10, from: k * 0.6 + (i % 2) * 0.3 })),
);

/**
 * All parts start hidden, so a clip shows only what it moves, and one prop can serve for smoke and
 * for both kinds of sparks. A puff grows from nothing and shrinks to nothing while it rises, so it
 * does not pop in or out. On the pipes, the left sparks end at 0.68 and the right ones start at
 * 0.7, so they take turns.
 */
export const happenings: Prop = {
  name: 'happenings',
  parts: [
    ...PUFFS.map(
      ({ name, x }): Part => ({
        name,
        at: [x, 560],
        shapes: [{ ...soft(puffs(x, 560, 1, [-34, 8, 30], [0, -12, 40], [36, 8, 30], [0, 18, 28]), '#ffffff', 0.1), alpha: 0.45 }],
        hidden: true,
      }),
    ),
    ...[-1, 1].map((way, i) => crackling(`pipe_${i}`, spark(way * 435, -385, 0), spark(way * 435, -385, 50))),
    crackling('spark', spark(0, 0, 0), spark(0, 0, 50)),
  ],
  clips: {
    smoke_loop: clip(
      3.4,
      ...PUFFS.map(({ name, from }) =>
        together(
          show(name, from, from + 2.4, name, null),
          move({ [`${name}.y`]: `${from} 0 line, ${from + 2.4} -230` }),
          sized(name, `${from} 0 rise, ${from + 1.2} 1 fall, ${from + 2.4} 0`),
        ),
      ),
    ),
    lightnings_pipe_loop: clip(1.6, crackle('pipe_0', 0, 4), crackle('pipe_1', 0.7, 4)),
    lightnings_loop: clip(1.2, crackle('spark', 0, 3)),
  },
};
