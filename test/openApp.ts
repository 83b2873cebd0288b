import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import { expect, inject, onTestFinished } from 'vitest';
import allGames from '../assets/config/remotes_all_games.json' with { type: 'json' };
import type { Point } from '../src/engine/utils/busEvents.ts';
import { isBrowsersOwn } from './browser.ts';
import { installTestClock } from './clock.ts';
import { sendPicturesLate } from './decoded.ts';
import { Hands } from './hands.ts';
import { carryPlainGame, PLAIN_GAME } from './plainGame.ts';
import { settings } from './settings.ts';
import { newTab, usedTab } from './tabs.ts';
import { withWardrobe } from './wardrobe.ts';
import { installWitness } from './witness.ts';

export interface AppOptions {
  /** The window's size; the surface is 1080 units high and as wide as that shape asks. */
  width?: number;
  height?: number;
  /** The same number gives the same chances. */
  seed?: number;
  /** What the app remembers from earlier days. */
  prefs?: Record<string, string>;
  /** The app's language, such as "de" or "es-MX". */
  language?: string;
  /** Another page of the build than the app itself. */
  path?: string;
  /** Addresses at which the server has nothing. */
  missing?: RegExp;
  /** Addresses at which it never answers. */
  hanging?: RegExp;
  /** Whatever else is to be different in the browser, before the page is opened. */
  prepare?: (context: BrowserContext) => Promise<unknown>;
  /** Settings in the place of the built-in ones. */
  remotes?: object;
  /** A folder that is served at `HOST`. */
  host?: string;
  /** In a window of its own, which may fill the screen. Any change to the browser or the network brings one too. */
  ownWindow?: boolean;
  /** Every frame goes through the renderer, as on a phone: for measuring. */
  drawsEveryFrame?: boolean;
}

export const HOST = 'https://games.test/';

/** The built app in a page of its own, whose time passes only when the test says so. */
export interface App {
  page: Page;
  hands: Hands;
  /** The app's lines on the console. */
  log: string[];
  /** Errors and warnings among them. A test that expects some takes them out. */
  complaints: string[];
  /** Plays on for so many milliseconds of the app's time. */
  run(ms: number): Promise<void>;
  /** Saves what the screen shows. */
  screenshot(path: string): Promise<void>;
}

/** Opens the app and plays until its first screen stands. The test fails when the app puts an error or a warning on the console. */
export async function openApp(options: AppOptions = {}): Promise<App> {
  const { width = 1920, height = 1080, seed = 1, prefs = {}, language, path = '', missing, hanging, prepare, remotes, host } = options;
  const viewport = { width, height };
  const isAsUsual = !(missing || hanging || host || prepare || options.ownWindow || options.drawsEveryFrame);
  const { page, devtools, addScript } = await (isAsUsual ? usedTab(viewport) : newTab({ viewport, hasTouch: true }));
  const context = page.context();
  if (missing) await context.route(missing, (route) => route.fulfill({ status: 404 }));
  if (hanging) await context.route(hanging, () => {});
  if (host)
    await context.route(`${HOST}**`, (route) => {
      const file = join(host, route.request().url().slice(HOST.length));
      return route.fulfill(existsSync(file) ? { path: file } : { status: 404 });
    });
  await prepare?.(context);
  const log: string[] = [];
  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(error.stack ?? error.message));
  page.on('console', (line) => {
    log.push(line.text());
    if (['error', 'warning'].includes(line.type()) && !isBrowsersOwn(line.text())) complaints.push(line.text());
  });
  onTestFinished(() => void expect([...complaints], 'errors and warnings on the console').toEqual([]));

  await addScript(forgetNews);
  await addScript(installTestClock, seed);
  await addScript(hidePage);
  if (hanging) await addScript((source) => (testClock.hanging = new RegExp(source)), hanging.source);
  const stored = { ...prefs, ...(language && { lang: language }) };
  if (Object.keys(stored).length) await addScript((stored) => Object.assign(localStorage, stored), stored);
  await addScript(useRemotes, { neutral: settings, own: remotes && withWardrobe(remotes) });
  await page.goto(inject('address') + path, { waitUntil: 'domcontentloaded' });
  await untilStarted(page, options.drawsEveryFrame);
  const app: App = {
    page,
    hands: new Hands(page, devtools),
    log,
    complaints,
    run: (ms) => page.evaluate((ms) => testClock.run(ms), ms),
    async screenshot(path) {
      const paint = (on: boolean) => {
        window.paintsScreen = on;
        window.pageCover.disabled = on;
        return testClock.run(1);
      };
      await page.evaluate(paint, true);
      await page.screenshot({ path });
      await page.evaluate(paint, false);
    },
  };
  return app;
}

