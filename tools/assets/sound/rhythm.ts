/** Functions that repeat a sound. */
import { later } from './effects.ts';
import type { Voice } from './synth.ts';

/** Repeats a sound at the given times, in seconds. */
export const atTimes = (times: readonly number[], make: (i: number) => Voice[]): Voice[] =>
  times.flatMap((time, i) => later(time, make(i)));

/** Repeats a sound `count` times. Each one starts `apart` seconds after the one before. */
export const repeated = (count: number, apart: number, make: (i: number) => Voice[]): Voice[] =>
  atTimes(
    Array.from({ length: count }, (_, i) => i * apart),
    make,
  );
