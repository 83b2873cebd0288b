/*
 * Checks which version of the app starts, by playing through sequences of starts on an imitated
 * phone. Each call of open stands for a newly loaded page: it sets the globals, imports the
 * modules afresh and asks findUpdate for a redirect. Only the local storage, the build and the
 * list of stored files outlast a page, so whatever the app remembers between starts must be in the
 * storage. The helper start follows a redirect and reports whether the map appeared.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStore } from '#test/memoryStore';

/** Path of the installed app's page. */
const INSTALLED = '/app/index.html';
let localStorage: Storage;
let build: string;
/** Versions whose files are on the phone. */
let stored: string[];

beforeEach(() => {
  [localStorage, build, stored] = [memoryStore(), 'first', ['2', '3', '2.10.1']];
  vi.spyOn(console, 'log').mockReturnValue();
  // Vitest calls the returned function after each test.
  return () => {
    vi.unstubAllGlobals();
    vi.unstubAllEnvs();
    vi.restoreAllMocks();
  };
});

/** Opens the page of a version. `page` in the result is the address to which it redirects. */
async function open(version = '1', findFile?: () => Promise<string>) {
  const asked: string[] = [];
  vi.stubEnv('OWN_VERSION', version);
  vi.stubGlobal('localStorage', localStorage);
  vi.stubGlobal('location', { pathname: version === '1' ? INSTALLED : `/data/files/app/${version}/www/index.html` });
  vi.stubGlobal('document', Object.assign(new EventTarget(), { documentElement: { dataset: { build } }, hidden: false }));
  vi.stubGlobal('phone', {
    platformId: 'android',
    findFile:
      findFile ??
      (async (path: string) => {
        asked.push(path);
        // The version is the third part of the path: "files/app/3/www/index.html" gives "3". For a
        // version that is not on the phone, the result is undefined.
        return stored.includes(path.split('/')[2]!) ? `file:///data/${path}` : undefined;
      }),
  });
  // Without this, the second import would return the modules of the previous page, along with
  // their state. The globals must be set before the imports, in case a module reads them while
  // loading.
  vi.resetModules();
  const { findUpdate } = await import('./findUpdate.ts');
  const { storedUpdate } = await import('./app/services/updater/storedUpdate.ts');
  return { page: await findUpdate(), asked, storedUpdate };
}

/** Opens the app and returns the version that starts. The map appears unless this version is in `broken`. */
async function start(...broken: string[]): Promise<string> {
  // The installed app always opens first. If it does not redirect, it is itself the version that
  // starts.
  const version = /app\/(.+)\/www/.exec((await open()).page ?? '')?.[1] ?? '1';
  const { storedUpdate } = await open(version);
  const mapStands = broken.includes(version) ? Promise.reject(new Error('broken')) : Promise.resolve();
  storedUpdate.watchStart(mapStands);
  await mapStands.catch(() => {});
  return version;
}

/** Opens the app and leaves it after `afterMs`, before the map has appeared. */
async function startAndLeave(afterMs: number): Promise<void> {
  const { storedUpdate } = await open(/app\/(.+)\/www/.exec((await open()).page!)![1]);
  // The promise never settles, so the start has neither succeeded nor failed when the app is left.
  storedUpdate.watchStart(new Promise(() => {}));
  vi.spyOn(performance, 'now').mockReturnValue(afterMs);
  // The page must already count as hidden when the event arrives, as in a browser.
  Object.assign(document, { hidden: true }).dispatchEvent(new Event('visibilitychange'));
}

const starts = async (times: number, ...broken: string[]) => {
  const versions: string[] = [];
  // The starts must run one after another, because each depends on what the previous one has
  // stored.
  while (versions.length < times) versions.push(await start(...broken));
  return versions.join(' ');
};

test.each<[downloaded: string | undefined, page: string | undefined]>([
  [undefined, undefined],
  ['1', undefined],
  ['3', 'file:///data/files/app/3/www/index.html'],
  ['2.10.1', 'file:///data/files/app/2.10.1/www/index.html'],
  ['gone', undefined],
])('if version %s has been downloaded, the app redirects to %s', async (version, page) => {
  const { storedUpdate } = await open();
  if (version) storedUpdate.keep(version, 'its signature');
  expect((await open()).page).toBe(page);
});

test.each(['', '..', '../../shared', 'a/b', 'a\\b', '3..4', '%2e%2e', 'https://example.org'])(
  '"%s" is not a valid version',
  async (version) => {
    (await open()).storedUpdate.keep(version, '');
    // The empty list shows that such a version is rejected before it becomes part of a path that
    // the phone is asked for.
    expect(await open()).toMatchObject({ page: undefined, asked: [] });
  },
);

