import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Cache } from '../network/cache.ts';
import { Loader } from '../network/loader.ts';
import { Unavailable } from '../network/request.ts';
import type { SceneManager } from '../scene/sceneManager.ts';
import type { Device } from './device.ts';
import { type GameModule, GamesRegistry, type GameUnit } from './gamesRegistry.ts';
import { Game } from './index.ts';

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
  Game.device = { isBrowser: false } as Device;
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

test('playable games are listed once, in the order of the list', () => {
  expect([...registry.getList().keys()]).toEqual(['a', 'pairs', 'd']);
  expect(push.mock.calls.map(([name]) => name)).toEqual(['game_a', 'game_b', 'game_c', 'game_d']);
  expect(registry.getMeta('c')).toMatchObject({ available: true, category: 'pairs', sceneName: 'game_c' });
  expect(['a', 'c'].map((name) => registry.getCatalogName(name))).toEqual(['', 'pairs']);
});

test('the map leaves out games that have become unavailable', () => {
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

test('an unknown game is logged, and the first game follows it', () => {
  const complain = [vi.spyOn(console, 'error'), vi.spyOn(console, 'warn')].map((level) => level.mockImplementation(() => {}));
  expect([registry.getMeta('x'), registry.getNextGameName('x')]).toEqual([undefined, 'a']);
  expect(complain.map(({ mock }) => mock.calls)).toEqual([[['Game not found: x']], [['Game not FOUND!!! [x]']]]);
});

describe('with a host', () => {
  const asked: string[] = [];
  /** Games that can be downloaded. In "a2", 2 is the version. */
  let there: string[];
  const onHost = (name: string, version: number) => unit(name, { version, baseUrl: `${name}${version}/` });

  beforeEach(() => {
    there = ['a2', 'e2', 'x1', 'y2'];
    asked.length = 0;
    vi.spyOn(console, 'error').mockImplementation(() => {});
    vi.spyOn(Loader.prototype, 'addModule').mockImplementation((_id, _path, url) => void asked.push(url.split('/')[0]!));
    vi.spyOn(Loader.prototype, 'start').mockImplementation(function (this: Loader) {
      if (there.includes(asked.at(-1)!)) this.emit('complete');
      else this.emit('error', new Error('not there', { cause: new Unavailable() }));
    });
    Game.cache = { getModule: (id: string) => shipped(id)[1] } as unknown as Cache;
    return () => vi.restoreAllMocks();
  });

  const fromHost = (name: string) => registry.getList().get(name)?.metadata.baseUrl;

  test.each<[game: string, version: number, first: string | undefined, later: string | undefined, asks: string[]]>([
    ['e', 1, '', '', []],
    ['a', 2, '', 'a2/', ['a2']],
    ['b', 2, '', '', ['b2']],
    ['x', 1, 'x1/', 'x1/', ['x1']],
    ['y', 2, 'y2/', 'y2/', ['y2']],
    ['z', 1, undefined, undefined, ['z1']],
  ])('game %s in version %d comes from "%s" at first and from "%s" later', async (name, version, first, later, asks) => {
    const unit = onHost(name, version);
    await registry.addList([unit]);
    expect(fromHost(name)).toBe(first);
    const newer = await registry.fetchNewer(unit);
    if (newer) registry.useNewer(unit, newer);
    expect([fromHost(name), asked]).toEqual([later, asks]);
  });

  test('a game that has not arrived does not hold up the others, and is requested again by the next call', async () => {
    const late = unit('more', { type: 'catalog', children: [unit('e'), onHost('z', 1)] });
    expect(await registry.addList([late, onHost('x', 1)])).toEqual([late]);
    expect([...registry.getAvailableList('more').keys(), fromHost('x')]).toEqual(['e', 'x1/']);
    there.push('z1');
    expect(await registry.addList([late])).toEqual([]);
    expect([...registry.getAvailableList('more').keys()]).toEqual(['e', 'z']);
  });

  test('a browser plays its own copy of a game, which is as new as the website, and downloads only games that it lacks', async () => {
    Game.device = { isBrowser: true } as Device;
    const units = [onHost('a', 2), onHost('y', 2)];
    await registry.addList(units);
    expect(await Promise.all(units.map((unit) => registry.fetchNewer(unit)))).toEqual([undefined, undefined]);
    expect([fromHost('a'), fromHost('y'), asked]).toEqual(['', 'y2/', ['y2']]);
  });

  test('a downloaded game that cannot be used is replaced by the copy in the app, if there is one', async () => {
    const e = onHost('e', 2);
    await registry.addList([unit('more', { type: 'catalog', children: [e, onHost('y', 2)] })]);
    registry.useNewer(e, shipped('e')[1]);
    const replaced = ['e', 'y', 'd'].map((name) => registry.replaceDownloaded(name));
    expect(await Promise.all(replaced)).toEqual([true, false, false]);
    expect([...registry.getAvailableList('more')].map(([name, { metadata }]) => [name, metadata])).toEqual([
      ['e', expect.objectContaining({ baseUrl: '', category: 'more' })],
      ['y', expect.objectContaining({ baseUrl: 'y2/', category: 'more' })],
    ]);
  });
});
