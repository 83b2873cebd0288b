/*
 * Plays four games to a win and checks the celebration that follows: who dances, where they stand,
 * how many things are in the limelight, and that no cries are heard. The cases differ in whether
 * characters have to come back or are still on the screen. `findDancers` and `countStars` collect
 * the facts in the browser, and the test compares them here.
 */
import { expect, test } from 'vitest';
import { leaveGame, openGame } from '#test/openApp';
import { play } from '#test/robot';
import { forget, heard } from '#test/witness';
import type { Character } from './character.ts';

test.each([
  { id: 'zs2_patterns', end: 'the driver and three foods come back', back: ['animal', 'food', 'food', 'food'], stars: 0 },
  { id: 'zs2_sorting', end: 'the drivers are still there, so only foods come back', back: ['food', 'food', 'food'], stars: 3 },
  { id: 'numbercake', end: 'nobody has been there, so two guests come', back: ['animal', 'animal'], stars: 1 },
  { id: 'zs2_couplesBoxes', end: 'the pairs are still there, so nobody comes back', back: [], stars: 8 },
])('when $id is won, $end', async ({ id, back, stars }) => {
  const app = await openGame(id, { width: 1440 });
  await play(app);
  // This comes between the game and the wait, so that the check for cries concerns only the
  // celebration.
  await forget(app);
  await app.run(5000);
  // `evaluate` runs the function in the browser, so it cannot use variables of this module and has
  // to return plain data.
  const dancers = await app.page.evaluate(findDancers);
  // The drivers come back with their bodies, although the game has hidden these.
  expect(dancers.map(({ kind }) => kind)).toEqual(back);
  for (const { kind, top, height, fromMiddle } of dancers) {
    // y points down, so on a screen 1080 high the dancers must start below y = 432.
    expect(top).toBeGreaterThan(1080 * 0.4);
    if (kind === 'animal') expect(height, 'height of an animal with its body').toBeGreaterThan(500);
    // With three dancers, one may stand in the middle. Two or four leave it free.
    if (back.length !== 3) expect(fromMiddle, 'space between a character and the middle of the screen').toBeGreaterThan(50);
  }
  expect(await app.page.evaluate(countStars), 'things in the limelight').toBe(stars);
  expect(await heard(app, /radost|podpalcem|privetstvie/i), 'cries during the celebration').toEqual([]);
  await leaveGame(app);
  // Leaving the game must also remove the celebration.
  expect(await app.page.evaluate(() => window.game.stage.fanfares.children.length)).toBe(0);
});

/** Runs in the page. Counts the things that are in front of the celebration and can be seen. */
function countStars(): number {
  const stars = window.game.stage.fanfares.getChildByLabel('limelight')!;
  return stars.children.filter((star) => star.visible && star.getBounds().height > 100).length;
}

/** Runs in the page. */
function findDancers() {
  const { stage, renderer } = window.game;
  // Without an "encore" container the list is empty, as the case with the pairs expects.
  const dancers = stage.getChildByLabel('encore', true)?.children ?? [];
  return dancers.map((dancer) => {
    // In a renderer 1440 wide, a dancer from 800 to 1000 gives `fromMiddle` = 80. One from 650 to
    // 850 covers the middle and gives -70.
    const { left, right, top, height } = dancer.getBounds();
    const { name } = (dancer as Character).getAnimation().spine.spineData;
    return {
      kind: /_(cat|dog|lion|monkey|panda|raccoon|tiger)$/.test(name!) ? 'animal' : 'food',
      top,
      height,
      fromMiddle: Math.max(left - renderer.width / 2, renderer.width / 2 - right),
    };
  });
}
