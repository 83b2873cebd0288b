import { copyFileSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { strToU8, zipSync } from 'fflate';
import { afterAll, expect, inject, test } from 'vitest';
import { type App, HOST, openApp } from '#test/openApp';
import { makeKey } from '../../../../tools/signing.ts';
import { writeUpdate } from '../../../../tools/update.ts';

const host = mkdtempSync(join(tmpdir(), 'zs2-host-'));
const key = inject('publisher');
const fileOf = (version: string) => join(host, `bundles/applications/${version}-browser.zip`);
afterAll(() => rmSync(host, { recursive: true }));

const zipOf = (files: Record<string, string>) =>
  zipSync(Object.fromEntries(Object.entries(files).map(([name, text]) => [name, strToU8(text)])));
const FILES = {
  'www/assets/new.js': 'document.title = "new in " + localStorage.getItem("lang");',
  // For a page without an icon the browser asks the server for one, and complains that it has none.
  'www/index.html': '<!doctype html><link rel="icon" href="data:,"><script type="module" src="assets/new.js"></script>',
};
const good = zipOf(FILES);

/** The app, once its updater has had its last word about that version. */
async function openWith(version: string, prepare?: Parameters<typeof openApp>[0]): Promise<App> {
  const remotes = { app_core_version: version, app_base_url: HOST, app_gp_MapConfig: { Units: [] } };
  const app = await openApp({ host, remotes, language: 'de', ...prepare });
  await expect.poll(() => app.log.join(), { timeout: 60_000 }).toMatch(/Updater: (waiting|.* failed!|.* is no version)/);
  return app;
}

const resume = ({ page }: App) => page.evaluate(() => window.game.broadcast.publish('application.resume'));

test('a signed update is fetched and runs after the next resume, with the preferences kept', async () => {
  writeUpdate(good, '5', key, host);
  const app = await openWith('5');
  // Files that are still on their way would complain when the page goes.
  await app.run(10_000);
  expect(await app.page.title()).toBe('ZS2');
  await resume(app).catch(() => {});
  await expect.poll(() => app.page.title().catch(() => ''), { timeout: 60_000 }).toBe('new in de');
  expect(app.page.url()).toMatch(/files\/app\/5\/www\/index\.html$/);
});

/** The app's own page, with that script in place of the app's. */
async function pageWith(script: string): Promise<Uint8Array> {
  const page = await (await fetch(inject('address'))).text();
  return zipOf({ 'www/index.html': page.replace(/src="[^"]+\.js"/, 'src="./start.js"'), 'www/start.js': script });
}

test.for<[what: string, script: string, comesLast: RegExp]>([
  ['that fails to start is given up', 'throw new Error("broken");', /^[^/]*\/\/[^/]*\/$/],
  ['that is always closed at once keeps its chance', '', /files\/app\/6\/www/],
])('an update %s', async ([, script, comesLast]) => {
  writeUpdate(await pageWith(script), '6', key, host);
  const app = await openWith('6');
  const { page } = app;
  for (let i = 0; i < 3; i++) {
    await page.goto(inject('address'));
    await page.waitForURL(/files\/app\/6\/www/);
    await page.goto(`${inject('address')}blank.html`);
  }
  await page.goto(inject('address'));
  await expect.poll(() => page.evaluate(() => !!window.game?.stage || location.pathname.includes('/files/')).catch(() => false)).toBe(true);
  expect(page.url()).toMatch(comesLast);
  app.complaints.length = 0;
});

test('the next start removes archives and versions that do not run', async () => {
  const app = await openApp();
  await app.page.evaluate(async () => {
    for (const path of ['app/4.zip', 'app/4/www/a.js', 'app/1/www/a.js']) await window.game.fs.fs.write(path, new Uint8Array(1));
    new (window.game.updater.constructor as new () => object)();
  });
  await expect.poll(() => app.page.evaluate(() => window.game.fs.fs.list('/app')), { timeout: 30_000 }).toEqual(['/app/1/']);
  expect(app.complaints.splice(0)).toEqual(['delete /app/4.zip']);
});

const signed =
  (zip: Uint8Array, by = key) =>
  (version: string) =>
    writeUpdate(zip, version, by, host);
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
      signed(good)('2');
      copyFileSync(`${fileOf('2')}.sig`, `${file}.sig`);
    }),
    'download older failed!',
  ],
  ['brokenOff', signed(good), 'download brokenOff failed!'],
  ['pageless', signed(zipOf({ 'www/other.html': '' })), 'unpack pageless failed!'],
  ['astray', signed(zipOf({ ...FILES, 'www/../../1/www/index.html': '' })), 'unpack astray failed!'],
  ['../5', () => {}, 'is no version'],
])('the update "%s" leaves the old version running and nothing stored', async ([version, publish, line]) => {
  publish(version);
  const app = await openWith(version, {
    prepare: (context) => context.route(/brokenOff-browser\.zip$/, (route) => route.abort('connectionreset')),
  });
  await resume(app);
  await app.run(100);
  const left = await app.page.evaluate(async () => [
    await window.game.fs.existsDir('/app'),
    localStorage.getItem('boot.app_latest_version'),
  ]);
  expect(left).toEqual([false, null]);
  expect(app.complaints.splice(0).filter((said) => said.startsWith('Updater'))).toEqual([expect.stringContaining(line)]);
});
