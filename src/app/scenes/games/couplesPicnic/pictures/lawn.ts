import type { Shape } from '#workshop/drawing/paint';
import { type Point, polygon } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { hazy } from '#workshop/scenery/haze';
import { bush, hills, house, sails, tree, wildflowers, windmill } from '#workshop/scenery/land';
import { area } from '#workshop/scenery/plain';
import { cloud, sun } from '#workshop/scenery/sky';
import { cake, cheese, cup, lemonade } from './treats.ts';

const [W, H] = [1970, 1000];

/** Returns a point on the blanket. `across` goes from -1 to 1, and `down` from 0 to 1. The near edge is wider than the far one. */
const onBlanket = (across: number, down: number): Point => [W / 2 + across * (680 + 130 * down), 385 + 560 * down];
const patch = (left: number, top: number, right: number, bottom: number): string =>
  polygon(onBlanket(left, top), onBlanket(right, top), onBlanket(right, bottom), onBlanket(left, bottom));
const stripe = (d: string): Shape => ({ d, fill: '#ff9d9d', line: 0, alpha: 0.36 });

const blanket: Shape[] = [
  { d: patch(-1, 0.02, 1.02, 1.03), fill: '#4f8a3c', line: 0, alpha: 0.35, blur: 7 },
  { d: patch(-1, 0, 1, 1), fill: '#fffaf2', line: 12, lineColor: '#ffb3b0', shade: 0 },
  ...Array.from({ length: 8 }, (_, i) => stripe(patch(-1 + (4 * i) / 15, 0, -1 + (4 * i + 2) / 15, 1))),
  ...Array.from({ length: 5 }, (_, i) => stripe(patch(-1, (2 * i) / 9, 1, (2 * i + 1) / 9))),
];

/** A chequered blanket on a summer meadow. It is large enough for both rows of baskets, even on very wide screens. */
export const lawn: Scene = {
  w: W,
  h: H,
  sky: ['#8fd4f8', '#eefafe', '#eefafe', '#eefafe'],
  shapes: [
    // Between two hills, so that none covers a part of it.
    ...sun(1050, 104, 56),
    cloud(400, 90, 0.6),
    cloud(1440, 74, 0.5),
    ...hazy(
      [
        hills(W, H, 250, 110, 2, '#b5dcd8'),
        hills(W, H, 280, 70, 3, '#bfe6a8'),
        ...windmill(640, 270, 0.6, '#f59c8c'),
        ...placed(sails('#f59c8c'), { x: 640, y: 142, scale: 0.6 }),
        ...house(1250, 280, 0.62, '#f5b07c'),
        ...house(1370, 290, 0.5, '#f59c8c'),
        ...[800, 860, 1120, 1480].map((x, i) => bush(x, 296, 0.22 + 0.05 * (i % 2), '#8fcf78')),
      ],
      '#eefafe',
      0.3,
    ),
    hills(W, H, 330, 36, 2, '#a5dc7c'),
    area(0, 420, W, H, '#a5dc7c00', '#7cc65a'),
    ...wildflowers(90, 0, 380, W, 620, 18),
    ...tree(190, 420, 1.1, '#7ccb62'),
    ...tree(1785, 430, 1.05, '#8fd35e'),
    bush(10, 450, 0.9, '#8fd35e'),
    bush(1960, 470, 0.9, '#7ccb62'),
    ...blanket,
    ...placed(lemonade, { x: 332, y: 590 }),
    ...placed(cake, { x: 1632, y: 600 }),
    ...placed(cheese, { x: 316, y: 905 }),
    ...placed(cup('#8fd0f2'), { x: 1652, y: 880 }),
    ...placed(cup('#ffd66b'), { x: 1716, y: 918 }),
  ],
};
