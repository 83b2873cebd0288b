/*
 * Checks that kinds with a similar outline to an earlier choice are skipped: after `apple_green`,
 * both `melon` and `plum_blue` drop out, and `yogurt` comes after the third choice.
 */
import { expect, test } from 'vitest';
import { unlikeOutlines } from './unlikeOutlines';

test.each([
  ['apple_green melon banana plum_blue carrot yogurt', 'apple_green banana carrot'],
  ['cheese cheese_blue pear eggplant_white fig grapes_blue', 'cheese pear grapes_blue'],
  ['egg zephyr garlic tomato chocolate yogurt cucumber', 'egg chocolate cucumber'],
])('of %s come %s', (offered, chosen) => {
  const kinds = offered.split(' ').map((name) => ({ name }));
  expect(unlikeOutlines(kinds, 3).map(({ name }) => name)).toEqual(chosen.split(' '));
});
