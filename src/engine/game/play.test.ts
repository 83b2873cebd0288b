import { expect, test } from 'vitest';
import { type App, enterGame, leaveGame, openGame } from '#test/openApp';
import { PLAIN_GAME } from '#test/plainGame';
import { play } from '#test/robot';

test('ten games leave no more in memory than one, even if every touch has a new id, as on an iPhone', async () => {
  const app = await openGame(PLAIN_GAME);
  app.hands.hasNewIds = true;
  const left: number[] = [];
  for (let i = 0; i < 10; i++) {
    if (i) await enterGame(app, PLAIN_GAME);
    await play(app);
    await leaveGame(app);
    left.push(await displayObjects(app));
  }
  // A few touched objects may remain, because the renderer keeps its last events.
  expect(left.at(-1)).toBeLessThan(left[0]! + 5);
});

/** Returns the number of display objects in memory, whether they are on the stage or not. */
async function displayObjects({ page }: App): Promise<number> {
  const devtools = await page.context().newCDPSession(page);
  const { result: prototype } = await devtools.send('Runtime.evaluate', { expression: 'Object.getPrototypeOf(game.stage)' });
  const { objects } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: prototype.objectId! });
  const functionDeclaration = 'function () { return this.length }';
  const { result: count } = await devtools.send('Runtime.callFunctionOn', { objectId: objects.objectId!, functionDeclaration });
  await devtools.detach();
  return count.value;
}
