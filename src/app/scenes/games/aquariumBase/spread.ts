import type { Places } from './variant.ts';

interface Spread {
  /** The heights of the three rows, in shares of the screen. */
  rows: readonly [number, number, number];
  /** Taken in turn. */
  scales: readonly number[];
  /** Every other place lies so much higher, and the rest lower. */
  wave?: number;
}

/** Twenty places in rows of seven, six and seven, each in the gaps of the next, so that nobody hides anybody on the narrowest screen. */
export const spread = ({ rows, scales, wave = 0 }: Spread): Places =>
  rows.flatMap((y, row) =>
    Array.from({ length: 7 - (row % 2) }, (_, i): Places[number] => [
      0.083 + 0.139 * (i + (row % 2) / 2),
      y + (i % 2 ? wave : -wave),
      scales[(i + row) % scales.length]!,
    ]),
  );
