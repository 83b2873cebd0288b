/*
 * Opens the whole app in a browser, or on a fake phone, and checks what `boot` has done by the
 * time the map is there: the page's preparation, the report of the start, and the wait for the
 * splash animation. The last test switches a remote setting while the app runs.
 */
import { expect, test } from 'vitest';
import { installFakePhone } from '#test/fakePhone';
import { openApp } from '#test/openApp';
import { askedOfPhone, onPhone, stored } from '#test/parents';

test('the map has replaced the splash picture, a right click opens no menu, and sounds have half the usual sample rate', async () => {
  const { page } = await openApp();
  // `dispatchEvent` returns false if a listener has prevented the default action. The event must
  // bubble, because `preparePage` listens on the document.
  const start = await page.evaluate(() => ({
    splash: !!document.getElementById('splash'),
    canvas: getComputedStyle(window.game.renderer.canvas).visibility,
    menu: window.game.renderer.canvas.dispatchEvent(new MouseEvent('contextmenu', { bubbles: true, cancelable: true })),
    rate: new AudioContext().sampleRate,
  }));
  expect(start).toEqual({ splash: false, canvas: 'visible', menu: false, rate: 22_050 });
});

test.each<[family: string, prefs: Record<string, string>, counted: string[]]>([
  ['was never asked', {}, []],
  ['is asked now, and agrees', {}, []],
  ['has refused', { 'consent.complete': 'true', 'consent.allowed': 'false' }, []],
  ['has agreed', { 'consent.complete': 'true', 'consent.allowed': 'true' }, ['logEvent "app_sc_openLogo" {"value":null}']],
])('a start is reported only if the family had agreed before, here for a family that %s', async (family, prefs, counted) => {
  // Only the case whose name contains "now" runs on iOS. Its consent is stored as 'true' during
  // this start, yet no event is expected.
  const platformId = family.includes('now') ? 'ios' : 'android';
  const app = await openApp({ ...onPhone({ platformId }), prefs });
  expect((await askedOfPhone(app)).filter((call) => call.startsWith('logEvent'))).toEqual(counted);
  expect(await stored(app, 'consent.allowed')).toEqual([platformId === 'ios' ? 'true' : (prefs['consent.allowed'] ?? null)]);
});

test.each([
  ['at once on a phone without a splash animation', false],
  ['after eight seconds on a phone whose splash animation never ends and whose clock is set back', true],
])('the map appears %s', async (_, hasSplash) => {
  const { page } = await openApp({
    async prepare(context) {
      await context.addInitScript(installFakePhone, { platformId: 'android' as const });
      // Must come after `installFakePhone`, which provides `phone`. The callback given to `onEnd`
      // is never called, and from then on `Date.now` returns 0, so a time limit measured with it
      // would never pass.
      if (hasSplash) await context.addInitScript(() => Object.assign(phone!, { splash: { hide() {}, onEnd: () => (Date.now = () => 0) } }));
    },
  });
  expect(await page.evaluate(() => testClock.now > 8000)).toBe(hasSplash);
});

test('the debug console appears only if it is enabled in the settings', async () => {
  const { page } = await openApp();
  const lines = page.locator('#debug-console');
  expect(await lines.count()).toBe(0);
  // Activating the changed defaults is enough to show the console, without a reload.
  await page.evaluate(() => {
    const { remotes } = window.game;
    remotes.setDefaults({ app_debugger: true });
    return remotes.activate();
  });
  await lines.waitFor();
  await page.evaluate(() => console.log('two drops', 2));
  expect(await lines.textContent()).toContain('two drops 2\n');
});
