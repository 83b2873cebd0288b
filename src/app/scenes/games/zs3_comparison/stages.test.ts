import { expect, test } from 'vitest';
import { drawStages } from './stages.ts';

test('every stage can be solved with 1 to 10 weights, and begins on the floor where the last one ended', () => {
  const counts = new Set<number>();
  for (let play = 0; play < 300; play++) {
    let floor = 0;
    for (const { count, startPers, startBus, stacks } of drawStages(3)) {
      const right = stacks.filter((stack) => [stack < count, stack === count, stack > count][startBus]);
      expect(right).toHaveLength(startBus !== 1 && (count === 1 || count === 10) ? 2 : 1);
      expect(new Set(stacks.filter((stack) => stack >= 1 && stack <= 10)).size).toBe(3);
      expect([startPers, startBus === floor]).toEqual([floor, false]);
      floor = startBus;
      counts.add(count);
    }
  }
  expect(counts.size).toBe(10);
});
