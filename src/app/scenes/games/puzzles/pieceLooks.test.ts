import { expect, test } from 'vitest';
import { paintPart } from './pieceLooks.ts';

test('a piece has an outline and pale flesh only along its cut, and shows nothing beyond it and no crumbs', () => {
  const red = { width: 100, height: 100, pixels: new Uint8ClampedArray(40_000).map((_, i) => [240, 20, 20, 255][i % 4]!) };
  // Clears one row of pixels except for its first pixel, which still connects the rows above to the rest.
  red.pixels.fill(0, 3604, 4000);
  const leftHalf = [0, 50, 50, 0].map((x, i) => ({ x, y: i < 2 ? 0 : 100 }));
  const { piece, middle } = paintPart(red, leftHalf);
  const at = (x: number) => [...piece.pixels.subarray((5000 + x) * 4, (5001 + x) * 4)];
  expect([at(1), at(25), at(52)]).toEqual([
    [240, 20, 20, 255],
    [240, 20, 20, 255],
    [0, 0, 0, 0],
  ]);
  expect(at(44)[1]).toBeGreaterThan(100);
  expect(at(47)[0]).toBeLessThan(100);
  expect(piece.pixels[4 * 25 + 3]).toBe(0);
  expect(middle).toEqual({ x: 24.5, y: 49.5 });
});
