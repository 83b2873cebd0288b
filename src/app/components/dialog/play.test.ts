/*
 * Plays through the parents' dialogs in a running app: the parental gate, notices, consent, the
 * survey about the age and the question about tracking. Each test opens an app with its own
 * preferences and remote settings, acts by touch or by broadcast, and then compares the log, the
 * stored preferences and the calls to the phone. The steps within a test build on each other, so
 * their order matters.
 */
import { expect, test } from 'vitest';
import { type App, enterGame, leaveGame, openApp, placeOf } from '#test/openApp';
import { answerGate, appears, askedOfPhone, isShown, onPhone, reported, stored, tap, textOf } from '#test/parents';
import { PLAIN_GAME } from '#test/plainGame';

/**
 * Positions given to `app.hands` are not pixels of this window: some tests touch y = 1000,
 * although the height is 540.
 */
const SMALL = { width: 720, height: 540 };
/**
 * `more` is spread last, so a test can replace single settings, such as `DefaultAge: 1` in place
 * of 20.
 */
const ageRequest = (more = {}) => ({
  app_pu_AgeRequest: { Settings: { Shutdown: false, Exit: false, MaxCount: 1, DefaultAge: 20, ...more } },
});
const years = (app: App) => Promise.all(['Left', 'Center', 'Right'].map((slot) => textOf(app, `ageSurvey${slot}Text`).then(Number)));
const thisYear = (app: App) => app.page.evaluate(() => new Date().getFullYear());

/**
 * The callbacks run inside the page, so they write to the log, where the test can read which of
 * them was called.
 */
const askGate = ({ page }: App) =>
  page.evaluate(() =>
    window.game.broadcast.publish('parentalgate.show', { cb: () => console.log('gate yes'), nocb: () => console.log('gate no') }),
  );

test('with the default settings, dialogs are not loaded, but the gate and notices work', async () => {
  const fetched: string[] = [];
  const prefs = { 'minigame.finish': '3' };
  const app = await openApp({
    ...SMALL,
    prefs,
    prepare: async (context) => context.on('request', (request) => fetched.push(request.url())),
  });
  await enterGame(app, PLAIN_GAME);
  await leaveGame(app);
  // The pattern names the sheets and code files of the dialogs. It must be adapted when one of
  // them is renamed, because a name that it does not match would go unnoticed here.
  expect(
    fetched.filter((url) =>
      /atlases\/(privacy|rateus|age|onboarding)|gateDialog|notice|rateTalk|privacyPopup|agePage|trackingPage|surveyRun/.test(url),
    ),
  ).toEqual([]);
  expect(await stored(app, 'rateus.show', 'consent.complete', 'ageSurvey.showedCount')).toEqual([null, null, '0']);

  const places = new Set<number>();
  const answerRightly = async () => places.add(await answerGate(app));
  // A right answer calls `cb`, the close button calls `nocb`, and a wrong answer closes the gate
  // without calling either.
  for (const [act, heard] of [
    [answerRightly, ['gate yes']],
    [answerRightly, ['gate yes']],
    [answerRightly, ['gate yes']],
    [() => answerGate(app, false), []],
    [() => tap(app, 'parentalCloseButton'), ['gate no']],
  ] as const) {
    // The gate is requested twice in a row, but only one answer is expected in the log. The second
    // request must not lead to a second call.
    await askGate(app);
    await askGate(app);
    await act();
    expect([reported(app, /^gate/), await isShown(app, 'parentalGateContainer')]).toEqual([heard, false]);
  }
  expect(places.size, 'positions of the right answer').toBeGreaterThan(1);

  const notify = () => app.page.evaluate(() => window.game.broadcast.publish('popup.show', { text: 'settings_lang' }));
  await notify();
  await tap(app, 'genericPopupText');
  await app.run(1000);
  await notify();
  // The second notice must still be visible after 2800 ms and be gone after 3100 ms. A timer left
  // over from the first notice, which started 1000 ms earlier, would hide the second one too soon.
  await app.run(2800);
  expect(await isShown(app, 'genericPopup')).toBe(true);
  await app.run(300);
  expect(await isShown(app, 'genericPopup')).toBe(false);
  await notify();
  await app.run(400);
  await app.hands.tap({ x: 30, y: 1000 });
  expect(await isShown(app, 'genericPopup')).toBe(false);
});

