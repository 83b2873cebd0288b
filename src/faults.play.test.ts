/*
 * Breaks one thing at a time in a real browser (a file, a browser feature, the storage, the
 * server's page) and checks that the app still starts, recovers or tells the user. The faults are
 * set up by functions that take a browser context, and they must be in place before the page
 * opens. Tests that call openApp steer the app's time with app.run and compare the logged errors,
 * while tests that call openPage wait in real time. Many tests then remove the fault with
 * unrouteAll and expect the same page to recover.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Sprite } from 'pixi.js';
import type { BrowserContext, Route } from 'playwright-core';
import { expect, inject, onTestFinished, test } from 'vitest';
import { type App, type AppOptions, enterGame, openApp, placeOf, untilShown, untilStarted } from '#test/openApp';
import { makeMoves } from '#test/robot';
import { newTab } from '#test/tabs';

const GAME = 'zs2_sizes';
const SCRIPT = /assets\/entry-/;

/** Removes and returns the logged errors, except for those that the browser itself logs for failed or forbidden requests. */
const takeLines = ({ complaints }: App) =>
  complaints.splice(0).filter((line) => !/^Failed to load resource|violates the following Content Security Policy/.test(line));

/**
 * After the given number of aborts, Playwright drops the route, so later requests reach the
 * server.
 */
const failAtFirst = (address: RegExp, times: number) => (context: BrowserContext) =>
  context.route(address, (route) => route.abort(), { times });
/**
 * The status is 200, so only the content reveals that this is not the requested file. The byte
 * order mark comes before the "<", so a look at the first character alone would not recognise the
 * HTML.
 */
const errorPage = (address: RegExp) => (context: BrowserContext) =>
  context.route(address, (route) => route.fulfill({ contentType: 'text/html', body: '\uFEFF<!doctype html>Please log in' }));
/**
 * The server's status is kept and only the body is cut, so the request itself succeeds. A fraction
 * is dropped: of 101 bytes, 50 remain.
 */
const halfOf = (address: RegExp) => (context: BrowserContext) =>
  context.route(address, async (route) => {
    const response = await route.fetch();
    const body = await response.body();
    await route.fulfill({ response, body: body.subarray(0, body.length / 2) });
  });
/**
 * This policy forbids inline scripts, inline styles and blob URLs. The other headers are copied
 * because `headers` replaces the whole set.
 */
const strictPolicy = (context: BrowserContext) =>
  context.route(inject('address'), async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), 'content-security-policy': "default-src 'self'" } });
  });
/**
 * The script runs in each new document before the page's own scripts. It is sent to the browser as
 * text, so it must not use variables from this file.
 */
const inPage = (script: () => void) => (context: BrowserContext) => context.addInitScript(script);

/**
 * The exception comes from reading window.localStorage itself, not from getItem or setItem, so
 * even a check whether the store exists throws.
 */
const forbidStore = () =>
  Object.defineProperty(window, 'localStorage', {
    get() {
      throw new DOMException('Access is denied', 'SecurityError');
    },
  });
/**
 * Fills the store to the last character by halving the size whenever an item does not fit. With
 * room for 5 * 2 ** 20 characters, one item of 2 ** 22 and one of 2 ** 20 fit, and then nothing
 * more, not even a single character.
 */
const fillStore = () => {
  for (let size = 2 ** 22, i = 0; size >= 1; i++) {
    try {
      // The key is one character long, so key and value together take exactly `size` characters.
      // At size 1, the value is empty.
      localStorage.setItem(String.fromCharCode(i + 256), 'x'.repeat(size - 1));
    } catch {
      size /= 2;
    }
  }
};

