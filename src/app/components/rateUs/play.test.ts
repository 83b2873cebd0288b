/*
 * Plays through the dialogs in a running game, from the exit button to the lobby or the restart.
 * Each test opens the game on a simulated phone, taps buttons by their node names and answers the
 * parental gate. It then compares the reported analytics events, the calls to the phone and the
 * stored values with what this path should leave behind.
 */
import type { Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import type { GameBase } from '#engine/gameBase';
import { type App, openGame, untilShown } from '#test/openApp';
import { answerGate, appears, askedOfPhone, isShown, onPhone, reported, stored, tap } from '#test/parents';
import { PLAIN_GAME } from '#test/plainGame';

/**
 * Two finished games are enough for the first question, so the exit button opens the dialogs at
 * once.
 */
const open = (platformId: 'android' | 'ios', remotes?: object) =>
  openGame(PLAIN_GAME, {
    width: 720,
    height: 540,
    ...onPhone({ platformId }),
    prefs: { 'minigame.finish': '2', 'consent.complete': 'true' },
    remotes,
  });

/**
 * Shortens a line such as 'app_rw_rate: {"action":"open",...}' to 'rate open'. This needs `action`
 * to be the first property of the event.
 */
const actions = (app: App) => reported(app, /^app_rw_/).map((line) => line.replace(/^app_rw_(\w+): \{"action":"(\w+)".*/, '$1 $2'));

test('on Android, parents pass two gates to get to the store, and the game is left afterwards', async () => {
  const app = await open('android');
  await tap(app, 'exitButton');
  // A tap on the panel itself must not close it. Otherwise the next button could not be tapped.
  await tap(app, 'notNowContainer');
  await tap(app, 'rateYesButton');
  await answerGate(app);
  await tap(app, 'enjoyOkButton');
  // The first gate only leads to the next question. The store must stay closed until the second
  // gate is passed.
  expect(await askedOfPhone(app)).toEqual([]);
  await answerGate(app);
  await untilShown(app, 'lobby');
  expect(app.log).toContain('app_rw_rate: {"action":"open","menuType":"smile_ok","number":1,"source":"menu"}');
  expect(actions(app)).toEqual(['rate open', 'rate request', 'rate well', 'rate openStore']);
  expect([await askedOfPhone(app), await stored(app, 'rateus.complete')]).toEqual([['store'], ['true']]);
});

test('on iOS, parents who answer no can write to support or rate the app, and then share it after passing the gate', async () => {
  // An empty remote setting brings in the defaults of config.ts, and with them the yes-or-no
  // question and the offer to share.
  const app = await open('ios', { app_rw_rateUs: {} });
  // On iOS, the dialog with the stars is skipped, so "no" can be tapped right after the exit
  // button.
  for (const button of ['exitButton', 'enjoyNoButton', 'unhappyYesButton']) await tap(app, button);
  await answerGate(app);
  await tap(app, 'shareButton');
  await answerGate(app);
  await untilShown(app, 'lobby');
  expect(actions(app)).toEqual([
    'rate open',
    'rate badly',
    'contactUs open',
    'contactUs rate',
    'rate openStore',
    'sharingLink show',
    'sharingLink openMenu',
  ]);
});

test("a game that ends behind a dialog continues when the gate is not passed, and the dialog is not in the celebration's background", async () => {
  const app = await open('ios', { app_gp_endAction: 'restart' });
  await tap(app, 'exitButton');
  await appears(app, 'rateUsContainer');
  await app.page.evaluate(() => {
    // Without this, the test's renderer would leave pictures of the stage empty.
    window.paintsScreen = false;
    // Ends the game while the dialog is still open.
    (window.game.sceneManager.active as GameBase).finish();
  });
  await app.run(1700);
  // The celebration's background is a picture of the darkened game. A dialog in this picture would be brighter than the game.
  expect(await app.page.evaluate(brightestBehindCelebration)).toBeLessThan(0.61 * 255);
  // The smiley in the middle has index 2, which still counts as discontent.
  for (const button of ['donation_radio_button_2', 'enjoyOkButton']) await tap(app, button);
  await answerGate(app, false);
  expect([actions(app), await isShown(app, 'rateUsContainer')]).toEqual([['rate open', 'rate badly', 'contactUs touch'], false]);
  await app.page.evaluate(() => testClock.run(30_000, () => window.game.memory.getString('gameUI.lastAction') === 'restart'));
  await app.run(2000);
  // One event only: the game must not be finished a second time when the dialog goes away.
  expect(reported(app, /miniGameFinish/)).toEqual([expect.stringContaining('"action":"restart"')]);
  expect([await askedOfPhone(app), await stored(app, 'rateus.complete')]).toEqual([[], [null]]);
});

/** Runs in the page. Returns the highest colour value in the picture behind the celebration. */
function brightestBehindCelebration(): number {
  const { renderer, stage } = window.game;
  const [picture] = stage.screenshotHolder.children as Sprite[];
  // Pixels come as red, green, blue and alpha. Every fourth value is skipped, because the alpha of
  // an opaque picture is 255 and would hide the result.
  return renderer.getPixels(picture!.texture).reduce((brightest, value, i) => (i % 4 < 3 ? Math.max(brightest, value) : brightest), 0);
}
