/** Speaks phrases in all voice languages, and rejects phrases that a voice would misread. */
import type { VoiceLanguage } from '../art.ts';
import { espeak } from './espeak.ts';
import { polish } from './polish.ts';
import { readingOf } from './readings.ts';

const latin = { letters: /\p{Script=Latin}/u, spells: true };
const cyrillic = { letters: /\p{Script=Cyrillic}/u, spells: true };

/**
 * The engine's name for each voice, the letters that the voice can read, and whether it spells out words that look like abbreviations.
 * Japanese must be written in kana, because the voice cannot read Chinese characters.
 */
const VOICES: Record<VoiceLanguage, { voice: string; letters: RegExp; spells: boolean }> = {
  en: { voice: 'en-us', ...latin },
  ru: { voice: 'ru', ...cyrillic },
  ch: { voice: 'cmn', letters: /\p{Script=Han}/u, spells: false },
  de: { voice: 'de', ...latin },
  hi: { voice: 'hi', letters: /\p{Script=Devanagari}/u, spells: false },
  ms: { voice: 'ms', ...latin },
  uk: { voice: 'uk', ...cyrillic },
  ja: { voice: 'ja', letters: /[\p{Script=Hiragana}\p{Script=Katakana}ー]/u, spells: false },
  es: { voice: 'es-419', ...latin },
  fr: { voice: 'fr', ...latin },
  pt: { voice: 'pt-br', ...latin },
  tr: { voice: 'tr', ...latin },
  it: { voice: 'it', ...latin },
  ko: { voice: 'ko', letters: /\p{Script=Hangul}/u, spells: false },
  id: { voice: 'id', ...latin },
};

/**
 * Maximum length of a word that could be mistaken for an abbreviation. Single letters are always accepted, because they are words such as "é", or
 * parts of words such as the "c" of "c'est".
 */
const ABBREVIATION = 4;

export interface Speaker {
  /** Returns the phonetic symbols of a phrase. Throws if the phrase would be spelled out or read in another language. */
  read(phrase: string, language: VoiceLanguage): string;
  say(phrase: string, language: VoiceLanguage): Float32Array;
}

export async function speaker(): Promise<Speaker> {
  const engineOf = await espeak();

  const read = (phrase: string, language: VoiceLanguage) => {
    const { voice, letters, spells } = VOICES[language];
    const engine = engineOf(voice);
    const refuse = (why: string) => {
      throw new Error(`the voice for "${language}" cannot read "${phrase}": ${why}`);
    };
    for (const letter of phrase) if (/\p{L}/u.test(letter) && !letters.test(letter)) refuse(`"${letter}" belongs to another script`);
    const reading = readingOf(phrase, language);
    const sounds = engine.sounds(reading);
    if (!sounds) refuse('it says nothing');
    if (sounds.includes('(en)')) refuse('it switches to English');
    if (spells) {
      for (const word of reading.replaceAll('ˈ', '').match(/[\p{L}\p{M}]+/gu) ?? []) {
        const letters = word.match(/\p{L}\p{M}*/gu)!;
        if (letters.length === 1 || letters.length > ABBREVIATION) continue;
        const sounds = plain(engine.sounds(word));
        if (sounds.length > letters.length && sounds === plain(engine.sounds(letters.join(' ')))) refuse(`it spells out "${word}"`);
      }
    }
    return sounds;
  };

  return {
    read,
    say(phrase, language) {
      read(phrase, language);
      return polish(engineOf(VOICES[language].voice).say(readingOf(phrase, language)));
    },
  };
}

/** Removes the marks for stress, length and pauses from phonetic symbols, so that a word can be compared with its spelled letters. */
const plain = (sounds: string) => sounds.replace(/[\sˈˌː]/g, '');
