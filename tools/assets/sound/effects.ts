/** Ready-made sound effects. `high` multiplies the pitch, so 2 is an octave higher. Effects can be combined: `[...pop(), ...later(0.2, ding())]`. */
import { pitch } from './samples.ts';
import type { Instrument } from './soundBank.ts';
import type { Mouth, Voice } from './synth.ts';

export const later = (seconds: number, voices: Voice[]): Voice[] => voices.map((voice) => ({ ...voice, at: (voice.at ?? 0) + seconds }));
export const softer = (gain: number, voices: Voice[]): Voice[] => voices.map((voice) => ({ ...voice, gain: (voice.gain ?? 1) * gain }));
/** Makes an effect as loud as words. For sounds that are never heard together with words, such as those of the celebration. */
export const loud = (voices: Voice[]): Voice[] => voices.map((voice) => ({ ...voice, level: 'word' }));
/** For the sounds of characters that games play at a volume of 0.4 or 0.5. There they are as loud as other effects. */
export const cry = (voices: Voice[]): Voice[] => voices.map((voice) => ({ ...voice, level: 'cry' }));

/** Plays a recording from the sound bank, such as applause, a telephone or a bird. */
export const recording = (instrument: Instrument, length: number): Voice[] => [{ instrument, glide: [pitch('C4')], length }];

const times = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));

/** Sound of a small thing that appears. */
export const pop = (high = 1): Voice[] => [
  { glide: [280 * high, 900 * high, 1150 * high], length: 0.09, fall: 2 },
  { wave: 'noise', glide: [2500], length: 0.03, gain: 0.3 },
];

/** Sound of a finger that touches a button. */
export const tap = (high = 1): Voice[] => [
  { wave: 'soft', glide: [620 * high, 880 * high], length: 0.07, fall: 4, gain: 0.6 },
  { wave: 'noise', glide: [3200], length: 0.015, gain: 0.15 },
];

/** Sound of a thing that is picked up or, with `high` below 1, put down. */
export const pick = (high = 1): Voice[] => [{ wave: 'soft', glide: [380 * high, 640 * high], length: 0.13, fall: 2.5, gain: 0.8 }];

/** Sound of something that flies past. */
export const whoosh = (high = 1): Voice[] => [
  { wave: 'noise', glide: [400 * high, 2600 * high, 700 * high], length: 0.45, attack: 0.2, fall: 1.5, gain: 0.8 },
];

/** Sound of something long that slides in. With `high` below 1, it sounds heavier. */
export const slide = (high = 1): Voice[] => [
  { wave: 'noise', glide: [900 * high, 1500 * high, 1100 * high], length: 0.6, attack: 0.12, fall: 1.2, gain: 0.6 },
  { glide: [180 * high, 340 * high], length: 0.6, attack: 0.2, fall: 1, gain: 0.3 },
];

export const boing = (high = 1): Voice[] => [
  { wave: 'soft', glide: [140, 420, 260, 380, 300].map((f) => f * high), length: 0.55, fall: 3, vibrato: 0.04 },
];

/** Sound of a slide whistle. If `from` is higher than `to`, the pitch falls. */
export const whistle = (from = 500, to = 1300): Voice[] => [
  { wave: 'soft', glide: [from, (from + to) / 2, to, to * 1.02], length: 0.5, attack: 0.04, fall: 0.5, vibrato: 0.015, room: 0.3 },
];

/** Small bells that play notes such as "C5 E5" one after the other. */
export const chime = (notes: string, gap = 0.09): Voice[] =>
  notes.split(' ').map((note, i) => ({ instrument: 'celesta', glide: [pitch(note)], length: 0.8, at: i * gap, room: 0.35 }));

export const ding = (high = 1): Voice[] => [{ instrument: 'celesta', glide: [1046 * high], length: 0.9, room: 0.3 }];

/** Melodies for success: `correct` for a single answer, and the longer `triumph` for a completed stage. */
export const correct = (): Voice[] => chime('C5 E5 G5 C6');
export const triumph = (): Voice[] => [
  ...chime('C5 E5 G5 C6 G5 C6 E6', 0.1),
  ...['C4', 'E4', 'G4', 'C5'].map(
    (note): Voice => ({ wave: 'soft', glide: [pitch(note)], length: 0.9, at: 0.6, attack: 0.03, fall: 2.5, gain: 0.4, room: 0.3 }),
  ),
];

/** A friendly "uh-oh" of two notes, for a wrong answer. */
export const wrong = (): Voice[] => [
  { wave: 'soft', glide: [330, 320], length: 0.16, fall: 2, gain: 0.8 },
  { wave: 'soft', glide: [247, 233], length: 0.3, at: 0.17, fall: 3, gain: 0.8 },
];