test('an update that is already open starts the app', async () => {
  (await open()).storedUpdate.keep('3', '');
  // A redirect here would lead the update to its own page again and again.
  expect(await open('3')).toMatchObject({ page: undefined, asked: [] });
});

test('the app starts when the phone cannot read its files', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  (await open()).storedUpdate.keep('3', '');
  expect((await open('1', () => Promise.reject(new Error('locked')))).page).toBeUndefined();
  expect(error).toHaveBeenCalledOnce();
});

test('after three failed starts of an update, the installed app starts, and only that update is not downloaded again', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const { storedUpdate } = await open();
  storedUpdate.keep('3', 'broken');
  // Each start of version 3 fails. After the third failure, the installed app takes over for good,
  // with a single warning.
  expect(await starts(6, '3')).toBe('3 3 3 1 1 1');
  expect(warn).toHaveBeenCalledOnce();
  storedUpdate.keep('2', 'good');
  expect(await starts(5, '3')).toBe('2 2 2 2 2');
  // The update is recognised by its signature, so a mended one is not affected by the failures of
  // the broken one.
  expect(['broken', 'good', 'mended'].map((signature) => storedUpdate.isLeftAlone(signature))).toEqual([true, false, false]);
});

test('an update that has worked on this device can be downloaded again', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { storedUpdate } = await open();
  storedUpdate.keep('3', 'damaged');
  // These five successes do not raise the limit: below, it again takes three failures to return to
  // version 1. But they keep the signature from being excluded.
  expect(await starts(5)).toBe('3 3 3 3 3');
  expect(await starts(4, '3')).toBe('3 3 3 1');
  expect(storedUpdate.isLeftAlone('damaged')).toBe(false);
});

test.each([
  ['is tried again after three seconds', 3000, '3'],
  ['has failed after ten seconds', 10_000, '1'],
])('an update that the child always closes before the map appears %s', async (_, ms, then) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  (await open()).storedUpdate.keep('3', '');
  // Three is the number of failures after which an update is given up, so the result depends only
  // on whether leaving counts as one.
  for (let i = 0; i < 3; i++) await startAndLeave(ms);
  expect(await start()).toBe(then);
});

test.each([
  ['was interrupted once during unpacking can be downloaded again immediately', 1, false, false],
  ['was interrupted twice is postponed for a day', 2, false, true],
  ['could not be stored is postponed for a day', 1, true, true],
])('an update that %s', async (_, times, hasFailed, isPutOff) => {
  const { storedUpdate } = await open();
  for (let i = 0; i < times; i++) storedUpdate.beginUnpacking('it');
  if (hasFailed) storedUpdate.putOff('it');
  const isLeftAlone = () => ['it', 'another'].map((signature) => storedUpdate.isLeftAlone(signature));
  expect(isLeftAlone()).toEqual([isPutOff, false]);
  // One millisecond more than a day, so the delay is over.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_400_001);
  expect(isLeftAlone()).toEqual([false, false]);
});

test('an update that fails again and again is tried ever more rarely, until it has been corrected', async () => {
  const { storedUpdate } = await open();
  let day = 0;
  vi.spyOn(Date, 'now').mockImplementation(() => day * 86_400_000);
  const tries: number[] = [];
  for (; day < 40; day++) {
    if (storedUpdate.isLeftAlone('it')) continue;
    tries.push(day);
    storedUpdate.putOff('it');
  }
  // The pause doubles with each failure: 1, 2, 4, 8 and 16 days. The next try would be on day 63,
  // after the loop has ended.
  expect(tries).toEqual([0, 1, 3, 7, 15, 31]);
  expect(storedUpdate.isLeftAlone('corrected')).toBe(false);
});

test('a new release replaces the update that the previous one has downloaded, and can download its own', async () => {
  const { storedUpdate } = await open();
  storedUpdate.keep('3', '');
  expect(await starts(2)).toBe('3 3');
  // The next page carries another build, as after an update from the store. Version 3 is still on
  // the phone but must not start any more.
  build = 'second';
  expect(await starts(2)).toBe('1 1');
  storedUpdate.keep('2', '');
  expect(await starts(2)).toBe('2 2');
});

test('a release also discards an update that was stored without the ID of its release', async () => {
  localStorage.setItem('boot.app_latest_version', '3');
  expect(await starts(2)).toBe('1 1');
});
