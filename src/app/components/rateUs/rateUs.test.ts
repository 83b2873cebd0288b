/*
 * Checks when parents are asked, and which addresses are opened. The first test feeds stored
 * counters to the service and watches the callbacks of two requests, with the loading of the
 * dialogs switched off. The second calls the functions for the store, support and sharing
 * directly, first without and then with addresses.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import type { FakePhone } from '#test/fakePhone';
import { activate, setUpServices } from '#test/services';
import { defaultSettings } from '../../services/defaultSettings.ts';
import { deployment } from '../../services/deployment.ts';
import { LazyScreen } from '../dialog/lazyScreen.ts';
import { shareApp, writeToSupport } from './messages.ts';
import { RateUs } from './rateUs.ts';
import { openStore } from './store.ts';

const ANDROID: FakePhone = { platformId: 'android' };
/**
 * The last question came after 3 started and 2 finished games. The cases below show that the next
 * is due at 8 started or 7 finished games, so the settings activated here wait for five finished
 * games, not for the three of config.ts.
 */
const ASKED_BEFORE = { 'rateus.first': true, 'rateus.show': 1, 'rateus.startCounter': 3, 'rateus.finishCounter': 2 };
/**
 * Takes unknown values so that a case can store a counter that is not a number.
 */
const games = (started: unknown, finished: unknown) => ({ 'minigame.start': started, 'minigame.finish': finished });
const unset = { ...deployment };
// The second test writes to the shared `deployment` object, so its values are put back after each
// test.
afterEach(() => void Object.assign(deployment, unset));

test.each<[string, FakePhone | undefined, Record<string, unknown>, boolean]>([
  ['before a game is finished', ANDROID, games(9, 0), false],
  ['after the first game', ANDROID, games(1, 1), true],
  ['in a browser, where no store opens', undefined, games(1, 1), false],
  ['without a connection', { ...ANDROID, offline: true }, games(1, 1), false],
  ['four games after the last question', ANDROID, { ...ASKED_BEFORE, ...games(7, 6) }, false],
  ['five started games after the last question', ANDROID, { ...ASKED_BEFORE, ...games(8, 2) }, true],
  ['five finished games after the last question', ANDROID, { ...ASKED_BEFORE, ...games(7, 7) }, true],
  ['after five questions', ANDROID, { ...ASKED_BEFORE, ...games(99, 99), 'rateus.show': 5 }, false],
  ['after a review', ANDROID, { ...games(9, 9), 'rateus.complete': true }, false],
  ['with a counter that cannot be read', ANDROID, games(1, 'many'), false],
])('whether parents are asked %s', async (_when, phone, prefs, isAsked) => {
  setUpServices(phone, prefs);
  // The dialogs never open, so a request for which parents are asked stays pending.
  vi.spyOn(LazyScreen.prototype, 'use').mockImplementation(() => {});
  new RateUs();
  await activate(defaultSettings);
  const shows = Game.prefs.getNumber('rateus.show');
  const [first, second] = [vi.fn(), vi.fn()];
  Game.broadcast.publish('rateus.show', { type: 'menu', callback: first });
  Game.broadcast.publish('rateus.show', { type: 'menu', callback: second });
  // If parents are asked, the first callback waits. Asking stores the current counters, so the
  // second request is not due, replaces the first and is answered at once. If they are not asked,
  // both are answered at once.
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([isAsked ? 0 : 1, 1]);
  expect(Game.prefs.getNumber('rateus.show') - shows).toBe(isAsked ? 1 : 0);
});

test('the store, support and sharing use the addresses of the deployment, and do nothing without them', async () => {
  setUpServices({ platformId: 'ios' });
  const open = vi.fn();
  vi.stubGlobal('window', { open });
  await writeToSupport();
  shareApp();
  expect([open.mock.calls, phoneCalls]).toEqual([[], []]);

  Object.assign(deployment, { appStoreHost: 'store.test', appStoreId: '42', packageId: 'a.b', supportEmail: 'help@games.test' });
  openStore();
  await writeToSupport();
  shareApp();
  // Parsing the address decodes it. The "&" and "%" in the app's name would break the subject if
  // they were not encoded.
  const [store, mail] = open.mock.calls.map(([address]) => new URL(address));
  expect(store!.href).toBe('itms-apps://store.test/app/id42?action=write-review');
  expect([mail!.pathname, ...mail!.searchParams.values()]).toEqual([
    'help@games.test',
    'Support for: Tom & Co 100% 1.0.0',
    expect.stringContaining('- BUNDLE: a.b\r\n- VERSION NUMBER: 2.1\r\n- VERSION CODE: 21\r\n'),
  ]);
  expect(phoneCalls).toEqual(['share {"title":"Crumbix!","text":"Join the game!","url":"https://store.test/app/id42"}']);
});
