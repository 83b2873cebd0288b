import type { PersType } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import { shuffled, someOf } from '#engine/utils/random';
import { fitted } from '#kit/cast/figures';
import { BOXES, NUMBERS, ROUNDS } from './config.ts';

/** What number is asked for, and who is on the plates: on one of them there are just so many. */
export interface Round {
  asked: number;
  loads: readonly (readonly Pers[])[];
}

/** Every round asks for another number, and every plate carries another kind. */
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

/** They stand ready for their plate. */
const makePerses = (kind: PersType, count: number): Pers[] =>
  Array.from({ length: count }, (_, index) => fitted(kind, { w: 150, h: 150 }, { index }));
