/*
 * Plays the game through simulated touches and compares what is heard with what the scene holds.
 * `look` reads private state inside the page and returns plain numbers, so two calls can be
 * compared. The long test builds on itself: it writes a number, plays on until there are enough
 * baskets, tries releases that must not count, and then drops two characters properly. The last
 * test only times the hand.
 */
import { expect, test } from 'vitest';
import { openEyes } from '#test/eyes';
import { type App, openGame } from '#test/openApp';
import { make, makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type WriteAndCount from './entry.ts';

winnable('zs3_writeAndCount', {
  moves: [16, 25],
  says: ['number_1', 'number_8', /^correct_/],
  refuses: ['system_whoosh'],
  ambience: ['pipe_game_fon'],
});

/** Returns the points at which a finger takes each character and drops it into each basket, and the state of the characters and baskets. */
const look = ({ page }: App) =>
  page.evaluate(() => {
    const { beds, conveyor } = (window.game.sceneManager.active as WriteAndCount)['garden'];
    const above = ({ x, y }: { x: number; y: number }) => ({ x, y: y - 50 });
    return {
      perses: beds.perses.map((pers) => ({ ...above(pers.getGlobalPosition()), scale: pers.scale.x })),
      baskets: conveyor.baskets.map((basket) => above(basket.getGlobalPosition())),
      guests: conveyor.baskets.map((basket) => beds.perses.filter(({ parent }) => parent === basket).length),
      tint: conveyor.baskets[0]!['shadow'].tint,
    };
  });

test('the number is spoken once it is written, and only the next basket takes a character, however quick the child is', async () => {
  const app = await openGame('zs3_writeAndCount');
  const { hands, run } = app;
  const { path } = await nextMove(app);
  // The finger jumps from the first point of the path to the last and stays there. Since the
  // middle is skipped, the number must not be spoken yet.
  await hands.trace([path[0]!, ...Array(30).fill(path.at(-1))]);
  expect(await heard(app, /^number/)).toEqual([]);
  await make(app, { path });
  const first = (await look(app)).perses.length;
  expect(await heard(app, /^number/)).toEqual([`number_${first}`]);

  await makeMoves(app, first + 1);
  const { perses: second } = await look(app);
  if (second.length < 6) await makeMoves(app);
  await nextMove(app);
  await forget(app);
  const { perses, baskets, tint } = await look(app);
  await hands.press(perses[0]!);
  // This tint marks the first basket while a character is held. It must go once the finger is over
  // another basket.
  expect((await look(app)).tint).toBe(0xa6e04a);
  await hands.move(baskets[2]!);
  await run(5000);
  expect((await look(app)).tint).not.toBe(0xa6e04a);
  await hands.cancel();
  await run(900);
  await hands.tap(perses[0]!);
  await run(900);
  expect(await look(app)).toMatchObject({ perses, tint });
  // Neither the cancelled drag nor the tap may count a character. The two whooshes match these two
  // releases.
  expect(await heard(app, /^number|whoosh/)).toEqual(['system_whoosh', 'system_whoosh']);

  expect(baskets).toHaveLength(perses.length);
  await hands.trace([perses[0]!, baskets[0]!]);
  // The second character passes over the basket that is already taken and ends at the next one, so
  // each of the two holds one guest.
  await hands.trace([perses[1]!, baskets[0]!, baskets[1]!]);
  await run(400);
  expect((await look(app)).guests.slice(0, 3)).toEqual([1, 1, 0]);
  expect(await heard(app, /^number/)).toEqual(['number_1', 'number_2']);
  await app.page.evaluate(openEyes);
  const isLikeThem = await app.page.evaluate(() => {
    const { baskets } = (window.game.sceneManager.active as WriteAndCount)['garden'].conveyor;
    return isShadowOf(baskets[2]!['shadow'], baskets[0]!);
  });
  expect(isLikeThem, 'the silhouette in the next basket looks like the character in the first').toBe(true);
});

test('the hand shows the stroke again five seconds after it has gone', async () => {
  const { page } = await openGame('zs3_writeAndCount');
  const pause = await page.evaluate(async () => {
    const hand = window.game.sceneManager.active!.content.get('helperHand')!;
    const wait = (isShown: boolean) => testClock.run(10_000, () => hand.visible === isShown);
    // Waits for the first showing, as the hand could otherwise pass for gone before it has ever
    // appeared.
    await wait(true);
    await wait(false);
    const start = testClock.now;
    await wait(true);
    return testClock.now - start;
  });
  // With one decimal, `toBeCloseTo` accepts less than 0.05 seconds of difference: 4.96 passes, 4.9
  // does not.
  expect(pause / 1000).toBeCloseTo(5, 1);
});
