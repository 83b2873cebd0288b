/*
 * Plays the game from the first cut to the last bite with simulated hands, and judges it by the
 * sounds heard, the messages published and the state of the scene. The steps of the long test
 * build on each other: each one needs the dishes and the remaining pieces as the step before left
 * them. `forget` comes before a check that must count only what happens from then on.
 */
import { expect, test } from 'vitest';
import { line } from '#test/hands';
import { type App, openGame } from '#test/openApp';
import { make, makeMoves, nextMove } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type { Board } from './board.ts';
import type FunKitchen from './entry.ts';

winnable('zs3_funKitchen', { moves: [25, 32], says: [], unheard: ['blender', 'drink', 'pans_coocking'] });

/** Returns the numbers of grey wedges for the first food on the recipes of the left dish and of the bowl. */
const wedges = ({ page }: App) =>
  page.evaluate(() =>
    (window.game.sceneManager.active!.content.get('boardsContainer')!.children as Board[]).map(
      (board) => [...board['open'].values()][0]!.length,
    ),
  );

/** Returns the numbers of pieces in the left dish and in the bowl, and whether all of them are inside the glass. */
const dishes = ({ page }: App) =>
  page.evaluate(() => {
    // The brackets let the test read members that TypeScript would otherwise refuse as private.
    const game = window.game.sceneManager.active as FunKitchen;
    const heaps = [game['cooker'], game['bowl']].map(({ heap }) => heap.pieces);
    return { counts: heaps.map(({ length }) => length), areInside: heaps.flat().every(({ x, y }) => Math.hypot(x, y) < 230) };
  });

test('a line is cut only in one stroke, a full dish refuses, and the guest eats one thing at a time', async () => {
  const app = await openGame('zs3_funKitchen', { width: 1920, seed: 3 });
  const { hands, run } = app;

  const { path } = await nextMove(app);
  // Neither stroke covers the whole line. With 9 points, `half` is 4, so the first stroke runs
  // over points 0 to 2 and the second over 4 to 8. No cut may be heard, as parts from separate
  // strokes must not add up.
  const half = Math.floor(path.length / 2);
  await hands.trace(line(path[0]!, path[Math.floor(half / 2)]!));
  await hands.trace(line(path[half]!, path.at(-1)!));
  expect(await heard(app, /put_or_cut/)).toEqual([]);
  await hands.tap({ x: 960, y: 340 });
  expect(await heard(app, /^friend_name/)).toHaveLength(1);
  while (!(await heard(app, /cut_correct/)).length) await makeMoves(app);

  // The helper hand brings pieces to the bowl first.
  let move = await nextMove(app);
  await forget(app);
  // The finger goes down on an empty spot and is lifted over a piece, so the piece sounds but is
  // not picked up.
  await hands.drag({ x: 960, y: 200 }, move.path[0]!);
  expect(await heard(app, /show_board|tap_on_peace/)).toEqual(['show_board']);
  const bowl = move.path.at(-1)!;
  const wanted = await wedges(app);
  // Targets in the right half belong to the bowl. The loop ends with a move to the left dish,
  // whose piece is then brought to the full bowl.
  for (; move.path.at(-1)!.x > 960; move = await nextMove(app)) await make(app, move);
  const before = await dishes(app);
  expect(before.counts).toEqual([0, wanted[1]]);
  expect(await wedges(app)).toEqual([wanted[0], 0]);
  await run(2000);
  await forget(app);
  await hands.press(move.path[0]!);
  await hands.slide(line(move.path[0]!, bowl));
  // The finger stays over the full bowl for 2 s and keeps moving a little, so the refusal is
  // tested repeatedly within one drag.
  for (let i = 0; i < 8; i++) {
    await run(250);
    await hands.move({ x: bowl.x + i, y: bowl.y });
  }
  await hands.lift();
  await run(1000);
  expect(await heard(app, /NEDOVOLEN/)).toContain('HEAD_NEDOVOLEN');
  expect(await dishes(app)).toEqual(before);
  const card = { x: 492, y: 320 };
  await hands.drag(move.path[0]!, card);
  await run(1000);
  expect((await dishes(app)).counts).toEqual([1, before.counts[1]]);

  // A path with a single point is a tap, and only taps are counted.
  for (let taps = 0; taps < 2; taps += move.path.length === 1 ? 1 : 0) await make(app, (move = await nextMove(app)));
  expect(await heard(app, /^(blender|pans_coocking|bowl)$/)).toHaveLength(2);
  await run(4500);
  expect((await dishes(app)).areInside).toBe(true);

  await nextMove(app);
  await run(1500);
  await forget(app);
  const courses = [
    { x: 760, y: 810 },
    { x: 1260, y: 780 },
  ];
  for (const course of courses) await hands.tap(course);
  expect(await heard(app, /tap_on_dishes/)).toHaveLength(1);
  // The double tap above gave one bite of the first course. These five make three of each, and the
  // fanfare may come only after the last.
  for (const course of [1, 1, 1, 0, 0]) {
    await run(2500);
    expect(await published(app, 'fanfares.show')).toEqual([]);
    await hands.tap(courses[course]!);
  }
  await run(6000);
  expect(await published(app, 'fanfares.show')).toHaveLength(1);
});
