import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import { line } from '#test/hands';
import { type App, openGame, placeOf } from '#test/openApp';
import { nextMove } from '#test/robot';
import { forget, heard, playing } from '#test/witness';
import type { PhotorobotBase } from './photorobotBase.ts';

/**
 * Returns the state of each figure. "!" means that the game accepts the figure as complete. Otherwise, "T" means that the top strip shows the same
 * character as the middle part, and "B" means this for the bottom strip.
 */
const solved = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as PhotorobotBase;
    const seen = (pers: Pers) => pers.getAnimation().spine.spineData;
    return game['figures'].map(({ state, strips }, i) => {
      if (state === 'complete') return '!';
      const middle = ['persCenter', 'persCenterEyes'].map((name) => game.content.get<Pers>(`${name}${i}`)!);
      const isRight = (pers: Pers) => pers.parent!.visible && middle.every((wanted) => seen(wanted) === seen(pers));
      return strips.map(({ side, perses }) => (perses.some(isRight) ? side[0] : '')).join('');
    });
  });

test('strips move by swipes and taps, one at a time, and only the right top and bottom complete a character', async () => {
  const app = await openGame('zs2_puzzles');
  const { hands, run } = app;
  const strip = async (figure: number, y: number) => {
    const eyes = await placeOf(app, `persCenterEyes${figure}`);
    return { x: eyes.x, y: eyes.y + y };
  };
  const [top, bottom, other] = [await strip(0, -150), await strip(0, 150), await strip(1, -150)];
  const swipe = async (from: typeof top, by: number, restMs = 0) => {
    await hands.press(from);
    await hands.slide(line(from, { ...from, x: from.x + by }, 3).slice(1));
    await run(restMs);
    await hands.lift();
    await run(300);
  };

  // A strip takes no touches while it spins.
  await run(1100);
  await swipe(top, -150);
  await run(3000);
  expect(await solved(app)).toEqual(['', '', '']);
  expect(await heard(app, /whoosh/)).toEqual([]);

  // The first touch moves too little for a swipe. Both touches last too long for a tap.
  await swipe(top, -95, 300);
  await swipe(bottom, 0, 300);
  expect(await solved(app)).toEqual(['', '', '']);

  // While a finger holds one strip, the other strips cannot be moved. After the touch has been cancelled, they can be moved again.
  await hands.press(top);
  await hands.tap(other, 1);
  await hands.cancel();
  await run(300);
  expect(await solved(app)).toEqual(['', '', '']);
  await hands.tap(other);
  await run(300);
  expect(await solved(app)).toEqual(['', 'T', '']);

  // A quick swipe that ends on the strip does not count as a tap as well.
  await swipe(top, -106);
  await swipe(bottom, -150);
  expect(await solved(app)).toEqual(['T', 'T', '']);
  expect(await heard(app, /correct|pers_name/)).toEqual([]);

  await swipe(bottom, -150);
  expect(await solved(app)).toEqual(['!', 'T', '']);
  expect(await heard(app, /correct|pers_name/)).toEqual([expect.stringMatching(/^pers_name_/), 'system_correct_short']);

  await swipe(await strip(1, 150), -150);
  expect(await solved(app)).toEqual(['!', '!', '']);
  expect(await playing(app, /^pers_name/), 'one voice says the names').toHaveLength(1);

  await forget(app);
  await swipe(top, 150);
  expect(await heard(app, /whoosh|correct/)).toEqual([]);
});

test('the hand swipes to the right from a wrong part; only the part that a finger drags moves, and it fades', async () => {
  const app = await openGame('photorobotCircus');
  const { path } = await nextMove(app);
  const from = path[0]!;
  expect(path.at(-1)).toEqual({ x: from.x + 300, y: from.y });
  await app.hands.press(from);
  await app.hands.slide(line(from, { ...from, x: from.x - 60 }, 3).slice(1));
  const moved = await app.page.evaluate(() => {
    const game = window.game.sceneManager.active as PhotorobotBase;
    const parts = game['figures'].flatMap(({ strips }) => strips.flatMap(({ perses }) => perses.map(({ parent }) => parent!)));
    return parts.flatMap(({ visible, x, alpha }) => (visible && x ? [{ x, alpha }] : []));
  });
  expect(moved).toEqual([{ x: -60, alpha: 0.6 }]);
});
