import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import { expect, inject, onTestFinished } from 'vitest';
import allGames from '../assets/config/remotes_all_games.json' with { type: 'json' };
import { defaultSettings } from '../src/app/services/defaultSettings.ts';
import type { Point } from '../src/engine/utils/busEvents.ts';
import { isBrowsersOwn } from './browser.ts';
import { installTestClock } from './clock.ts';
import { Hands } from './hands.ts';
import { carryPlainGame, PLAIN_GAME } from './plainGame.ts';
import { newTab, usedTab } from './tabs.ts';
import { withWardrobe } from './wardrobe.ts';
import { installWitness } from './witness.ts';

export interface AppOptions {
  /** Size of the window. The canvas is always 1080 units high, and its width follows from the shape of the window. */
  width?: number;
  height?: number;
  /** Durations of the frames that the screen draws, in milliseconds. They repeat. By default, the screen draws 60 frames a second. */
  frameTimes?: readonly number[];
  /** Seed of the random numbers. */
  seed?: number;
  /** Preferences that the app has stored earlier. */
  prefs?: Record<string, string>;
  /** The app's language, such as "de" or "es-MX". */
  language?: string;
  /** Path of another page of the build to open instead of the app. */
  path?: string;
  /** Addresses for which the server answers with a status of 404. */
  missing?: RegExp;
  /** Addresses for which the server never answers. */
  hanging?: RegExp;
  /** Called before the page is opened, for further changes to the browser. */
  prepare?: (context: BrowserContext) => Promise<unknown>;
  /** Remote settings that replace the default ones. */
  remotes?: object;
  /** A folder that is served at `HOST`. */
  host?: string;
  /** Whether to open a new window, which is necessary for full screen. Options that change the browser or the network also open one. */
  ownWindow?: boolean;
  /** Whether the renderer processes every frame, as on a phone. By default, it skips most frames to save time. Needed for measurements. */
  drawsEveryFrame?: boolean;
}

export const HOST = 'https://games.test/';

/** The built app in a page. Its time passes only when the test lets it pass. */
export interface App {
  page: Page;
  hands: Hands;
  /** All lines that the app has logged. */
  log: string[];
  /** Logged errors and warnings. A test that expects some must remove them. */
  complaints: string[];
  /** Lets the app run for `ms` milliseconds of its time. */
  run(ms: number): Promise<void>;
  /** Saves what the screen shows. */
  screenshot(path: string): Promise<void>;
}

/** Opens the app and waits until its first screen is ready. The test fails if the app logs an error or a warning. */
export async function openApp(options: AppOptions = {}): Promise<App> {
  const { width = 1920, height = 1080, frameTimes = [1000 / 60], seed = 1, prefs = {}, language, path = '' } = options;
  const { missing, hanging, prepare, remotes, host } = options;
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
    if (['error', 'warning'].includes(line.type()) && !isBrowsersOwn(line.text()) && !/^(\[Washing\]|Tracking is )/.test(line.text()))
      complaints.push(line.text());
  });
  onTestFinished(() => void expect([...complaints], 'errors and warnings on the console').toEqual([]));

  await addScript(forgetNews);
  await addScript(installTestClock, { seed, frameTimes });
  await addScript(hidePage);
  if (hanging) await addScript((source) => (testClock.hanging = new RegExp(source)), hanging.source);
  const stored = { ...prefs, ...(language && { lang: language }) };
  if (Object.keys(stored).length) await addScript((stored) => Object.assign(localStorage, stored), stored);
  await addScript(useRemotes, { neutral: defaultSettings, own: remotes && withWardrobe(remotes) });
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

/** Runs the app until its first screen is shown. Also needed after a test has made the page reload. */
export async function untilStarted(page: Page, drawsEveryFrame = false): Promise<void> {
  await expect.poll(() => page.evaluate(() => !!window.game).catch(() => false), { timeout: 60_000 }).toBe(true);
  await page.evaluate(stopPainting, drawsEveryFrame);
  await page.evaluate(playUntilShown, '');
  await page.evaluate(installWitness);
  await page.evaluate(carryPlainGame, PLAIN_GAME);
  // Gives the map time to load its sounds and menus.
  await page.evaluate(() => testClock.run(200));
  // The splash picture fades out with the browser's clock, not with the test clock.
  await page.evaluate(() => document.getAnimations().forEach((fading) => fading.finish()));
}

/** Opens the app and a game. Unless `remotes` has a list of games, the map contains only this one, which saves time. */
export async function openGame(id: string, options: AppOptions = {}): Promise<App> {
  const Units = allGames.app_gp_MapConfig.Units.filter(({ Name }) => Name === id);
  const app = await openApp({ ...options, remotes: { app_gp_MapConfig: { Units }, ...options.remotes } });
  await enterGame(app, id);
  return app;
}

/** Taps the game's icon on the map. If the icon is not visible, opens the game directly. */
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

/** Runs the app until the scene with this name can be touched. */
export const untilShown = ({ page }: App, name: string): Promise<void> => page.evaluate(playUntilShown, name);