test('a parent gives consent, chooses the year of birth and allows tracking', async () => {
  const remotes = { app_pu_enablePrivacyBanner: true, app_pu_AllowTrackingEnabled: true, ...ageRequest() };
  const app = await openApp({ ...SMALL, ...onPhone({ platformId: 'android', country: 'DE' }), remotes });
  await tap(app, 'privacyPolicyHyperText');
  await answerGate(app);
  expect(reported(app, /No address/)).toHaveLength(1);
  await tap(app, 'privacyPolicyOkButton');
  // The button completes the consent at once, but it counts as allowed only after the gate has
  // been passed.
  expect(await stored(app, 'consent.complete', 'consent.allowed')).toEqual(['true', 'false']);
  await answerGate(app);
  expect(await stored(app, 'consent.allowed')).toEqual(['true']);

  const born = (await thisYear(app)) - 20;
  await tap(app, 'ageSurveyOkButton');
  // This drag is only 40 pixels long, and the place for the number must still be shown after it.
  await app.hands.trace([720, 700, 680].map((x) => ({ x, y: 700 })));
  await app.run(200);
  expect(await isShown(app, 'numberPlaceContainer')).toBe(true);
  await tap(app, 'ageSurveyRightButton');
  await app.run(350);
  expect(await years(app)).toEqual([born + 1, born, born - 1]);
  // A swipe changes the year only once, however long it is.
  await app.hands.press({ x: 900, y: 700 });
  // The finger stays down for all three moves. The pause after each one gives the years time to
  // change again, which they must not do.
  for (const x of [800, 600, 400]) await app.hands.move({ x, y: 700 }).then(() => app.run(350));
  await app.hands.lift();
  expect(await years(app)).toEqual([born, born - 1, born - 2]);
  await tap(app, 'ageSurveyOkButton');

  await tap(app, 'allowButton');
  // The centre shows `born - 1`, which is this year minus 21, so the stored age is 21.
  expect(await stored(app, 'ageSurvey.age', 'allowTracking.allowed', 'allowTracking.showed')).toEqual(['21', 'true', 'true']);
  expect(await askedOfPhone(app)).toEqual(['advertisingId']);
  expect(reported(app, /app_pu_|ad-1234/)).toEqual([
    'app_pu_openAgeRequest: {}',
    'app_pu_closeAgeRequest: {"age":21}',
    'app_pu_allowTracking: {"action":"open"}',
    'app_pu_allowTracking: {"action":"agree"}',
  ]);
  await enterGame(app, PLAIN_GAME);
  await leaveGame(app);
  await app.run(500);
  // Both helpers return only what is new since their last call. The empty list therefore means
  // that no question was asked again after the game.
  expect([reported(app, /app_pu_/), await askedOfPhone(app)]).toEqual([[], ['appEvents true']]);
});

test('consent needs the parental gate, and the question about the age is closed during a game and can be refused', async () => {
  const remotes = { app_pu_enablePrivacyBanner: true, ...ageRequest({ DefaultAge: 1 }) };
  const app = await openApp({ ...SMALL, ...onPhone({ platformId: 'android' }), remotes });
  await tap(app, 'privacyPolicyOkButton');
  await answerGate(app, false);
  await appears(app, 'ageSurveyContainer');
  // Opening a game closes the survey without an answer. It must come back on the map, because the
  // next taps use it.
  await enterGame(app, PLAIN_GAME);
  expect(await isShown(app, 'ageSurveyContainer')).toBe(false);
  await leaveGame(app);

  for (const side of ['Left', 'Left', 'Right']) await tap(app, `ageSurvey${side}Button`);
  await tap(app, 'ageSurveyOkButton');
  expect(reported(app, /closeAge/)).toEqual(['app_pu_closeAgeRequest: {"age":1}']);
  await app.page.evaluate(() => window.game.broadcast.publish('agesurvey.show'));
  await tap(app, 'ageSurveyCloseButton');
  // With `MaxCount: 1`, the survey could still be opened after the game had closed it and after
  // the answer with age 1. Once it has been refused with the close button, the next request is
  // turned down with false.
  await app.page.evaluate(() => window.game.broadcast.publish('agesurvey.show', (shown) => console.log(`shown ${shown}`)));
  expect(reported(app, /^shown/)).toEqual(['shown false']);
  expect(await stored(app, 'consent.allowed', 'ageSurvey.age', 'ageSurvey.showedCount')).toEqual(['false', null, '1']);
  expect(await askedOfPhone(app)).toEqual([]);
});

test('if dialogs cannot be loaded, the app continues and the gate stays closed', async () => {
  const app = await openApp({
    ...SMALL,
    ...onPhone({ platformId: 'android' }),
    missing: /atlases\/(privacy|rateus|age)|gateDialog/i,
    prefs: { 'minigame.finish': '1' },
    remotes: { app_pu_enablePrivacyBanner: true, ...ageRequest() },
  });
  await askGate(app);
  // The gate's files fail to load in real time, so the app is run in steps of 100 ms until the
  // refusal arrives.
  await expect
    .poll(() => app.run(100).then(() => app.log.filter((line) => line.startsWith('gate'))), { timeout: 60_000 })
    .toEqual(['gate no']);
  await enterGame(app, PLAIN_GAME);
  await leaveGame(app);
  // `splice(0)` returns the complaints and empties the list in one step. The pattern accepts two
  // orders of the failed sheets.
  expect(app.complaints.splice(0).join()).toMatch(/privacy_policy.*age_survey.*rate_us|privacy_policy.*age_survey.*privacy_policy/s);
  // Closes the app. Otherwise, it would request the missing files again on the map, and log the same errors.
  await app.page.goto('about:blank');
  app.complaints.length = 0;
});

test('a long privacy notice can be scrolled, but not beyond its beginning', async () => {
  const app = await openApp({
    ...SMALL,
    remotes: { app_pu_enablePrivacyBanner: true },
    // Replaces a single text with 1200 characters (100 times 12) and passes the others on
    // unchanged, so that the notice becomes too long for its page.
    prepare: (context) =>
      context.route(/localizations/, async (route) => {
        const texts = await (await route.fetch()).json();
        await route.fulfill({ json: { ...texts, privacy_policy_text_part1: 'Long words. '.repeat(100) } });
      }),
  });
  await appears(app, 'privacyPolicyOkButton');
  const top = async () => Math.round((await placeOf(app, 'privacyPolicyTextContainer')).y);
  const start = await top();
  await app.hands.trace([600, 550, 500].map((y) => ({ x: 720, y })));
  expect(await top()).toBe(start - 100);
  // The finger moves down by 240 pixels, but the text was scrolled by only 100. It must stop at
  // its beginning, with a tolerance of 20 pixels.
  await app.hands.trace([400, 480, 560, 640].map((y) => ({ x: 720, y })));
  expect(await top()).toSatisfy((y: number) => y <= start && y >= start - 20);
});
