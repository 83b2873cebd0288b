/*
 * Repeats the random draw 500 times and checks the rules of the levels.
 */
import { expect, test } from 'vitest';
import { drawLevels } from './levels.ts';

test('of three different crowds exactly one fills the free windows', () => {
  for (let play = 0; play < 500; play++) {
    const levels = drawLevels();
    for (const { windows, aboard, crowds } of levels) {
      // With three crowds, the set reaches size 3 only if they differ and lie within 1 to 10.
      expect(new Set(crowds.filter((count) => count >= 1 && count <= 10)).size).toBe(3);
      expect(crowds).toContain(windows - aboard);
    }
    expect(levels).toMatchObject([{ aboard: 0, windows: levels[0]!.crowds[0] }, { aboard: 1 }, { aboard: expect.toSatisfy((n) => n > 0) }]);
  }
});
