/*
 * Plays the game in a page and checks what is heard and where the fruits end up. After the shared
 * check that the game can be won, one scripted round goes from a false trace, through a fruit that
 * is dropped too early, to two fruits carried at once. Each stage starts from the state that the
 * previous one left, so their order matters.
 */
import { expect, test } from 'vitest';
import { line } from '#test/hands';
import { type App, openGame } from '#test/openApp';
import { makeMoves, nextMove, play } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type Shapes from './entry.ts';

/**
 * The endings cover the compound names, such as triangle, semicircle and hexagon; the rest are
 * listed whole.
 */
const SHAPE = /angle$|circle$|gon$|^(square|heart|romb|oval|trapeze)$/;

winnable('zs2_shapes', {
  moves: [10, 11],
  says: [SHAPE, 'number_1', 'number_4', /^correct_/],
  unheard: [/^laugh/, /^correct_/],
  loops: ['car_waiting'],
  sign: { on: /_FOOD_\d$/, tells: 'shape', wants: /_HEAD$/ },
});

/** Returns the centre of each fruit of the turn, and the name of its slot on the plant or on the tractor. */
const fruits = ({ page }: App) =>
  page.evaluate(() =>
    (window.game.sceneManager.active as Shapes)['bed'].plants.map(({ fruit }) => {
      const { x, y, width, height } = fruit.getBounds();
      return { x: x + width / 2, y: y + height / 2, slot: fruit.parent!.label };
    }),
  );

test('the bed is watered only when a shape has been traced completely; a fruit says its shape before it is counted, and two fingers fill two places', async () => {
  const app = await openGame('zs2_shapes');
  const { hands, run } = app;
  const { path } = await nextMove(app);
  // Jumps from the start of the path to its end and stays there, which must not count as tracing.
  await hands.trace([path[0]!, ...Array(60).fill(path.at(-1))]);
  await run(3000);
  expect(await heard(app, /washing|food/)).toEqual([]);

  await makeMoves(app);
  const [fruit] = (await nextMove(app)).path;
  await hands.tap(fruit!);
  await run(300);
  // A mere tap stays silent; the name comes only with the drag below, after which the fruit is
  // back on its plant.
  expect(await heard(app, SHAPE)).toEqual([]);
  await hands.trace(line(fruit!, { x: fruit!.x + 300, y: fruit!.y }, 12));
  await run(400);
  expect(await heard(app, SHAPE)).toHaveLength(1);
  expect(await fruits(app)).toMatchObject([{ slot: 'Head' }]);

  await makeMoves(app, 2);
  const wagon = (await nextMove(app)).path.at(-1)!;
  const two = (await fruits(app)).slice(0, 2);
  await forget(app);
  // Both fingers are down before either moves, so the two fruits are carried at the same time.
  for (const [finger, at] of two.entries()) await hands.press(at, finger);
  await run(150);
  for (const finger of [0, 1]) await hands.move({ x: wagon.x + 60, y: wagon.y }, finger);
  for (const finger of [0, 1]) await hands.lift(finger);
  await run(400);
  // Drops the leading digit, which is the number of fruits in the turn: `4_FOOD_1` becomes
  // `_FOOD_1`.
  expect((await fruits(app)).slice(0, 2).map(({ slot }) => slot.slice(1))).toEqual(['_FOOD_1', '_FOOD_2']);
  await run(3000);
  expect(await heard(app, new RegExp(`^number|${SHAPE.source}`))).toEqual([expect.stringMatching(SHAPE), 'number_1', 'number_2']);
  await play(app);
});
