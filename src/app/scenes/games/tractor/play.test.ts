/*
 * Plays the tractor game in the opened app. The first check wins it in four moves; the second
 * steps the clock through the timers of the sky, then wins and listens for the departure.
 */
import { expect, test } from 'vitest';
import { openGame, placeOf } from '#test/openApp';
import { makeMoves } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';

winnable('tractor', { moves: 4, says: [/^pers_name_/, /^correct_/], loops: ['tractorIdleLoop'] });

test('the sky moves on its timers, the mascot rides along if the settings ask for it, and the last train leaves at once', async () => {
  const app = await openGame('tractor', { remotes: { app_sc_MainCharacter: { Sources: ['tractor'] } } });
  const pad = await placeOf(app, 'rocket');
  await app.run(12_000);
  expect(await placeOf(app, 'rocket')).toEqual(pad);
  // The flight lasts only 700 to 1000 ms, so the clock stops as soon as the rocket is high enough;
  // a fixed step could miss it.
  await app.page.evaluate(() => testClock.run(3000, () => window.game.stage.getChildByLabel('rocket', true)!.y < 250));
  expect((await placeOf(app, 'rocket')).y).toBeLessThan(250);
  await app.run(8000);
  expect(await placeOf(app, 'rocket')).toEqual(pad);
  expect(await heard(app, /starFly/)).toEqual([]);
  await app.run(2700);
  expect(await heard(app, /starFly/)).toHaveLength(1);
  expect((await placeOf(app, 'planet')).x).toBeGreaterThan(-100);
  expect(await published(app, 'moscot.character.event')).toEqual([[{ source: 'Tractor', eventName: 'app_sc_mainCharacterShow' }]]);

  await makeMoves(app, 4);
  // Drops the earlier sounds, so that only those after the last move count.
  await forget(app);
  await app.run(500);
  expect(await heard(app, /^tractorAction/)).toHaveLength(1);
});
