/** The mascot and its baby make sounds instead of speaking words. */
import { crunch, later, pop, softer, syllable } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import type { MascotSound } from './crumbix/config.ts';

/**
 * A syllable. Its pitch glides from one value in `tune` to the next. These are factors of the voice's usual pitch. `length` is in seconds, and
 * `breath` is the strength of an initial "h".
 */
type Syllable = [vowels: string, tune: number[], length: number, breath?: number];

const throat =
  (pitch: number, size: number, gain: number) =>
  (...syllables: Syllable[]): Voice[] =>
    syllables.map(([vowels, tune, length, breath = 0], i) => {
      const at = syllables.slice(0, i).reduce((sum, before) => sum + before[2] + 0.02, 0);
      const glide = tune.map((step) => step * pitch);
      return syllable(vowels, glide, length, { size, breath }, { at, gain, vibrato: 0.03, room: 0.12 });
    });
const grown = throat(330, 0.95, 0.8);
const baby = throat(560, 0.72, 0.6);

export const cries: Record<MascotSound, Voice[]> = {
  mascot_shot: [...pop(0.7), { wave: 'soft', glide: [1200, 500], length: 0.16, fall: 2, gain: 0.5 }],
  mascot_glad: grown(['iu', [1, 1.4], 0.2], ['ui', [1.5, 2.1, 1.8], 0.4, 0.6]),
  mascot_cross: grown(['mo', [1.1, 1], 0.22], ['mou', [0.95, 0.9, 0.7], 0.42]),
  mascot_call: grown(['iu', [1.5, 1.6], 0.3], ['uu', [1.3, 1.25], 0.45, 0.7]),
  mascot_look: grown(['uo', [1, 1.6], 0.3]),
  mascot_beep: [{ wave: 'soft', glide: [1320], length: 0.12, fall: 1, gain: 0.6 }],
  mascot_baby_glad_0: baby(['a', [1, 1.2], 0.16], ['uu', [1.3, 1.6, 1.4], 0.3]),
  mascot_baby_glad_1: baby(['ma', [1.1, 1.2], 0.18], ['ma', [1.4, 1.6, 1.3], 0.28]),
  mascot_baby_laugh: baby(...[1.5, 1.6, 1.45, 1.3, 1.2].map((step): Syllable => ['i', [step, step * 0.9], 0.11, 0.7])),
  mascot_baby_bite: [0, 0.38, 0.76].flatMap((at) => later(at, [...softer(0.7, crunch(1.2)), ...later(0.08, baby(['mam', [1, 1.1], 0.2]))])),
  mascot_baby_lick: [
    { wave: 'noise', glide: [900, 2600, 1400], length: 0.26, attack: 0.1, fall: 0.6, gain: 0.3 },
    ...later(0.28, softer(0.7, baby(['m', [1, 1.3, 1.1], 0.32]))),
  ],
  mascot_baby_no: baby(['me', [1.15, 1.1], 0.2], ['meu', [1, 0.95, 0.75], 0.38]),
};
