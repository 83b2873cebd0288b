import { randomInt, randomOf, someOf } from '#engine/utils/random';

const WINDOWS = [
  [1, 2, 3, 4],
  [5, 6, 7],
  [8, 9, 10],
];

export interface Level {
  windows: number;
  /** Number of windows that are taken from the start. */
  aboard: number;
  /** Number of characters on each floor, from the lowest up. One crowd fits the free windows. */
  crowds: number[];
}

export const drawLevels = (): Level[] =>
  WINDOWS.map((counts, level) => {
    const windows = randomOf(counts)!;
    const aboard = level < 2 ? level : randomInt(1, windows - 1);
    const free = windows - aboard;
    const substitute = level === 1 ? 8 : 7;
    const others = someOf(
      counts.filter((count) => count !== windows),
      2,
    );
    const sizes = [windows, ...others.map((count) => (count === free ? substitute : count))];
    if (level > 0) sizes.sort((a, b) => b - a);
    return { windows, aboard, crowds: sizes.map((size) => (size === windows ? free : size)) };
  });
