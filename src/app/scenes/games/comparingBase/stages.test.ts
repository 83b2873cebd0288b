/*
 * Deals 200 random games from the first nine character kinds and checks what must hold in each,
 * since a single random draw could pass by luck.
 */
import { expect, test } from 'vitest';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { chooseStages } from './stages.ts';

test('every stage shows three groups of different sizes, and asks for one of them with a new number each time', () => {
  const kinds = Object.values(PersTypes).slice(0, 9);
  for (let game = 0; game < 200; game++) {
    const stages = chooseStages(kinds);
    // Order counts too: the kinds must reach the shelves exactly as they were given.
    expect(stages.flatMap((stage) => stage.kinds)).toEqual(kinds);
    expect(new Set(stages.map(({ weights }) => weights)).size).toBe(3);
    for (const { counts, weights } of stages) {
      expect(new Set(counts).size).toBe(3);
      expect(counts).toContain(weights);
      expect(counts[0], 'the top shelf has room for only one row').toBeLessThan(5);
    }
  }
});
