import { Sprite } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { makePack, silence } from '#test/files';
import { atlasText, pageFile, skeletonFile } from '#test/skeleton';
import { Game } from '../game/index.ts';
import type { SceneManager } from '../scene/sceneManager.ts';
import { Cache } from './cache.ts';
import { Files } from './files.ts';
import { Loader } from './loader.ts';

/** An address for which the test server reports an error. For other missing files, it returns a web page. */
const MISSING = '/%';

const frame = (x: number) => ({ frame: { x, y: 0, w: 20, h: 20 } });

let cache: Cache;
let loader: Loader;
let report: ReturnType<typeof vi.spyOn>;

beforeEach(async () => {
  report = vi.spyOn(console, 'error').mockImplementation(() => {});
  cache = new Cache(true);
  loader = new Loader(cache);
  const pack = await makePack({
    'a.json': { from: 'app' },
    'game/a.json': { from: 'game' },
    'a.txt': 'hello',
    'page.png': pageFile(),
    'sheet.json': { frames: { 'red.png': frame(0), 'green.jpeg': frame(20), blue: frame(40) }, meta: { scale: '1' } },
    'figure.json': skeletonFile,
    'figure.atlas': atlasText,
    'old.json': { ...skeletonFile, skeleton: { spine: '3.8.99' } },
    'beep.wav': silence(0.1),
    'error.html': '<!doctype html>not here',
  });
  await Files.openPack(pack);
});

afterEach(() => {
  vi.restoreAllMocks();
  Game.sceneManager = undefined as never;
});

/** Runs the loader. Resolves to "complete" or to the error message. */
function run(): Promise<string> {
  return new Promise((done) => {
    loader.once('complete', () => done('complete'));
    loader.once('error', ({ message }) => done(message));
    loader.start();
  });
}

test('a run loads every kind of file under its key', async () => {
  loader.addJSON('data', 'a.json');
  loader.addText('words', 'a.txt');
  loader.addBinary('bytes', 'a.txt');
  loader.addTexture('picture', 'page.png');
  loader.addSpriteSheet('sheet', 'sheet.json', 'page.png');
  loader.addSpine('figure', ['page.png'], 'figure.json', 'figure.atlas');
  loader.addSound('beep', 'beep.wav', 'music');
  expect(await run()).toBe('complete');
  expect([cache.getJSON('data'), cache.getText('words'), cache.getBinary('bytes')?.length]).toEqual([{ from: 'app' }, 'hello', 5]);
  expect(['picture', 'sheet', 'red', 'green', 'blue', 'figure0'].filter((key) => !cache.hasTexture(key))).toEqual([]);
  expect(cache.getSpine('figure')?.findAnimation('nod')?.duration).toBe(1);
  expect([cache.getSound('beep')?.group, cache.getSound('beep')?.duration()]).toEqual(['music', expect.closeTo(0.1)]);
  expect(report).not.toHaveBeenCalled();
});

test('a frame without its margins lies where it was in the whole picture, whatever its number of pixels', async () => {
  const place = { sourceSize: { w: 50, h: 30 }, spriteSourceSize: { x: 2.5, y: 4, w: 40, h: 10 } };
  await Files.openPack(await makePack({ 'trimmed.json': { frames: { dot: { ...frame(0), ...place } }, meta: { scale: '1' } } }));
  loader.addSpriteSheet('trimmed', 'trimmed.json', 'page.png');
  await run();
  const dot = new Sprite(cache.getTexture('dot')!);
  expect([dot.width, dot.height, dot.visualBounds]).toEqual([50, 30, { minX: 2.5, maxX: 42.5, minY: 4, maxY: 14 }]);
});

test('a rare sound is decoded when it is first played, and keeps the earlier settings', async () => {
  loader.addRareSound('beep', 'beep.wav');
  expect(await run()).toBe('complete');
  const beep = cache.getSound('beep')!;
  expect(beep.duration()).toBe(0);
  beep.mute(true);
  const id = beep.play();
  beep.volume(0.6, id);
  expect(await new Promise((heard) => beep.once('end', heard))).toBe(id);
  expect([beep.mute(), beep.volume(id), beep.duration()]).toEqual([true, expect.closeTo(0.6), expect.closeTo(0.1)]);
});

