/*
 * Runs `Migration` on real files in the browser's file storage, from reading them to the stored
 * preferences and the clean-up. `put` writes old files below `ROOT`, and a stubbed `phone` directs
 * the app's storage folders there. Console output is collected in `lines`, so that the tests can
 * also check that no secret is logged. The last test needs no files and passes old preferences
 * directly to the mappers.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FS } from '#engine/fs';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { browserFiles } from '#engine/platform/browserFiles';
import { Prefs } from '#engine/prefs/prefs';
import { Migration } from './migration.ts';
import type { OldPrefs } from './oldFiles.ts';

/**
 * All test files lie below this folder, so that `afterEach` can remove them together. "inner/"
 * stands for the app's own storage and "outer/" for the external one.
 */
const ROOT = `${browserFiles.directories.data}files/old/`;
const XML_FILE = 'inner/shared_prefs/old.app.v2.playerprefs.xml';
const PLIST_FILE = 'inner/Library/Preferences/old.app.plist';
const LOCAL_FILE = 'outer/files/vnlocalprefs.bytes';
const XML = `<?xml version='1.0' encoding='utf-8' standalone='yes' ?>
<map><int name="Total%2FGamesStarted" value="12" /><float name="volume" value="0.5" /><string name="ZS2%2FAppRated">True</string><string name="authToken">s3cr3t</string></map>`;
/** A binary property list with five entries. */
const PLIST = Uint8Array.from(
  atob(
    'YnBsaXN0MDDVAQIDBAUGBwgJCl8QElRvdGFsL0dhbWVzU3RhcnRlZFxaUzIvQXBwUmF0ZWRcWlMyL0dhbWVMYW5nXG11c2ljRW5hYmxlZFZvZmZzZXQQDFRUcnVlUmRlEAET//////////0IEyg1Qk9WWF1gYgAAAAAAAAEBAAAAAAAAAAsAAAAAAAAAAAAAAAAAAABr',
  ),
  (letter) => letter.charCodeAt(0),
);
/**
 * Builds the content of a local preferences file: JSON with parallel lists of keys and values, in
 * Base64. The parameter names become the JSON keys, so they must not be renamed.
 */
const local = (_rawKey: string[], _rawVal: unknown[]) => btoa(JSON.stringify({ _rawKey, _rawVal }));

/**
 * The package name is part of the file names above, so it must fit `XML_FILE` and `PLIST_FILE`.
 */
const migration = Object.assign(new Migration(), { packageName: 'old.app' });
const audio = { toggleMusic: vi.fn(), toggleSound: vi.fn() };
let lines: string[];

async function put(files: Record<string, string | Uint8Array<ArrayBuffer>>): Promise<void> {
  for (const [path, content] of Object.entries(files))
    await browserFiles.write(ROOT + path, typeof content === 'string' ? new TextEncoder().encode(content) : content);
}

