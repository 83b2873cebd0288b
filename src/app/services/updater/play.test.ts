/*
 * Publishes signed updates in a temporary folder that serves as the update server, opens the app
 * on a phone with storage of its own, and checks which version runs and what is left on the phone.
 * `remotesFor` tells the app which version to fetch, and `openWith` returns when the updater has
 * logged how its attempt ended. `resume` or `reopen` then leads to the next start. The server
 * folder and the publisher's key are shared, so what one test publishes stays there for the next
 * ones.
 */
import { copyFileSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { strToU8, zipSync } from 'fflate';
import { afterAll, expect, inject, onTestFinished, test } from 'vitest';
import { type App, type AppOptions, HOST, openApp, untilShown } from '#test/openApp';
import { installPhone } from '#test/phoneStorage';
import { makeKey } from '../../../../tools/signing.ts';
import { writeUpdate } from '../../../../tools/update.ts';

const host = mkdtempSync(join(tmpdir(), 'zs2-host-'));
const key = inject('publisher');
/**
 * Must match the path that `install` builds from the version and the platform: version 5 is
 * bundles/applications/5-android.zip.
 */
const fileOf = (version: string) => join(host, `bundles/applications/${version}-android.zip`);
afterAll(() => rmSync(host, { recursive: true }));

const zipOf = (files: Record<string, string>) =>
  zipSync(Object.fromEntries(Object.entries(files).map(([name, text]) => [name, strToU8(text)])));
const DATA = `${inject('address')}phone/`;
/**
 * The title shows that the update's script has run and that it reads the same localStorage as the
 * installed app. With the language "de", it becomes "new in de".
 */
const FILES = {
  'www/assets/new.js': 'document.title = "new in " + localStorage.getItem("lang");',
  // Without an icon in the page, the browser would request one from the server and log an error.
  'www/index.html': '<!doctype html><link rel="icon" href="data:,"><script type="module" src="assets/new.js"></script>',
};
const good = zipOf(FILES);

/** Opens the app on a phone without stored files. */
async function openOnPhone({ prepare, ...options }: AppOptions = {}): Promise<App> {
  const folder = mkdtempSync(join(tmpdir(), 'zs2-phone-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return openApp({
    host,
    ...options,
    // The test's own `prepare` runs last, because Playwright asks the newest matching route first.
    // So a test can override routes that were set before.
    async prepare(context) {
      await installPhone(context, folder, DATA);
      await prepare?.(context);
    },
  });
}

const remotesFor = (version: string) => ({ app_core_version: version, app_base_url: HOST, app_gp_MapConfig: { Units: [] } });

/** Opens the app and waits until its updater has finished with this version. */
async function openWith(version: string, options?: AppOptions): Promise<App> {
  const app = await openOnPhone({ remotes: remotesFor(version), language: 'de', ...options });
  await lastWord(app);
  return app;
}

/**
 * Matches the closing messages for success, failure, an invalid version and an update that is left
 * alone. The log is searched from its beginning, so a test that waits a second time must clear it
 * if the first attempt had already ended.
 */
const lastWord = (app: App) =>
  expect
    .poll(() => app.log.join(), { timeout: 60_000 })
    .toMatch(/Updater: (waiting|.* failed!|.* is not a valid version|.* is not installed)/);

async function reopen(app: App): Promise<void> {
  await app.page.reload();
  await expect.poll(() => app.page.evaluate(() => !!window.game?.sceneManager)).toBe(true);
  await untilShown(app, 'lobby');
}

const resume = ({ page }: App) => page.evaluate(() => window.game.broadcast.publish('application.resume'));

test('a signed update is downloaded, starts when the app is resumed, and keeps the preferences', async () => {
  writeUpdate(good, '5', key, host);
  const app = await openWith('5');
  // Files that are still loading would log errors when the page closes.
  await app.run(10_000);
  expect(await app.page.title()).toBe('ZS2');
  // The updater reloads the page on this event, which can cut off `evaluate` before it returns.
  // Reading the title below can fail for the same reason.
  await resume(app).catch(() => {});
  await expect.poll(() => app.page.title().catch(() => ''), { timeout: 60_000 }).toBe('new in de');
  expect(app.page.url()).toBe(`${DATA}files/app/5/www/index.html`);
});

test('in a browser, updates are neither downloaded nor opened', async () => {
  writeUpdate(good, '5', key, host);
  const asked: string[] = [];
  // Here the phone is not installed, so the updater's constructor returns early. The stored
  // version pretends that update 5 was installed before.
  const app = await openApp({
    host,
    remotes: remotesFor('5'),
    prefs: { 'boot.app_latest_version': '5' },
    prepare: async (context) => void context.on('request', (request) => asked.push(request.url())),
  });
  await app.run(10_000);
  expect(asked.filter((url) => /games\.test|files\/app/.test(url))).toEqual([]);
  expect(app.page.url()).toBe(inject('address'));
});

test('an update that fails to start three times is dropped', async () => {
  const page = await (await fetch(inject('address'))).text();
  const broken = { 'www/index.html': page.replace(/src="[^"]+\.js"/, 'src="./start.js"'), 'www/start.js': 'throw new Error("broken");' };
  writeUpdate(zipOf(broken), '6', key, host);
  const app = await openWith('6');
  const open = async () => {
    await app.page.goto(`${inject('address')}blank.html`);
    await app.page.goto(inject('address'));
  };
  // Installing sets the count of tries to 0. These three starts raise it to 1, 2 and 3, and the
  // broken script never sets it back. The fourth start finds 3, drops the update and runs the
  // installed app.
  for (let i = 0; i < 3; i++) {
    await open();
    await app.page.waitForURL(/files\/app\/6\/www/);
  }
  await open();
  await expect.poll(() => app.page.evaluate(() => !!window.game?.stage).catch(() => false)).toBe(true);
  expect(app.page.url()).toBe(inject('address'));
  app.complaints.length = 0;
});

test('if unpacking an update is interrupted, it is repeated at the next start', async () => {
  writeUpdate(good, '7', key, host);
  // The phone stores the files so slowly that the app is closed before it has finished.
  const isFile = /phone\/.*\/www\//;
  const app = await openOnPhone({
    remotes: remotesFor('7'),
    hanging: isFile,
    // A handler that does nothing leaves the request pending, so unpacking stops at the first file
    // in www and no closing message is logged.
    prepare: (context) => context.route(isFile, () => {}),
  });
  await expect.poll(() => app.log.join()).toContain('Updater: unpack');
  await app.page.context().unroute(isFile);
  await reopen(app);
  await lastWord(app);
  // The second start first deletes the archive left by the first one, which causes the complaint
  // below. `beginUnpacking` then finds the same signature and puts the update off, but this
  // attempt still goes on, and its success removes the delay.
  expect(app.log).toContain('Updater: waiting for restart...');
  expect(app.complaints.splice(0)).toEqual(['delete /app/7.zip']);
});

test('an update with a wrong signature is not downloaded again at the next start', async () => {
  writeUpdate(good, '8', makeKey(), host);
  const asked: string[] = [];
  const app = await openWith('8', { prepare: async (context) => void context.on('request', (request) => asked.push(request.url())) });
  expect(app.complaints.splice(0).join()).toContain('download 8 failed!');
  app.log.length = 0;
  await reopen(app);
  await lastWord(app);
  // The failed check puts this signature off for a day. So the second start fetches only the
  // signature, recognizes it and does not request the archive. Requests to other addresses are
  // dropped by `?? []`.
  expect(asked.flatMap((url) => url.split(`${HOST}bundles/applications/`)[1] ?? [])).toEqual([
    '8-android.zip.sig',
    '8-android.zip',
    '8-android.zip.sig',
  ]);
});

test('the next start removes archives, and versions that are not running', async () => {
  const app = await openOnPhone();
  await app.page.evaluate(async () => {
    for (const path of ['app/4.zip', 'app/4/www/a.js', 'app/1/www/a.js']) await window.game.fs.fs.write(path, new Uint8Array(1));
    // A second updater repeats the cleanup of a start without reloading the page. Folders are
    // deleted with a plain log entry, so only the archive appears among the complaints.
    new (window.game.updater.constructor as new () => object)();
  });
  await expect.poll(() => app.page.evaluate(() => window.game.fs.fs.list('/app')), { timeout: 30_000 }).toEqual([]);
  expect(app.complaints.splice(0)).toEqual(['delete /app/4.zip']);
});

const signed =
  (zip: Uint8Array, by = key) =>
  (version: string) =>
    writeUpdate(zip, version, by, host);
/**
 * Changes the published files only after signing, so that the signature no longer fits them.
 */
const afterSigning = (change: (file: string) => void) => (version: string) => {
  signed(good)(version);
  change(fileOf(version));
};

test.for<[version: string, publish: (version: string) => void, line: string]>([
  ['changed', afterSigning((file) => writeFileSync(file, zipOf({ ...FILES, 'www/more.js': '' }))), 'download changed failed!'],
  ['cut', afterSigning((file) => writeFileSync(file, good.subarray(0, 100))), 'download cut failed!'],
  ['unsigned', afterSigning((file) => rmSync(`${file}.sig`)), 'download unsigned failed!'],
  ['foreign', signed(good, makeKey()), 'download foreign failed!'],
  [
    'older',
    afterSigning((file) => {
      // Both archives have the same bytes, so only the name can give this away: the signature was
      // made for 2-android.zip and not for older-android.zip.
      signed(good)('2');
      copyFileSync(`${fileOf('2')}.sig`, `${file}.sig`);
    }),
    'download older failed!',
  ],
  ['brokenOff', signed(good), 'download brokenOff failed!'],
  ['pageless', signed(zipOf({ 'www/other.html': '' })), 'unpack pageless failed!'],
  ['astray', signed(zipOf({ ...FILES, 'www/../../1/www/index.html': '' })), 'unpack astray failed!'],
  ['../5', () => {}, 'is not a valid version'],
])('the update "%s" is rejected: the old version keeps running, and nothing is stored', async ([version, publish, line]) => {
  publish(version);
  const app = await openWith(version, {
    // The pattern ends with .zip, so the signature still arrives and only the archive's download
    // breaks.
    prepare: (context) => context.route(/brokenOff-android\.zip$/, (route) => route.abort('connectionreset')),
  });
  await resume(app);
  await app.run(100);
  // The folder may not exist at all if the update failed before anything was written, hence the
  // empty list.
  const left = await app.page.evaluate(async () => [
    await window.game.fs.fs.list('/app').catch(() => []),
    localStorage.getItem('boot.app_latest_version'),
  ]);
  expect(left).toEqual([[], null]);
  expect(app.complaints.splice(0).filter((said) => said.startsWith('Updater'))).toEqual([expect.stringContaining(line)]);
});
