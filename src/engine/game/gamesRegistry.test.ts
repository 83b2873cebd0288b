import { beforeEach, expect, test, vi } from 'vitest';
import type { SceneManager } from '../scene/sceneManager';
import { Game } from '.';
import { type GameModule, GamesRegistry, type GameUnit } from './gamesRegistry';

const unit = (name: string, more: Partial<GameUnit> = {}): GameUnit => ({ name, type: 'game', available: true, baseUrl: '', ...more });

function shipped(name: string): [string, GameModule] {
  const metadata = { sceneName: `game_${name}`, baseUrl: '', bannerColor: 0, bannerSceneScale: false };
  return [name, { typeName: name, metadata, load: () => Promise.reject(new Error('not opened here')) }];
}

let registry: GamesRegistry;
const push = vi.fn();

beforeEach(async () => {
  push.mockClear();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  Game.sceneManager = { push } as unknown as SceneManager;
  const games = new Map(['a', 'b', 'c', 'd', 'e'].map(shipped));
  registry = new GamesRegistry({ get: async (id) => games.get(id), lend: async () => ({}) });
  await registry.addList([
    unit('a'),
    unit('pairs', { type: 'catalog', children: [unit('b'), unit('c')] }),
    unit('hidden', { available: false }),
    unit('not in the app'),
    unit('a'),
    unit('film', { type: 'film' as never }),
    unit('d'),
  ]);
});

test('what can be played is listed once, in the order of the list', () => {
  expect([...registry.getList().keys()]).toEqual(['a', 'pairs', 'd']);
  expect(push.mock.calls.map(([name]) => name)).toEqual(['game_a', 'game_b', 'game_c', 'game_d']);
  expect(registry.getMeta('c')).toMatchObject({ available: true, category: 'pairs', sceneName: 'game_c' });
  expect(['a', 'c'].map((name) => registry.getCatalogName(name))).toEqual(['', 'pairs']);
});

test('the map leaves out what has become unavailable', () => {
  for (const name of ['a', 'b']) registry.getMeta(name)!.available = false;
  expect([...registry.getAvailableList().keys()]).toEqual(['pairs', 'd']);
  expect([...registry.getAvailableList('pairs').keys()]).toEqual(['c']);
});

test.each([
  ['a', 'b'],
  ['b', 'c'],
  ['c', 'd'],
  ['d', 'a'],
])('after %s comes %s', (name, next) => {
  expect(registry.getNextGameName(name)).toBe(next);
});

test('a game that nobody knows is reported, and the first one follows it', () => {
  const complain = [vi.spyOn(console, 'error'), vi.spyOn(console, 'warn')].map((level) => level.mockImplementation(() => {}));
  expect([registry.getMeta('x'), registry.getNextGameName('x')]).toEqual([undefined, 'a']);
  expect(complain.map(({ mock }) => mock.calls)).toEqual([[['Game not found: x']], [['Game not FOUND!!! [x]']]]);
});