/** Plays until the first screen stands, also after the page has been loaded anew. */
export async function untilStarted(page: Page, drawsEveryFrame = false): Promise<void> {
  await expect.poll(() => page.evaluate(() => !!window.game).catch(() => false), { timeout: 60_000 }).toBe(true);
  await page.evaluate(sendPicturesLate);
  await page.evaluate(stopPainting, drawsEveryFrame);
  await page.evaluate(playUntilShown, '');
  await page.evaluate(installWitness);
  await page.evaluate(carryPlainGame, PLAIN_GAME);
  // The map's sounds and menus come right after it.
  await page.evaluate(() => testClock.run(200));
  // The splash picture fades by the browser's own clock.
  await page.evaluate(() => document.getAnimations().forEach((fading) => fading.finish()));
}

/** Opens the app and in it any game. Unless `remotes` has a list, the map holds no other game, which saves time. */
export async function openGame(id: string, options: AppOptions = {}): Promise<App> {
  const Units = allGames.app_gp_MapConfig.Units.filter(({ Name }) => Name === id);
  const app = await openApp({ ...options, remotes: { app_gp_MapConfig: { Units }, ...options.remotes } });
  await enterGame(app, id);
  return app;
}

/** Taps the game's icon on the map. A game whose icon is not in sight is opened as if it were. */
export async function enterGame(app: App, id: string): Promise<void> {
  const { page, hands } = app;
  const icon = await page.evaluate((name) => {
    const { stage, renderer } = window.game;
    const at = stage.getChildByLabel(name, true)?.getGlobalPosition();
    return at && at.x > 0 && at.x < renderer.width && { x: at.x, y: at.y };
  }, `game${id}ButtonAnimation`);
  if (icon) await hands.tap(icon);
  else await page.evaluate(openUnlisted, id);
  await untilShown(app, `game_${id}`);
}

/** Plays until a scene of that name stands and can be touched. */
export const untilShown = ({ page }: App, name: string): Promise<void> => page.evaluate(playUntilShown, name);

/** Where the thing of that name stands on the surface. */
export function placeOf({ page }: App, name: string): Promise<Point> {
  return page.evaluate((name) => {
    const { x, y } = window.game.stage.getChildByLabel(name, true)!.getGlobalPosition();
    return { x, y };
  }, name);
}

/** Taps the button that leads back to the map, with a finger that holds nothing else. */
export async function leaveGame(app: App): Promise<void> {
  await app.hands.tap({ x: 95, y: 35 }, 9);
  await untilShown(app, 'lobby');
}

/** Starts the running game anew and plays until it stands again. */
export function replayGame({ page }: App): Promise<void> {
  return page.evaluate(async () => {
    const { sceneManager, broadcast } = window.game;
    let isBack = false;
    broadcast.once('scene.reset.complete', () => (isBack = true));
    sceneManager.active!.reset();
    await testClock.run(30_000, () => isBack);
    if (!isBack) throw new Error('After half a minute the game has not begun anew.');
    await testClock.run(1);
  });
}

/** A minute passes in one frame, as when the child comes back to a locked phone. */
export async function lockPhone({ page }: App): Promise<void> {
  const LONGEST_MS = 120_000;
  let timer: NodeJS.Timeout | undefined;
  const frozen = new Promise((_, fail) => {
    timer = setTimeout(() => fail(new Error('A frame of a minute does not end: something goes round for ever in it.')), LONGEST_MS);
  });
  await Promise.race([frozen, page.evaluate(() => testClock.run(1, undefined, 60_000))]).finally(() => clearTimeout(timer));
}

/** In the page, before its own code: the publisher's settings are no business of the tests, which bring neutral ones, and `own` beside them. */
function useRemotes({ neutral, own }: { neutral: object; own?: object }): void {
  const set = (game: typeof window.game) => {
    Object.defineProperty(window, 'game', { value: game });
    queueMicrotask(() => {
      const { remotes } = game;
      const setDefaults = remotes.setDefaults.bind(remotes);
      // The first ones come from the publisher's file.
      remotes.setDefaults = () => {
        remotes.setDefaults = setDefaults;
        setDefaults({ ...neutral });
      };
      if (!own) return;
      // Before anybody hears of them: some services have listened from their construction on.
      const activate = remotes.activate.bind(remotes);
      remotes.activate = () => {
        setDefaults({ ...own });
        return activate();
      };
    });
  };
  Object.defineProperty(window, 'game', { configurable: true, set });
}

