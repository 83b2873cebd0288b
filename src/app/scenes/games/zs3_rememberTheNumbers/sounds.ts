/** Sounds of the phone, and of the conversations. The characters speak in invented syllables, which need no translation. */
import { boing, chime, later, loud, recording, softer, syllable, tap, thud, whoosh, wrong } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { DIGITS } from './measures.ts';
import { type DialogCue, dialogsTiming } from './scripts.ts';

/** Returns the sound of a key. As on a real telephone, it consists of two tones: one for the key's row, and one for its column. */
function keyTone(digit: number): Voice[] {
  const key = digit ? digit - 1 : 10;
  return [[697, 770, 852, 941][Math.floor(key / 3)]!, [1209, 1336, 1477][key % 3]!].map((pitch) => ({
    glide: [pitch],
    length: 0.18,
    fall: 0.5,
    gain: 0.4,
  }));
}

const SYLLABLE = 0.22;
/** Number of syllables that are spoken during each talking animation. */
const SYLLABLES: Record<string, number> = {
  Talk01: 4,
  Talk02: 5,
  Talk03: 7,
  Talk04: 5,
  Talk1: 2,
  Talk2: 3,
  Talk3: 3,
  Talk4: 4,
  Talk4All: 4,
  TalkOx: 2,
};
const VOWELS = ['ma', 'ua', 'mi', 'o', 'ia', 'mu', 'me', 'io'];
const SPEAKERS = [
  { who: 'friend', pitch: 250, size: 1.15 },
  { who: 'pers', pitch: 520, size: 0.8 },
] as const;

/**
 * Returns the speech for a conversation. Each character speaks while its mouth moves, and every second sentence sounds like a question. Laughter and
 * cries are left out, because the characters have their own sounds for these.
 */
const babble = (cues: readonly DialogCue[]): Voice[] =>
  SPEAKERS.flatMap(({ who, pitch, size }) =>
    cues
      .filter((cue) => cue[who])
      .flatMap((cue, line, lines) => {
        const seconds = ((lines[line + 1] ?? cue).time - cue.time) / 1000;
        const slowed = (SYLLABLES[cue[who]!] ?? 0) / (cue[`${who}TimeScale`] ?? 1);
        const length = Math.floor(Math.min(slowed, seconds ? seconds / SYLLABLE : 2));
        return Array.from({ length }, (_, i) => {
          const from = pitch * (1 + 0.16 * Math.sin(cue.time + i * 2.1));
          const to = from * (i < length - 1 ? 1.04 : line % 2 ? 1.35 : 0.8);
          return syllable(
            VOWELS[(line * 3 + i * 5) % VOWELS.length]!,
            [from, to],
            SYLLABLE - 0.03,
            { size },
            { at: cue.time / 1000 + i * SYLLABLE, gain: 0.8 },
          );
        });
      }),
  );

export const ringing = softer(0.7, recording('telephone', 0.8));

export const sounds: Record<string, Voice[]> = {
  system_single_click2: tap(),
  system_slide: systemSounds.system_slide,
  system_open: whoosh(1.4),
  tube_jump: [...softer(0.6, whoosh(0.8)), ...later(0.12, thud()), ...later(0.16, boing())],
  start_call: loud(ringing),
  // This sound is played in a loop. Its second tone is too quiet to be heard, and makes the pause before the next beep.
  end_call: [
    { wave: 'soft', glide: [425], length: 0.35, fall: 0.2, gain: 0.45 },
    { glide: [425], length: 0.7, gain: 0.0001 },
  ],
  tel_btn_error: softer(0.6, wrong()),
  lough: [620, 700, 660, 600, 640, 560, 500].map((pitch, i) =>
    syllable(i < 4 ? 'i' : 'a', [pitch, pitch * 0.88], 0.13, { size: 0.8, breath: 0.7 }, { at: i * 0.19 }),
  ),
  song_1: chime('C5 E5 G5 E5 F5 A5 G5 C6', 0.18),
  ...Object.fromEntries(DIGITS.map((digit) => [`TelBtn${digit}`, keyTone(digit)])),
  ...Object.fromEntries(Object.entries(dialogsTiming).map(([track, cues]) => [track, loud(babble(cues))])),
};