// The last element of a row lists the errors that must be logged. An empty list means that the app
// must cope without logging one.
test.for<[fault: string, options: AppOptions, lines: RegExp[]]>([
  ['the pack of the map never answers', { hanging: /start\.pack/ }, [/start\.pack could not be loaded.*No answer/]],
  ['the splash picture never answers', { hanging: /zs2_splashscreen/ }, [/"overlay".*No answer/]],
  ["the map's music never answers", { hanging: /zs2_bg_music/ }, [/"bg_music".*No answer/]],
  ["the game's pack never answers", { hanging: /games\/sizes\/.*\.pack/ }, [/\.pack could not be loaded.*No answer/]],
  ["the game's pack is an error page", { prepare: errorPage(/games\/sizes\/.*\.pack/) }, [/\.pack could not be loaded.*not a pack/]],
  [
    "the map's sprite sheet fails to load at first",
    { missing: /start\.pack/, prepare: failAtFirst(/zestrel_map\.png/, 1) },
    [/\.pack could not be loaded/, /"map_spritesheet"/],
  ],
  [
    'the list of games fails to load at first',
    { missing: /start\.pack/, prepare: failAtFirst(/remotes_default/, 1) },
    [/\.pack could not be loaded/, /"remotes_default_config"/],
  ],
  ['the local storage is forbidden', { prepare: inPage(forbidStore) }, [/lost when the page is closed/]],
  ['the local storage is full', { prepare: inPage(fillStore) }, [/lost when the page is closed/]],
  ['the browser cannot decompress', { prepare: inPage(() => Reflect.deleteProperty(window, 'DecompressionStream')) }, []],
  ['the server forbids scripts, styles and object URLs in the page', { prepare: strictPolicy }, []],
  ['a computer has a touch screen but no "ontouchstart"', { prepare: inPage(() => Reflect.deleteProperty(window, 'ontouchstart')) }, []],
])('the map appears and a game can be played, although %s', async ([, options, lines]) => {
  const app = await openApp(options);
  await app.run(3000);
  await app.hands.tap(await placeOf(app, `game${GAME}ButtonAnimation`));
  // By the end of this time, the game must accept a move and the requests that never answer must
  // have been given up, as their errors are checked below.
  await app.run(25_000);
  await makeMoves(app, 1);
  // This also holds in the rows without a usable local storage, so the settings must keep their
  // values at least while the page is open.
  expect(await app.page.evaluate(() => window.game.prefs.getNumber('minigame.start'))).toBe(1);
  // Number and order count too: an additional error fails the test just as a missing one does.
  expect(takeLines(app)).toEqual(lines.map((line) => expect.stringMatching(line)));
});

test('the map appears although its texts never load', async () => {
  const app = await openApp({ missing: /start\.pack/, hanging: /en-us\.json/ });
  // The errors are joined into one text because others, such as the one about start.pack, may be
  // logged as well.
  expect(takeLines(app).join()).toMatch(/No answer: .*en-us\.json/);
});

test("a game does not wait for the celebration's pack", async () => {
  const app = await openApp({ hanging: /fanfares.*\.pack/ });
  await app.run(1000);
  const before = await app.page.evaluate(() => testClock.now);
  await enterGame(app, GAME);
  // Both times come from testClock in the page, so this limit is in the app's time.
  expect((await app.page.evaluate(() => testClock.now)) - before).toBeLessThan(5000);
  // The request for the pack is given up only later. Without this run, its error would not be
  // logged yet.
  await app.run(12_000);
  expect(takeLines(app)).toEqual([expect.stringMatching(/fanfares.*\.pack could not be loaded/)]);
});

test.for<[fault: string, options: AppOptions]>([
  ['fails', { prepare: failAtFirst(SCRIPT, 1) }],
  ['is an error page', { prepare: errorPage(SCRIPT) }],
  ['never answers', { hanging: SCRIPT }],
])('if the script of a game %s, the map returns, and the game can be opened later', async ([, options]) => {
  const app = await openApp(options);
  const imported: string[] = [];
  // A file that the app loads with fetch has another resource type, so this list gets only scripts
  // that the browser loads in order to run them.
  app.page.on('request', (request) => request.resourceType() === 'script' && imported.push(request.url()));
  await app.hands.tap(await placeOf(app, `game${GAME}ButtonAnimation`));
  await app.run(25_000);
  expect(takeLines(app)).toEqual([expect.stringContaining('could not be loaded')]);
  // The app must fetch the script as a file before it imports it, because some browsers never repeat a failed import.
  expect(imported.filter((address) => SCRIPT.test(address))).toEqual([]);
  // Two kinds of fault must be lifted: the routes that `prepare` has set, and the hanging
  // requests, which testClock holds back inside the page.
  await app.page.context().unrouteAll();
  await app.page.evaluate(() => (testClock.hanging = undefined));
  await enterGame(app, GAME);
});

