import { Bounds } from 'pixi.js';
import { expect, test } from 'vitest';
import { Heap } from './heap.ts';
import type { Passenger } from './passenger.ts';

const passenger = (name: string, left: number, top: number, dragInProgress = false) =>
  ({ name, dragInProgress, getBounds: () => new Bounds(left, top, left + 100, top + 100) }) as unknown as Passenger;
/**
 * Drawing 99 times collects the possible results of a random choice.
 */
const drawn = (...perses: Passenger[]) =>
  new Set(Array.from({ length: 99 }, () => (new Heap(perses).getRandom() as { name?: string })?.name));

test('only characters on which nobody stands are drawn', () => {
  const [below, above, beside] = [passenger('below', 0, 200), passenger('above', 40, 105), passenger('beside', 90, 190)];
  // "above" spans x 40 to 140 and so rests on both others.
  expect(drawn(below, above, beside)).toEqual(new Set(['above']));
  expect(drawn(below, beside)).toEqual(new Set(['below', 'beside']));
  expect(drawn(below, passenger('carried', 0, 105, true))).toEqual(new Set(['below']));
  expect(drawn()).toEqual(new Set([undefined]));
});
