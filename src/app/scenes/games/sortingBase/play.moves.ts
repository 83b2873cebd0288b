import { line } from '#test/hands';
import type { OwnMoves } from '#test/robot';
import type { Roller } from './roller';

/** The hand shows only who is in the middle of the tube just when it comes; for the last ones that can take minutes. */
const moves: OwnMoves = async ({ page }, hint) => {
  if (hint) return undefined;
  const way = await page.evaluate(() => {
    const { sceneManager, renderer } = window.game;
    const lost: Roller[] = Reflect.get(sceneManager.active!, 'lost').perses;
    const next =
      lost.length <= 3 &&
      lost.find(({ state, dragEnabled, x }) => state === 'rolling' && dragEnabled && Math.abs(x - renderer.width / 2) < 300);
    return next && [next.getGlobalPosition(), next.truck.seats.next].map(({ x, y }) => ({ x, y }));
  });
  return way ? { path: line(way[0]!, way[1]!) } : undefined;
};
export default moves;
