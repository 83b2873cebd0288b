/** Measures one game. It is opened from the map as on a slow phone with an empty cache, and the robot plays it to the end. */
import type { CDPSession } from 'playwright-core';
import allGames from '../../assets/config/remotes_all_games.json' with { type: 'json' };
import type { Point } from '../../src/engine/utils/busEvents.ts';
import { type App, openApp, placeOf } from '../openApp.ts';
import { play } from '../robot.ts';

export interface Costs {
  /** Processor time of the page's main thread per frame. It does not include waiting for other programs or for drawing. */
  frameMs: number;
  /** Time from the tap on the icon until the game can be touched, on a slow phone. */
  openMs: number;
  /** Processor time that the main thread needs for opening the game, on this machine. */
  openScriptMs: number;
  /** Largest number of pixels that the game's textures have had at the same time. */
  pixels: number;
  longestSide: number;
  /** Size of the files that are loaded from the tap to the celebration. */
  bytes: number;
  requests: number;
}

declare global {
  /** Resolves in the next real frame, independently of the test clock. */
  var realFrame: () => Promise<number>;
}

/** A slow phone: a quarter of this processor's speed, 9 Mbit/s and a round-trip time of 170 ms. */
const SLOWDOWN = 4;
const SLOW_NETWORK = { offline: false, latency: 170, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const ANY_NETWORK = { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: -1 };
/** Time after which the map has loaded everything, in milliseconds. */
const ON_MAP_MS = { oneGame: 4000, allGames: 40_000 };

export async function costsOf(id: string): Promise<Costs> {
  const app = await openApp({
    remotes: { app_gp_MapConfig: { Units: [{ Name: id, Version: 1 }] } },
    drawsEveryFrame: true,
    prepare: (context) => context.addInitScript(keepRealFrames),
  });
  const { page } = app;
  await app.run(ON_MAP_MS.oneGame);
  const pictures = await page.evaluateHandle(watchNewPictures);

  const devtools = await page.context().newCDPSession(page);
  await Promise.all([devtools.send('Network.enable'), devtools.send('Performance.enable')]);
  const loaded = countLoads(devtools);
  const opening = await open(app, devtools, await placeOf(app, `game${id}ButtonAnimation`), id);

  await page.evaluate(() => testClock.run(1));
  const frames = await page.evaluateHandle(countFrames);
  const before = await threadMs(devtools);
  await play(app);
  const frameMs = ((await threadMs(devtools)) - before) / (await frames.evaluate(({ count }) => count));
  return { frameMs, ...opening, ...(await pictures.jsonValue()), ...loaded };
}

/** Returns the number of pixels in the map's textures, which stay in memory while a game runs. */
export async function pixelsOfWholeMap(): Promise<number> {
  const app = await openApp({ remotes: allGames });
  await app.run(ON_MAP_MS.allGames);
  return app.page.evaluate(() => {
    const { broadcast, renderer } = window.game;
    broadcast.publish('gamesMap.hide');
    return renderer.renderer.texture.managedTextures.reduce(
      (sum, source) => sum + (source ? source.pixelWidth * source.pixelHeight : 0),
      0,
    );
  });
}

/**
 * Opens the game. The network is slowed down, but the time on a slower processor is calculated: the browser's CPU throttling would also
 * multiply the time that other programs use.
 */
async function open({ page }: App, devtools: CDPSession, icon: Point, id: string): Promise<Pick<Costs, 'openMs' | 'openScriptMs'>> {
  // This waits until the emulated graphics card has finished drawing the map.
  await page.evaluate(() => window.game.renderer.renderer.gl.getError());
  await devtools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  const shown = await page.evaluateHandle(playInRealTime, `game_${id}`);
  const before = await threadMs(devtools);
  // `app.hands` cannot be used, because the frames that it runs wait until files are loaded.
  await page.touchscreen.tap(icon.x, icon.y);
  const waitedMs = await shown.evaluate(({ after }) => after);
  const openScriptMs = (await threadMs(devtools)) - before;
  await devtools.send('Network.emulateNetworkConditions', ANY_NETWORK);
  return { openMs: waitedMs + (SLOWDOWN - 1) * openScriptMs, openScriptMs };
}

async function threadMs(devtools: CDPSession): Promise<number> {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return 1000 * metrics.find(({ name }) => name === 'ThreadTime')!.value;
}

function countLoads(devtools: CDPSession): Pick<Costs, 'bytes' | 'requests'> {
  const loaded = { bytes: 0, requests: 0 };
  const asked = new Set<string>();
  devtools.on('Network.requestWillBeSent', ({ requestId, request }) => request.url.startsWith('http') && asked.add(requestId));
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (!asked.has(requestId)) return;
    loaded.requests++;
    loaded.bytes += encodedDataLength;
  });
  return loaded;
}

/** Defines `realFrame`. Runs in the page before the test clock replaces the browser's `requestAnimationFrame`. */
function keepRealFrames(): void {
  const request = window.requestAnimationFrame.bind(window);
  globalThis.realFrame = () => new Promise(request);
}

/** Runs in the page. From the end of the next touch until the scene can be touched, the test clock follows the real time. */
function playInRealTime(name: string): { after: Promise<number> } {
  const LONGEST_MS = 120_000;
  const { sceneManager, stage } = window.game;
  const isShown = () => sceneManager.active!.name === name && !stage.overlay.children.some(({ visible }) => visible);
  const keepStep = async ({ timeStamp: start }: Event) => {
    let last = start;
    while (!isShown()) {
      const now = Math.max(last, await realFrame());
      if (now - start > LONGEST_MS) throw new Error(`The scene "${name}" has not appeared within two minutes.`);
      testClock.frame(now - last);
      last = now;
    }
    return last - start;
  };
  return { after: new Promise<Event>((done) => window.addEventListener('touchend', done, { capture: true, once: true })).then(keepStep) };
}

/** Runs in the page. */
function countFrames(): { count: number } {
  const frames = { count: 0 };
  window.game.time.on('update', () => frames.count++);
  return frames;
}

/** Runs in the page. Twice a second, measures the textures that have been created since the call, and records the maximum. */
function watchNewPictures(): Pick<Costs, 'pixels' | 'longestSide'> {
  const { texture } = window.game.renderer.renderer;
  const before = new Set(texture.managedTextures);
  const most = { pixels: 0, longestSide: 0 };
  const look = () => {
    const held = texture.managedTextures.filter((source) => source && !before.has(source));
    const pixels = held.reduce((sum, { pixelWidth, pixelHeight }) => sum + pixelWidth * pixelHeight, 0);
    most.pixels = Math.max(most.pixels, pixels);
    most.longestSide = Math.max(most.longestSide, ...held.flatMap(({ pixelWidth, pixelHeight }) => [pixelWidth, pixelHeight]));
  };
  setInterval(look, 500);
  return most;
}
