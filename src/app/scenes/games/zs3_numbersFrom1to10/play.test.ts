/*
 * Plays the game in a browser page with simulated hands. One check plays it through to the end;
 * the other follows a single plate past a wrong guest, back to the tray and then to the right
 * table. State is read from the live scene, and spoken numbers from the log of sounds.
 */
import { expect, test } from 'vitest';
import { line } from '#test/hands';
import { type App, openGame, placeOf } from '#test/openApp';
import { winnable } from '#test/winnable';
import { forget, heard } from '#test/witness';
import type { Table } from './table.ts';

winnable('zs3_numbersFrom1to10', { moves: 9, says: ['number_5', 'number_10'], sign: { on: /^table_of/, tells: 'number' } });

/**
 * Runs inside the page and returns plain values, as the display objects themselves cannot be
 * passed out of it.
 */
const tables = ({ page }: App) =>
  page.evaluate(() =>
    (window.game.sceneManager.active!.content.get('middle')!.children as Table[]).map((table) => ({
      number: table.number,
      dropPoint: table.dropPoint,
      acts: table.friend.getAnimation().getAnimationName(0),
      holds: table.children.map(({ label }) => label).filter((label) => /^(plate|arrow)/.test(label)),
    })),
  );

test('the numbers are said from left to right; a wrong guest frowns, and an arrow points at the right one, who takes the plate', async () => {
  const app = await openGame('zs3_numbersFrom1to10');
  const { hands, run } = app;
  await run(7700);
  const [left, middle, right] = await tables(app);
  expect(await heard(app, /^number_/)).toEqual([left, middle, right].map((table) => `number_${table!.number}`));

  await forget(app);
  const plate = await placeOf(app, `plate_of_${middle!.number}`);
  await hands.press(plate);
  await run(3500);
  expect(await heard(app, /^number_/)).toEqual([`number_${middle!.number}`]);
  await hands.move(left!.dropPoint);
  await run(2200);
  // A guest ignores a frown while another animation runs. After the wait, this small move within
  // reach asks for it again.
  await hands.move({ x: left!.dropPoint.x + 5, y: left!.dropPoint.y });
  expect(await tables(app)).toMatchObject([{ acts: 'HEAD_NEDOVOLEN', holds: [] }, { holds: ['arrow'] }, { holds: [] }]);

  await hands.lift();
  await run(1000);
  // Let go at a wrong table, the plate has to be back at exactly its old place.
  expect(await placeOf(app, `plate_of_${middle!.number}`)).toEqual(plate);
  await hands.press(plate);
  await hands.slide(line(plate, middle!.dropPoint));
  await run(600);
  // The plate is now a child of the table, and the arrow is gone.
  expect((await tables(app))[1]!.holds).toEqual([`plate_of_${middle!.number}`]);
});
