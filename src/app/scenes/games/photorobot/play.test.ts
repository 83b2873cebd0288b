/*
 * Plays the game in an opened app and judges it by what can be observed from outside: the stars in
 * the bar, the sounds heard and the messages published. One test stops after two characters to
 * check the stars and the reward. The other finishes the game without a bar.
 */
import { expect, test } from 'vitest';
import { type App, leaveGame, openGame } from '#test/openApp';
import { makeMoves, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard, published } from '#test/witness';

winnable('photorobot', { moves: 9, says: [/^pers_name_/] });

/** Returns 1 for each star in the progress bar that has been earned, and 0 for the others. Returns undefined if there is no progress bar. */
const stars = ({ page }: App) =>
  page.evaluate(() =>
    window.game.stage.ui
      .getChildByLabel('levelProgress')
      ?.getChildrenByLabel('on')
      .map(({ alpha }) => alpha),
  );

const reports = async (app: App) => (await published(app, 'analytics.logEvent')).flat().filter(({ name }) => name.endsWith('_gp_progress'));

test('the laboratory is animated, each complete character fills a star, and a reward is offered with the second one', async () => {
  const app = await openGame('photorobot');
  expect(await stars(app)).toEqual([0, 0, 0]);
  // Has to outlast the random delays in `runLaboratory`, because a bubble spine that is still
  // hidden is not counted below.
  await app.run(5100);
  const atWork = await app.page.evaluate(
    () =>
      Object.entries<any>(window.game.sceneManager.active!.content).filter(
        ([name, node]) => /^bubbles|BgAnimation/.test(name) && node.visible && node.isPlaying(),
      ).length,
  );
  expect(atWork).toBe(11);

  // A spoken name marks a complete character. The check comes before the moves of each round, so
  // it also proves that the first character alone brings no reward.
  while ((await heard(app, /^pers_name_/)).length < 2) {
    expect(await published(app, 'meta.tryShowRandomReward')).toEqual([]);
    await makeMoves(app);
    await app.run(600);
  }
  expect(await stars(app)).toEqual([1, 1, 0]);
  expect(await heard(app, /^levelProgress/)).toEqual(['levelProgress_stars_0', 'levelProgress_stars_1']);
  expect(await published(app, 'meta.tryShowRandomReward')).toMatchObject([[{ label: 'metaRandomReward' }, { direction: 0, rewardY: 0.9 }]]);

  await leaveGame(app);
  // Read after the game is left: a single report, whose stage is the number of characters
  // completed.
  expect(await reports(app)).toEqual([{ name: 'app_app_gp_progress', params: { minigame: 'Photorobot', stage: 2 } }]);
  expect(await stars(app)).toBeUndefined();
});

test('with the stars turned off, the stages are only counted', async () => {
  const app = await openGame('photorobot', { remotes: { app_gp_ProgressBar: { Enable: false } } });
  expect(await stars(app)).toBeUndefined();
  await play(app);
  expect(await heard(app, /^levelProgress/)).toEqual([]);
  await leaveGame(app);
  // All three characters were completed, so the report says 3 although no star was ever shown.
  expect(await reports(app)).toMatchObject([{ params: { stage: 3 } }]);
});
