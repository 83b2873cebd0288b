import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStore } from '#test/memoryStore';

/** Where the app's page lies as it was installed; it names each build. */
const INSTALLED = '/app/index.html';
let localStorage: Storage;
let build: string;
/** The versions whose files the phone has. */
let stored: string[];

beforeEach(() => {
  [localStorage, build, stored] = [memoryStore(), 'first', ['2', '3', '2.10.1']];
  vi.spyOn(console, 'log').mockReturnValue();
  return () => {
    vi.unstubAllGlobals();
    vi.unstubAllEnvs();
    vi.restoreAllMocks();
  };
});

/** Opens the page of that version; it moves on to the answer's `page`. */
async function open(version = '1', findFile?: () => Promise<string>) {
  const asked: string[] = [];
  vi.stubEnv('VITE_APP_VERSION', version);
  vi.stubGlobal('localStorage', localStorage);
  vi.stubGlobal('location', { pathname: version === '1' ? INSTALLED : `/data/files/app/${version}/www/index.html` });
  vi.stubGlobal('document', Object.assign(new EventTarget(), { documentElement: { dataset: { build } }, hidden: false }));
  vi.stubGlobal('phone', {
    platformId: 'android',
    findFile:
      findFile ??
      (async (path: string) => {
        asked.push(path);
        return stored.includes(path.split('/')[2]!) ? `file:///data/${path}` : undefined;
      }),
  });
  vi.resetModules();
  const { findUpdate } = await import('./findUpdate.ts');
  const { storedUpdate } = await import('./app/services/updater/storedUpdate.ts');
  return { page: await findUpdate(), asked, storedUpdate };
}

/** Opens the app as a child does. Gives the version that comes, whose map stands unless it is broken. */
async function start(...broken: string[]): Promise<string> {
  const version = /app\/(.+)\/www/.exec((await open()).page ?? '')?.[1] ?? '1';
  const { storedUpdate } = await open(version);
  const mapStands = broken.includes(version) ? Promise.reject(new Error('broken')) : Promise.resolve();
  storedUpdate.watchStart(mapStands);
  await mapStands.catch(() => {});
  return version;
}

/** The child has gone before the map stands. */
async function startAndLeave(afterMs: number): Promise<void> {
  const { storedUpdate } = await open(/app\/(.+)\/www/.exec((await open()).page!)![1]);
  storedUpdate.watchStart(new Promise(() => {}));
  vi.spyOn(performance, 'now').mockReturnValue(afterMs);
  Object.assign(document, { hidden: true }).dispatchEvent(new Event('visibilitychange'));
}

const starts = async (times: number, ...broken: string[]) => {
  const versions: string[] = [];
  while (versions.length < times) versions.push(await start(...broken));
  return versions.join(' ');
};

test.each<[downloaded: string | undefined, page: string | undefined]>([
  [undefined, undefined],
  ['1', undefined],
  ['3', 'file:///data/files/app/3/www/index.html'],
  ['2.10.1', 'file:///data/files/app/2.10.1/www/index.html'],
  ['gone', undefined],
])('with version %s downloaded the app moves to %s', async (version, page) => {
  const { storedUpdate } = await open();
  if (version) storedUpdate.keep(version, 'its signature');
  expect((await open()).page).toBe(page);
});

test.each(['', '..', '../../shared', 'a/b', 'a\\b', '3..4', '%2e%2e', 'https://example.org'])('"%s" is no version', async (version) => {
  (await open()).storedUpdate.keep(version, '');
  expect(await open()).toMatchObject({ page: undefined, asked: [] });
});

test('an update that is already on the screen starts the app', async () => {
  (await open()).storedUpdate.keep('3', '');
  expect(await open('3')).toMatchObject({ page: undefined, asked: [] });
});

test('the app starts when the phone cannot read its files', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  (await open()).storedUpdate.keep('3', '');
  expect((await open('1', () => Promise.reject(new Error('locked')))).page).toBeUndefined();
  expect(error).toHaveBeenCalledOnce();
});

test('an update that does not start makes way for the app as it was installed after three tries, and only that update is left alone', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const { storedUpdate } = await open();
  storedUpdate.keep('3', 'broken');
  expect(await starts(6, '3')).toBe('3 3 3 1 1 1');
  expect(warn).toHaveBeenCalledOnce();
  storedUpdate.keep('2', 'good');
  expect(await starts(5, '3')).toBe('2 2 2 2 2');
  expect(['broken', 'good', 'mended'].map((signature) => storedUpdate.isLeftAlone(signature))).toEqual([true, false, false]);
});

test('one that has worked on this device may come again', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { storedUpdate } = await open();
  storedUpdate.keep('3', 'damaged');
  expect(await starts(5)).toBe('3 3 3 3 3');
  expect(await starts(4, '3')).toBe('3 3 3 1');
  expect(storedUpdate.isLeftAlone('damaged')).toBe(false);
});

test.each([
  ['keeps its chance', 3000, '3'],
  ['has had its chance after ten seconds', 10_000, '1'],
])('an update that a child always puts away before its map stands %s', async (_, ms, then) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  (await open()).storedUpdate.keep('3', '');
  for (let i = 0; i < 3; i++) await startAndLeave(ms);
  expect(await start()).toBe(then);
});

test.each([
  ['was interrupted once while it was unpacked may come again at once', 1, false, false],
  ['was interrupted twice is put off for a day', 2, false, true],
  ['could not be stored is put off for a day', 1, true, true],
])('one that %s', async (_, times, hasFailed, isPutOff) => {
  const { storedUpdate } = await open();
  for (let i = 0; i < times; i++) storedUpdate.beginUnpacking('it');
  if (hasFailed) storedUpdate.putOff('it');
  const isLeftAlone = () => ['it', 'another'].map((signature) => storedUpdate.isLeftAlone(signature));
  expect(isLeftAlone()).toEqual([isPutOff, false]);
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_400_001);
  expect(isLeftAlone()).toEqual([false, false]);
});

test('a new release takes the place of the update that its predecessor has fetched, and may fetch its own', async () => {
  const { storedUpdate } = await open();
  storedUpdate.keep('3', '');
  expect(await starts(2)).toBe('3 3');
  build = 'second';
  expect(await starts(2)).toBe('1 1');
  storedUpdate.keep('2', '');
  expect(await starts(2)).toBe('2 2');
});

test('a release forgets also what an app has fetched that did not yet note its releases', async () => {
  localStorage.setItem('boot.app_latest_version', '3');
  expect(await starts(2)).toBe('1 1');
});
