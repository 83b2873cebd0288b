import { expect, test } from 'vitest';
import { zigzag } from './hands.ts';
import { openGame } from './openApp.ts';
import { PLAIN_GAME } from './plainGame.ts';
import { forget, published } from './witness.ts';

test('while one finger is down, the app gets exactly the movements of a second one, and is told in each frame where it is', async () => {
  const app = await openGame(PLAIN_GAME, { language: 'de', frameTimes: [25] });
  const { hands, page } = app;
  const path = zigzag({ x: 100, y: 900, width: 120, height: 60 });
  expect(path.map(({ x, y }) => `${x} ${y}`)).toEqual(['100 900', '160 900', '220 900', '220 960', '160 960', '100 960']);
  expect(await page.evaluate(() => performance.getEntriesByType('resource').some(({ name }) => name.endsWith('/de.json')))).toBe(true);

  await hands.press({ x: 1800, y: 900 }, 1);
  await hands.press(path[0]!, 2);
  await forget(app);
  const waits = await page.evaluateHandle(() => {
    const ms: number[] = [];
    window.game.broadcast.subscribe('input.hold', () => ms.push(performance.now() - window.game.time.lastTime));
    return ms;
  });
  await hands.slide(path.slice(1), 2);
  await hands.lift(2);
  const told = await published(app, 'input.hold');
  expect(told.map(([{ x, y }, finger]) => `${x} ${y} ${finger}`)).toEqual(['190 900 2', '220 960 2', '130 960 2', '100 960 2']);
  expect(await waits.jsonValue(), 'time from the last frame to each report').toEqual(told.map(() => expect.closeTo(25)));
  expect(await published(app, 'input.click')).toEqual([[path.at(-1), 2]]);
  expect(await page.evaluate(() => [1, 2].map((id) => window.game.renderer.hasPointer(id)))).toEqual([true, false]);
});
