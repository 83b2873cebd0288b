/*
 * Checks how a visit to the store changes the list, and how the weighted draw orders it. The apps
 * have only a tag and a weight, so that a whole list can be compared as a string such as "A4 B2".
 */
import { expect, test } from 'vitest';
import { afterVisit, type CrossApp, inOrder, Order } from './crossList.ts';

const apps = (...weights: number[]) => weights.map((weight, i) => ({ _tag: 'ABC'[i], weight }) as CrossApp);
const told = (list: CrossApp[]) => list.map(({ _tag, weight }) => _tag + weight).join(' ');

// By weight, A gives away half of 4. B and C share it: 2 * (1 + 2 / 4) = 3.
test.each([
  { order: Order.AS_LISTED, weights: [4, 2, 2], visited: 'A', after: 'B2 A4 C2' },
  { order: Order.AS_LISTED, weights: [4, 2, 2], visited: 'C', after: 'A4 B2 C2' },
  { order: Order.BY_WEIGHT, weights: [4, 2, 2], visited: 'A', after: 'A2 B3 C3' },
  { order: Order.BY_WEIGHT, weights: [4, 0, 0], visited: 'A', after: 'A4 B0 C0' },
  { order: Order.BY_CHANCE, weights: [4, 2, 2], visited: 'A', after: 'A4 B2 C2' },
])('with order $order, a visit to $visited changes $weights to $after', ({ order, weights, visited, after }) => {
  expect(told(afterVisit(apps(...weights), visited, order, 1))).toBe(after);
});

test('with order BY_WEIGHT, heavier apps usually come first, and apps without weight last', () => {
  const draws = Array.from({ length: 1000 }, () => told(inOrder(apps(0, 1, 9), Order.BY_WEIGHT)));
  expect(new Set(draws)).toEqual(new Set(['C9 B1 A0', 'B1 C9 A0']));
  // C comes first with a chance of 9 in 10, so about 900 draws are expected.
  expect(draws.filter((draw) => draw.startsWith('C')).length).toBeGreaterThan(800);
});
