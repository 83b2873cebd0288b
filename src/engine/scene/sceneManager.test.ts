import { Container } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../game/index.ts';
import { Cache } from '../network/cache.ts';
import { Files } from '../network/files.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { Scene } from './scene.ts';
import { type LazyScene, SceneManager } from './sceneManager.ts';

const openPacks = new Set<string>();
let started: string[];
/** Ends the fading in of the cover, for each time that it was asked for. */
let covers: (() => void)[];
let manager: SceneManager;

/** A game whose code comes when `arrive` is called, and which asks for a pack of its own. */
function game(name: string) {
  const metadata = { sceneName: name, packs: [`${name}/game.pack`], baseUrl: '', bannerColor: 0, bannerSceneScale: false };
  class Game extends Scene {
    static override readonly typeName = name;
    static override readonly metadata = metadata;
    override start() {
      started.push(name);
      super.start();
    }
    override preload() {
      this.loader.addPack(`${name}/friends.pack`);
    }
  }
  let arrive!: () => Promise<unknown>;
  const load = () =>
    new Promise<typeof Game>((done) => {
      arrive = () => Promise.resolve(done(Game)).then(() => new Promise((settled) => setTimeout(settled)));
    });
  manager.push(name, { typeName: name, metadata, load } satisfies LazyScene);
  return { arrive: () => arrive() };
}

beforeEach(() => {
  vi.spyOn(Files, 'openPack').mockImplementation(async (url) => void openPacks.add(url));
  vi.spyOn(Files, 'closePack').mockImplementation((url) => void openPacks.delete(url));
  openPacks.clear();
  started = [];
  covers = [];
  manager = new SceneManager();
  Object.assign(Game, {
    broadcast: new Broadcast(),
    cache: new Cache(),
    sceneManager: manager,
    renderer: { width: 1920, height: 1080 },
    stage: { scenes: new Container() },
    gamesRegistry: { replaceDownloaded: async () => false },
  });
  Game.broadcast.subscribe('overlay.show', (covered) => covers.push(covered));
  manager.push('lobby', class extends Scene {});
  manager.switch('lobby');
});

test('lots are drawn and files asked for before the cover stands, and only once', async () => {
  const { arrive } = game('a');
  manager.switch('a', {}, true, true);
  expect([...openPacks]).toEqual(['a/game.pack']);
  await arrive();
  expect([started, [...openPacks], manager.active?.name]).toEqual([['a'], ['a/game.pack', 'a/friends.pack'], 'lobby']);
  covers[0]!();
  await new Promise((settled) => setTimeout(settled));
  expect([started, manager.active?.name]).toEqual([['a'], 'a']);
});

test('a game that was expected is the one that comes, and goes when the child returns to the map', async () => {
  const [a, b] = [game('a'), game('b')];
  manager.expect('a');
  await a.arrive();
  manager.switch('a', {}, true, true);
  covers[0]!();
  await new Promise((settled) => setTimeout(settled));
  expect([started, manager.active?.name]).toEqual([['a'], 'a']);
  openPacks.clear();
  manager.expect('b');
  await b.arrive();
  expect([...openPacks]).toEqual(['b/game.pack', 'b/friends.pack']);
  manager.switchBack({}, true);
  expect([...openPacks]).toEqual([]);
  manager.expect('b');
  manager.fallBack();
  expect([[...openPacks], manager.isOpening]).toEqual([[], false]);
});

test.each<[what: string, step: () => void, left: string[]]>([
  ['the child goes on to another', () => manager.switch('b', {}, true, true), ['b/game.pack']],
  ['another is expected', () => manager.expect('b'), ['b/game.pack']],
])('a game on its way leaves nothing behind when %s', async (_, step, left) => {
  const [a] = [game('a'), game('b')];
  manager.switch('a', {}, true, true);
  await a.arrive();
  step();
  expect([...openPacks]).toEqual(left);
});
