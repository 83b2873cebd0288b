/*
 * Holds the shopkeeper's cap and the two colours it shares with the other parts of the friends, so
 * changing a colour here changes them all.
 */
import type { Shape } from '#workshop/drawing/paint';
import { smooth } from '#workshop/drawing/path';

export const RED = '#ff6b6b';
export const INK = '#5b3a52';

/** A shopkeeper's cap, centred on (0, 0). */
export const cap: Shape[] = [
  {
    d: smooth('-72 10!, -84 -30, -56 -60, -20 -56, 0 -68, 20 -56, 56 -60, 84 -30, 72 10!'),
    fill: '#fffdf6',
    line: 6,
    lineColor: INK,
    shade: 0.6,
  },
  { d: smooth('-78 2!, 0 16, 78 2!, 74 30!, 0 44, -74 30!'), fill: RED, line: 6, lineColor: INK, shade: 0.6 },
];
