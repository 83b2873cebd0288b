/** Decorations for fairs, circuses and stages. */

import { darker, type Shape } from '../drawing/paint.ts';
import { box, ellipse, smooth, sym } from '../drawing/path.ts';
import { around } from '../figures/arranged.ts';
import { soft } from './plain.ts';
import { patch, stroke } from './setting.ts';

/** The rotating part of a Ferris wheel, centred on (0, 0). `r` is the distance of the cabins from the centre. */
export function ferrisWheel(r: number, cabins: number, steel: string, colors: readonly string[]): Shape[] {
  const size = r / 10 + 12;
  const cabin = (i: number): Shape[] => [
    stroke(`M0 0H${r}`, 6, steel),
    soft(ellipse(r, 0, size), colors[i % colors.length]!),
    patch(ellipse(r, 0, size / 2), '#f3fbff'),
  ];
  return [
    ...[r, r * 0.6].map((ring) => stroke(ellipse(0, 0, ring), 9, steel)),
    ...around(cabins, cabin),
    soft(ellipse(0, 0, r * 0.12), '#ffe29a'),
  ];
}

/** A hot-air balloon, centred on (0, 0), 410 wide and 590 high. */
export const hotAirBalloon = (fill: string, band: string, middle = fill): Shape[] => [
  stroke('M-50 166L-38 240M50 166L38 240', 9, '#a8764e'),
  soft(box(0, 264, 110, 70, 18), '#d9a566'),
  {
    ...soft(sym('0 -290, 150 -240, 205 -100, 150 50, 56 170!, 0 170!'), fill),
    inside: [patch(ellipse(0, -60, 125, 240), band), patch(ellipse(0, -60, 44, 240), middle)],
  },
];

/** A curtain that is tied back to the left, 330 wide and `h` long. Its top left corner is at (0, 0). */
export function drape(h: number, fill: string, tie: string): Shape[] {
  const waist = h * 0.65;
  const fold = (k: number) => stroke(`M${330 * k} 0Q${310 * k} ${h * 0.4} ${130 * k} ${waist}L${170 * k} ${h}`, 8, darker(fill, 0.09));
  return [
    {
      ...soft(smooth(`-10 -10!, 330 -10!, 290 ${h * 0.32}, 130 ${waist}!, 170 ${h}!, -10 ${h}!`), fill),
      inside: [0.3, 0.55, 0.8].map(fold),
    },
    soft(box(62, waist + 4, 158, 26, 13), tie),
  ];
}

/** An awning that hangs down from y = 0, centred on x = 0. Its stripes are alternately coloured and white, and each has a round lower end. */
export const scallopedAwning = (count: number, stripe: number, h: number, fill: string): Shape[] =>
  Array.from({ length: count }, (_, i) => {
    const [wide, round] = [stripe + 1, stripe * 0.38];
    return soft(
      `M${(i - count / 2) * stripe - 0.5} 0h${wide}v${h - round}a${wide / 2} ${round} 0 0 1 ${-wide} 0Z`,
      i % 2 ? '#fffaf0' : fill,
      0.28,
    );
  });

/** A balloon, centred on (0, 0) and 292 wide. Its string starts at y = 184. */
export const toyBalloon = (fill: string, line = 8): Shape[] => [
  { d: sym('0 150, 10 156!, 24 186!, 0 184'), fill, line, shade: line ? 1 : 0.45 },
  { d: sym('0 -160, 104 -122, 146 -16, 100 104, 0 164'), fill, line, shade: line ? 1 : 0.45, shine: 0.8 },
];
