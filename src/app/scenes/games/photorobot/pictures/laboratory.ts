/** The laboratory, and the bubbles, smoke and sparks in it. */

import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, puffs, smooth, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { around } from '#workshop/figures/arranged';
import { clip, type Moves, move, show, together } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { hazy } from '#workshop/scenery/haze';
import { area, flat, soft, strewn } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { soapBubble } from '#workshop/scenery/water';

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
export const cone = (liquid: string): Shape[] => [
  glass(smooth('-11 -96!, 11 -96!, 11 -60!, 42 -8, 34 0!, -34 0!, -42 -8, -11 -60!'), liquid, 40),
  flat(0, -96, 32, 9, '#f2fffc', 4),
];
const globe = (liquid: string): Shape[] => [
  flat(0, -80, 20, 44, '#dff7f3'),
  glass(ellipse(0, -36, 37), liquid, 42),
  flat(0, -104, 24, 14, '#e2b184', 4),
];
const tubes = (): Shape[] => [
  ...['#ff9fb5', '#ffe07a', '#a5b4fb'].flatMap((liquid, i) =>
    placed([glass(box(0, -46, 18, 84, 9), liquid, 50 + i * 8)], { x: i * 26 - 26 }),
  ),
  flat(0, -38, 88, 9, '#e2b184', 3),
  flat(0, -4, 88, 9, '#e2b184', 3),
];

const shelf = (y: number, left: Shape[], right: Shape[]): Shape[] => [
  ...placed(left, { x: -52, y }),
  ...placed(right, { x: 52, y }),
  ...[-70, 70].map((x) => flat(x, y + 22, 12, 26, '#4c8a8c', 4)),
  soft(box(0, y + 7, 220, 16, 6), '#b5e0d8'),
];

const side = (x: number, upper: Shape[], lower: Shape[]) => placed(hazy([...upper, ...lower], '#69aaa5', 0.45), { x });

export const room: Scene = {
  w: W,
  h: H,
  sky: ['#5d9a97', '#69aaa5'],
  shapes: [
    ...tiles(14, 6, { w: 120, h: 110, joint: 5, round: 10, color: chequered('#66a7a3', '#6bada8') }),
    area(0, FLOOR, W, H, '#3f7a82', '#4f8f94'),
    flat(W / 2, FLOOR, W, 18, '#9fd2ca'),
    ...[40, 100, 180].map((y) => flat(W / 2, FLOOR + y, W, 3, '#5c9ca0')),
    ...[455, 840, 1225].map(
      (x, i): Shape => ({ d: ellipse(x, i === 1 ? 776 : 806, 150, 26), fill: '#fff7b0', line: 0, alpha: 0.3, blur: 9 }),
    ),
    ...side(168, shelf(270, cone('#ff9fb5'), tubes()), shelf(440, globe('#ffe07a'), cone('#a9e88f'))),
    ...side(W - 168, shelf(270, globe('#c7a9fb'), cone('#ffbf7a')), shelf(440, tubes(), globe('#ff9fb5'))),
  ],
};

const swarm = strewn(4, 380, 1).map(({ x, size }, i) => ({
  name: `bubble_${i}`,
  x: x - 190,
  r: 8 + Math.round(size * 8),
  from: i * 0.6,
}));

/** Bubbles in a flask. They appear one after the other from behind its lower cap, and disappear under its upper cap. */
export const bubbles: Prop = {
  name: 'bubbles',
  scale: 0.9,
  parts: swarm.map(({ name, x, r }) => ({ name, at: [x, 436], shapes: soapBubble(x, 436, r, '#a5dde2'), hidden: true })),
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

const bolt = (d: string): Shape[] => [
  { d, line: 16, lineColor: '#9ff3ff', alpha: 0.15, blur: 5 },
  { d, line: 5, lineColor: '#d8fbf6', alpha: 0.4 },
];
/** Returns a flash of lightning from the pipe of an outer flask to the pipe of the middle flask. */
const arc = (way: number, jag: number) =>
  bolt(
    `M${Array.from({ length: 9 }, (_, i) => `${way * (434 - i * 46)} ${-384 - i * 5.6 + (i % 8 ? jag * (i % 2 ? 1 : -1) * (14 + ((i * 7) % 12)) : 0)}`).join('L')}`,
  );
const spark = (x: number, y: number, turn: number): Shape[] =>
  placed([...around(3, () => bolt('M0 -14l14 -16l-18 -10l14 -22')), { d: star(0, 0, 14, 4, 0.45), fill: '#d8fbf6', line: 0, alpha: 0.4 }], {
    x,
    y,
    turn,
  });

const crackling = (name: string, one: Shape[], other: Shape[]): Part => ({ name, at: [0, 0], shapes: one, more: { other }, hidden: true });
const crackle = (name: string, from: number, times: number): Moves => ({
  show: { [name]: Array.from({ length: times + 1 }, (_, i) => [from + i * 0.17, i === times ? null : i % 2 ? 'other' : name]) },
});

const SPARKS = [
  [-150, -400],
  [350, -400],
  [-530, -380],
] as const;
const PUFFS = [-830, -250, 250, 830].flatMap((x, i) =>
  [0, 1].map((k) => ({ name: `puff_${i}_${k}`, x: x + k * 20 - 10, from: k * 0.6 + (i % 2) * 0.3 })),
);

export const happenings: Prop = {
  name: 'happenings',
  parts: [
    ...PUFFS.map(
      ({ name, x }): Part => ({
        name,
        at: [x, 560],
        shapes: [{ ...soft(puffs(x, 560, 1, [-34, 8, 30], [0, -12, 40], [36, 8, 30], [0, 18, 28]), '#a8d6d0', 0.1), alpha: 0.35 }],
        hidden: true,
      }),
    ),
    ...[-1, 1].map((way, i) => crackling(`arc_${i}`, arc(way, 1), arc(way, -1))),
    ...SPARKS.map(([x, y], i) => crackling(`spark_${i}`, spark(x, y, 0), spark(x, y, 50))),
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
    lightnings_pipe_loop: clip(1.6, crackle('arc_0', 0, 4), crackle('arc_1', 0.7, 4)),
    lightnings_loop: clip(1.2, ...SPARKS.map((_, i) => crackle(`spark_${i}`, i * 0.25, 3))),
  },
};
