import { line } from '#test/hands';
import type { OwnMoves } from '#test/robot';
import type { PersEgg } from './persEgg';

/** The hand shows nothing for the last bucket. */
const moves: OwnMoves = async ({ page }) => {
  const way = await page.evaluate(() => {
    const game = window.game.sceneManager.active!;
    const waiting: PersEgg[] = Reflect.get(game, 'clutch').waiting;
    if (waiting.length > 3 || !Reflect.get(game, 'clutch').mayTake) return undefined;
    return [waiting[0]!.getGlobalPosition(), Reflect.get(game, 'bucket').goal].map(({ x, y }) => ({ x, y }));
  });
  return way && { path: line(way[0]!, way[1]!) };
};
export default moves;
