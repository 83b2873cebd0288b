import type { OwnMoves } from '#test/robot';

/**
 * Makes the test robot hold a character under the water long enough. The robot copies the helper hand, which does not show how long to stay there.
 */
export const washingMoves =
  (washMs: number): OwnMoves =>
  async (_app, hint) =>
    hint && hint.path.at(-1)!.y < 600 ? { ...hint, holdMs: washMs + 100 } : hint;
