import type { Places } from './variant.ts';

interface Spread {
  /** The y of the three rows, as fractions of the screen's height. */
  rows: readonly [number, number, number];
  /** Scales of the characters. Neighbouring places use them in turn. */
  scales: readonly number[];
  /** Fraction of the screen's height by which neighbouring places are shifted up and down in turn. */
  wave?: number;
}

/**
 * Returns twenty places in rows of seven, six and seven. The places of each row are above the gaps of the next, so that no character hides another,
 * even on the narrowest screen.
 */
export const spread = ({ rows, scales, wave = 0 }: Spread): Places =>
  rows.flatMap((y, row) =>
    Array.from({ length: 7 - (row % 2) }, (_, i): Places[number] => [
      0.083 + 0.139 * (i + (row % 2) / 2),
      y + (i % 2 ? wave : -wave),
      scales[(i + row) % scales.length]!,
    ]),
  );
