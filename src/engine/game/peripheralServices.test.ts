import { readFile } from 'node:fs/promises';
import { expect, test, vi } from 'vitest';
import { MockAnalytics } from '../analytics/mockAnalytics';
import { StaticRemotes } from '../remotes/staticRemotes';
import { Broadcast } from '../utils/broadcast';
import { Game } from '.';
import { peripheralServices } from './peripheralServices';

test('whatever a service is asked, it answers at once', () => {
  const { broadcast } = Object.assign(Game, { broadcast: new Broadcast() });
  for (const Service of Object.values(peripheralServices)) new Service();
  const answers: unknown[] = [];
  const answer = (...values: unknown[]) => void answers.push(values);
  broadcast.subscribe('consent.complete', () => answers.push('consent.complete'));
  broadcast.publish('consent.show', answer);
  broadcast.publish('agesurvey.show', answer);
  broadcast.publish('allowTracking.show', answer);
  broadcast.publish('rateus.show', { type: 'menu', callback: answer });
  broadcast.publish('ads.interstitial.show', 'ZS2Pizza', 'gameFinish', answer);
  expect(answers).toEqual(['consent.complete', [], [false], [false], [], ['disabled', null]]);
});

test('the shipped settings are read once they are activated, just as the file holds them', async () => {
  const remotes = new StaticRemotes();
  Game.broadcast = new Broadcast();
  expect(await remotes.getString('app_gp_endAction')).toBeUndefined();
  remotes.setDefaults(JSON.parse(await readFile('assets/config/remotes_default.json', 'utf8')));
  remotes.setDefaults({ app_debugger: true });
  const read = new Promise((done) => Game.broadcast.subscribe('remotes.activate', () => done(remotes.getString('app_gp_endAction'))));
  await remotes.fetchAndActivate();
  expect([await read, await remotes.getString('app_core_version'), await remotes.getBoolean('app_debugger')]).toEqual(['next', 1, true]);
});

test('an analytics event is one line', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  Game.broadcast = new Broadcast();
  new MockAnalytics();
  Game.broadcast.publish('analytics.logEvent', { name: 'app_sc_closeLogo', params: { value: null, none: undefined, n: 1 } });
  expect(log.mock.calls).toEqual([['app_sc_closeLogo: {"value":null,"n":1}']]);
  log.mockRestore();
});
