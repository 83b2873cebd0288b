import type { OwnMoves } from '#test/robot';
import type { PathDrawer } from '../tracing/pathDrawer';

/** The first hint waits for a touch, and a hint may come before the water has reached the shape. */
const moves: OwnMoves = async ({ page }, hint) => {
  const { isOpen, isTouched } = await page.evaluate(() => ({
    isOpen: (Reflect.get(window.game.sceneManager.active!, 'drawer') as PathDrawer).isOpen,
    isTouched: witness.events.some(({ name }) => name === 'input.clickStart'),
  }));
  if (hint) return hint.kind === 'draw' && !isOpen ? 'wait' : undefined;
  return isOpen && !isTouched ? { path: [{ x: 700, y: 1000 }] } : undefined;
};
export default moves;
