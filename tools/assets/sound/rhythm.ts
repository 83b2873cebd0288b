/** One sound several times. */
import { later } from './effects.ts';
import type { Voice } from './synth.ts';

/** At each of these seconds. */
export const atTimes = (times: readonly number[], make: (i: number) => Voice[]): Voice[] =>
  times.flatMap((time, i) => later(time, make(i)));

/** So many times, so many seconds apart. */
export const repeated = (count: number, apart: number, make: (i: number) => Voice[]): Voice[] =>
  atTimes(
    Array.from({ length: count }, (_, i) => i * apart),
    make,
  );
