import { expect, test } from 'vitest';
import { type App, enterGame, leaveGame, openApp, placeOf, untilShown } from '#test/openApp';
import { play, watchHints } from '#test/robot';
import allGames from '../../../assets/config/remotes_all_games.json' with { type: 'json' };

const GAMES = allGames.app_gp_MapConfig.Units.map(({ Name }) => Name);

// Each game is won for real: its own tests count what it leaves behind only after its first moves.
test('an afternoon of all games, one after the other by "next", leaves the app as it was', { timeout: 1_800_000 }, async () => {
  const app = await openApp({ width: 1440, path: '?games=all', ownWindow: true });
  // The robot's own listeners are there before the count.
  await app.page.evaluate(watchHints);
  const before = await burdenOfMap(app);

  await enterGame(app, GAMES[0]!);
  for (const [i, id] of GAMES.entries()) {
    await play(app);
    await celebrate(app);
    await app.hands.tap(await placeOf(app, 'nextButtonRound'));
    await untilShown(app, `game_${GAMES[(i + 1) % GAMES.length]}`);
    expect(app.complaints, `complaints in ${id} and after it`).toEqual([]);
  }
  await leaveGame(app);

  const after = await burdenOfMap(app);
  for (const [what, count] of Object.entries(after)) expect.soft(count, what).toBeLessThanOrEqual(Reflect.get(before, what));
});

/** Until the round buttons stand in the middle. Long frames get there sooner. */
function celebrate({ page }: App): Promise<void> {
  return page.evaluate(async () => {
    const FRAME_MS = 100;
    const next = window.game.stage.ui.getChildByLabel('nextButtonRound', true)!;
    await testClock.run(60_000, () => next.visible, FRAME_MS);
    await testClock.run(1000, undefined, FRAME_MS);
  });
}

/** Once all has come that follows the map. Its icons act and sound in turns, so the least of some seconds counts, until only the music is heard. */
function burdenOfMap({ page }: App): Promise<Record<string, number>> {
  return page.evaluate(async () => {
    await testClock.run(60_000, () => window.game.gamesRegistry.isComplete);
    await testClock.run(10_000);
    const least: Record<string, number> = { ...window.game.count() };
    const enough = testClock.now + 10_000;
    await testClock.run(60_000, () => {
      for (const [what, count] of Object.entries(window.game.count())) least[what] = Math.min(least[what]!, count);
      return testClock.now > enough && least.sounds === 1;
    });
    return least;
  });
}
