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

/** `creams` are the flavours of cream, in groups of similar colours. Each tube has a flavour from another group. */
export function drawLevel(creams: readonly (readonly number[])[]): Level {
  const boxCounts = someOf([...Array(10).keys()], 3).map((i) => i + 1);
  return {
    number: randomOf(boxCounts)!,
    creams: someOf(creams, 3).map((similar) => creamKey(randomOf(similar)!)),
    firstTube: randomOf([0, 1, 2])!,
    piece: randomOf(AVAILABLE_PIECES)!,
    boxCounts,
  };
}
