/*
 * Checks that the remote settings return their defaults unconverted and announce their activation,
 * and that the mock analytics log an event as text. Both tests communicate through
 * `Game.broadcast`, which each replaces first so that no earlier listeners remain.
 */
import { expect, test, vi } from 'vitest';
import { MockAnalytics } from '../analytics/mockAnalytics.ts';
import { Game } from '../game/index.ts';
import { Broadcast } from '../utils/broadcast.ts';
import { StaticRemotes } from './staticRemotes.ts';

test('the default settings can be read after activation, with their original types', async () => {
  const remotes = new StaticRemotes();
  Game.broadcast = new Broadcast();
  expect(await remotes.getString('app_gp_endAction')).toBeUndefined();
  remotes.setDefaults({ app_core_version: 1, app_gp_endAction: 'next', app_debugger: false });
  // A later call replaces only the keys it names, so the other two defaults stay.
  remotes.setDefaults({ app_debugger: true });
  // Subscribes before the activation, which publishes the event only once; a later listener would
  // leave `read` pending forever.
  const read = new Promise((done) => Game.broadcast.subscribe('remotes.activate', () => done(remotes.getString('app_gp_endAction'))));
  await remotes.fetchAndActivate();
  expect([await read, await remotes.getString('app_core_version'), await remotes.getBoolean('app_debugger')]).toEqual(['next', 1, true]);
});

test('an analytics event is logged as one line', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  Game.broadcast = new Broadcast();
  // The object is not kept, because constructing it is enough for the event to be logged.
  new MockAnalytics();
  Game.broadcast.publish('analytics.logEvent', { name: 'app_sc_closeLogo', params: { value: null, none: undefined, n: 1 } });
  // `JSON.stringify` keeps null but leaves out properties that are undefined.
  expect(log.mock.calls).toEqual([['app_sc_closeLogo: {"value":null,"n":1}']]);
  log.mockRestore();
});
