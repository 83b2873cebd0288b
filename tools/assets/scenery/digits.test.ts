/*
 * Samples the outlines of looped digits at four heights: `hole` must lie outside the ink and `bow`
 * inside it.
 */
import { createCanvas, Path2D } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { numeral } from './digits.ts';

const g = createCanvas(1, 1).getContext('2d');

// Positions apply to height 102, where the scale is 1. The zero of 10 is centred on x = 26, hence
// 26 + 25 = 51.
test.for([
  { digit: 0, hole: 0, bow: 40 },
  { digit: 6, hole: 16, bow: 40 },
  { digit: 8, hole: -23, bow: -3 },
  { digit: 8, hole: 20, bow: 40 },
  { digit: 9, hole: -16, bow: -40 },
  // The right side of the zero, which stands beside the one.
  { digit: 10, x: 51, hole: 40, bow: 0 },
])('the loop of a $digit is open at all sizes', ({ digit, x = 0, hole, bow }) => {
  for (const height of [60, 102, 260, 700]) {
    const outline = new Path2D(numeral(digit, height).at(-1)!.d);
    expect([hole, bow].map((y) => g.isPointInPath(outline, (x * height) / 102, (y * height) / 102, 'nonzero'))).toEqual([false, true]);
  }
});
