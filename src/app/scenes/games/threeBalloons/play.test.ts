/*
 * Plays the balloon game through to its end in the opened app, and checks separately that a wrong
 * balloon is refused.
 */
import { expect, test } from 'vitest';
import { openGame, placeOf } from '#test/openApp';
import { winnable } from '#test/winnable';
import { heard } from '#test/witness';

const COLORS = ['red', 'yellow', 'blue'];

winnable('threeBalloons', { moves: 3, says: COLORS, sign: { on: 'wish', tells: 'picture' } });

test('a balloon of another colour is refused and returns to its place', async () => {
  const app = await openGame('threeBalloons');
  const [wish] = await heard(app);
  // The order of the wishes is random, so the wrong colour is chosen after the first wish was
  // heard.
  const wrong = COLORS.find((color) => color !== wish)!;
  const home = await placeOf(app, wrong);
  // The friend stands at `flight`, so this drop counts as offered.
  await app.hands.drag(home, await placeOf(app, 'flight'));
  await app.run(1000);
  expect(await heard(app, /^wrong_/)).toHaveLength(1);
  expect(await placeOf(app, wrong)).toEqual(home);
});
