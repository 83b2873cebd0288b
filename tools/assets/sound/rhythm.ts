/** Functions that repeat a sound. */
import { later } from './effects.ts';
import type { Voice } from './synth.ts';

/** Returns the sound at each of these times, in seconds. */
export const atTimes = (times: readonly number[], make: (i: number) => Voice[]): Voice[] =>
  times.flatMap((time, i) => later(time, make(i)));

/** Returns the sound `count` times. Each one starts `apart` seconds after the one before. */
export const repeated = (count: number, apart: number, make: (i: number) => Voice[]): Voice[] =>
  atTimes(
    Array.from({ length: count }, (_, i) => i * apart),
    make,
  );
