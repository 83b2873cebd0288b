import { randomOf, someOf } from '#engine/utils/random';
import { AVAILABLE_PIECES, creamKey } from './config.ts';

/** Random choices for one play. */
export interface Level {
  number: number;
  /** Picture keys of the cream in each of the three tubes. */
  creams: readonly string[];
  /** Index of the tube that is selected at the start. */
  firstTube: number;
  /** Picture key of the decorations, which all look the same. */
  piece: string;
  /** Number of candles in each box. Exactly one box has as many candles as the number on the cake. */
  boxCounts: readonly number[];
}

export function drawLevel(creamCount: number): Level {
  const threeOf = (count: number) => someOf([...Array(count).keys()], 3);
  const boxCounts = threeOf(10).map((i) => i + 1);
  return {
    number: randomOf(boxCounts)!,
    creams: threeOf(creamCount).map(creamKey),
    firstTube: randomOf([0, 1, 2])!,
    piece: randomOf(AVAILABLE_PIECES)!,
    boxCounts,
  };
}
