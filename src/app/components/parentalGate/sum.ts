import { randomInt } from '#engine/utils/random';

/** Returns an addition with a result of up to ten, and three different answers. `right` is the index of the right one. */
export function drawSum(): { question: string; answers: number[]; right: number } {
  const different = new Set<number>();
  while (different.size < 3) different.add(randomInt(2, 10));
  const answers = [...different];
  const right = randomInt(0, 2);
  const first = randomInt(1, answers[right]!);
  return { question: `${first} + ${answers[right]! - first} = ?`, answers, right };
}