/** In the page. */
async function openUnlisted(id: string): Promise<void> {
  const { gamesRegistry, sceneManager } = window.game;
  await gamesRegistry.addGame({ name: id, type: 'game', available: true, baseUrl: '' }, new Map());
  sceneManager.switch(`game_${id}`, {}, true, true);
}

declare global {
  interface Window {
    paintsScreen: boolean;
    pageCover: CSSStyleSheet;
    /** Lets the renderer do all its work but the filling of pixels. */
    unpainted(work: () => void): void;
    /** Touches find only what has been drawn. */
    drawStage(): void;
  }
}

/** In the page, before its own code: what the oldest browsers that the app promises to run in do not know, this one forgets. */
function forgetNews(): void {
  const news: [owner: object, ...names: string[]][] = [
    [window, 'structuredClone', 'OffscreenCanvas'],
    [Array.prototype, 'toReversed', 'toSorted', 'toSpliced', 'with'],
    [Object, 'groupBy'],
    [Promise, 'withResolvers', 'try'],
    [AbortSignal, 'any', 'timeout'],
  ];
  for (const [owner, ...names] of news) for (const name of names) Reflect.deleteProperty(owner, name);
}

/** In the page, before its own code: what nobody sees, the browser need not put together. Touches reach it all the same. */
function hidePage(): void {
  window.pageCover = new CSSStyleSheet();
  window.pageCover.replaceSync('html, body { background: none !important } body { opacity: 0 }');
  document.adoptedStyleSheets = [window.pageCover];
}

/**
 * In the page: from now on frames run all their code but paint nothing on the screen, which is what takes time without a graphics
 * card. Not even clearing: the browser would put the whole page together anew. Pictures that the app bakes for itself are painted as ever.
 * And the renderer goes through the stage only now and then, and before a touch, which finds only what it has seen.
 */
function stopPainting(drawsEveryFrame: boolean): void {
  const gl = WebGL2RenderingContext.prototype;
  const { drawElements, clear } = gl;
  const { renderer } = window.game;
  const MOST_SKIPPED = drawsEveryFrame ? 0 : 9;
  const surface = renderer.renderer;
  const draw = surface.render.bind(surface) as (what: unknown) => void;
  window.unpainted = (work) => {
    gl.drawElements = gl.clear = () => {};
    try {
      work();
    } finally {
      Object.assign(gl, { drawElements, clear });
    }
  };
  let skipped = 0;
  window.drawStage = () => {
    skipped = 0;
    if (window.paintsScreen) draw(window.game.stage);
    else window.unpainted(() => draw(window.game.stage));
  };
  surface.render = (what: unknown) => {
    if (what !== window.game.stage) {
      draw(what);
      // What has been baked is not where touches look for it until the stage is drawn again.
      skipped ||= 1;
    } else if (window.paintsScreen || ++skipped > MOST_SKIPPED) window.drawStage();
  };
  for (const type of ['touchstart', 'touchmove', 'touchend', 'mousedown', 'mousemove', 'mouseup'])
    window.addEventListener(type, () => skipped && window.drawStage(), { capture: true, passive: true });
}

/** In the page. */
async function playUntilShown(name: string): Promise<void> {
  const RUNNING = 2;
  const LONGEST_MS = 30_000;
  const isShown = () => {
    const { sceneManager, stage } = window.game;
    const scene = sceneManager?.active;
    return scene?.state === RUNNING && scene.name.includes(name) && !stage.overlay.children.some(({ visible }) => visible);
  };
  await testClock.run(LONGEST_MS, isShown);
  // The clock does not stand still for code that is being imported, and frames without a scene take no time.
  const realNow = () => new Event('').timeStamp;
  for (const end = realNow() + LONGEST_MS; !isShown() && realNow() < end; ) await testClock.run(100, isShown);
  if (!isShown()) throw new Error(`After half a minute the scene "${name}" is not there.`);
  // Touches find only what has been drawn.
  await testClock.run(1);
}