test('when the import of a script fails after its file has been loaded, the page reloads, and then the game opens', async () => {
  // The same address is requested twice, first as a file and then as a script. Only the second
  // request fails here.
  const isImport = (route: Route) => route.request().resourceType() === 'script';
  const app = await openApp({
    prepare: (context) => context.route(SCRIPT, (route) => (isImport(route) ? route.abort() : route.continue())),
  });
  // The wait must begin before the tap, or the event of a quick reload would be missed.
  const isNew = app.page.waitForEvent('domcontentloaded');
  await app.hands.tap(await placeOf(app, `game${GAME}ButtonAnimation`));
  // The reload can destroy the page while it is still running the clock, and the call is then
  // rejected. That is the expected course here.
  await app.run(3000).catch(() => {});
  await isNew;
  expect(takeLines(app)).toEqual([expect.stringContaining('could not be loaded')]);
  await app.page.context().unrouteAll();
  await untilStarted(app.page);
  await enterGame(app, GAME);
});

test('a page that was opened before a release reloads once when a game is tapped whose scripts do not exist any more', async () => {
  const app = await openApp({ ownWindow: true });
  const { page } = app;
  const context = page.context();
  const loaded: string[] = [];
  page.on('request', (request) => request.isNavigationRequest() && loaded.push(request.url()));
  // The first tap meets a missing script while the server's page still names the same build. A
  // reload would bring nothing new, so the game just fails to open.
  await context.route(SCRIPT, (route) => route.fulfill({ status: 404 }));
  const tap = async () => app.hands.tap(await placeOf(app, `game${GAME}ButtonAnimation`));
  await tap();
  await app.run(3000);
  expect(loaded).toEqual([]);
  // From now on the server's page names another build, which is the sign of a release. The second
  // tap must therefore reload the page.
  await context.route(inject('address'), async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace(/data-build="[^"]*"/, 'data-build="the next"') });
  });
  await tap();
  await app.run(3000).catch(() => {});
  // During the reload, evaluate can fail. The empty string then makes the poll try again.
  await expect.poll(() => page.evaluate(() => document.documentElement.dataset.build).catch(() => '')).toBe('the next');
  // Only the scripts come back. The route of the page stays, so the server keeps naming the build
  // that the reloaded page has.
  await context.unroute(SCRIPT);
  await untilStarted(page);
  await enterGame(app, GAME);
  expect(loaded).toHaveLength(1);
  // One error for each of the two taps. The first was logged before the reload, so the list
  // outlives the page.
  expect(takeLines(app)).toEqual(Array(2).fill(expect.stringContaining('could not be loaded')));
});

test('a game that opens while the WebGL context is lost waits for it, and then has the pictures that it draws itself', async () => {
  const app = await openApp();
  const { page } = app;
  // The extension must be fetched now, because getExtension returns null once the context is lost.
  // The handle keeps it for the later calls.
  const card = await page.evaluateHandle(() => window.game.renderer.renderer.gl.getExtension('WEBGL_lose_context')!);
  await card.evaluate((card) => {
    window.game.sceneManager.switch('game_zs2_silhouettes');
    const opens = () => window.game.sceneManager.active!.name !== 'lobby';
    // The context is lost in the same call that sees the lobby end. A detour through the test
    // would give the game time to draw its pictures first.
    return testClock.run(60_000, opens).then(() => card.loseContext());
  });
  await app.run(3000);
  await card.evaluate((card) => card.restoreContext());
  // The browser restores the context asynchronously, so the renderer is not ready as soon as
  // restoreContext returns.
  await expect.poll(() => page.evaluate(() => window.game.renderer.isLost)).toBe(false);
  await untilShown(app, 'game_zs2_silhouettes');
  const painted = async () => {
    // The app needs a while to read the pixels back from the graphics card.
    await app.run(100);
    return page.evaluate(() => {
      const nodes = window.game.sceneManager.active!.root.getChildrenByLabel(/.*/, true);
      // Pictures that the game has drawn itself are recognised by their source, an array of
      // pixels. Those loaded from files have another kind of resource.
      const pixels = nodes.map((node) => (node as Sprite).texture?.source?.resource).filter((it) => it instanceof Uint8ClampedArray);
      // The set sums up the pictures: [true] means that there is at least one and none is blank,
      // [] that there are none yet, and [true, false] that some are blank.
      return [...new Set(pixels.map((bytes) => bytes.some((value) => value > 0)))];
    });
  };
  await expect.poll(painted, { timeout: 30_000 }).toEqual([true]);
});

