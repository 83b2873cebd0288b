import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Places } from './variant.ts';

/** Distance between two places in a row, as a fraction of the screen's width. */
const COLUMN = 0.139;
/** Smallest distance between two rows in any of the games, as a fraction of the screen's height. */
const ROW = 0.145;

interface Spread {
  /** The y of the three rows, as fractions of the screen's height. */
  rows: readonly [number, number, number];
  /** Scales of the characters. Places next to each other use them in turn. */
  scales: readonly number[];
  /** Distance by which the places in a row are moved, alternately up and down, as a fraction of the screen's height. */
  wave?: number;
}

/**
 * Returns twenty places in rows of seven, six and seven. The places of each row are above the gaps of the next row, so that no character hides
 * another, even on the narrowest screen.
 */
export const spread = ({ rows, scales, wave = 0 }: Spread): Places =>
  rows.flatMap((y, row) =>
    Array.from({ length: 7 - (row % 2) }, (_, i): Places[number] => [
      0.083 + COLUMN * (i + (row % 2) / 2),
      y + (i % 2 ? wave : -wave),
      scales[(i + row) % scales.length]!,
    ]),
  );

/** Returns half the smallest distance between two places, in pixels. */
export const halfWay = (): number => Math.hypot(ScreenUtils.toX(COLUMN / 2), ScreenUtils.toY(ROW)) / 2;
