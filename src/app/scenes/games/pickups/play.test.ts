import { expect, test } from 'vitest';
import { type App, openGame, placeOf } from '#test/openApp';
import { makeMoves } from '#test/robot';
import { winnable } from '#test/winnable';
import { forget, heard, published } from '#test/witness';
import type Pickups from './entry.ts';

winnable('pickups', { moves: 9, says: [/^pers_name_/], refuses: ['outOnTopUp'], sign: { on: 'pers', tells: 'picture' } });

/**
 * Waits until `count` characters roll between the x coordinates `from` and `to`, which are relative to the centre of the screen. Returns the
 * positions of these characters, beginning with the one in front.
 */
const waitForRollers = ({ page }: App, from: number, to: number, count = 1) =>
  page.evaluate(
    async ({ from, to, count }) => {
      const { sceneManager, renderer } = window.game;
      const lost = (sceneManager.active as Pickups)['lost'].perses;
      const middle = renderer.width / 2;
      const there = () => lost.filter(({ state, x }) => state === 'rolling' && x - middle > from && x - middle < to);
      await testClock.run(60_000, () => there().length >= count);
      return there()
        .sort((a, b) => b.x - a.x)
        .map(({ x, y }) => ({ x, y }));
    },
    { from, to, count },
  );

const taken = async (app: App) => (await heard(app, /scaleIn/)).length;

async function pickAndDrop(app: App, at: { x: number; y: number }): Promise<void> {
  await app.hands.press(at);
  await app.run(150);
  await app.hands.lift();
}

test('characters can be taken only in the window, and when one has been taken, the others there roll on', async () => {
  const app = await openGame('pickups');
  for (const [from, to] of [
    [-600, -480],
    [620, 800],
  ] as const)
    await pickAndDrop(app, (await waitForRollers(app, from, to))[0]!);
  expect(await taken(app)).toBe(0);

  const [, second] = await waitForRollers(app, -320, 480, 2);
  await pickAndDrop(app, second!);
  expect([await taken(app), await heard(app, /^pers_name_/)]).toEqual([1, [expect.any(String)]]);
  await pickAndDrop(app, (await waitForRollers(app, -200, 570))[0]!);
  expect(await taken(app)).toBe(1);

  await pickAndDrop(app, (await waitForRollers(app, -320, -200))[0]!);
  expect(await taken(app)).toBe(2);
  expect(await published(app, 'moscot.character.event')).toEqual([]);
});

test('if the settings name the game, the mascot floats next to the tube, and fades before the celebration', async () => {
  const app = await openGame('pickups', { remotes: { app_sc_MainCharacter: { Sources: ['pickups'] } } });
  const { x, y } = await placeOf(app, 'mascot');
  await app.hands.tap({ x, y: y - 200 });
  expect((await published(app, 'moscot.character.event')).at(-1)).toEqual([
    { source: 'Pickups', eventName: 'app_sc_mainCharacterClicked' },
  ]);
  // In the window of the tube, where characters can be taken, they roll below this y.
  expect((await waitForRollers(app, -200, 400))[0]!.y).toBeGreaterThan(824);
  await makeMoves(app, 9);
  // The last truck drives off after a second. From then on, its passengers are silent.
  await app.run(1400);
  await forget(app);
  const untilFinish = await app.page.evaluate(async () => {
    const game = window.game.sceneManager.active as Pickups;
    const mascot = game['mascot']!;
    await testClock.run(6000, () => mascot.alpha === 0);
    const { stage } = game;
    await testClock.run(300);
    return [mascot.alpha, stage, game.stage];
  });
  expect(untilFinish).toEqual([0, 'started', 'startFanfare']);
  expect(await heard(app, /pers_/)).toEqual([]);
});
