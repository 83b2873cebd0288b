import type { OwnMoves } from '#test/robot';

/**
 * Makes the test hold a character under the water long enough. The helper hand shows the way to the water, but not how long the character has to stay
 * there.
 */
export const washingMoves =
  (washMs: number): OwnMoves =>
  async (_app, hint) =>
    hint && hint.path.at(-1)!.y < 400 ? { ...hint, holdMs: washMs + 100 } : hint;
