/*
 * Draws many random games and checks the rules that hold within a stage and from one stage to the
 * next.
 */
import { expect, test } from 'vitest';
import { drawStages } from './stages.ts';

test('every stage can be solved with 1 to 10 weights, and begins on the floor where the previous one ended', () => {
  const counts = new Set<number>();
  for (let play = 0; play < 300; play++) {
    let floor = 0;
    for (const { count, startPers, startBus, stacks } of drawStages(3)) {
      const right = stacks.filter((stack) => [stack < count, stack === count, stack > count][startBus]);
      // Stacks are clamped to 1 to 10. One character gets 1, 2 and 3, two of which are more; ten
      // get 8, 9 and 10, two of which are fewer.
      expect(right).toHaveLength(startBus !== 1 && (count === 1 || count === 10) ? 2 : 1);
      const [least, middle, most] = stacks.toSorted((a, b) => a - b) as [number, number, number];
      expect([least >= 1, middle - least, most - middle, most <= 10]).toEqual([true, 1, 1, true]);
      expect([startPers, startBus === floor]).toEqual([floor, false]);
      floor = startBus;
      counts.add(count);
    }
  }
  expect(counts.size).toBe(10);
});
