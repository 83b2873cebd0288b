import type { OwnMoves } from '#test/robot';

/** The hand shows the way under the water, but not that one has to stay there. The robot asks for each hint as soon as it is idle. */
export const washingMoves =
  (washMs: number): OwnMoves =>
  async ({ page }, hint) => {
    if (hint) return hint.path.at(-1)!.y < 400 ? { ...hint, holdMs: washMs + 100 } : hint;
    await page.evaluate(() => window.game.broadcast.publish('helperHand.ready'));
    return undefined;
  };
