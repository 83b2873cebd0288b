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
  await page.goto(inject('address') + path);
  await expect.poll(() => page.evaluate(() => 'game' in globalThis)).toBe(true);
  const app: App = {
    page,
    hands: new Hands(page, await context.newCDPSession(page)),
    run: (ms) => page.evaluate((ms) => testClock.run(ms), ms),
    async screenshot(path) {
      const draw = async (drawing: boolean) => {
        testClock.drawing = drawing;
        await testClock.run(1);
      };
      await page.evaluate(draw, true);
      await page.screenshot({ path });
      await page.evaluate(draw, false);
    },
  };
  return app;
}

/** Software drawing is slow, and the browser says so. */
const isBrowsersOwn = (line: string): boolean => line.includes('GL Driver Message');
