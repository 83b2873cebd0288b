import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, expect, inject, onTestFinished } from 'vitest';
import { installTestClock } from './clock.ts';
import { Hands } from './hands.ts';

interface AppOptions {
  /** The window's size; the surface is 1080 units high and as wide as that shape asks. */
  width?: number;
  height?: number;
  /** The same number gives the same chances. */
  seed?: number;
  /** What the app remembers from earlier days. */
  prefs?: Record<string, string>;
  /** Another page of the build than the app itself. */
  path?: string;
}

/** The built app in a page of its own, whose time passes only when the test says so. */
export interface App {
  page: Page;
  hands: Hands;
  /** Plays on for so many milliseconds of the app's time. */
  run(ms: number): Promise<void>;
  /** Saves what the screen shows. */
  screenshot(path: string): Promise<void>;
}

let browser: Promise<Browser> | undefined;
afterAll(async () => (await browser)?.close());

/** Opens the app and plays until its first screen stands. The test fails when the app puts an error or a warning on the console. */
export async function openApp({ width = 1920, height = 1080, seed = 1, prefs = {}, path = '' }: AppOptions = {}): Promise<App> {
  browser ??= chromium.connect(inject('browser'));
  const context = await (await browser).newContext({ viewport: { width, height }, hasTouch: true });
  const page = await context.newPage();
  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(error.stack ?? error.message));
  page.on('console', (line) => {
    if (['error', 'warning'].includes(line.type()) && !isBrowsersOwn(line.text())) complaints.push(line.text());
  });
  onTestFinished(async () => {
    const heard = [...complaints];
    await context.close();
    expect(heard).toEqual([]);
  });

  await page.addInitScript(installTestClock, seed);
  await page.addInitScript((prefs) => Object.assign(localStorage, prefs), prefs);
  await page.goto(inject('address') + path, { waitUntil: 'domcontentloaded', timeout: 0 });
  await expect.poll(() => page.evaluate(() => 'game' in globalThis), { timeout: 60_000 }).toBe(true);
  await page.evaluate(stopPainting);
  await page.evaluate(playUntilShown, '');
  const app: App = {
    page,
    hands: new Hands(page, await context.newCDPSession(page)),
    run: (ms) => page.evaluate((ms) => testClock.run(ms), ms),
    async screenshot(path) {
      const paint = (on: boolean) => {
        window.paintsScreen = on;
        return testClock.run(1);
      };
      await page.evaluate(paint, true);
      await page.screenshot({ path });
      await page.evaluate(paint, false);
    },
  };
  return app;
}

/** Opens the app and in it a game. */
export async function openGame(id: string, options?: AppOptions): Promise<App> {
  const app = await openApp(options);
  await enterGame(app, id);
  return app;
}

/** Taps the game's icon on the map. */
export async function enterGame({ page, hands }: App, id: string): Promise<void> {
  const icon = await page.evaluate((id) => {
    const { x, y } = window.game.stage.getChildByLabel(`game${id}ButtonAnimation`, true)!.getGlobalPosition();
    return { x, y };
  }, id);
  await hands.tap(icon);
  await page.evaluate(playUntilShown, `game_${id}`);
}

/** Taps the button that leads back to the map. */
export async function leaveGame({ page, hands }: App): Promise<void> {
  await hands.tap({ x: 95, y: 35 });
  await page.evaluate(playUntilShown, 'lobby');
}

declare global {
  interface Window {
    paintsScreen: boolean;
  }
}

/**
 * In the page: from now on frames run all their code but paint nothing on the screen, which is what takes time without a graphics
 * card. Pictures that the app bakes for itself are painted as ever.
 */
function stopPainting(): void {
  const { drawElements } = WebGL2RenderingContext.prototype;
  const { renderer } = window.game;
  const render = renderer.render.bind(renderer);
  renderer.render = (stage) => {
    if (!window.paintsScreen) WebGL2RenderingContext.prototype.drawElements = () => {};
    render(stage);
    WebGL2RenderingContext.prototype.drawElements = drawElements;
  };
}

/** In the page: plays until a scene of that name stands and can be touched. */
async function playUntilShown(name: string): Promise<void> {
  const RUNNING = 2;
  const LONGEST_MS = 30_000;
  const isShown = () => {
    const { sceneManager, stage } = window.game;
    const scene = sceneManager?.active;
    return scene?.state === RUNNING && scene.name.includes(name) && !stage.overlay.children.some(({ visible }) => visible);
  };
  await testClock.run(LONGEST_MS, isShown);
  if (!isShown()) throw new Error(`After half a minute the scene "${name}" is not there.`);
  // Touches find only what has been drawn.
  await testClock.run(1);
}

/** Software drawing is slow, and the browser says so. */
const isBrowsersOwn = (line: string): boolean => line.includes('GL Driver Message');
