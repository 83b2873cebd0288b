import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { type App, type AppOptions, enterGame, HOST, leaveGame, openApp, placeOf as placeOnMap, untilShown } from '#test/openApp';
import { onPhone } from '#test/parents';
import { play } from '#test/robot';
import { hashOfApp } from '../../../tools/gameCode.ts';
import { publish, signed } from '../../../tools/publish.ts';
import { makeKey } from '../../../tools/signing.ts';

const GAMES = ['zs2_sorting', 'zs2_sizes', 'zs3_funKitchen'];
const host = mkdtempSync(join(tmpdir(), 'zs2-host-'));
const key = inject('publisher');
const placeOf = (id: string, version = 2) => `${id}/${version}/${id}-entry.js`;
const listOf = (...units: [string, number][]) => ({
  app_base_url: HOST,
  app_gp_MapConfig: { Units: units.map(([Name, Version]) => ({ Name, Version })) },
});
const onMap = ({ page }: App) => page.evaluate(() => [...window.game.gamesRegistry.getAvailableList().keys()]);

beforeAll(async () => {
  const code = await hashOfApp();
  for (const id of GAMES) await publish(id, '2', key, host, '1', code);
}, 300_000);
afterAll(() => rmSync(host, { recursive: true }));

/** Browsers do not download newer versions of the app's games. */
const phone = onPhone({ platformId: 'android' });

/**
 * Opens the app's built-in copy of this game, and returns to the map. When the game is opened again, the app uses the copy that it has downloaded in
 * the meantime.
 */
async function openAndPlay(id: string, options: AppOptions): Promise<App> {
  const prepare: AppOptions['prepare'] = (context) => Promise.all([phone, options].map((it) => it.prepare?.(context)));
  const app = await openApp({ host, ...options, prepare });
  await app.run(5000);
  await enterGame(app, id);
  expect(await comeFromHost(app, [id])).toEqual([false]);
  await leaveGame(app);
  return app;
}

const comeFromHost = ({ page }: App, ids: string[]) =>
  page.evaluate((ids) => ids.map((id) => !!(window.game.gamesRegistry.getMeta(id) as { baseUrl: string }).baseUrl), ids);

test.for(GAMES)('%s is downloaded and won, with its own files from the host and the characters from the app', async (id) => {
  const app = await openAndPlay(id, { remotes: listOf([id, 2]) });
  await app.page.evaluate(() => performance.clearResourceTimings());
  await enterGame(app, id);
  await play(app);
  const asked = await app.page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  const own = id.replace(/^zs\d_/, '');
  const isOwn = (url: string) => url.includes(`/${own}/`);
  expect(asked.filter((url) => url.startsWith(HOST) !== isOwn(url))).toEqual([]);
  expect(asked.some(isOwn)).toBe(true);
});

test('games of the built-in list are looked for with the number of the next release, whatever version above 1 the list has', async () => {
  const app = await openAndPlay('zs2_sizes', {
    path: '?games=all',
    // Without this pack, the app requests the settings from the server.
    missing: /start\.pack/,
    prepare: (context) => context.route('**/remotes_all_games*', (route) => route.fulfill({ json: listOf(['zs2_sizes', 7]) })),
  });
  app.complaints.length = 0;
  expect(await comeFromHost(app, ['zs2_sizes'])).toEqual([true]);
});

test('if a file of a downloaded game is missing, the copy in the app is played instead', async () => {
  const games = ['zs2_sorting', 'zs2_sizes'];
  const isMissing = /games\.test.*(zs2_sizes.*\/games\/|zs2_sorting.*icons)/;
  const app = await openAndPlay('zs2_sizes', {
    remotes: listOf(['zs2_sizes', 2], ['zs2_sorting', 2]),
    prepare: (context) => context.route(isMissing, (route) => route.fulfill({ status: 404 })),
  });
  expect(await comeFromHost(app, games)).toEqual([false, true]);
  await app.hands.tap(await placeOnMap(app, 'gamezs2_sizesButtonAnimation'));
  await app.run(5000);
  await untilShown(app, 'lobby');
  expect(await comeFromHost(app, games)).toEqual([false, false]);
  await enterGame(app, 'zs2_sizes');
  expect(app.complaints.splice(0).join()).toMatch(/"icon_zs2_sorting" could not be loaded.*ZS2Sizes could not be started/s);
});

test('code that the publisher has not signed for this game, version and app does not run, and the other games remain', async () => {
  const good = readFileSync(join(host, placeOf('zs2_sizes')), 'utf8');
  const code = `globalThis.hasRun = true;${good.slice(good.indexOf('\n'))}`;
  const stranger = makeKey();
  const cases: [id: string, file: (place: string) => string, reason: string][] = [
    ['changed', (place) => signed(code, place, key).replace('hasRun = true', 'hasRun = "tr"'), 'not signed as'],
    ['otherGame', () => signed(code, placeOf('zs2_sizes'), key), 'not signed as'],
    ['otherVersion', () => signed(code, placeOf('otherVersion', 1), key), 'not signed as'],
    ['otherApp', (place) => signed(code, place, key, '7'), 'not signed as'],
    ['otherKey', (place) => signed(code, place, stranger), 'not signed as'],
    ['unsigned', () => code, 'no signature'],
    ['short', (place) => signed(code.slice(0, 25).padEnd(1999 - 92), place, key), 'No response'],
    ['tooNew', (place) => signed(code.slice(25).replace('"Game"', '"Future"'), place, key), 'does not have Future'],
  ];
  for (const [id, file] of cases) {
    mkdirSync(dirname(join(host, placeOf(id))), { recursive: true });
    writeFileSync(join(host, placeOf(id)), file(placeOf(id)));
  }
  const refused = cases.map(([id]): [string, number] => [id, 2]);
  const app = await openApp({ host, remotes: listOf(['zs2_aquarium', 1], ...refused, ['zs2_sizes', 2]) });
  expect(await onMap(app)).toEqual(['zs2_aquarium', 'zs2_sizes']);
  expect(await app.page.evaluate(() => 'hasRun' in globalThis)).toBe(false);
  const lines = cases.map(([id, , reason]) => expect.stringMatching(`^${id}: error:.*${reason}`));
  expect(app.complaints).toHaveLength(lines.length);
  expect(app.complaints.splice(0)).toEqual(expect.arrayContaining(lines));
});

test('if the host never answers, all games that are part of the app can still be played', async () => {
  const app = await openApp({ ...phone, hanging: /games\.test/, remotes: listOf(['shop', 2], ['zs2_aquarium', 1], ['pizza', 2]) });
  expect(await app.page.evaluate(() => testClock.now)).toBeLessThan(3000);
  expect(await onMap(app)).toEqual(['shop', 'zs2_aquarium', 'pizza']);
  await app.run(30_000);
  expect(app.complaints.splice(0)).toEqual([expect.stringMatching(/^shop: .*No answer/), expect.stringMatching(/^pizza: .*No answer/)]);
});
