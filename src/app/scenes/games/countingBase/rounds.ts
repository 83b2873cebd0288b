import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { shuffled, someOf } from '#engine/utils/random';
import { fitted } from '#kit/cast/figures';
import { BOXES, NUMBERS, ROUNDS, seats } from './config.ts';

/** The requested number, and the characters on each plate. Exactly one plate has the requested number. */
export interface Round {
  asked: number;
  loads: readonly (readonly Pers[])[];
}

/** Returns the rounds of a game. Each round asks for a different number, and each plate has a different kind of character. */
export function chooseRounds(kinds: readonly PersType[]): Round[] {
  const numbers = someOf(NUMBERS, ROUNDS);
  return numbers.map((asked, round) => {
    const others = someOf(
      NUMBERS.filter((number) => number !== asked),
      BOXES - 1,
    );
    const counts = shuffled([asked, ...others]);
    return { asked, loads: counts.map((count, box) => makePerses(kinds[round * BOXES + box]!, count)) };
  });
}

const makePerses = (kind: PersType, count: number): Pers[] =>
  Array.from({ length: count }, (_, index) => fitted(kind, seats[count]!.room, { index }));
