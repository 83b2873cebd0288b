/*
 * Plays whole surveys in the running app and compares the reported analytics events, the visible
 * state and the stored counter. Each test supplies its own survey settings, opens the survey
 * through the broadcast and taps buttons by name. The waiting times depend on the durations in the
 * survey's configuration and on the last page, so changes there can require changes here.
 */
import { expect, test } from 'vitest';
import { type App, openApp } from '#test/openApp';
import { appears, isShown, reported, stored, tap, textOf } from '#test/parents';

const ALL = ['FirstPage', 'Gender', 'Age', 'DominantHand', 'InterestingThemes', 'LastPage'];
const open = (surveySettings: object) => openApp({ width: 720, height: 540, remotes: { surveySettings } });
/**
 * The inner function runs in the browser page and cannot see variables of the test, so the name is
 * passed as an argument.
 */
const publish = ({ page }: App, what: 'show' | 'hide') =>
  page.evaluate((what) => window.game.broadcast.publish(`onboardingSurvey.${what}`), what);
/**
 * Shortens each line for comparison by removing the common prefix and the quotation marks.
 */
const events = (app: App) => reported(app, /^app_pu_/).map((line) => line.slice('app_pu_'.length).replaceAll('"', ''));

async function answer(app: App, ...buttons: string[]): Promise<void> {
  for (const button of buttons) {
    await tap(app, button);
    // Covers the 250 ms for which an answer stays visible and the 300 ms of the move to the next
    // page.
    await app.run(600);
  }
}

test('all six pages can be answered, and a later survey can be skipped', async () => {
  const app = await open({ MeetingFirst: { Units: ALL }, Meeting: { IsCloseEnable: true, Units: ALL } });
  await publish(app, 'show');
  await appears(app, 'continueButton');
  expect(await isShown(app, 'skipText')).toBe(false);
  // The left arrow returns to the question about gender, which is why two answers with the number
  // 1 are expected.
  await answer(app, 'continueButton', 'boyIcon', 'navPanelLeftButton', 'girlIcon', 'ageButton1', 'leftHandIcon');
  // The first tap on the right arrow must have no effect, since no theme is chosen yet. The second
  // tap on themeSea removes that theme again. The reported themes follow the order of the page's
  // list and not that of the taps.
  await answer(app, 'navPaneRightButton', 'themeSea', 'themeAnimals', 'themeSea');
  await tap(app, 'navPaneRightButton');
  await app.run(1800);
  // After 300 ms for the move, 1500 of the ring's 3000 ms have passed. The precision -1 accepts a
  // difference of less than 5.
  expect(Number.parseInt(await textOf(app, 'progressText'), 10)).toBeCloseTo(50, -1);
  // Brings the total to 4500 ms. The ring is full at about 3300 ms, and the survey closes about
  // 1000 ms later.
  await app.run(2700);
  expect(await isShown(app, 'surveyContainer')).toBe(false);
  await publish(app, 'show');
  await tap(app, 'skipText', -20);
  expect(events(app)).toEqual([
    'openSurvey: {source:meetingFirst}',
    'continue: {number:0}',
    'gender: {number:1,gender:Boy}',
    'gender: {number:1,gender:Girl}',
    'age: {number:2,age:From3To4}',
    'dominantHand: {number:3,dominantHand:Left}',
    'interestingThemes: {number:4,interestingThemes:Sea}',
    'interestingThemes: {number:4,interestingThemes:Animals,Sea}',
    'interestingThemes: {number:4,interestingThemes:Animals}',
    'closeSurvey: {action:arrow,number:5,slide:arrow}',
    'openSurvey: {source:meeting}',
    'closeSurvey: {action:skip,number:0,slide:welcome}',
  ]);
  expect([await isShown(app, 'surveyContainer'), await stored(app, 'onboarding.survey.start')]).toEqual([false, ['2']]);
});

test('a hidden survey is removed completely, and a survey whose last page is a question closes after the answer', async () => {
  // The name 'gender' in lower case is not a page and is dropped. Three pages are left, and the
  // age question has the number 1.
  const app = await open({ MeetingFirst: { Units: ['FirstPage', 'gender', 'Age', 'LastPage'] }, Meeting: { Units: ALL.slice(0, 3) } });
  await publish(app, 'show');
  await answer(app, 'continueButton', 'ageButton5');
  await publish(app, 'hide');
  expect(await app.page.evaluate(() => window.game.stage.onboardingSurvey.children.length)).toBe(0);
  await publish(app, 'show');
  // Longer than the 4000 ms that the last page needs, so a timer left over from the hidden survey
  // would report a closeSurvey event, which the list below excludes.
  await app.run(5000);
  await answer(app, 'continueButton', 'boyIcon', 'ageButton0');
  expect(events(app).filter((line) => /^(age|close)/.test(line))).toEqual([
    'age: {number:1,age:From12ToMax}',
    'age: {number:2,age:From0To2}',
  ]);
  expect(await isShown(app, 'surveyContainer')).toBe(false);
});

test('with fewer than three pages, nothing is shown or counted', async () => {
  const app = await open({ MeetingFirst: { Units: ['FirstPage', 7, 'LastPage'] } });
  await publish(app, 'show');
  await app.run(500);
  // splice returns the complaints and empties the list at the same time.
  expect(app.complaints.splice(0)).toEqual([expect.stringContaining('fewer than three pages')]);
  // The value null shows that the counter was never written.
  expect([await isShown(app, 'surveyContainer'), await stored(app, 'onboarding.survey.start')]).toEqual([false, [null]]);
});
