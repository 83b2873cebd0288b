/*
 * Draws kinds 1000 times for each of two set-ups, to check that forms and colours never repeat and
 * that each possible split of the cookies turns up.
 */
import { expect, test } from 'vitest';
import { cookieShapes } from './config.ts';
import { drawKinds } from './kinds.ts';

test.each([
  { kinds: 3, colors: 6, splits: ['116', '125', '134', '224', '233'] },
  { kinds: 5, colors: 5, splits: ['11114', '11123', '11222'] },
])('$kinds kinds differ in form and colour, and share eight cookies in every way', ({ kinds, colors, splits }) => {
  const seen = new Set<string>();
  for (let play = 0; play < 1000; play++) {
    const drawn = drawKinds({ forms: cookieShapes, colors, shapesPosition: Array(kinds).fill([0, 0]) });
    expect(new Set(drawn.map(({ type }) => type)).size).toBe(kinds);
    // An index outside the range is filtered out, so it fails this check just as a repeated colour
    // does.
    expect(new Set(drawn.map(({ color }) => color).filter((color) => color < colors)).size).toBe(kinds);
    const counts = drawn.map(({ count }) => count);
    // Sorting makes the order of the kinds irrelevant: counts 4, 1, 3 are recorded as "134".
    seen.add(counts.sort().join(''));
  }
  expect([...seen].sort()).toEqual(splits);
});