/** Returns the position of the node with this label on the canvas. */
export function placeOf({ page }: App, name: string): Promise<Point> {
  return page.evaluate((name) => {
    const { x, y } = window.game.stage.getChildByLabel(name, true)!.getGlobalPosition();
    return { x, y };
  }, name);
}

/** Taps the button that leads back to the map. Uses a finger of its own, because the test may still hold others down. */
export async function leaveGame(app: App): Promise<void> {
  await app.hands.tap({ x: 95, y: 35 }, 9);
  await untilShown(app, 'lobby');
}

/** Restarts the running game and waits until it is ready. */
export function replayGame({ page }: App): Promise<void> {
  return page.evaluate(async () => {
    const { sceneManager, broadcast } = window.game;
    let isBack = false;
    broadcast.once('scene.reset.complete', () => (isBack = true));
    sceneManager.active!.reset();
    await testClock.run(30_000, () => isBack);
    if (!isBack) throw new Error('The game has not restarted within 30 seconds.');
    await testClock.run(1);
  });
}

/** Runs a single frame that lasts one minute, as when the child unlocks the phone. */
export async function lockPhone({ page }: App): Promise<void> {
  const LONGEST_MS = 120_000;
  let timer: NodeJS.Timeout | undefined;
  const frozen = new Promise((_, fail) => {
    timer = setTimeout(() => fail(new Error('A frame of one minute does not end. It probably contains an endless loop.')), LONGEST_MS);
  });
  await Promise.race([frozen, page.evaluate(() => testClock.run(1, undefined, 60_000))]).finally(() => clearTimeout(timer));
}

/** Runs in the page before its own code. Replaces the publisher's settings with neutral ones, and adds `own`. */
function useRemotes({ neutral, own }: { neutral: object; own?: object }): void {
  const set = (game: typeof window.game) => {
    Object.defineProperty(window, 'game', { value: game });
    queueMicrotask(() => {
      const { remotes } = game;
      const setDefaults = remotes.setDefaults.bind(remotes);
      // The first call passes the settings in the publisher's file. They are replaced with the neutral ones.
      remotes.setDefaults = () => {
        remotes.setDefaults = setDefaults;
        setDefaults({ ...neutral });
      };
      if (!own) return;
      // Adds `own` just before the settings are activated, because the services read them at this moment.
      const activate = remotes.activate.bind(remotes);
      remotes.activate = () => {
        setDefaults({ ...own });
        return activate();
      };
    });
  };
  Object.defineProperty(window, 'game', { configurable: true, set });
}

/** Runs in the page. */
async function openUnlisted(id: string): Promise<void> {
  const { gamesRegistry, sceneManager } = window.game;
  await gamesRegistry.addGame({ name: id, type: 'game', available: true, baseUrl: '' }, new Map());
  sceneManager.switch(`game_${id}`, {}, true, true);
}

declare global {
  interface Window {
    paintsScreen: boolean;
    pageCover: CSSStyleSheet;
    /** Calls `work` without drawing any pixels. */
    unpainted(work: () => void): void;
    /** Draws the stage. Touches find only nodes that have been drawn. */
    drawStage(): void;
  }
}

/** Runs in the page before its own code. Removes functions that the oldest supported browsers do not have. */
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

/** Runs in the page before its own code. Makes the page transparent, so that the browser need not compose it. Touches still work. */
function hidePage(): void {
  window.pageCover = new CSSStyleSheet();
  window.pageCover.replaceSync('html, body { background: none !important } body { opacity: 0 }');
  document.adoptedStyleSheets = [window.pageCover];
}

/**
 * Runs in the page. From then on, frames run all their code but draw nothing on the screen, because this is slow without a graphics card.
 * The canvas is not cleared either, since the browser would then compose the whole page again. Textures that the app renders are still
 * drawn. The renderer processes the stage only every few frames and before touches, which find only nodes that it has processed.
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
      // After a node has been rendered to a texture, touches do not find it until the stage is drawn again. So the next touch first draws the stage.
      skipped ||= 1;
    } else if (window.paintsScreen || ++skipped > MOST_SKIPPED) window.drawStage();
  };
  for (const type of ['touchstart', 'touchmove', 'touchend', 'mousedown', 'mousemove', 'mouseup'])
    window.addEventListener(type, () => skipped && window.drawStage(), { capture: true, passive: true });
}

/** Runs in the page. */
async function playUntilShown(name: string): Promise<void> {
  const RUNNING = 2;
  const LONGEST_MS = 30_000;
  const isShown = () => {
    const { sceneManager, stage } = window.game;
    const scene = sceneManager?.active;
    return scene?.state === RUNNING && scene.name.includes(name) && !stage.overlay.children.some(({ visible }) => visible);
  };
  await testClock.run(LONGEST_MS, isShown);
  // The test clock does not wait for the end of an `import()`, and without a scene, its 30 seconds pass in a moment. So this also waits in real time.
  const realNow = () => new Event('').timeStamp;
  for (const end = realNow() + LONGEST_MS; !isShown() && realNow() < end; ) await testClock.run(100, isShown);
  if (!isShown()) throw new Error(`The scene "${name}" has not appeared within 30 seconds.`);
  // Touches find only nodes that have been drawn.
  await testClock.run(1);
}
