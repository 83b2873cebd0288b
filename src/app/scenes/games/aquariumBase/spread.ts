import type { Places } from './variant.ts';

interface Spread {
  /** The y of the two rows, as fractions of the screen's height. */
  rows: readonly [number, number];
  /** Scales of the characters. Places next to each other use them in turn. */
  scales: readonly number[];
  /** Distance by which the places in a row are moved, alternately up and down, as a fraction of the screen's height. */
  wave?: number;
}

/** Returns thirteen places in rows of seven and six. The lower places are below the gaps of the upper row. */
export const spread = ({ rows, scales, wave = 0 }: Spread): Places =>
  rows.flatMap((y, row) =>
    Array.from({ length: 7 - (row % 2) }, (_, i): Places[number] => [
      0.077 + 0.141 * (i + (row % 2) / 2),
      y + (i % 2 ? wave : -wave),
      scales[(i + row) % scales.length]!,
    ]),
  );
