/*
 * Checks when the scene manager loads a game, when it replaces the scene on show, and when the
 * packs of an unused game are released. File access is replaced by the set `openPacks`, and the
 * tests themselves decide when a game's code arrives and when the overlay covers the screen. A
 * typical test requests a game, lets its code arrive, and then calls `coverStands` to complete the
 * switch.
 */
import { Container } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../game/index.ts';
import { Cache } from '../network/cache.ts';
import { Files } from '../network/files.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { Scene } from './scene.ts';
import { type LazyScene, SceneManager } from './sceneManager.ts';

/**
 * A set shows which packs are open, but not how often each was opened.
 */
const openPacks = new Set<string>();
let started: string[];
/** Fake overlay. It is visible while it covers the screen. */
const cover = new Container();
/**
 * Callback from the latest "overlay.show" event. It is set only once the manager has asked for the
 * overlay, so `coverStands` needs such a request first.
 */
let covered: () => void;
let manager: SceneManager;

/**
 * A timer runs after the promise callbacks that are already waiting, so loading steps that need no
 * further timer are finished by then.
 */
const settled = () => new Promise((done) => setTimeout(done));

/** Registers a game that needs a pack of its own. Its code arrives when `arrive` is called. */
function game(name: string) {
  const metadata = { sceneName: name, packs: [`${name}/game.pack`], baseUrl: '', bannerColor: 0, bannerSceneScale: false };
  class Game extends Scene {
    static override readonly typeName = name;
    static override readonly metadata = metadata;
    override start() {
      // Records each start, which shows whether a game prepared in advance is wrongly started a
      // second time.
      started.push(name);
      super.start();
    }
    override preload() {
      // This pack is queued by the scene itself, so it can open only after the code has arrived.
      // The pack in `metadata` is known before that.
      this.loader.addPack(`${name}/friends.pack`);
    }
  }
  let answer!: (code: typeof Game | Promise<never>) => void;
  // `answer` exists only after `load` has been called, so `arrive` and `fail` must follow a
  // request. Each new call replaces it, which lets a game arrive after a failed attempt.
  const load = () => new Promise<typeof Game>((done) => (answer = done));
  manager.push(name, { typeName: name, metadata, load } satisfies LazyScene);
  return {
    async arrive() {
      answer(Game);
      await settled();
    },
    async fail() {
      // Resolving with a rejected promise makes the promise from `load` reject as well.
      answer(Promise.reject(new Error('No answer')));
      await settled();
    },
  };
}

beforeEach(async () => {
  vi.spyOn(Files, 'openPack').mockImplementation(async (url) => void openPacks.add(url));
  vi.spyOn(Files, 'closePack').mockImplementation((url) => void openPacks.delete(url));
  openPacks.clear();
  started = [];
  cover.visible = false;
  manager = new SceneManager();
  // The scene constructor reads the renderer's size for its background, so this must be in place
  // before a scene is created.
  Object.assign(Game, {
    broadcast: new Broadcast(),
    cache: new Cache(),
    sceneManager: manager,
    renderer: { width: 1920, height: 1080 },
    stage: { scenes: new Container(), overlay: { children: [cover] } },
    gamesRegistry: { replaceDownloaded: async () => false },
  });
  Game.broadcast.subscribe('overlay.show', (answer) => {
    cover.visible = true;
    covered = answer;
  });
  Game.broadcast.subscribe('overlay.hide', () => (cover.visible = false));
  manager.push('lobby', class extends Scene {});
  manager.switch('lobby');
  // Lets the lobby finish its start, so that each test begins with it as the active scene.
  await settled();
});

/** Tells the scene manager that the overlay now covers the whole screen. */
async function coverStands(): Promise<void> {
  covered();
  await settled();
}

// Until the code arrives, only the pack from the metadata is open. Preparing the scene then adds
// its own pack while the lobby stays active. Once covered, `begin` finds the scene prepared and
// does not call `start` again, so `started` keeps a single entry.
test('a game starts to load its files before the overlay covers the screen, and does so only once', async () => {
  const { arrive } = game('a');
  manager.switch('a', {}, true, true);
  expect([...openPacks]).toEqual(['a/game.pack']);
  await arrive();
  expect([started, [...openPacks], manager.active?.name]).toEqual([['a'], ['a/game.pack', 'a/friends.pack'], 'lobby']);
  await coverStands();
  expect([started, manager.active?.name]).toEqual([['a'], 'a']);
});

test('a game that was loaded in advance is shown when the child opens it, and released when the child returns to the map instead', async () => {
  const [a, b] = [game('a'), game('b')];
  manager.expect('a');
  await a.arrive();
  manager.switch('a', {}, true, true);
  await coverStands();
  expect([started, manager.active?.name]).toEqual([['a'], 'a']);
  Game.broadcast.publish('overlay.hide');
  // Forgets the packs of the first game, so that the following checks see only those of the
  // second.
  openPacks.clear();
  manager.expect('b');
  await b.arrive();
  expect([...openPacks]).toEqual(['b/game.pack', 'b/friends.pack']);
  manager.switchBack({}, true);
  await coverStands();
  expect([[...openPacks], manager.active?.name]).toEqual([[], 'lobby']);
});

// A scene whose code failed to load gives itself up and no longer serves requests, so opening the
// game must call `load` again.
test('an expected game whose code could not be loaded is requested again when the child opens it', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { arrive, fail } = game('a');
  manager.expect('a');
  await fail();
  manager.switch('a', {}, true, true);
  await arrive();
  await coverStands();
  expect(manager.active?.name).toBe('a');
});

test('a game that the child waits for is not replaced by an expected one, and going back shows the map at once', async () => {
  const [a, b] = [game('a'), game('b'), game('c')];
  manager.switch('a', {}, true, true);
  await a.arrive();
  await coverStands();
  manager.switch('b', {}, false, true);
  await coverStands();
  // The child has already asked for "b", whose code is still on its way. This mere expectation
  // must not take its place.
  manager.expect('c');
  await b.arrive();
  expect(manager.active?.name).toBe('b');
  // The code of "c" never arrives here, so going back must work without waiting for it.
  manager.switch('c', {}, false, true);
  await coverStands();
  manager.switchBack({}, true);
  await coverStands();
  expect([manager.active?.name, manager.active?.root.visible]).toEqual(['lobby', true]);
});

test.each<[what: string, step: () => void, left: string[]]>([
  ['the child opens another game', () => manager.switch('b', {}, true, true), ['b/game.pack']],
  ['another game is expected', () => manager.expect('b'), ['b/game.pack']],
])('a game that is being loaded releases its packs when %s', async (_, step, left) => {
  const [a] = [game('a'), game('b')];
  manager.expect('a');
  await a.arrive();
  step();
  // Both packs of "a" are gone. Of "b" only the metadata pack is open, because its code has not
  // arrived.
  expect([...openPacks]).toEqual(left);
});
