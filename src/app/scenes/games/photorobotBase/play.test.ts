import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import type { Pers } from '#components/pers/pers';
import { line } from '#test/hands';
import { type App, openGame, placeOf } from '#test/openApp';
import { nextMove } from '#test/robot';
import { forget, heard, playing } from '#test/witness';
import type { PhotorobotBase } from './photorobotBase.ts';

/**
 * Returns the state of each figure. "!" means that the game accepts the figure as complete. Otherwise, "T" means that the top strip shows the same
 * character as the middle part and the small picture, and "B" means this for the bottom strip.
 */
const solved = ({ page }: App) =>
  page.evaluate(() => {
    const game = window.game.sceneManager.active as PhotorobotBase;
    const seen = (pers: Pers) => pers.getAnimation().spine.spineData;
    return game['figures'].map(({ state, strips }, i) => {
      if (state === 'complete') return '!';
      const middle = ['persCenter', 'persCenterEyes'].map((name) => game.content.get<Pers>(`${name}${i}`)!);
      const wish = game.content.get<Container>(`persWish${i}`)!.children.at(-1) as Pers;
      const isRight = (pers: Pers) => pers.parent!.visible && [...middle, wish].every((wanted) => seen(wanted) === seen(pers));
      return strips.map(({ side, perses }) => (perses.some(isRight) ? side[0] : '')).join('');
    });
  });

test('strips move by swipes and taps, one at a time, and only the right top and bottom complete a character', async () => {
  const app = await openGame('zs2_puzzles');
  const { hands, run } = app;
  const strip = async (figure: number, y: number, x = 0) => {
    const eyes = await placeOf(app, `persCenterEyes${figure}`);
    return { x: eyes.x + x, y: eyes.y + y };
  };
  const [top, bottom, arrow] = [await strip(0, -150), await strip(0, 150), await strip(1, -166, 264)];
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
  // The arrow next to a strip can be touched up to its outer edge.
  await hands.press(top);
  await hands.tap(arrow, 1);
  await hands.cancel();
  await run(300);
  expect(await solved(app)).toEqual(['', '', '']);
  await hands.tap(arrow);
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

test('the hand pulls a slice with it, which slides back when a finger touches the screen', async () => {
  const app = await openGame('photorobotCircus');
  const pulled = () =>
    app.page.evaluate(() => {
      const game = window.game.sceneManager.active as PhotorobotBase;
      return game['figures'].flatMap(({ strips }) => strips.map(({ offset }) => Math.round(offset))).filter(Boolean);
    });
  await nextMove(app);
  await app.run(2000);
  const [offset, ...others] = await pulled();
  expect(offset).toBeGreaterThan(100);
  expect(others).toEqual([]);
  await app.hands.press({ x: 960, y: 40 });
  await app.run(300);
  expect(await pulled()).toEqual([]);
});