export const sparkle = (high = 1): Voice[] =>
  times(9, (i) => ({
    instrument: 'glockenspiel',
    glide: [(1400 + ((i * 5) % 9) * 230) * high],
    length: 0.4,
    at: i * 0.055,
    fall: 3,
    gain: 0.5,
    room: 0.5,
  }));

export const thud = (high = 1): Voice[] => [
  { wave: 'soft', glide: [150 * high, 70 * high], length: 0.2, fall: 4 },
  { wave: 'noise', glide: [500 * high, 200 * high], length: 0.12, fall: 4, gain: 0.5 },
];

/** Sound of wood that hits wood. */
export const knock = (high = 1): Voice[] => [
  { wave: 'soft', glide: [520 * high, 430 * high], length: 0.08, fall: 6 },
  { wave: 'noise', glide: [1400 * high], length: 0.03, fall: 5, gain: 0.5 },
];

export const splash = (high = 1): Voice[] => [
  { wave: 'noise', glide: [3200 * high, 900 * high, 500 * high], length: 0.6, fall: 4 },
  { glide: [500 * high, 1200 * high], length: 0.08, at: 0.12, gain: 0.4 },
  { glide: [700 * high, 1500 * high], length: 0.07, at: 0.24, gain: 0.3 },
];

/** Sound of bubbles, for example when water boils or something dives. */
export const bubbles = (count = 6): Voice[] =>
  times(count, (i) => ({
    glide: [320 + ((i * 7) % 5) * 90, 900 + ((i * 3) % 4) * 160],
    length: 0.07,
    at: i * 0.09 + (i % 2) * 0.02,
    fall: 1.5,
    gain: 0.8,
  }));

/** Sound of a bite into crisp food. */
export const crunch = (high = 1): Voice[] =>
  times(5, (i) => ({
    wave: 'noise',
    glide: [(1300 + ((i * 3) % 5) * 500) * high, 700 * high],
    length: 0.05,
    at: i * 0.035,
    fall: 4,
    gain: i % 2 ? 0.6 : 1,
  }));

/** Sound of a small motor that runs for `length` seconds. Its pitch is multiplied by `from` at the start and by `to` at the end. */
export const engine = (length = 2, from = 1, to = 1): Voice[] => [
  { wave: 'soft', glide: [70 * from, 70 * to], length, attack: 0.15, fall: 0.2, vibrato: 0.05 },
  { glide: [35 * from, 35 * to], length, attack: 0.15, fall: 0.2, gain: 0.7, mouth: { vowels: 'o', size: 1.6 } },
  { wave: 'noise', glide: [420 * from, 420 * to], length, attack: 0.2, fall: 0.2, gain: 0.15 },
];

/** Two toots of a horn. */
export const horn = (high = 1): Voice[] =>
  [0, 0.24].flatMap((at, i) =>
    [311, 392].map(
      (note): Voice => ({
        wave: 'soft',
        glide: [note * high],
        length: i ? 0.34 : 0.16,
        at,
        attack: 0.015,
        fall: 0.6,
        gain: 0.6,
        room: 0.2,
      }),
    ),
  );

/** Sound of a door that creaks open or, with `shut`, falls shut. */
export const door = (shut = false): Voice[] =>
  shut
    ? [...slide(0.7), ...later(0.5, thud(0.9)), ...later(0.54, knock(0.8))]
    : [
        ...knock(0.9),
        ...times(
          7,
          (i): Voice => ({ wave: 'soft', glide: [240 + i * 22, 262 + i * 24], length: 0.06, at: 0.1 + i * 0.06, fall: 1, gain: 0.25 }),
        ),
        ...later(0.1, softer(0.3, slide(0.8))),
      ];

/** Sound of a paper bag, a curtain or leaves. */
export const rustle = (high = 1): Voice[] =>
  times(8, (i) => ({
    wave: 'noise',
    glide: [(2200 + ((i * 5) % 7) * 350) * high],
    length: 0.09,
    at: i * 0.05,
    attack: 0.02,
    fall: 2,
    gain: 0.4 + ((i * 3) % 4) * 0.12,
  }));

export const bang = (high = 1): Voice[] => [
  { wave: 'noise', glide: [2600 * high, 500 * high, 200 * high], length: 0.5, fall: 5, room: 0.4 },
  { wave: 'soft', glide: [190 * high, 60 * high], length: 0.25, fall: 4 },
];

/** One syllable of a voice, from which laughter and babble are made. `Mouth` explains the vowels. */
export const syllable = (
  vowels: string,
  glide: number[],
  length: number,
  mouth: Partial<Mouth> = {},
  more: Partial<Voice> = {},
): Voice => ({
  glide,
  length,
  fall: 0.8,
  mouth: { vowels, ...mouth },
  ...more,
});
