import type { OwnMoves } from '#test/robot';
import type { PathDrawer } from '../tracing/pathDrawer';

/** A hint may come before the water has reached the shape. */
const moves: OwnMoves = async ({ page }, hint) => {
  if (hint?.kind !== 'draw') return undefined;
  const isOpen = await page.evaluate(() => (Reflect.get(window.game.sceneManager.active!, 'waterworks').drawer as PathDrawer).isOpen);
  return isOpen ? undefined : 'wait';
};
export default moves;
