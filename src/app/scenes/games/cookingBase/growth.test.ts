/*
 * Checks the dough's picture and scale between keys, exactly on them and past the last one.
 */
import { expect, test } from 'vitest';
import { doughAfter, type Growth } from './growth.ts';

const growth: Growth = {
  unit: 100,
  keys: [1, 2, [3, 2], [5, 4]],
  pictures: [
    { from: 0, key: 'ball', share: 1 },
    { from: 1, key: 'cake', share: 0.5 },
    { from: 2, key: 'sheet', share: 0.25 },
  ],
};

// At 250, halfway from [3, 2] to [5, 4], the scale [4, 3] is multiplied by the share 0.25.
test.each([
  { way: 50, picture: 'ball', scale: { x: 1.5, y: 1.5 } },
  { way: 100, picture: 'cake', scale: { x: 1, y: 1 } },
  { way: 250, picture: 'sheet', scale: { x: 1, y: 0.75 } },
  { way: 300, picture: 'sheet', scale: { x: 1.25, y: 1 } },
])('after $way the dough is a $picture', ({ way, ...look }) => {
  expect(doughAfter(way, growth)).toEqual(look);
});

test('beyond the last key the dough is rolled out', () => {
  // Four keys span 300 pixels, and exactly 300 still gives a picture.
  expect(doughAfter(301, growth)).toBeUndefined();
});
