import { expect, test } from 'vitest';
import type { PersType } from '#components/pers/baseConfig';
import { PersTypes as Crumbix } from '#components/pers/crumbixPersConfig';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { GROCERIES } from '../counting/numberGame.ts';
import { unlikeColors, unlikeLooks, unlikeOutlines } from './lookAlikes.ts';

test.each([
  ['by their looks', unlikeLooks, 'strawberry tomato radish_pink plum_blue blueberry carrot', 'strawberry radish_pink plum_blue carrot'],
  ['by their looks', unlikeLooks, 'grapes_purple blackberry_purple potato walnut peas', 'grapes_purple potato peas'],
  ['by their names', unlikeLooks, 'radish_pink radish_red jelly_blue jelly_pink lollipop', 'radish_pink jelly_blue lollipop'],
  ['by their names in French or in Hindi', unlikeLooks, 'mulberry blackberry_purple radish_pink daikon', 'mulberry radish_pink'],
  ['by their outlines', unlikeOutlines, 'apple_green melon banana plum_blue carrot yogurt', 'apple_green banana carrot yogurt'],
  ['by their outlines', unlikeOutlines, 'cheese pear eggplant_white fig grapes_blue', 'cheese pear grapes_blue'],
  ['by their colours', unlikeColors, 'blueberry lollipop egg pear zephyr cheese radish_red plum_pink', 'blueberry egg pear radish_red'],
])('only kinds that a child can tell apart %s are chosen together', (_, choose, offered, chosen) => {
  const rows = Object.values<PersType>(PersTypes);
  const kinds = offered.split(' ').map((name) => rows.find((row) => row.name === name)!);
  expect(choose(kinds, 9).map(({ name }) => name)).toEqual(chosen.split(' '));
});

type Choose = typeof unlikeLooks;

/**
 * Returns the smallest number of kinds that `choose` can return, whatever the order of `kinds`. Every result contains either the first kind or one
 * that looks like it. So it is enough to try each of these, and to repeat this with the kinds that can still be added.
 */
function fewest(kinds: readonly PersType[], choose: Choose): number {
  const alike = new Map(kinds.map((a) => [a, kinds.filter((b) => choose([a, b], 2).length < 2)]));
  const known = new Map<string, number>();
  const count = (left: readonly PersType[]): number => {
    const key = left.map(({ name }) => name).join();
    const rivals = left.filter((kind) => alike.get(left[0]!)!.includes(kind));
    const without = (one: PersType) => left.filter((kind) => !alike.get(one)!.includes(kind));
    if (!known.has(key)) known.set(key, rivals.length && 1 + Math.min(...rivals.map((one) => count(without(one)))));
    return known.get(key)!;
  };
  return count(kinds);
}

const isCast = (it: any): it is PersType[] => !!it?.[0]?.collider;

/** All lists of characters in the games' `config.ts`, with the number of places if the game has a list of places. */
const casts = Object.entries(import.meta.glob<Record<string, any>>('../../*/config.ts', { eager: true })).flatMap(([path, table]) =>
  Object.values(table).flatMap((it) => {
    const kinds = [it, it?.kinds].find(isCast);
    return kinds ? [{ game: path.split('/')[2]!, kinds, places: (it.places?.length ?? 0) as number }] : [];
  }),
);

test('whatever the order, every game finds enough kinds that a child can tell apart', () => {
  expect(casts.filter(({ places }) => places).length).toBeGreaterThan(0);
  const tables = [PersTypes, Crumbix].map((table) => ({ game: 'any', kinds: Object.values<PersType>(table), places: 0 }));
  for (const { game, kinds, places } of [...casts, ...tables, { game: 'groceries', kinds: GROCERIES, places: 0 }]) {
    // The aquariums need a different kind for each place and three more. No other game needs more than ten kinds.
    expect(fewest(kinds, unlikeLooks), game).toBeGreaterThanOrEqual(places ? places + 3 : 10);
    expect(fewest(kinds, unlikeOutlines), game).toBeGreaterThanOrEqual(3);
    expect(fewest(kinds, unlikeColors), game).toBeGreaterThanOrEqual(3);
  }
});
