/** What one game costs: it is opened from the map as on a slow phone that has never seen it, and the robot plays it to the end. */
import type { CDPSession } from 'playwright-core';
import allGames from '../../assets/config/remotes_all_games.json' with { type: 'json' };
import type { Point } from '../../src/engine/utils/busEvents.ts';
import { type App, openApp, placeOf } from '../openApp.ts';
import { play } from '../robot.ts';

export interface Costs {
  /** Processor time of the page's own thread, which waits neither for other programs nor for the painting. */
  frameMs: number;
  /** On a slow phone, from the tap on the icon until the game takes touches. */
  openMs: number;
  /** The thread's processor time for that, on this machine. */
  openScriptMs: number;
  /** The most that the graphics card holds beyond the map. */
  pixels: number;
  longestSide: number;
  /** From the tap to the celebration. */
  bytes: number;
  requests: number;
}

declare global {
  /** The display's next frame, whatever the test clock says. */
  var realFrame: () => Promise<number>;
}

/** A slow phone: a quarter of this processor, 9 Mbit/s and 170 ms for the way there and back. */
const SLOWDOWN = 4;
const SLOW_NETWORK = { offline: false, latency: 170, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const ANY_NETWORK = { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: -1 };
/** By then all has come that follows the map. */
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

/** What stays of it while a game runs. */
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
 * The network is slowed for real, the processor by reckoning: the browser's own brake counts what other programs take of the machine
 * four times over.
 */
async function open({ page }: App, devtools: CDPSession, icon: Point, id: string): Promise<Pick<Costs, 'openMs' | 'openScriptMs'>> {
  // This waits until the graphics card, which is software here, has done what the map gave it.
  await page.evaluate(() => window.game.renderer.renderer.gl.getError());
  await devtools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  const shown = await page.evaluateHandle(playInRealTime, `game_${id}`);
  const before = await threadMs(devtools);
  // Not by the hands, whose frames wait for the files.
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

/** In the page, before the test clock. */
function keepRealFrames(): void {
  const request = window.requestAnimationFrame.bind(window);
  globalThis.realFrame = () => new Promise(request);
}

/** In the page: from the end of the next touch the test clock keeps step with the display, until the scene can be touched. */
function playInRealTime(name: string): { after: Promise<number> } {
  const LONGEST_MS = 120_000;
  const { sceneManager, stage } = window.game;
  const isShown = () => sceneManager.active!.name === name && !stage.overlay.children.some(({ visible }) => visible);
  const keepStep = async ({ timeStamp: start }: Event) => {
    let last = start;
    while (!isShown()) {
      const now = Math.max(last, await realFrame());
      if (now - start > LONGEST_MS) throw new Error(`After two minutes the scene "${name}" is not there.`);
      testClock.frame(now - last);
      last = now;
    }
    return last - start;
  };
  return { after: new Promise<Event>((done) => window.addEventListener('touchend', done, { capture: true, once: true })).then(keepStep) };
}

/** In the page. */
function countFrames(): { count: number } {
  const frames = { count: 0 };
  window.game.time.on('update', () => frames.count++);
  return frames;
}

/** In the page: the most that the graphics card holds of pictures that come from now on, looked at twice a second. */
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
