import type { Shape } from '#workshop/drawing/paint';
import { type Point, polygon } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { bush, hills, tree, wildflowers } from '#workshop/scenery/land';
import { cloud, sun } from '#workshop/scenery/sky';

const [W, H] = [1970, 1000];

/** Returns a point on the blanket. `across` goes from -1 to 1, and `down` from 0 to 1. The near edge is wider than the far one. */
const onBlanket = (across: number, down: number): Point => [W / 2 + across * (610 + 130 * down), 400 + 510 * down];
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
    ...sun(1560, 130, 56),
    cloud(420, 110, 0.6),
    cloud(1060, 80, 0.5),
    cloud(1830, 90, 0.45),
    hills(W, H, 270, 70, 3, '#c4e8b2'),
    hills(W, H, 330, 36, 2, '#a5dc7c'),
    ...wildflowers(70, 0, 380, W, 620, 16),
    ...tree(230, 420, 1.15, '#7ccb62'),
    ...tree(1750, 430, 1.05, '#8fd35e'),
    bush(70, 450, 0.9, '#8fd35e'),
    bush(1900, 470, 0.9, '#7ccb62'),
    ...blanket,
  ],
};
