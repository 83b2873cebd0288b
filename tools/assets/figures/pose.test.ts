/*
 * Checks `placed` in two ways: its outlines must have the bounds that the drawing library gives
 * for the same transformation, and moving a drawing must shift all its points equally.
 */
import { Path2D } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { box, ellipse, join, smooth, thick } from '../drawing/path.ts';
import { placed } from './pose.ts';

test.each([
  'M-20 0h60v-40l-30-20q-30 5 -30 60z',
  'M-80,36 A80 50 20 0 1 80,36 S20 90 -80 36Z',
  'M1e-7 -1.5e-7 H40 V30.25 T-10 5',
  box(10, 20, 80, 60),
  ellipse(-30, 5, 40.5, 12),
  join(ellipse(0, 0, 30), box(20, 0, 60, 20, 0)),
  thick('M0 0Q30 40 60 0', 12),
  smooth('0 0!, 40 -60, 90 0!'),
])('the outline %s is placed where it would be drawn', (d) => {
  const [cos, sin] = [Math.cos(Math.PI / 6) * 1.5, Math.sin(Math.PI / 6) * 1.5];
  // Mirroring negates only the first column, as x is flipped before the turn.
  const drawn = new Path2D(d).transform({ a: -cos, b: -sin, c: -sin, d: cos, e: 100.4, f: -7 });
  const [shape] = placed([{ d }], { x: 100.4, y: -7, scale: 1.5, turn: 30, mirrored: true });
  const sides = new Path2D(shape!.d).computeTightBounds();
  // Rounding to tenths shifts a coordinate by up to 0.05, so exact equality would fail.
  drawn.computeTightBounds().forEach((side, i) => expect(Math.abs(sides[i]! - side)).toBeLessThan(0.1));
});

test('a drawing has the same outline at every position', () => {
  const d = smooth('0 0!, 41 -63, 97 0!');
  const start = (x: number) =>
    placed([{ d }], { x, scale: 0.37, turn: 11 })[0]!
      .d.match(/-?[\d.]+/g)!
      .map(Number);
  // Numbers alternate between x and y, so odd entries must not change.
  const moved = start(123.45).map((value, i) => value - start(0)[i]!);
  for (const [i, distance] of moved.entries()) expect(distance).toBeCloseTo(i % 2 ? 0 : moved[0]!);
});