/** Opens the app with the real clock, for tests in which the app may fail to start. */
async function openPage(prepare: (context: BrowserContext) => Promise<unknown>, locale = 'de-DE', address = inject('address')) {
  const { page } = await newTab({ locale, viewport: { width: 480, height: 270 } });
  // The app is still loading files when the test ends.
  onTestFinished(() => page.context().unrouteAll({ behavior: 'ignoreErrors' }));
  // Routes and init scripts have no effect on a page that is already loading, so this must come
  // before goto.
  await prepare(page.context());
  // A page whose files never arrive is never loaded.
  await page.goto(address, { waitUntil: 'commit' });
  return page;
}

test.for<[lack: string, script: () => void, language: string, sentence: string]>([
  ['WebGL', () => (HTMLCanvasElement.prototype.getContext = () => null), 'de-DE', 'In diesem Browser laufen die Spiele nicht'],
  ['Array.at', () => Reflect.deleteProperty(Array.prototype, 'at'), 'zh-Hant-TW', '此瀏覽器'],
  ['createImageBitmap', () => Reflect.deleteProperty(window, 'createImageBitmap'), 'zh-HK', '此瀏覽器'],
])('in a browser without %s, the page tells the parents in their language to use another one', async ([, script, language, sentence]) => {
  const page = await openPage(inPage(script), language);
  const note = page.getByRole('alert');
  expect(await note.textContent()).toContain(sentence);
  const seen = await note.screenshot();
  // An invisible note keeps its place, so both screenshots show the same area. If they are equal,
  // the sentence was not visible before either.
  await note.evaluate(({ style }) => (style.opacity = '0'));
  expect(seen.equals(await note.screenshot()), 'something covers the sentence').toBe(false);
});

// A limit of 99 outlasts the wait for the note. A handler that does nothing leaves its request
// without an answer.
test.for<[fault: string, prepare: (context: BrowserContext) => Promise<unknown>]>([
  ['does not load', failAtFirst(/assets\/app-/, 99)],
  ['is only half there', halfOf(/assets\/app-/)],
  ['never arrives', (context) => context.route(/assets\/app-/, () => {})],
  ['and all others never arrive', (context) => context.route(/assets|static/, () => {})],
])("if the app's script %s, it is requested again until it loads", async ([, prepare]) => {
  const page = await openPage(prepare);
  // The fault is lifted only when the note has appeared, so the page has noticed it by then. The
  // test never reloads the page itself.
  await page.getByRole('alert').waitFor();
  await page.context().unrouteAll();
  await page.waitForFunction(() => 'game' in window, undefined, { timeout: 120_000 });
});

test('the page reloads only once for the same lost scripts, even if others have been lost in between', async () => {
  const page = await openPage(async () => {});
  const reloads: boolean[] = [];
  // One lost script and two lost scripts are different sets, so each causes one reload. When the
  // set of one returns, it must be remembered although the set of two came in between.
  for (const count of [1, 2, 1, 2]) {
    await page.waitForFunction(() => globalThis.firstAid?.hasBegun);
    const loaded = page.waitForEvent('domcontentloaded');
    // This function runs in the page, where the variables of the test do not exist. The count is
    // therefore passed as an argument.
    const lose = (count: number) => {
      firstAid.lostScripts = [...document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]')]
        .slice(0, count)
        .map(({ href }) => href);
      return firstAid.renew(() => true);
    };
    // A page that reloads does not answer any more.
    reloads.push(await page.evaluate(lose, count).catch(() => true));
    if (reloads.at(-1)) await loaded;
    else loaded.catch(() => {});
  }
  expect(reloads).toEqual([true, true, false, false]);
});

test('if the server does not answer when the page reloads, the page tries again', async () => {
  const page = await openPage(async () => {});
  await page.waitForFunction(() => globalThis.firstAid?.hasBegun);
  let reloads = 0;
  await page.context().route(inject('address'), (route) => {
    // The first navigation finds 0 and gets no answer, the second finds 1 and goes through, which
    // leaves the counter at 2. Other requests are passed on before the counter is touched.
    if (!route.request().isNavigationRequest() || reloads++) return route.continue();
  });
  const loaded = page.waitForEvent('domcontentloaded');
  await page.evaluate(() => {
    firstAid.lostScripts = [document.querySelector<HTMLScriptElement>('script[src]')!.src];
    void firstAid.renew(() => true);
  });
  await loaded;
  expect(reloads).toBe(2);
});

