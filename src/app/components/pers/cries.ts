/** Sounds that the food characters make with their voices, such as laughter. They contain no words. */
import type { Art } from '#workshop/art';
import { cry, later, softer, syllable } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';

/** Voices by the size of the character: big characters have deep voices. */
const REGISTERS = {
  low: { pitch: 235, size: 1.25, pace: 1.2 },
  midle: { pitch: 360, size: 1, pace: 1 },
  high: { pitch: 540, size: 0.8, pace: 0.85 },
};
type Register = (typeof REGISTERS)['low'];

/**
 * A syllable. Its pitch glides from one value in `tune` to the next. These are factors of the register's pitch. `length` is in seconds, and `breath`
 * is the strength of an initial "h".
 */
type Syllable = [vowels: string, tune: number[], length: number, breath?: number];

function call({ pitch, size, pace }: Register, ...syllables: Syllable[]): Voice[] {
  let at = 0;
  return syllables.map(([vowels, tune, length, breath = 0]) => {
    const sung = syllable(
      vowels,
      tune.map((step) => step * pitch),
      length * pace,
      { size, breath },
      { at, vibrato: 0.012, room: 0.12 },
    );
    at += length * pace * 0.92;
    return sung;
  });
}

const cries: Record<string, (register: Register) => Voice[]> = {
  /** "Ya-hoo!" */
  pers_radost: (voice) => call(voice, ['ia', [1, 1.35, 1.3], 0.2], ['uu', [1.5, 2, 1.9, 1.6], 0.38, 0.6]),
  /** "Yay, yay, yay!" */
  pers_radostx3: (voice) =>
    call(voice, ['iei', [1.1, 1.4, 1.3], 0.24], ['iei', [1.25, 1.55, 1.45], 0.24], ['iei', [1.4, 1.85, 1.7, 1.5], 0.36]),
  /** "Aww." */
  pers_nedovolen: (voice) => call(voice, ['mou', [1.15, 1.2, 0.95, 0.72], 0.62]),
  /** "Hee-hee-hee-hee!", as if somebody tickled the character. */
  pers_podpalcem: (voice) =>
    call(voice, ['i', [1.6, 1.45], 0.12, 0.7], ['i', [1.75, 1.6], 0.12, 0.7], ['i', [1.6, 1.45], 0.12, 0.7], ['ie', [1.8, 1.5], 0.17, 0.7]),
  /** "Ooh?" */
  pers_udivlenie: (voice) => call(voice, ['uou', [1, 0.95, 1.25, 1.75], 0.5]),
  /** "Wow!" */
  pers_udivlenie_1: (voice) => call(voice, ['uaau', [0.95, 1.55, 1.45, 0.9], 0.55]),
};

/** Cheer of a crowd: all registers together, each with a slight delay after the one before. */
const crowd = Object.values(REGISTERS).flatMap((register, i) => later(i * 0.05, softer(0.7, cries.pers_radostx3!(register))));

export const persCries: NonNullable<Art['effects']> = Object.fromEntries(
  ['zs2', 'zs3', 'crumbix'].flatMap((edition) => [
    [`audio/${edition}/perses/pers_radostx3`, crowd],
    ...Object.entries(REGISTERS).flatMap(([register, voice]) =>
      Object.entries(cries).map(([name, sung]) => [`audio/${edition}/perses/${register}${name}`, cry(sung(voice))]),
    ),
  ]),
);
