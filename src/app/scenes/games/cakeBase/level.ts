import { randomOf, someOf } from '#engine/utils/random';
import { AVAILABLE_PIECES, creamKey } from './config.ts';

/** Random choices for one play. */
export interface Level {
  number: number;
  /** Frames of the three tubes' creams, and index of the tube that is chosen at first. */
  creams: readonly string[];
  firstTube: number;
  /** Frame of all decorations. */
  piece: string;
  /** Number of candles in each box. One of them equals `number`. */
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
