/** Laughter that does not belong to a particular character. */
import { syllable } from './effects.ts';
import { repeated } from './rhythm.ts';
import type { Voice } from './synth.ts';

/** A giggle. Each syllable is a little lower than the one before. */
export const giggle = (pitch: number, { vowel = 'i', count = 4 } = {}): Voice[] =>
  repeated(count, 0.14, (i) => {
    const from = pitch * (1 - i * 0.05);
    return [syllable(vowel, [from, from * 1.12, from * 0.94], 0.12, { size: 0.85, breath: 0.7 })];
  });
