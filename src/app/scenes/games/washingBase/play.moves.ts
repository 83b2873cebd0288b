import type { OwnMoves } from '#test/robot';

/** The hand shows the way under the water, but not that one has to stay there. */
export const washingMoves =
  (washMs: number): OwnMoves =>
  async (_app, hint) =>
    hint && hint.path.at(-1)!.y < 400 ? { ...hint, holdMs: washMs + 100 } : hint;
