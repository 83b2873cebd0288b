import { createCanvas, Path2D } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { numeral } from './digits.ts';

const g = createCanvas(1, 1).getContext('2d');

test.for([
  { digit: 0, hole: 0, bow: 40 },
  { digit: 6, hole: 16, bow: 40 },
  { digit: 8, hole: -23, bow: -3 },
  { digit: 8, hole: 20, bow: 40 },
  { digit: 9, hole: -16, bow: -40 },
])('the loop of a $digit is open at all sizes', ({ digit, hole, bow }) => {
  for (const height of [60, 102, 260, 700]) {
    const outline = new Path2D(numeral(digit, height)[0]!.d);
    expect([hole, bow].map((y) => g.isPointInPath(outline, 0, (y * height) / 102, 'nonzero'))).toEqual([false, true]);
  }
});
