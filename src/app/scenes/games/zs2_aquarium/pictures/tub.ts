/** The bathtub in which the characters swim: its white edge, its feet, a golden tap, and foam that spills over. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, puffs, smooth, thick } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { flat, ovalShadow } from '#workshop/scenery/plain';
import { patch } from '#workshop/scenery/setting';
import { waterDrop } from '#workshop/scenery/water';

const GOLD = { fill: '#ffcf4a', line: 7, lineColor: '#8a5a1e', shine: 1 };

/** A piece of the edge that can be repeated horizontally. */
export const rim = (height: number): Shape[] => [
  { d: box(0, 0, 210, height + 4, 0), fade: ['#ffffff', '#ffffff', '#f1f5fd', '#d3def2', '#a9bbdc'], line: 0 },
  ...[-1, 1].map((side) => flat(0, side * (height / 2 - 2), 210, 5, '#8c9cc4')),
];

const bubble = (x: number, y: number, r: number, fill: string): Shape[] => [
  { d: ellipse(x, y, r), fill, line: 3, lineColor: '#b7d2ee', shade: 0.2 },
  patch(ellipse(x - r * 0.35, y - r * 0.35, r * 0.26), '#ffffff'),
];

export const foam: Shape[] = [
  {
    // biome-ignore format: a list of circles
    d: puffs(0, 0, 1, [-150, 12, 26], [-112, -8, 38], [-58, -22, 46], [4, -10, 44], [56, -24, 40], [104, -4, 36], [146, 14, 24], [-20, 26, 40], [60, 22, 34]),
    fill: '#ffffff',
    line: 5,
    lineColor: '#a9c6e6',
    shade: 0.3,
  },
  ...bubble(-96, -12, 17, '#d9f1ff'),
  ...bubble(-34, -30, 13, '#ffe0ef'),
  ...bubble(22, -4, 19, '#d9f1ff'),
  ...bubble(78, -22, 14, '#e6e0ff'),
  ...bubble(-40, 22, 12, '#e6e0ff'),
  ...bubble(112, 6, 10, '#ffe0ef'),
];

/** A tap with a red and a blue handle. Its foot is at y = 110. */
export const tap: Shape[] = [
  { d: thick('M40 90V-30Q40 -88 -22 -88Q-84 -88 -84 -40V-20', 46), ...GOLD },
  { d: box(-84, -14, 66, 22, 10), ...GOLD },
  { d: box(40, 40, 130, 20, 10), ...GOLD },
  ...['#ff7f78', '#5fb4f2'].map((fill, i): Shape => ({ ...GOLD, d: ellipse(i ? 110 : -30, 40, 21), fill })),
  { d: box(40, 96, 130, 30, 14), ...GOLD },
  ...placed([{ d: waterDrop(22), fill: '#7fd2fa', line: 4, lineColor: '#3e94d8' }], { x: -84, y: 36 }),
];

export const foot: Shape[] = [
  ovalShadow(0, 30, 66, 8),
  { d: smooth('-46 -34!, 46 -34!, 40 0, 58 16, 40 28, -40 28, -58 16, -40 0'), ...GOLD },
];
