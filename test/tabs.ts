/** Pages for the game tests. Each worker has its own browser, because all pages of a browser share a single graphics process. */
import { type Browser, type BrowserContext, type BrowserContextOptions, type CDPSession, chromium, type Page } from 'playwright-core';
import { expect, inject, onTestFinished } from 'vitest';
import { launchOptions } from './browser.ts';
import { decodeFromShelf, installShelf } from './decoded.ts';

type Viewport = { width: number; height: number };

/** A page that belongs to the running test until it ends. */
export interface Tab {
  page: Page;
  devtools: CDPSession;
  /** Adds a script that runs in the page before its own code. */
  addScript<Arg>(script: (arg: Arg) => unknown, arg?: Arg): Promise<void>;
}

/** Closed when the worker ends. */
let browser: Promise<Browser> | undefined;
let spare: { page: Page; devtools: CDPSession; file: string } | undefined;

async function newContext(options: BrowserContextOptions): Promise<BrowserContext> {
  if (!(await browser)?.isConnected())
    browser = chromium.launch({ ...launchOptions, args: [...launchOptions.args, ...(inject('browserFlags') ?? [])] });
  const context = await (await browser!).newContext(options);
  // Only the timeout of the test applies.
  context.setDefaultTimeout(0);
  return context;
}

/** Opens a page in a new browser context with an empty cache. The test may change this context. */
export async function newTab(options: BrowserContextOptions): Promise<Tab> {
  const context = await newContext(options);
  onTestFinished(() => context.close());
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  return { page, devtools, addScript: async (script, arg) => void (await page.addInitScript(script as () => void, arg)) };
}

/**
 * Returns the page of the previous test in the same file, without stored data. The app starts again, but its code and its files need not be
 * decoded again. Each test file starts with a new page, so that files do not depend on each other.
 */
export async function usedTab(viewport: Viewport): Promise<Tab> {
  const file = expect.getState().testPath!;
  const last = spare;
  spare = undefined;
  if (last?.file !== file) await last?.page.context().close();
  const page = last?.file === file ? last.page : await openFromShelf(viewport);
  const devtools = last?.file === file ? last.devtools : await page.context().newCDPSession(page);
  const scripts: { dispose(): Promise<void> }[] = [];
  onTestFinished(async ({ task }) => {
    // Code of a failed test may still be running.
    if (spare || task.result?.state === 'fail' || page.isClosed()) return page.context().close();
    await Promise.all(scripts.map((script) => script.dispose()));
    await wipe(page, devtools);
    spare = { page, devtools, file };
  });
  await page.setViewportSize(viewport);
  const addScript: Tab['addScript'] = async (script, arg) => void scripts.push(await page.addInitScript(script as () => void, arg));
  await addScript(decodeFromShelf);
  // Full screen is disabled, because a window takes a while to leave it and cannot be resized during this time.
  await addScript(() => Object.defineProperty(document, 'fullscreenEnabled', { value: false }));
  return { page, devtools, addScript };
}

const blankPage = (): string => `${inject('address')}blank.html`;

/** Opens the page from another one that keeps the decoded files. A page can access only the memory of the page that has opened it. */
async function openFromShelf(viewport: Viewport): Promise<Page> {
  const context = await newContext({ viewport, hasTouch: true });
  const keeper = await context.newPage();
  await keeper.goto(blankPage());
  await keeper.evaluate(installShelf);
  const [page] = await Promise.all([keeper.waitForEvent('popup'), keeper.evaluate(() => void window.open(location.href))]);
  await page.waitForLoadState();
  return page;
}

async function wipe(page: Page, devtools: CDPSession): Promise<void> {
  for (const event of ['console', 'pageerror', 'request', 'response', 'requestfailed', 'requestfinished']) page.removeAllListeners(event);
  await Promise.all([page.unrouteAll(), page.context().unrouteAll()]);
  // This fails if no finger is down.
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] }).catch(() => {});
  await page.goto(blankPage());
  await devtools.send('Page.resetNavigationHistory');
  await page.evaluate(async () => {
    localStorage.clear();
    sessionStorage.clear();
    for (const name of await caches.keys()) await caches.delete(name);
  });
}
