/*
 * Checks which native calls the consent and measurement services make, and in which order, for
 * different answers and stored preferences. `setUpServices` prepares each case, `ask` runs the
 * dialogue between the services over `Game.broadcast`, and the tests then compare `phoneCalls` and
 * the stored answer. The attribution service is tested apart, because it starts only when `Init`
 * is called.
 */
import { expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { settled, setUpServices } from '#test/services';
import { Consent } from './consent.ts';
import { deployment } from './deployment.ts';
import { Appsflyer, Facebook } from './measurement.ts';

/**
 * The order follows the events: `settleConsent` publishes "consent.allow" before `show` publishes
 * "consent.complete".
 */
const MEASURING = ['advertiserTracking true', 'appEvents true', 'adNetwork'];

async function ask(): Promise<void> {
  new Consent();
  new Facebook();
  const done = vi.fn();
  Game.broadcast.publish('consent.show', done);
  await settled();
  // One call without arguments: the caller must be able to go on exactly once, whatever the answer
  // was.
  expect(done.mock.calls).toEqual([[]]);
}

// In the last two rows nothing is stored, so the next launch can ask again.
test.each<[tracking: [string, string?], complete: boolean, allowed: boolean, calls: string[]]>([
  [['authorized'], true, true, ['status', ...MEASURING]],
  [['notDetermined', 'authorized'], true, true, ['status', 'prompt', ...MEASURING]],
  [['notDetermined', 'denied'], true, false, ['status', 'prompt']],
  [['restricted'], true, false, ['status']],
  [['notDetermined', 'notDetermined'], false, false, ['status', 'prompt']],
  [['broken'], false, false, ['status']],
])('consent on iOS with the tracking status %j', async (tracking, complete, allowed, calls) => {
  setUpServices({ platformId: 'ios', tracking });
  await ask();
  expect([Game.prefs.getBoolean('consent.complete'), Game.prefs.getBoolean('consent.allowed'), phoneCalls]).toEqual([
    complete,
    allowed,
    calls,
  ]);
});

// The last row has two calls because `Facebook` measures in its constructor, where consent is
// already stored, and again on "consent.complete".
test.each([
  [{}, []],
  [{ 'consent.complete': true }, []],
  [{ 'consent.complete': true, 'consent.allowed': true }, ['appEvents true', 'appEvents true']],
])('on Android, use is measured only with consent: %j', async (prefs, calls) => {
  setUpServices({ platformId: 'android' }, prefs);
  Game.broadcast.subscribe('privacy.show', (done) => done?.());
  await ask();
  expect(phoneCalls).toEqual(calls);
});

test('attribution starts only with a key and consent, and can be anonymised', () => {
  setUpServices({ platformId: 'ios' }, { 'appsFlyer.allowed': false });
  const start = (attributionDevKey: string, allowed: boolean) => {
    Object.assign(deployment, { attributionDevKey, attributionAppId: '7' });
    Game.prefs.setBoolean('consent.allowed', allowed);
    new Appsflyer().Init();
    Game.broadcast.publish('appsFlyer.allowed');
    return phoneCalls.splice(0);
  };
  // Both calls return from `Init` before it subscribes, so the published event reaches no listener
  // and later adds no second "anonymize false".
  expect([start('', true), start('key', false)]).toEqual([[], []]);
  expect(start('key', true)).toEqual([
    'attribution {"devKey":"key","isDebug":true,"onInstallConversionDataListener":true,"appId":"7","waitForATTUserAuthorization":10}',
    'anonymize true',
    'anonymize false',
  ]);
});