beforeEach(() => {
  lines = [];
  localStorage.clear();
  // Only the two storage folders are redirected. The others stay as the browser has them.
  const directories = {
    ...browserFiles.directories,
    applicationStorageDirectory: `${ROOT}inner/`,
    externalApplicationStorageDirectory: `${ROOT}outer/`,
  };
  vi.stubGlobal('phone', { files: { ...browserFiles, directories } });
  // The services are created anew for each test, after the storage is cleared. With `isAndroid`,
  // the local file is expected in "outer/files/", also in the test of the property list.
  Object.assign(Game, { fs: new FS(), prefs: new Prefs(), device: { isAndroid: true }, audio });
  vi.spyOn(Localization, 'setLanguage').mockReturnValue();
  for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockImplementation((...line) => void lines.push(line.join()));
});
afterEach(async () => {
  // The table test writes no files, so a failed removal must not fail it.
  await browserFiles.remove(ROOT).catch(() => {});
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('the XML file is read and merged with the local preferences, and neither values are logged nor secrets kept', async () => {
  await put({ [XML_FILE]: XML, [LOCAL_FILE]: local(['volume'], [1]) });
  const prefs = (await migration.parseAndroidPrefs())!;
  // The volume is 1 and not 0.5, because local values replace those of the XML file. The keys are
  // still encoded, since only the mapper decodes "%2F".
  expect(prefs).toEqual({ 'Total%2FGamesStarted': 12, volume: 1, 'ZS2%2FAppRated': 'True', authToken: 's3cr3t' });
  await migration.moveCrumbixPrefs(prefs);
  // "authToken" has no rule and matches `PRIVATE`, so it must be missing from "legacy" too.
  expect(lines.join() + localStorage.legacy).not.toContain('s3cr3t');
});

// The local file has two keys and one value. It is dropped as a whole, so `offset` stays -3
// instead of becoming 1.
test('the binary property list is read, and local preferences of different lengths are ignored', async () => {
  await put({ [PLIST_FILE]: PLIST, [LOCAL_FILE]: local(['offset', 'b'], [1]) });
  expect(await migration.parseiOSPrefs()).toEqual({
    'Total/GamesStarted': 12,
    'ZS2/GameLang': 'de',
    offset: -3,
    'ZS2/AppRated': 'True',
    musicEnabled: 1,
  });
  expect(lines).toContain('[Pars LocalPrefs] RawKeys length != RawVal length');
});

// The XML ends within its closing tag, and the local file is valid Base64 with broken JSON, so
// both parsers throw. The property list is never read here, so nothing marks it as unreadable and
// it is removed.
test('the clean-up keeps files that could not be read', async () => {
  await put({
    [XML_FILE]: XML.slice(0, -3),
    [PLIST_FILE]: PLIST,
    [LOCAL_FILE]: btoa('{"s3cr3t'),
    'inner/files/il2cpp/a': '',
    'inner/files/own': '',
  });
  // The local file needs its own call, because `parseAndroidPrefs` does not go on to it when the
  // XML fails.
  expect([await migration.parseAndroidPrefs(), await migration.parseLocalPrefs()]).toEqual([undefined, undefined]);
  await migration.clearFiles();
  const paths = [XML_FILE, LOCAL_FILE, 'inner/files/own', PLIST_FILE, 'inner/files/il2cpp/'];
  expect(await Promise.all(paths.map((path) => browserFiles.has(ROOT + path)))).toEqual([true, true, true, false, false]);
  // The migration counts as complete although two files were kept.
  expect(localStorage['migration.complete']).toBe('true');
  expect(lines.join()).not.toContain('s3cr3t');
});

// `stored` is the whole content of `localStorage`, so a preference too many fails as well. In the
// first row, "ZS2/AppRated" is 1 instead of "True" and "many" is no number, so neither stores
// anything. In the second, a music volume of 0 also turns the sound off, and a sound volume of 1
// does not turn it on again. The 4 in "rnq/rw/ShowsCount" would store false for "rateus.first",
// but the rating before it has already stored true.
test.each<[mapper: 'parsePrefs' | 'moveCrumbixPrefs' | 'moveZS3Prefs', old: OldPrefs, stored: Record<string, string>]>([
  [
    'parsePrefs',
    {
      'Total%2FGamesStarted': 12,
      'ZS2/GameLang': 'pt',
      'ZS2/HelpHand': 0,
      'ZS2/AppRated': 1,
      AKVARIUM_SC_LoadCount: 7,
      'Total/Analytics/GameLaunchCounter': 'many',
    },
    {
      'minigame.start': '12',
      'rateus.startCounter': '12',
      lang: 'pt-BR',
      'helperHand.enabled': 'false',
      'minigame.ZS2Aquarium.start': '7',
      legacy: '{"AKVARIUM_SC_LoadCount":7}',
    },
  ],
  [
    'moveCrumbixPrefs',
    {
      'SoundState%20MusicVolume': 0,
      'SoundState SoundVolume': 1,
      'rnq/rw/IsRated': '1',
      'rnq/rw/ShowsCount': 4,
      'ZS2/GameLang': 'xx',
      'zestrelOne/ApplicationLaunches': 2,
    },
    {
      'helperHand.enabled': 'true',
      'sound.enabled': 'false',
      'music.enabled': 'false',
      'rateus.complete': 'true',
      'rateus.first': 'true',
      'consent.complete': 'true',
      'consent.allowed': 'true',
      legacy: '{}',
    },
  ],
  [
    'moveZS3Prefs',
    { CurrentGameLaunchCount: '9x', 'Total/musicEnabled': 'loud', NumberAll_gp_gameStart_Pizza: '3', other_Cafe: 1 },
    {
      'game.start': '9',
      'music.enabled': 'false',
      'minigame.ZS3Fractions.start': '3',
      legacy: '{"NumberAll_gp_gameStart_Pizza":"3","other_Cafe":1}',
    },
  ],
])('%s converts the keys that have a meaning in this app', async (mapper, old, stored) => {
  await migration[mapper](old);
  expect({ ...localStorage }).toEqual(stored);
});