test.for<[reason: string, missing: RegExp, answer: Parameters<Route['fulfill']>[0]]>([
  ['its script does not exist any more', /old\.js/, { status: 404 }],
  ['the server returns a page instead of its script', /old\.js/, { contentType: 'text/html', body: '<!doctype html>' }],
  ['the pictures of the map do not exist any more', /start\.pack|zestrel_map/, { status: 404 }],
])('a page that was cached before a release reloads if %s', async ([, missing, answer]) => {
  const page = await openPage(async (context) => {
    await context.route(missing, (route) => route.fulfill(answer));
    const cached = async (route: Route) => {
      const response = await route.fetch();
      const body = (await response.text()).replace(/data-build="[^"]*"/, 'data-build="old"');
      // In the first two rows, every script becomes old.js, which the route above answers with the
      // fault. In the last row, the scripts stay intact and only the pictures are missing.
      await route.fulfill({ response, body: missing.test('old.js') ? body.replace(/assets\/[^"]+\.js/g, 'old.js') : body });
    };
    // Only the first load gets the old page. The reload gets the server's current one, for which
    // the test waits below.
    await context.route(inject('address'), cached, { times: 1 });
  });
  await page.waitForFunction(() => 'game' in window && document.documentElement.dataset.build !== 'old', undefined, { timeout: 120_000 });
});

test('a page whose address lacks its last slash finds its files, and is loaded only once, because some servers remove the slash', async () => {
  const address = inject('address');
  const loaded: string[] = [];
  const inFolder = async (context: BrowserContext) =>
    context.route('**', async (route) => {
      const request = route.request();
      if (request.isNavigationRequest()) loaded.push(request.url());
      // For "folder/assets/a.js" the path is "/assets/a.js", and for "folder" it is "". An address
      // outside the folder has no second part and gets 404, as do files that are looked up without
      // the missing slash.
      const [, path] = request.url().split(`${address}folder`);
      return path === undefined
        ? route.fulfill({ status: 404 })
        : route.fulfill({ response: await route.fetch({ url: address + path.slice(1) }) });
    });
  const page = await openPage(inFolder, 'de-DE', `${address}folder`);
  await page.waitForFunction(() => 'game' in window);
  expect(page.url()).toBe(`${address}folder/`);
  // The address has gained its slash without a second navigation, since a server that removes the
  // slash would otherwise cause an endless loop.
  expect(loaded).toEqual([`${address}folder`]);
});

test('the page stays as it is if the browser blocks a script that the website has added', async () => {
  const page = await openPage(async (context) => {
    await context.route(/statistics/, (route) => route.abort());
    await context.route(inject('address'), async (route) => {
      const response = await route.fetch();
      const added = '<script src="/statistics.js"></script><script type="module" src="https://stats.test/statistics.js"></script>';
      // In the replacement, $& stands for the matched "</body>", so the scripts are inserted
      // before it.
      await route.fulfill({ response, body: (await response.text()).replace('</body>', `${added}$&`) });
    });
  });
  const loaded: string[] = [];
  page.on('request', (request) => request.isNavigationRequest() && loaded.push(request.url()));
  await page.waitForFunction(() => 'game' in window && !document.getElementById('splash'));
  // A reload or a note could come late, so the page gets some real time before both are ruled out.
  await page.waitForTimeout(7000);
  expect(loaded).toEqual([]);
  expect(await page.getByRole('alert').count()).toBe(0);
});

test('a page that was opened as a file says that it needs a web server', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'zs2-'));
  onTestFinished(() => rm(folder, { recursive: true }));
  // Only the page itself is saved, without its scripts, so the message must come from the page
  // alone.
  await writeFile(join(folder, 'index.html'), await (await fetch(inject('address'))).text());
  const page = await openPage(async () => {}, 'it-IT', pathToFileURL(join(folder, 'index.html')).href);
  await page.getByText('copia tutta la cartella su un server web').waitFor();
});

test('if files are missing on the server, the page says so and names the first one, until the map appears', async () => {
  const page = await openPage((context) => context.route(/static/, (route) => route.fulfill({ status: 404 })));
  await page.getByText(/dass vielleicht Dateien fehlen.*static\/start\.pack/).waitFor();
  // Nothing reloads the page here: it must request the files again by itself and then remove the
  // note.
  await page.context().unrouteAll();
  await page.getByRole('alert').waitFor({ state: 'detached' });
});
