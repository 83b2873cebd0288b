import { darker, inkOf, lighter, type Shape } from '../drawing/paint.ts';
import { box } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';
import { area } from './plain.ts';

/** A panel with a coloured rim. The shapes in `inside` are clipped to its background. */
export const panel = (w: number, h: number, rim: string, ground: string, thick = 34, inside: Shape[] = []): Shape[] => [
  { d: box(0, 0, w - 12, h - 12, 64), fill: rim, line: 9, shade: 0.35, gloss: 0.8 },
  { d: box(0, 0, w - 2 * thick, h - 2 * thick, 76 - thick), fill: ground, line: 7, lineColor: inkOf(rim), shade: 0.12, gloss: 0, inside },
];

/** The coloured band behind a page's title. The picture is narrow, because `titledPage` stretches it to the width of the screen. */
export const titleBand = (color: string): Frame => ({
  size: [16, 19],
  scale: 4,
  shapes: [area(-10, -11, 10, 11, lighter(color, 0.15), color), area(-10, 8.2, 10, 11, darker(color, 0.2), darker(color, 0.2))],
});
