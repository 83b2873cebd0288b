import type { PersType } from '#components/pers/baseConfig';
import { randomOf, shuffled } from '#engine/utils/random';
import { COUNTS, SHELVES, STAGES } from './config.ts';

/** A round of the game. Each shelf, from top to bottom, has a group of one kind. One of the groups has as many characters as there are weights. */
export interface Stage {
  kinds: readonly PersType[];
  counts: readonly number[];
  weights: number;
}

/** Returns the rounds of a game. Each round has a different number of weights. */
export function chooseStages(kinds: readonly PersType[]): Stage[] {
  const asked: number[] = [];
  return Array.from({ length: STAGES }, (_, i) => {
    const counts = chooseCounts();
    const weights = randomOf(counts.filter((count) => !asked.includes(count)))!;
    asked.push(weights);
    return { kinds: kinds.slice(i * SHELVES, (i + 1) * SHELVES), counts, weights };
  });
}

/** Returns a different number of characters for each shelf, from top to bottom. Five characters stand in two rows, and never on the top shelf. */
function chooseCounts(): number[] {
  const [first, second, third, fourth] = shuffled(COUNTS) as [number, number, number, number];
  return [first === Math.max(...COUNTS) ? fourth : first, second, third];
}
