import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { isPublishedForOthers, signed } from './publish.ts';
import { makeKey, publicKeyOf } from './signing.ts';
import { buildEnv, faultOfBuild, faultOfGame, faultOfUpdate, isListed } from './versions.ts';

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
});

test("a published game needs a higher number than the copy in the app, and must be in the app's list", () => {
  const faults = ['2', '1', '2.5', 'new'].map((version) => faultOfGame('zs2_sizes', version, key, {}));
  expect(faults).toEqual([undefined, ...Array(3).fill(expect.stringMatching(/from 2 on/))]);
  expect(faultOfGame('nowhere', '2', key, {})).toMatch(/no game/);
  const settings = { app_gp_MapConfig: { Units: [{ Name: 'zs2_sizes', Version: 2 }] } };
  expect(['2', '3'].map((version) => isListed('zs2_sizes', version, settings))).toEqual([true, false]);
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
