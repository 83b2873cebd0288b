import { spawnSync } from 'node:child_process';
import { createPublicKey, generateKeyPairSync } from 'node:crypto';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { isPublishedForOthers, signed } from './publish.ts';
import { lackingIn, type Release } from './releases.ts';
import { faultOfSettings, unknownGames } from './settings.ts';
import { isPrivateKey, makeKey, publicKeyOf } from './signing.ts';
import { type BuildEnv, buildEnv, faultOfBuild, faultOfGame, faultOfOrder, faultOfUpdate } from './versions.ts';

const key = makeKey();
const VITE_PUBLISHER_KEY = publicKeyOf(key);
const host = 'https://games.example.org/';
const folder = mkdtempSync(join(tmpdir(), 'zs2-versions-'));
afterAll(() => rmSync(folder, { recursive: true }));

test.each<
  [what: string, version: string | undefined, key: string | undefined, host: string, next: string | number, fault: RegExp | undefined]
>([
  ['is not meant to be updated', undefined, undefined, '', 1, undefined],
  ['looks for the next version', undefined, VITE_PUBLISHER_KEY, host, 2, undefined],
  ['has version 9 and looks for version 10', '9', VITE_PUBLISHER_KEY, host, 10, undefined],
  ['has no key', undefined, undefined, host, 2, /VITE_PUBLISHER_KEY/],
  ['has no host', undefined, VITE_PUBLISHER_KEY, '', 2, /"app_base_url"/],
  ['has a host by plain http', undefined, VITE_PUBLISHER_KEY, 'http://games.example.org/', 2, /"https:/],
  ['has a host without its last "/"', undefined, VITE_PUBLISHER_KEY, 'https://games.example.org', 2, /ends with "\/"/],
  ['looks for its own version', '5', VITE_PUBLISHER_KEY, host, 5, /"app_core_version"/],
  ['looks for an older version', '10', VITE_PUBLISHER_KEY, host, 9, /"app_core_version"/],
])('checking a build that %s', (_what, VITE_APP_VERSION, VITE_PUBLISHER_KEY, app_base_url, app_core_version, fault) => {
  const found = faultOfBuild({ VITE_APP_VERSION, VITE_PUBLISHER_KEY }, { app_base_url, app_core_version });
  if (fault) expect(found).toMatch(fault);
  else expect(found).toBeUndefined();
});

test('an update needs a number of its own, which must be set in .env, and the key that the apps trust', () => {
  const settings = { app_base_url: host, app_core_version: 6 };
  const fault = (version: string, VITE_APP_VERSION: string | undefined = version, by = key) =>
    faultOfUpdate(version, by, { VITE_APP_VERSION, VITE_PUBLISHER_KEY }, settings);
  expect(fault('5')).toBeUndefined();
  expect([fault('1'), fault('../5')]).toEqual([expect.stringMatching(/higher/), expect.stringMatching(/higher/)]);
  expect(fault('6')).toMatch(/"app_core_version"/);
  expect(fault('5', '4')).toMatch(/VITE_APP_VERSION/);
  expect(fault('5', '10')).toMatch(/To go back/);
  expect(fault('5', '5', makeKey())).toMatch(/another key/);
  expect(faultOfUpdate('5', key, {}, settings)).toMatch(/restore \.env/);
});

const release = (next: string, more: Partial<Release> = {}): Release => ({
  key: VITE_PUBLISHER_KEY,
  next,
  games: {},
  lends: {},
  own: [],
  kit: '',
  ...more,
});

test.each<[version: string, published: string[], fault: RegExp | undefined]>([
  ['2', [], undefined],
  ['3', [], /Version 1 .* looks for update 2/],
  ['3', ['2'], undefined],
  ['4', ['2'], /Version 2 .* looks for update 3/],
  ['2', ['2', '3'], undefined],
])('update %s after the updates [%s]', (version, published, fault) => {
  const releases = new Map(['1', ...published].map((older) => [older, release(String(Number(older) + 1))]));
  const found = faultOfOrder(version, key, releases, (update) => published.includes(update));
  if (fault) expect(found).toMatch(fault);
  else expect(found).toBeUndefined();
});

test('an update needs an older app that accepts its key, and ignores those that accept only a lost one', () => {
  const fault = (...older: [string, Release][]) => faultOfOrder('3', key, new Map(older), () => false);
  const lost = release('2', { key: publicKeyOf(makeKey()) });
  expect(fault()).toMatch(/has no releases/);
  expect(fault(['1', lost])).toMatch(/another key/);
  expect(fault(['1', lost], ['2', release('3')])).toBeUndefined();
});

test.each<[id: string, version: string, fault: RegExp | undefined, env?: BuildEnv]>([
  ['zs2_sizes', '2', undefined],
  ['zs2_sizes', '3', /looks for version 2 of zs2_sizes/],
  ['zs2_sizes', '02', /looks for version 2 of zs2_sizes/],
  ['zs2_shapes', '2', /always plays its own copy/],
  ['zs2_colors', '2', /does not have zs2_colors in its list/],
  ['nowhere', '2', /no game/],
  ['zs2_sizes', '2', /lacks releases\/4\.json/, { VITE_PUBLISHER_KEY, VITE_APP_VERSION: '4' }],
  ['zs2_sizes', '2', /another key/, { VITE_PUBLISHER_KEY, VITE_APP_VERSION: '3' }],
  ['zs2_sizes', '2', /restore \.env/, {}],
])('publishing %s with the number %s', (id, version, fault, env = { VITE_PUBLISHER_KEY }) => {
  const games = { zs2_sizes: 2, zs2_shapes: 1 };
  const releases = { 1: release('2', { games }), 3: release('4', { games, key: publicKeyOf(makeKey()) }) };
  const found = faultOfGame(id, version, key, env, new Map(Object.entries(releases)));
  if (fault) expect(found).toMatch(fault);
  else expect(found).toBeUndefined();
});

test('a game can only use what the released app lends', () => {
  const app = release('2', { lends: { engine: ['Game', 'Scene'] } });
  expect(lackingIn(app, { engine: ['Game'] })).toBe('');
  expect(lackingIn(app, { engine: ['Game', 'Film'], physics: [] })).toBe('Film of engine, physics');
});

test('a pair of keys is made only once, outside the repository, and adds a line to .env', () => {
  const [repository, env] = [join(folder, 'repository'), join(folder, 'repository/.env')];
  mkdirSync(repository);
  writeFileSync(env, 'VITE_APP_VERSION=3');
  const command = ['--import', import.meta.resolve('tsx'), resolve('tools/makeKey.ts')];
  const statuses = ['inside.pem', '../first.pem', '../second.pem'].map(
    (file) => spawnSync(process.execPath, [...command, file], { cwd: repository }).status,
  );
  expect(statuses).toEqual([1, 0, 1]);
  const trusted = publicKeyOf(readFileSync(join(folder, 'first.pem')));
  expect(readFileSync(env, 'utf8')).toBe(`VITE_APP_VERSION=3\nVITE_PUBLISHER_KEY=${trusted}\n`);
  // The file .env was lost, but the private key was not.
  rmSync(env);
  expect(spawnSync(process.execPath, [...command, '../first.pem'], { cwd: repository }).status).toBe(0);
  expect(readFileSync(env, 'utf8')).toBe(`VITE_PUBLISHER_KEY=${trusted}\n`);
});

test('only a private key that was made for this purpose can sign', () => {
  const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const others = [createPublicKey(key).export({ type: 'spki', format: 'pem' }), privateKey.export({ type: 'pkcs8', format: 'pem' }), ''];
  expect([key, ...others].map(isPrivateKey)).toEqual([true, false, false, false]);
});

test('mistakes in the files of settings are reported with their place', () => {
  const [good, bad] = ['good.json', 'bad.json'].map((name) => join(folder, name)) as [string, string];
  const units = ['{ "Name": "zs2_sizes" }', '{ "Name": "pairs", "Type": "catalog", "children": [{ "Name": "gone" }] }'];
  for (const [file, comma] of Object.entries({ [good]: ',', [bad]: '' }))
    writeFileSync(file, `{ "app_gp_MapConfig": { "Units": [\n${units.join(`${comma}\n`)}\n] } }`);
  expect(faultOfSettings([good])).toBeUndefined();
  expect(faultOfSettings([good, bad])).toMatch(/bad\.json: line 3 is not correct/);
  expect(unknownGames([good])).toEqual([expect.stringContaining('lists "gone"')]);
});

test('games are signed for the version in .env, and do not replace a game for another version', () => {
  writeFileSync(join(folder, '.env'), 'VITE_APP_VERSION=7\n');
  expect(buildEnv(folder).VITE_APP_VERSION).toBe('7');
  const isTaken = (appVersion: string) => isPublishedForOthers('farm', '2', key, folder, appVersion);
  expect(isTaken('7')).toBe(false);
  mkdirSync(join(folder, 'farm/2'), { recursive: true });
  writeFileSync(join(folder, 'farm/2/farm-entry.js'), signed('the game\nof 7', 'farm/2/farm-entry.js', key, '7'));
  expect([isTaken('7'), isTaken('8')]).toEqual([false, true]);
});
