import { expect, test } from 'vitest';
import { beyond, cut } from './cuts.ts';

test.each([
  { w: 190, h: 300, kinds: ['across'] },
  { w: 220, h: 300, kinds: ['across', 'three'] },
  { w: 300, h: 210, kinds: ['across', 'three', 'upright'] },
])('a picture of $w by $h is cut in these ways: $kinds. The parts form the whole, and move 2 away from their cuts', ({ w, h, kinds }) => {
  const seen = new Set<string>();
  for (let i = 0; i < 200; i++) {
    const parts = cut(w, h);
    seen.add(parts.length === 3 ? 'three' : parts[0]!.polygon[0]!.x === -w / 2 ? 'across' : 'upright');
    const points = Array.from({ length: 50 }, () => ({ x: (Math.random() - 0.5) * w, y: (Math.random() - 0.5) * h }));
    expect(points.filter((point) => parts.filter(({ polygon }) => beyond(polygon, point) < 0).length !== 1)).toEqual([]);
    for (const { polygon, anchor, offset } of parts) {
      expect(beyond(polygon, anchor)).toBeLessThan(0);
      // All cuts pass through (0, 0). If a part moves 2 px away from each of its cuts, `offset` is therefore a point 2 px inside its polygon.
      expect(beyond(polygon, offset)).toBeCloseTo(-2);
    }
  }
  expect([...seen].sort()).toEqual(kinds);
});
