/**
 * Opens pages for the game tests. Each worker has its own browser, because all pages of a browser share a single graphics process and would have to
 * wait for each other.
 */
import { type Browser, type BrowserContext, type BrowserContextOptions, type CDPSession, chromium, type Page } from 'playwright-core';
import { expect, inject, onTestFinished } from 'vitest';
import { launchOptions } from './browser.ts';
import { decodeFromShelf, installShelf } from './decoded.ts';

type Viewport = { width: number; height: number };

/** A browser page that the running test can use until the test ends. */
export interface Tab {
  page: Page;
  devtools: CDPSession;
  /** Adds a script that runs in the page before its own code. */
  addScript<Arg>(script: (arg: Arg) => unknown, arg?: Arg): Promise<void>;
}

/** The browser of this worker. It closes when the worker ends. */
let browser: Promise<Browser> | undefined;
let spare: { page: Page; devtools: CDPSession; file: string } | undefined;

async function newContext(options: BrowserContextOptions): Promise<BrowserContext> {
  if (!(await browser)?.isConnected())
    browser = chromium.launch({ ...launchOptions, args: [...launchOptions.args, ...(inject('browserFlags') ?? [])] });
  const context = await (await browser!).newContext(options);
  // Disables the timeouts of single actions, so that only the timeout of the test applies.
  context.setDefaultTimeout(0);
  return context;
}

/** Opens a page in a new browser context with an empty cache. The test may change the settings of this context, because no other test uses it. */
export async function newTab(options: BrowserContextOptions): Promise<Tab> {
  const context = await newContext(options);
  onTestFinished(() => context.close());
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  return { page, devtools, addScript: async (script, arg) => void (await page.addInitScript(script as () => void, arg)) };
}

/**
 * Returns the page of the previous test in the same file, without its stored data. This saves time, because the app's code and files are already
 * decoded. The first test of each file gets a new page, so that test files do not affect each other.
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
    // Closes the page after a failed test, because code of this test may still be running in it.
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

/** Opens a page from a second page, which stays open and keeps the decoded files. Pages can share memory only if one of them has opened the other. */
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
  // Lifts all fingers. The command fails if there are none on the screen, which does not matter.
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] }).catch(() => {});
  await page.goto(blankPage());
  await devtools.send('Page.resetNavigationHistory');
  await page.evaluate(async () => {
    localStorage.clear();
    sessionStorage.clear();
    for (const name of await caches.keys()) await caches.delete(name);
  });
}
