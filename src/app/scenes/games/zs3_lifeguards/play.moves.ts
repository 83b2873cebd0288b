import type { HelperHand } from '#components/helperHand/helperHand';
import type { OwnMoves } from '#test/robot';
import type Lifeguards from './entry.ts';

/**
 * After a wrong group, the hand shows nothing until the next helicopter arrives. The robot that plays the game in tests then finds the right group by
 * itself: it taps the group, or steers towards it.
 */
const moves: OwnMoves = async ({ page }, hint) => {
  if (hint) return undefined;
  return page.evaluate(() => {
    const game = window.game.sceneManager.active as Lifeguards;
    const { steering, figure } = game['helicopter'];
    if ((window.game.helperHand as HelperHand)['active'] || !steering.enabled || steering.state) return undefined;
    const ways = game['castaways'].groups
      .filter(({ count }) => count === game['persCount'])
      .map((group) => {
        const { x, y } = group.getGlobalPosition();
        return game['world'].shortest({ x: x - figure.x, y: y - figure.y });
      });
    const way = ways.sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y))[0]!;
    const at = { x: figure.x + way.x, y: figure.y + way.y + 15 };
    const isInView = at.x > 100 && at.x < window.game.renderer.width - 100 && at.y > 150 && at.y < 1060;
    if (isInView) return { path: [at] };
    const far = Math.hypot(way.x, way.y);
    const to = { x: figure.x + (300 * way.x) / far, y: figure.y + (300 * way.y) / far };
    return { path: [to], holdMs: Math.min(2000, far) };
  });
};
export default moves;
