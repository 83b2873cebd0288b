/*
 * Plays the pizza game in a running app and reads the results from the scene's containers.
 * `winnable` covers an ordinary game, the first test goes through all numbers of slices, and the
 * second tries moves that must have no effect. Both tests fix the number of slices with
 * `replayWith` and compare snapshots from `look`.
 */
import type { Container, Mesh, Text } from 'pixi.js';
import { expect, test } from 'vitest';
import { type App, openGame, placeOf, replayGame } from '#test/openApp';
import { makeMoves, nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { heard, playing } from '#test/witness';
import type ZS3Fractions from './entry.ts';

// The limits follow from the number of slices: two slices take 4 moves of preparation, 1 cut and 2
// servings, which makes 7, and ten slices take 4 + 10 + 10 = 24.
winnable('zs3_fractions', { moves: [7, 24], says: [/^pizza2_one_/] });

const look = ({ page }: App) =>
  page.evaluate(() => {
    // This function runs inside the page, so its helpers must be defined here and its result must
    // be plain data. That is why the set of textures is reduced to its size.
    const { content } = window.game.sceneManager.active!;
    const within = (name: string) => content.get(name)!.children;
    const figures = (label: Container) => label.children.flatMap((part) => (part as Text).text ?? []).join('/');
    return {
      toppings: within('toppingsContainer').map(({ label, x, y }) => ({ label, spot: `${Math.round(x)} ${Math.round(y)}` })),
      lines: within('cuttingLinesContainer').filter(({ visible }) => visible).length,
      slices: within('pizzaPieces').map(({ x, y }) => [x, y]),
      bakes: new Set(within('pizzaPieces').map(({ children }) => (children[0] as Mesh).texture)).size,
      fractions: within('bottomTextContainer').map(figures),
      served: within('platesParentContainer').map(({ children }) => children.filter(({ label }) => label.startsWith('pizza_piece')).length),
      guests: within('platesParentContainer').filter(({ visible }) => visible).length,
    };
  });

/** Restarts the game with this number of slices, and asks for a hint every 1.4 seconds. */
async function replayWith(app: App, count: number): Promise<void> {
  // The replacement is put on the game object, but the original `preload` is read from the
  // prototype, so repeated calls don't wrap an earlier replacement. The count is set before the
  // original runs. It is passed as an argument because the page can't see the test's variables.
  await app.page.evaluate((count) => {
    const game = window.game.sceneManager.active as ZS3Fractions;
    const { preload } = Object.getPrototypeOf(game) as ZS3Fractions;
    game.preload = () => {
      game['sliceCount'] = count;
      preload.call(game);
    };
  }, count);
  await replayGame(app);
  await app.page.evaluate(() => {
    const { sceneManager, broadcast } = window.game;
    sceneManager.active!.scope.every(1400, () => broadcast.publish('helperHand.ready'));
  });
}

test('every number of slices is cut, labelled, spoken, served and taken away on a narrow screen', { timeout: 600_000 }, async () => {
  const app = await openGame('zs3_fractions', { width: 1440 });
  for (let count = 2; count <= 10; count++) {
    await replayWith(app, count);
    // Two slices need only one cut through the middle, while other numbers need one cut per slice.
    // With 2 slices this makes 5 moves, with 10 slices 14.
    await makeMoves(app, 4 + (count === 2 ? 1 : count));
    await nextMove(app);
    const { toppings, ...cut } = await look(app);
    expect(cut).toMatchObject({ lines: 0, slices: { length: count }, bakes: 1, fractions: Array(count).fill(`1/${count}`) });
    // The toppings must show three different kinds and lie in nine different places.
    expect([new Set(toppings.map(({ label }) => label)).size, new Set(toppings.map(({ spot }) => spot)).size]).toEqual([3, 9]);
    expect(new Set(await heard(app, /_one_/))).toEqual(new Set([`pizza2_one_${count}`]));
    expect(await play(app)).toBe(count);
    expect(await look(app)).toMatchObject({ served: Array(count).fill(1), guests: 0 });
  }
});

test('only one tube pours, only the current line can be cut, and a full plate takes no second slice', async () => {
  const app = await openGame('zs3_fractions');
  const { hands, run } = app;
  await replayWith(app, 4);
  const [tube] = (await nextMove(app)).path;
  await hands.tap(tube!);
  // Taps all three tubes after the first has been chosen. The single sauce sound expected below
  // shows that the extra taps did nothing.
  for (const name of ['tube_0', 'tube_1', 'tube_2']) await hands.tap({ x: tube!.x, y: (await placeOf(app, name)).y });
  await makeMoves(app, 3);
  expect(await heard(app, /sauce/)).toHaveLength(1);

  const { path } = await nextMove(app);
  // The guests come only after the pizza is cut.
  expect((await look(app)).served).toEqual([]);
  // This drag doesn't follow the current line, so all four lines must still be there in the next
  // check.
  await hands.drag({ x: 1340, y: 540 }, { x: 960, y: 540 });
  await hands.press(path[0]!);
  await hands.slide(path.slice(1, 3));
  // The cutting sound plays while the line is only partly traced, and the line still counts.
  // Lifting stops the sound but keeps the progress, so tracing the rest of the path is enough to
  // finish the cut.
  expect([(await look(app)).lines, await playing(app, /cut/)]).toEqual([4, ['pizza2_cut']]);
  await hands.lift();
  expect(await playing(app, /cut/)).toEqual([]);
  await hands.trace(path.slice(3));
  expect((await look(app)).lines).toBe(3);

  await makeMoves(app, 3);
  const toPlate = (await nextMove(app)).path;
  await hands.trace(toPlate);
  const [slice] = (await nextMove(app)).path;
  const before = await look(app);
  await hands.press(slice!);
  // Drops the second slice nine tenths of the way to the plate that already holds one. After the
  // wait it must be back in its place. The positions are sorted because their order in the
  // container doesn't matter.
  await hands.move({ x: slice!.x + 0.9 * (toPlate.at(-1)!.x - slice!.x), y: slice!.y + 0.9 * (toPlate.at(-1)!.y - slice!.y) });
  await hands.lift();
  await run(400);
  const { served, slices } = await look(app);
  expect([served, slices.sort()]).toEqual([before.served, before.slices.sort()]);
  expect(served.filter(Boolean)).toEqual([1]);
});
