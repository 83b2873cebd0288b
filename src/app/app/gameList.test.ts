import { expect, test, vi } from 'vitest';
import { defaultSettings } from '../services/defaultSettings.ts';
import { fillCatalogs, type MapUnit, normaliseUnits, unitsOfMap } from './gameList.ts';

const BASE = 'https://games/';

test.each<{ name: string; unit: MapUnit; type?: string; version?: number; baseUrl: string }>([
  { name: 'a game', unit: { Name: 'zs2_pizza', Type: 'game', Version: 1 }, baseUrl: 'https://games/zs2_pizza/1/' },
  { name: 'a newer game', unit: { Name: 'zs2_pizza', Version: 2 }, version: 2, baseUrl: 'https://games/zs2_pizza/2/' },
  { name: 'a version with a fraction', unit: { Name: 'zs2_pizza', Version: 1.7 }, baseUrl: 'https://games/zs2_pizza/1.7/' },
  { name: 'a version that is not a number', unit: { Name: 'zs2_pizza', Version: '2' as never }, baseUrl: 'https://games/zs2_pizza/2/' },
  { name: 'an unknown type', unit: { Name: 'zs2_pizza', Type: 'film' }, baseUrl: 'https://games/zs2_pizza/1/' },
  { name: 'a catalog', unit: { Name: 'pairs', Type: 'catalog', Version: 1 }, type: 'catalog', baseUrl: 'https://games/pairs/1/' },
])('the entry for $name is converted for the registry', ({ unit, type = 'game', version = 1, baseUrl }) => {
  expect(normaliseUnits([unit], BASE)).toMatchObject([{ name: unit.Name, type, available: true, version, baseUrl }]);
});

test('without a host there is no address, not even for a newer version', () => {
  expect(normaliseUnits([{ Name: 'zs3_spaceport', Version: 2 }], '')[0]!.baseUrl).toBe('');
});

const FIRST_GAMES = defaultSettings.app_gp_MapConfig.Units.map(({ Name }) => Name);
const pizza = { Name: 'zs2_pizza', Version: 1 };

test.each<[what: string, list: unknown, games: readonly string[], lines: number]>([
  ['is not a list', 'zs2_pizza', FIRST_GAMES, 1],
  ['is missing', undefined, FIRST_GAMES, 1],
  ['is an object', { zs2_pizza: 1 }, FIRST_GAMES, 1],
  ['has no valid entries', [null, {}], FIRST_GAMES, 1],
  ['has empty entries', [null, pizza, {}, ''], ['zs2_pizza'], 1],
  ['is valid', [pizza], ['zs2_pizza'], 0],
  ['is empty', [], [], 0],
])('the map has the right games, and all errors are logged in one line, if the list %s', (_what, list, games, lines) => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const units = normaliseUnits(unitsOfMap(list), BASE);
  expect([units.map(({ name }) => name), log.mock.calls.length]).toEqual([games, lines]);
  log.mockRestore();
});

test('catalogs get the requested pairs game and its icon', () => {
  const units: MapUnit[] = [
    { Name: 'zs2_pizza', Type: 'game', Version: 1 },
    { Name: 'pairs', Type: 'catalog', Version: 1, children: [{ Name: 'old' }] },
  ];
  const game = (Name: string, Version: number) => ({ Name, Version });
  const spine = { imgPath: 'a.png', jsonPath: 'a.json', atlasPath: 'a.atlas' };
  const Games = [game('boxes', 1), game('hats', 1), game('boxes', 3)];
  fillCatalogs(units, { spine, nameSound: 'name', animSound: 'anim', Games }, 'boxes');
  const [pizza, pairs] = normaliseUnits(units, BASE);
  expect(pizza!.icon).toBeUndefined();
  expect(pairs!.icon).toEqual({ spine: { ...spine, imgPath: ['a.png'] }, nameSound: 'name', animSound: 'anim' });
  expect(pairs!.children!.map(({ name, baseUrl }) => [name, baseUrl])).toEqual([
    ['boxes', 'https://games/boxes/1/'],
    ['boxes', 'https://games/boxes/3/'],
  ]);
});
