/*
 * Checks the rules for sums on 300 random draws, since a single draw could meet them by chance.
 */
import { expect, test } from 'vitest';
import { drawSum } from './sum.ts';

test('there are three different answers up to ten, and the right one can be at any position', () => {
  const sums = Array.from({ length: 300 }, drawSum);
  for (const { question, answers, right } of sums) {
    // The second number can be 0, as in "7 + 0 = ?".
    const [, a, b] = /^([1-9]|10) \+ (\d) = \?$/.exec(question)!.map(Number);
    expect(answers[right]).toBe(a! + b!);
    expect(new Set(answers.filter((answer) => answer >= 2 && answer <= 10)).size).toBe(3);
  }
  expect(new Set(sums.map(({ right }) => right)).size).toBe(3);
});
