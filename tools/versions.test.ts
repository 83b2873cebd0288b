import { spawnSync } from 'node:child_process';
import { createPublicKey, generateKeyPairSync } from 'node:crypto';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { faultOfSettings, gamesIn, unknownGames, versionOf } from './settings.ts';
import { isPrivateKey, makeKey, publicKeyOf } from './signing.ts';
import { faultOfPublisher } from './versions.ts';

const key = makeKey();
const trusted = publicKeyOf(key);
const host = 'https://games.example.org/';
const folder = mkdtempSync(join(tmpdir(), 'zs2-versions-'));
afterAll(() => rmSync(folder, { recursive: true }));

test.each<[what: string, key: string | undefined, host: string, next: string | number, fault: RegExp | undefined]>([
  ['has no key', undefined, host, 2, /VITE_PUBLISHER_KEY/],
  ['has no server', trusted, '', 2, /"app_base_url"/],
  ['has a server by plain http', trusted, 'http://games.example.org/', 2, /"https:/],
  ['has a server without its last "/"', trusted, 'https://games.example.org', 2, /ends with "\/"/],
  ['looks for no update', trusted, host, 1, /"app_core_version"/],
  ['looks for a version that is not whole', trusted, host, '2.1', /"app_core_version"/],
  ['looks for version 2', trusted, host, 2, undefined],
  ['looks for version 10, written as text', trusted, host, '10', undefined],
])('checking an app that %s', (_what, key, app_base_url, app_core_version, fault) => {
  expect(faultOfPublisher(key, { app_base_url, app_core_version }) ?? '').toMatch(fault ?? /^$/);
});

test('the number in the settings is one higher than the version of the app, and that of all games that can be replaced', () => {
  expect([{}, { app_core_version: 1 }, { app_core_version: 2 }, { app_core_version: '10' }].map(versionOf)).toEqual(['1', '1', '1', '9']);
  const children = [{ Name: 'c', Version: 7 }];
  const Units = [{ Name: 'a', Version: 1 }, { Name: 'b', Version: 2 }, { Type: 'catalog', children }, { Name: 'd' }];
  expect(gamesIn({ app_core_version: 5, app_gp_MapConfig: { Units } })).toEqual({ a: 1, b: 5, c: 5, d: 1 });
});

test('a pair of keys is made only once, outside the repository, and adds a line to .env', () => {
  const [repository, env] = [join(folder, 'repository'), join(folder, 'repository/.env')];
  mkdirSync(repository);
  writeFileSync(env, '\ufeffVITE_SUPPORT_EMAIL=a@b.org', 'utf16le');
  const command = ['--import', import.meta.resolve('tsx'), resolve('tools/makeKey.ts')];
  const statuses = ['inside.pem', '../first.pem', '../second.pem'].map(
    (file) => spawnSync(process.execPath, [...command, file], { cwd: repository }).status,
  );
  expect(statuses).toEqual([1, 0, 1]);
  const trusted = publicKeyOf(readFileSync(join(folder, 'first.pem')));
  expect(readFileSync(env, 'utf8')).toBe(`VITE_SUPPORT_EMAIL=a@b.org\nVITE_PUBLISHER_KEY=${trusted}\n`);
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
