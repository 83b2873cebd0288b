import { line } from '#test/hands';
import type { OwnMoves } from '#test/robot';
import { bucketsCount } from './config.ts';
import type FunnyEggs from './entry.ts';

/** Lets the test robot bring the last eggs to their bucket. The helper hand does not show how, because no other eggs are left. */
const moves: OwnMoves = async ({ page }, hint) => {
  if (hint) return undefined;
  const way = await page.evaluate((last) => {
    const game = window.game.sceneManager.active as FunnyEggs;
    const { waiting, mayTake } = game['clutch'];
    if (!mayTake || waiting.length > last) return undefined;
    const { x, y } = waiting[0]!.getGlobalPosition();
    return { from: { x, y }, to: game['bucket'].goal };
  }, bucketsCount);
  return way && { path: line(way.from, way.to) };
};
export default moves;
