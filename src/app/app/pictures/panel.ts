import { inkOf, type Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';

/** A box with a coloured rim; on its ground lies what is `inside`. */
export const panel = (w: number, h: number, rim: string, ground: string, thick = 34, inside: Shape[] = []): Shape[] => [
  { d: box(0, 0, w - 12, h - 12, 64), fill: rim, line: 9, shade: 0.35, gloss: 0.8 },
  { d: box(0, 0, w - 2 * thick, h - 2 * thick, 76 - thick), fill: ground, line: 7, lineColor: inkOf(rim), shade: 0.12, gloss: 0, inside },
];