test('each file is loaded from the base address that was set when it was queued', async () => {
  loader.baseUrl = 'game/';
  loader.addJSON('game', 'a.json');
  loader.baseUrl = '';
  loader.addJSON('app', 'a.json');
  await run();
  expect([cache.getJSON('game'), cache.getJSON('app')]).toEqual([{ from: 'game' }, { from: 'app' }]);
});

test('an asset that is already in the cache is kept, but JSON is loaded again', async () => {
  cache.addText('words', 'old');
  cache.addJSON('data', 'old');
  loader.addText('words', 'a.txt');
  loader.addJSON('data', 'a.json');
  await run();
  expect([cache.getText('words'), cache.getJSON('data')]).toEqual(['old', { from: 'app' }]);
});

test('a run loads what was queued before it, and another run can follow', async () => {
  loader.addText('first', 'a.txt');
  const running = run();
  loader.addText('late', 'a.txt');
  const abort = vi.spyOn(console, 'log').mockImplementation(() => {});
  loader.start();
  expect(abort).toHaveBeenCalledWith('Loader already running! Abort.');
  await running;
  expect(await run()).toBe('complete');
  expect([cache.hasText('first'), cache.hasText('late')]).toEqual([true, false]);
});

test('eight files are loaded at once', async () => {
  let open = 0;
  let most = 0;
  vi.spyOn(Files, 'read').mockImplementation(async () => {
    most = Math.max(most, ++open);
    await new Promise((done) => setTimeout(done));
    open--;
    return 'text';
  });
  for (let i = 0; i < 20; i++) loader.addText(`text${i}`, `${i}.txt`);
  expect(await run()).toBe('complete');
  expect(most).toBe(8);
});

test.each<[what: string, queue: () => void, reason: string]>([
  ['a missing file', () => loader.addText('note', MISSING), 'The text "note" could not be loaded: Local request failed: /%'],
  ['a page in place of JSON', () => loader.addJSON('data', 'error.html'), 'The JSON "data" could not be loaded: Not JSON: error.html'],
  ['a broken picture', () => loader.addTexture('hat', 'error.html'), 'The texture "hat" could not be loaded: error.html: '],
  ['a broken sound', () => loader.addSound('beep', 'error.html'), 'The sound "beep" could not be loaded: error.html: '],
  ['a broken sheet', () => loader.addSpriteSheet('hats', 'a.json', 'page.png'), 'The sprite sheet "hats" could not be loaded: a.json: '],
  ['a broken font', () => loader.addFont('Round', 'error.html'), 'The font "Round" could not be loaded: Not a font: error.html'],
  [
    'a skeleton of another version',
    () => loader.addSpine('cat', ['page.png'], 'old.json', 'figure.atlas'),
    'The skeleton "cat" could not be loaded: old.json: Skeleton "cat" is of version 3.8.99, not 4.0',
  ],
  ['a game on another server', () => loader.addModule('zs3_far', 'entry', 'far.js'), 'The module "zs3_far" could not be loaded'],
])('%s ends the run with one clear message', async (_what, queue, reason) => {
  queue();
  for (let i = 0; i < 12; i++) loader.addText(`text${i}`, 'a.txt');
  expect(await run()).toContain(reason);
  expect(report.mock.calls).toEqual([[expect.stringContaining(reason)]]);
  expect(await run()).toBe('complete');
});

test('what is loaded into the global cache does not depend on the cache of the scene', async () => {
  const scene = new Cache(true);
  Game.sceneManager = { active: { cache: scene } } as SceneManager;
  scene.addText('note', 'of the scene');
  cache = new Cache();
  loader = new Loader(cache.own);
  loader.addText('note', 'a.txt');
  await run();
  expect(cache.getText('note')).toBe('of the scene');
  scene.destroy();
  expect(cache.getText('note')).toBe('hello');
});

test('a pack is used only by the run for which it was queued', async () => {
  loader.addPack(await makePack({ 'own.json': { from: 'pack' } }));
  loader.addJSON('own', 'own.json');
  expect(await run()).toBe('complete');
  expect(cache.getJSON('own')).toEqual({ from: 'pack' });
  await expect(Files.json('own.json')).rejects.toThrow();
});

test('a pack that cannot be loaded is reported once, and its files are loaded one by one', async () => {
  const warning = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await Files.openPack(MISSING);
  expect(warning).toHaveBeenCalledOnce();
  expect(await Files.text('data:,alone')).toBe('alone');
});
