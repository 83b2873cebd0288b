/** The garden with its beds and plants, and the conveyor with its baskets. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { type Prop, pop } from '#workshop/figures/prop';
import { basket } from '#workshop/scenery/furniture';
import { bush, fence, flower, tree, tuft } from '#workshop/scenery/land';
import { area, cutOut, flat, soft, strewn } from '#workshop/scenery/plain';
import { cloud } from '#workshop/scenery/sky';
import { roll, wheel } from '#workshop/scenery/vehicle';
import { type Leaves, leaves } from '../../tracing/pictures/leaves.ts';
import type { PlantRow } from '../config.ts';

const hedge = (trees: number[]): Frame => ({
  ...cutOut(0, 0, 700, 260, [
    ...trees.flatMap((x, i) => tree(x, 250, i ? 0.42 : 0.52, '#9fdcb0')),
    ...[95, 225, 350, 480, 605].map((x, i) => bush(x, 252, i % 2 ? 0.62 : 0.52, i % 2 ? '#8fd5a4' : '#a8e0ae')),
  ]),
  scale: 0.8,
});

const pebbles = Array.from({ length: 19 }, (_, i) =>
  soft(ellipse(30 + i * 44.5, 82 + (i % 2) * 3, 27, 17), i % 3 ? '#e9e2ec' : '#d5cfe0', 0.7),
);

const wicker = basket({ w: 300, h: 112, handle: false });
/** Its foot is 36 below the feet of who sits in it. */
const basketHalf = (shapes: Shape[], y: number): Frame => ({
  size: [170, 110],
  scale: 1.3,
  shapes: placed(shapes, { y: 38 - y, scale: 0.48 }),
});

const bolts = (w: number): Frame =>
  cutOut(0, 0, w, 44, [soft(box(w / 2, 22, w - 6, 30, 10), '#9ba7dd'), ...[16, w - 16].map((x) => soft(ellipse(x, 22, 5), '#e8ecff'))]);

export const garden: Sheet = {
  OBLAKO4: { size: [380, 210], scale: 0.7, shapes: [cloud(0, 20, 1)] },
  Bushes_1: hedge([330, 130]),
  Bushes_2: hedge([480, 610]),
  Grass_Up: { size: [840, 116], shapes: placed(fence(2800, { planks: '#fffdf4', rails: '#efe9d6' }), { scale: 0.3 }) },
  Bush_1: { size: [130, 70], shapes: [bush(0, 22, 0.34, '#7fcb8c')] },
  Bush_2: { size: [60, 50], shapes: tuft(0, 22, '#86cf8e') },
  Flower: { size: [70, 90], shapes: [...tuft(0, 42, '#62b872'), ...flower(0, -14, 22, '#ffb3cf')] },
  Klumba: cutOut(0, 0, 860, 110, [
    soft(box(430, 50, 840, 84, 40), '#8d5f48', 0.5),
    ...strewn(24, 760, 40).map(({ x, y }) => flat(x + 50, y + 20, 11, 5, '#744a38', 2)),
    ...pebbles,
  ]),
  Bunch: cutOut(0, 0, 120, 36, [soft(smooth('3 26, 24 8, 60 1, 96 8, 117 26, 60 34'), '#b17e5c', 0.7)]),
  Box_Back: basketHalf(wicker.back, -25),
  Box_Front: basketHalf(wicker.front, 0),
  Fastener_1: bolts(64),
  Fastener_2: bolts(110),
};

export const tiles: Sheet = {
  Sky_Tile: cutOut(0, 0, 16, 128, [area(-4, -4, 20, 132, '#86d3f2', '#d4f3f6', '#fff7dc')]),
  Grass_Tile: cutOut(0, 0, 16, 128, [area(-4, -4, 20, 132, '#bfeab0', '#a2df9c', '#93d692')]),
  Ground: cutOut(0, 0, 16, 178, [area(-4, -4, 20, 182, '#f3dfb8', '#e9cfa2'), flat(8, 3, 24, 12, '#84cb88')]),
  Conveyer_Down_Tile: cutOut(0, 0, 16, 132, [area(-4, -4, 20, 136, '#7884c4', '#606bab'), flat(8, 10, 24, 14, '#4f588f')]),
  Conveyer_Tile: cutOut(0, 0, 53, 53, [
    area(-4, -4, 57, 57, '#77738c', '#8c88a2'),
    { d: 'M18 10L32 25L18 40', line: 5, lineColor: '#aaa6bf' },
    flat(26, 1, 60, 6, '#4d465b'),
    flat(26, 50, 60, 8, '#4d465b'),
  ]),
};

const rollers = Array.from({ length: 11 }, (_, i) => wheel(`roller_${i}`, [(i - 4) * 327 + 100, 28], 30));

/** The rollers under the belt. */
export const conveyor: Prop = {
  name: 'conveyer',
  parts: rollers,
  clips: { KONVEYER: clip(1, roll(0, 1, 3, ...rollers.map(({ name }) => name))) },
};

const GREEN: Record<string, Leaves> = {
  watermelon: 'vine',
  melon: 'vine',
  cucumber: 'vine',
  grape: 'vine',
  banana: 'blades',
  corn: 'blades',
};
/** Of a character on its plant, which it tops by so much. */
const PERS = { scale: 0.31, above: 14 };

export const plant = ({ key, anim, pos: [x, y] }: PlantRow): Prop => ({
  name: key,
  scale: 0.7,
  parts: [
    { name: 'leaves', at: [0, 0], shapes: placed(leaves[GREEN[key] ?? 'bush'], { y: 4, scale: 0.58 }) },
    { name: 'fruit', at: [0, 0] },
    { name: 'BOX', at: [-x * PERS.scale, -y * PERS.scale - PERS.above], on: 'fruit', scale: PERS.scale },
  ],
  clips: { [anim]: clip(0.7, pop('leaves', 0, 0.4), pop('fruit', 0, 0.7)) },
});
