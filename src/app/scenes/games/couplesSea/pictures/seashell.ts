import type { Shape } from '#workshop/drawing/paint';
import { ellipse, join, type Point, polygon, smooth, star, sym } from '#workshop/drawing/path';
import { move } from '#workshop/figures/motion';
import { vessel } from '../../couplesBase/pictures/vessel.ts';

const HINGE = -34;
const LINE = 6;

/** Centres of the round ends of the shell's ribs, from left to right. */
const tips = Array.from({ length: 7 }, (_, i): Point => {
  const angle = (i - 3) * 0.46;
  return [Math.round(106 * Math.sin(angle)), Math.round(HINGE - 44 - 128 * Math.cos(angle))];
});

const fan = join(
  polygon([-70, HINGE + 6], [-128, HINGE - 40], ...tips, [128, HINGE - 40], [70, HINGE + 6]),
  ...tips.map(([x, y]) => ellipse(x, y, 39)),
);

const grooves = (lineColor: string, alpha: number): Shape[] =>
  tips.slice(1).map(([x, y], i) => {
    const [endX, endY] = [(x + tips[i]![0]) / 2, (y + tips[i]![1]) / 2 - HINGE];
    return { d: `M${endX * 0.2} ${HINGE}L${endX * 1.4} ${HINGE + endY * 1.3}`, line: 6, lineColor, alpha };
  });

const outside: Shape[] = [{ d: fan, fill: '@paint', line: LINE, shade: 0.7, shine: 0.6, inside: grooves('#ffffff', 0.55) }];

/** Returns the inside of the shell's upper half. */
export const lining = (fill: string): Shape[] => [{ d: fan, fill, line: LINE, shade: 0.35, inside: grooves('#ffffff', 0.8) }];

/** Returns the lower half of the shell, with a wavy rim in the colour `lip`. */
export const dish = (fill: string, lip: string): Shape[] => [
  {
    d: sym('0 -44, 132 -48!, 122 -20, 76 0, 0 6'),
    fill,
    line: LINE,
    shade: 0.7,
    inside: [-90, -54, -18, 18, 54, 90].map((x) => ({ d: `M${x} -44L${x * 0.6} 8`, line: 5, lineColor: '#ffffff', alpha: 0.5 })),
  },
  {
    d: join(...[-108, -72, -36, 0, 36, 72, 108].map((x) => ellipse(x, -42 - Math.abs(x) / 16, 28, 12))),
    fill: lip,
    line: LINE,
    shade: 0.3,
  },
];

/** The sand into which the shell is pressed. */
const sand: Shape[] = [
  { d: smooth('-124 2, -104 -8, -70 -1, -30 -5, 20 0, 66 -6, 104 -8, 124 2, 80 13, 0 16, -80 13'), fill: '#fbe2ac', line: 0, shade: 0.35 },
];

const pearl: Shape[] = [
  { d: ellipse(92, -66, 34), fill: '#ffffff', line: 0, alpha: 0.7, blur: 9 },
  { d: ellipse(92, -66, 23), fade: ['#ffffff', '#ffeaf6', '#d8c8f5'], line: 5, lineColor: '#8a7ab0', shine: 1 },
  { d: star(103, -80, 15, 4, 0.3), fill: '#ffffff', line: 0 },
];

/** A scallop. Its upper half covers the character when the shell is closed, and stands behind the character when it is open. */
export const seashell = vessel({
  name: 'couples_seashell',
  skins: {
    BROWN: { paint: '#a06a48', light: '#f5e0cf' },
    CIAN: { paint: '#3fc6dc', light: '#d6f6fb' },
    GREEN: { paint: '#5fca74', light: '#dcf6dc' },
    ORANGE: { paint: '#ff9440', light: '#ffe6cf' },
    PURPLE: { paint: '#f285cb', light: '#fce0f5' },
    RED: { paint: '#ee4347', light: '#ffe0de' },
    VIOLET: { paint: '#9678ec', light: '#e8e0fd' },
    YELLOW: { paint: '#ffd83d', light: '#fff6cf' },
  },
  behind: [{ name: 'lining', at: [0, HINGE], shapes: lining('@light') }],
  before: [
    { name: 'outside', at: [0, HINGE], shapes: outside },
    { name: 'dish', at: [0, 0], shapes: [...dish('@paint', '@light'), ...sand] },
    { name: 'pearl', at: [92, -50], shapes: pearl },
  ],
  foot: 112,
  lift: 46,
  lid: { 'outside.high': [1, 0, 0, 0.6], 'lining.high': [0, 1.14, 0.3, 1], 'pearl.high': [0, 1, 0.5, 1], 'pearl.wide': [0, 1, 0.5, 1] },
  rattle: move({ 'outside.y': '0 0, 0.12 -12, 0.24 0, 0.36 -9, 0.48 0, 0.6 -12, 0.75 0' }),
});
