import { expect, test } from 'vitest';
import { leaveGame, openGame } from '#test/openApp';
import { play } from '#test/robot';
import { forget, heard } from '#test/witness';

test.each([
  {
    id: 'zs2_sorting',
    end: 'everybody has driven away, so two animals and two foods come back',
    back: ['animal', 'animal', 'food', 'food'],
  },
  { id: 'numbercake', end: 'nobody has been there, so two guests come', back: ['animal', 'animal'] },
  { id: 'zs2_couplesBoxes', end: 'the pairs are still there, so nobody comes back', back: [] },
])('when $id is won, $end', async ({ id, back }) => {
  const app = await openGame(id, { width: 1440 });
  await play(app);
  await forget(app);
  await app.run(5000);
  const dancers = await app.page.evaluate(findDancers);
  // The drivers come back with their bodies, although the game has hidden these.
  expect(dancers.map(({ height }) => (height > 500 ? 'animal' : 'food'))).toEqual(back);
  for (const { top, bottom, fromMiddle } of dancers) {
    expect(top).toBeGreaterThan(1080 / 2);
    expect(bottom, 'bottom of a character that the edge of the screen cuts').toBeGreaterThan(1080);
    expect(fromMiddle, 'space between a character and the middle of the screen').toBeGreaterThan(50);
  }
  expect(await app.page.evaluate(countStars), 'characters in the limelight').toBe(back.length ? 0 : 8);
  expect(await heard(app, /radost|podpalcem|privetstvie/i), 'cries during the celebration').toEqual([]);
  await leaveGame(app);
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
  const dancers = stage.getChildByLabel('encore', true)?.children ?? [];
  return dancers.map((dancer) => {
    const { left, right, top, bottom, height } = dancer.getBounds();
    return { top, bottom, height, fromMiddle: Math.max(left - renderer.width / 2, renderer.width / 2 - right) };
  });
}
