import { randomOf, someOf } from '#engine/utils/random';
import { AVAILABLE_PIECES, creamKey } from './config.ts';

/** What one play is about. */
export interface Level {
  number: number;
  /** The frames of the three tubes' creams, and the tube that is chosen at first. */
  creams: readonly string[];
  firstTube: number;
  /** The frame of all decorations. */
  piece: string;
  /** How many candles each box holds; one of them is the number. */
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
