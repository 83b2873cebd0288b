import { expect, test } from 'vitest';
import { zigzag } from './hands.ts';
import { openGame } from './openApp.ts';
import { PLAIN_GAME } from './plainGame.ts';
import { forget, published } from './witness.ts';

test('while one finger is down, the app gets exactly the movements of a second one', async () => {
  const app = await openGame(PLAIN_GAME, { language: 'de' });
  const { hands, page } = app;
  const path = zigzag({ x: 100, y: 900, width: 120, height: 60 });
  expect(path.map(({ x, y }) => `${x} ${y}`)).toEqual(['100 900', '160 900', '220 900', '220 960', '160 960', '100 960']);
  expect(await page.evaluate(() => performance.getEntriesByType('resource').some(({ name }) => name.endsWith('/de.json')))).toBe(true);

  await hands.press({ x: 1800, y: 900 }, 1);
  await hands.press(path[0]!, 2);
  await forget(app);
  await hands.slide(path.slice(1), 2);
  await hands.lift(2);
  expect(await published(app, 'input.hold')).toEqual(path.slice(1).map((at) => [at, 2]));
  expect(await published(app, 'input.click')).toEqual([[path.at(-1), 2]]);
  expect(await page.evaluate(() => [1, 2].map((id) => window.game.renderer.hasPointer(id)))).toEqual([true, false]);
});
