/*
 * Plays the game in a real page, first with the shared check for winnable games and then through
 * one longer story with mistakes. The story runs in the game's order, from choosing food to
 * filling the cart and paying, so each step relies on the state left by the one before.
 */
import { expect, test } from 'vitest';
import { type App, openGame, placeOf, replayGame } from '#test/openApp';
import { make, makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type LearnToCount from './entry.ts';

winnable('zs3_learnToCount', {
  moves: [3, 21],
  says: [/^pers_name_/, 'number_1'],
  refuses: ['Whoosh'],
  loops: ['Apparat_1'],
  sign: { on: 'OBLAKO', tells: 'amount', wants: /^zs3_/ },
});

const shop = ({ page }: App) =>
  page.evaluate(() => {
    // Brackets reach the private members, which a dot would not allow in TypeScript.
    const game = window.game.sceneManager.active as LearnToCount;
    const pieces = game['compartment'].perses.map((piece) => {
      const { x, y } = piece.getGlobalPosition();
      return { x, y };
    });
    return { count: game['list'].count, pieces, places: game['shopper'].places.length };
  });

test('only the listed food falls into the compartment; dropped pieces are lost but replaced; pieces and coins are counted aloud', async () => {
  const app = await openGame('zs3_learnToCount');
  // With at most 6 on the list, at least 4 of the 10 pieces can be lost before one has to be
  // replaced.
  while (![3, 4, 5, 6].includes((await shop(app)).count)) await replayGame(app);
  const { hands, run } = app;
  const [right] = (await nextMove(app)).path;
  const [first, second] = [await placeOf(app, 'PERS_1'), await placeOf(app, 'PERS_2')];
  // The buttons share one x, so y alone tells whether the first is the right one.
  await hands.tap(first.y === right!.y ? second : first);
  await run(500);
  await hands.tap(right!);
  await run(4500);
  expect(await heard(app, /^Apparat_(work|door)|NEDOVOLEN/)).toEqual([
    ...Array(3).fill('Apparat_work'),
    expect.stringMatching('NEDOVOLEN'),
  ]);

  await hands.tap(right!);
  await run(8000);
  const { count, pieces } = await shop(app);
  expect(pieces.filter(({ y }) => y > 480 && y < 915)).toHaveLength(10);
  for (let lost = 1; lost <= 10; lost++) {
    await hands.drag((await shop(app)).pieces[0]!, { x: 960, y: 150 });
    await run(1500);
    // With 4 on the list, the sixth loss leaves 4 pieces, and later losses still leave 4.
    expect(await shop(app)).toMatchObject({ pieces: { length: Math.max(count, 10 - lost) }, places: count });
  }

  const counted = Array.from({ length: count }, (_, i) => `number_${i + 1}`);
  await makeMoves(app, count);
  expect(await heard(app, /^number_/)).toEqual(counted);
  const { path } = await nextMove(app);
  await forget(app);
  // The shortened path lets the coin go too early, so it falls and no number is said.
  await make(app, { path: path.slice(0, 2) });
  expect(await heard(app, /^(number_|Whoosh)/)).toEqual(['Whoosh']);
  await makeMoves(app, count);
  expect(await heard(app, /^number_/)).toEqual(counted);
});
