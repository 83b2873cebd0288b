import type { Spine } from '#engine/animations/spine';
import type { OwnMoves } from '#test/robot';

/**
 * The game shows the strokes with a hand of its own. The robot that plays the game in tests reads the path of the fingertip from this hand's
 * skeleton.
 */
const moves: OwnMoves = async ({ page }, hint) => {
  if (hint) return undefined;
  const path = await page.evaluate(() => {
    const hand = window.game.sceneManager.active!.content.get<Spine>('helperHand')!;
    const entry = hand.visible && hand.spine.state.getCurrent(0);
    if (!entry) return undefined;
    const { trackTime, animation } = entry;
    const tipAt = (time: number) => {
      entry.trackTime = time;
      hand.update();
      const { x, y } = hand.getSlot('hand').getGlobalPosition();
      return { x, y };
    };
    const way = Array.from({ length: 50 }, (_, i) => tipAt(0.4 + ((animation.duration - 0.6) * i) / 49));
    tipAt(trackTime);
    return way;
  });
  return path && { path };
};
export default moves;
