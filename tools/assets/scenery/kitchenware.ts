/** Things that stand in kitchens and shops, pale and without outlines. Each stands on (0, 0) and is about 100 high. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, join, smooth } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import { area, flat, soft } from './plain.ts';

/**
 * The glass spans y = -76 to 0. The contents are 50 wide inside its 62, which leaves 6 of glass
 * visible on either side, and three circles along their top edge make it bumpy. The lid reaches
 * down to -73, so it overlaps the glass by 3 and no gap shows.
 */
export const jar = (color = '#ffc2cf', lid = '#f59db2'): Shape[] => [
  { d: box(0, -38, 62, 76, 16), fill: '#f4fffb', line: 0, shade: 0.3 },
  { d: join(box(0, -26, 50, 40, 12), ...[-14, 2, 16].map((x) => ellipse(x, -46, 10))), fill: color, line: 0, shade: 0.3 },
  { d: box(0, -80, 50, 14, 6), fill: lid, line: 0, shade: 0.4 },
];

/**
 * The label is as wide as the body, 46, so a change to the body's width must be made in both. The
 * cap overlaps the neck by 4.
 */
export const bottle = (color = '#a8dcc0'): Shape[] => [
  { d: smooth('-9 -104!, 9 -104!, 10 -76, 23 -58, 23 0!, -23 0!, -23 -58, -10 -76'), fill: color, line: 0, shade: 0.45 },
  flat(0, -30, 46, 26, '#ffffff'),
  { d: box(0, -106, 24, 12, 5), fill: '#ffffff', line: 0, shade: 0.3 },
];

/**
 * The half-transparent disc lets `color` show through, so it suits any tin.
 */
export const tin = (color = '#b9c8f0'): Shape[] => [
  { d: box(0, -31, 58, 62, 8), fill: color, line: 0, shade: 0.45 },
  { d: ellipse(0, -31, 17), fill: '#ffffff', line: 0, alpha: 0.5 },
];

/**
 * The handle comes first because the body must cover both its open ends.
 */
export const jug = (color = '#cfe3ee', handle = '#bcd5e3'): Shape[] => [
  { d: 'M20 -82C72 -98 88 -44 36 -28', line: 10, lineColor: handle },
  soft(smooth('-30 -100!, 30 -100!, 26 -74, 46 -30, 26 0!, -26 0!, -44 -30, -26 -74'), color),
];

export function pottedPlant(pot = '#f3b8a6', green = '#b9dcb4'): Shape[] {
  // Grows from (0, 0) to its tip at (`x`, `y`). For (-52, -70) the sides bulge through (-66, -32)
  // and (-34, -23).
  const leaf = (x: number, y: number): Shape =>
    soft(smooth(`0 0!, ${x - 14} ${10 + y * 0.6}, ${x} ${y}!, ${x + 18} ${12 + y * 0.5}`), green);
  // The pot comes last to hide the leaf bases, which start 4 below its rim. Moving everything up
  // by 70 puts the pot's bottom at y = 0 and the tallest leaf tip at -174.
  return placed([leaf(-52, -70), leaf(-22, -104), leaf(20, -100), leaf(54, -62), soft(smooth('-36 -4!, 36 -4!, 24 70!, -24 70!'), pot)], {
    y: -70,
  });
}

/** A plate seen from the side and a little from above, around (0, 0). */
export const plate = ({ w = 552, h = 88, rim = '#ffd257', ink = '#b9791c', middle = '#fff3cf' } = {}): Shape[] => [
  { d: ellipse(0, 0, w / 2, h / 2), fill: rim, line: 6, lineColor: ink, shade: 0.5 },
  { d: ellipse(0, -3, Math.round(w * 0.41), Math.round(h * 0.34)), fill: middle, line: 0, shade: 0.3 },
];

/** A ladle, a whisk and a pan on a rail that runs 380 to the right from (0, 0). */
export const utensils = (color = '#e3ae9b'): Shape[] => [
  area(0, 0, 380, 12, lighter(color, 0.16), darker(color, 0.04)),
  ...[50, 150, 280].map((x) => ({ d: `M${x} 0v30`, line: 8, lineColor: darker(color, 0.08) })),
  { d: 'M50 30V168', line: 13, lineColor: lighter(color, 0.14) },
  soft(smooth('12 162!, 88 162!, 76 202, 50 212, 24 202'), color),
  { d: 'M150 30V118', line: 15, lineColor: color },
  ...[30, 17].map((r) => ({ d: ellipse(150, 166, r, 52), line: 5, lineColor: color })),
  { d: 'M280 30V88', line: 17, lineColor: darker(color, 0.05) },
  soft(ellipse(280, 152, 68), lighter(color, 0.14)),
  soft(ellipse(280, 152, 50), lighter(color, 0.4), 0.2),
];
