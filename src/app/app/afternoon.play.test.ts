import { expect, test } from 'vitest';
import { type App, enterGame, leaveGame, openApp, placeOf, untilShown } from '#test/openApp';
import { play, watchHints } from '#test/robot';
import allGames from '../../../assets/config/remotes_all_games.json' with { type: 'json' };

const scenes = import.meta.glob('../scenes/games/*/entry.ts');
const GAMES = allGames.app_gp_MapConfig.Units.map(({ Name }) => Name).filter((id) => `../scenes/games/${id}/entry.ts` in scenes);

// Plays every game to its end. The games' own tests also check what is left in memory, but only after a few moves.
test('playing all games one after the other with "next" leaves nothing in memory', { timeout: 1_800_000 }, async () => {
  const app = await openApp({ width: 1440, path: '?games=all', ownWindow: true });
  // Adds the event listeners of the test before the first count. Otherwise, they would look like listeners that a game has left behind.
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

/** Runs the app until the celebration is over and its round buttons are in the centre of the screen. Long frames make the test faster. */
function celebrate({ page }: App): Promise<void> {
  return page.evaluate(async () => {
    const FRAME_MS = 100;
    const next = window.game.stage.ui.getChildByLabel('nextButtonRound', true)!;
    await testClock.run(60_000, () => next.visible, FRAME_MS);
    await testClock.run(1000, undefined, FRAME_MS);
  });
}

/**
 * Returns how many objects of each kind the app keeps in memory while the map is shown. Icons add some while they play their animations and sounds.
 * So this counts for at least ten seconds and returns the lowest numbers.
 */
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
