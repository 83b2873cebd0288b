/** A duckling that drives a small vehicle. */
import type { Shape } from '../drawing/paint.ts';
import { ellipse, smooth } from '../drawing/path.ts';
import { patch } from './setting.ts';

/**
 * A laughing duckling with a cap, from its breast upwards. It looks to the left and is 130 high. Its wing reaches forward to a steering wheel. The
 * origin is the middle of its lower edge.
 */
export const duckling = (cap: string): Shape[] => [
  { d: smooth('-40 0!, -42 -34, -24 -56, 20 -56, 40 -34, 40 0!'), fill: '#ffd93d', line: 6, shade: 0.5 },
  { d: ellipse(0, -76, 43, 38), fill: '#ffe04a', line: 6, shade: 0.5, shine: 0.6 },
  { d: smooth('-28 -72!, -50 -76, -68 -66, -60 -52, -30 -48!, -18 -60'), fill: '#ff8e3c', line: 5 },
  { d: 'M-60 -62Q-44 -56 -28 -62', line: 4 },
  { d: ellipse(-14, -84, 9, 12), fill: '#3a1a3c', line: 0, shade: 0 },
  patch(ellipse(-17, -89, 3.5, 4.5), '#ffffff'),
  patch(ellipse(8, -66, 9, 6), '#ff9f8f', 0.8),
  { d: smooth('-38 -96!, -32 -124, 0 -134, 30 -124, 40 -94!, 0 -104'), fill: cap, line: 6, shine: 0.6 },
  { d: smooth('-34 -102!, -64 -100, -66 -90, -34 -92!'), fill: cap, line: 5 },
  { d: smooth('20 -30, -6 -44, -50 -34, -58 -20, -24 -8, 12 -10'), fill: '#ffc928', line: 5, shade: 0.4 },
];
