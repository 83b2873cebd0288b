/** Speaks Russian and Ukrainian with RHVoice, a synthesizer that has native voices for them. */
import { execFileSync } from 'node:child_process';
import type { VoiceLanguage } from '../../art.ts';
import { polish } from '../polish.ts';
import { readingOf } from '../readings.ts';
import { speaker } from '../voice.ts';
import type { RecordingVoice } from './recordingVoice.ts';
import { resampled } from './resampled.ts';

/** Read the licence of a voice before you choose another one: some may only be used in private. */
const VOICES = { ru: 'Elena', uk: 'Natalia' } satisfies Partial<Record<VoiceLanguage, string>>;

export type NativeLanguage = keyof typeof VOICES;
export const isNative = (language: VoiceLanguage): language is NativeLanguage => language in VOICES;

/** The usual pace is too fast for small children. */
const CALM = ['--rate', '80'];
/** The manner of praise and other exclamations. */
const GLAD = ['--rate', '90', '--pitch', '130'];

/** Length of the header of a sound file, in bytes. */
const HEADER = 44;

function speak(text: string, language: NativeLanguage): Float32Array {
  const manner = text.endsWith('!') ? GLAD : CALM;
  const program = process.env.RHVOICE || 'RHVoice-test';
  const file = execFileSync(program, ['--profile', VOICES[language], '--output', '-', ...manner], { input: text });
  // If the voice is missing, RHVoice says nothing, but does not fail.
  if (file.length <= HEADER) throw new Error(`the voice ${VOICES[language]} says nothing`);
  return Float32Array.from({ length: (file.length - HEADER) / 2 }, (_, i) => file.readInt16LE(HEADER + 2 * i) / 32768);
}

export async function nativeVoice(): Promise<RecordingVoice> {
  try {
    speak('да', 'ru');
    speak('так', 'uk');
  } catch (error) {
    throw new Error(
      `Russian and Ukrainian are recorded by RHVoice, which does not work: ${(error as Error).message}\nInstall it with its voices Elena and Natalia. Several Linux distributions have packages of them. If its program RHVoice-test is not found, set RHVOICE to its path.`,
    );
  }
  const espeak = await speaker();
  return {
    async say(phrase, language: NativeLanguage) {
      // Throws if the phrase has an abbreviation or is in another script.
      espeak.read(phrase, language);
      return polish(resampled(speak(withAccents(readingOf(phrase, language)), language)));
    },
  };
}

/** Replaces the mark before a stressed syllable by an accent behind its vowel. */
export const withAccents = (reading: string): string => reading.replace(/ˈ(.*?[аеєиіїоуюяёыэ])/gi, '$1\u0301');
