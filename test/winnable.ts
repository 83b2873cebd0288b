import { expect, test } from 'vitest';
import { type App, enterGame, leaveGame, openApp, openGame } from './openApp.ts';
import { play } from './robot.ts';

const CHILDREN = [
  { width: 1440, clumsy: false },
  { width: 1920, clumsy: true },
  { width: 2340, clumsy: false },
];

/** What holds for every game: a child can win it by touch on any screen, and playing it again and again leaves nothing behind. */
export function winnable(id: string): void {
  test.for(CHILDREN)(`${id} is won by touch on a surface of $width, clumsy: $clumsy`, async ({ width, clumsy }) => {
    await play(await openGame(id, { width, seed: width }), { clumsy });
  });

  test(`${id} leaves nothing behind, whenever it is left`, async () => {
    const app = await openApp();
    const once = await costOf(app, id, 0);
    const oftener = await costOf(app, id, 10);
    expect(oftener).toEqual({ ...once, textures: expect.toSatisfy((count) => count <= once.textures) });
  });
}

/** Plays a game, begins it anew so many times, each time a little later, and counts what the map has to bear afterwards. */
async function costOf(app: App, id: string, replays: number) {
  await enterGame(app, id);
  for (let replay = 1; replay <= replays; replay++) {
    await app.run(replay * 900);
    await app.page.evaluate(replayGame);
  }
  await leaveGame(app);
  // By then the music has come in and the plates stand still.
  await app.run(5000);
  const { listeners, timers, tweens, assets, textures } = await app.page.evaluate(() => window.game.count());
  return { listeners, timers, tweens, assets, textures };
}

/** In the page: starts the running game anew and plays until it stands again. */
async function replayGame(): Promise<void> {
  const { sceneManager, broadcast } = window.game;
  let isBack = false;
  broadcast.once('scene.reset.complete', () => (isBack = true));
  sceneManager.active!.reset();
  await testClock.run(30_000, () => isBack);
  // Touches find only what has been drawn.
  await testClock.run(1);
}
