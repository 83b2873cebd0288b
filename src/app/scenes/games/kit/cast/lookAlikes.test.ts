import { expect, test } from 'vitest';
import { PersTypes } from '#components/pers/crumbixPersConfig';
import { named } from './kinds';
import { unlikeLooks, unlikeOutlines } from './lookAlikes';

test.each([
  ['apple_green melon banana plum_blue carrot yogurt', 'apple_green banana carrot'],
  ['cheese cheese_blue pear eggplant_white fig grapes_blue', 'cheese pear grapes_blue'],
  ['egg zephyr garlic tomato chocolate yogurt cucumber', 'egg chocolate cucumber'],
])('of %s come %s', (offered, chosen) => {
  const kinds = offered.split(' ').map((name) => ({ name }));
  expect(unlikeOutlines(kinds, 3).map(({ name }) => name)).toEqual(chosen.split(' '));
});

test('of those that look the same in their colours only the first comes; one food in two colours may', () => {
  const first = named(PersTypes, ['Tomato', 'Melon', 'Mulberry', 'Onion', 'BlackberryPurple']);
  const twins = named(PersTypes, ['AppleRed', 'Pomegranate', 'AppleYellow', 'BlackberryBlack', 'Orange']);
  expect(unlikeLooks([...first, ...twins], 10)).toEqual(first);
  expect(unlikeLooks(twins, 10)).toEqual(twins.filter((kind) => kind !== PersTypes.Pomegranate));
});
