import { Bounds } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import { Heap } from './heap.ts';

const pers = (name: string, left: number, top: number, dragInProgress = false) =>
  ({ name, dragInProgress, getBounds: () => new Bounds(left, top, left + 100, top + 100) }) as unknown as Pers;
/**
 * Draws 99 times, so that a free character is practically certain to turn up at least once.
 */
const drawn = (...perses: Pers[]) => new Set(Array.from({ length: 99 }, () => (new Heap(perses).getRandom() as { name?: string })?.name));

test('only characters on which nobody stands are drawn', () => {
  // "above" ends at 205, higher than the middles of "below" (250) and "beside" (240), and overlaps
  // both sideways.
  const [below, above, beside] = [pers('below', 0, 200), pers('above', 40, 105), pers('beside', 90, 190)];
  expect(drawn(below, above, beside)).toEqual(new Set(['above']));
  expect(drawn(below, beside)).toEqual(new Set(['below', 'beside']));
  expect(drawn(below, pers('carried', 0, 105, true))).toEqual(new Set(['below']));
  expect(drawn()).toEqual(new Set([undefined]));
});
