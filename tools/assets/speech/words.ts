/** Reads tables with spoken words and written texts in all languages. */
import { LOCALES, type Locale, VOICES, type VoiceLanguage, voiceOf } from '#engine/languages';

/** Reads a table. Each line has a key and one word for each language, separated by "|". */
function readTable<Language extends string>(table: string, languages: readonly Language[]): Record<string, Record<Language, string>> {
  const lines = table.split('\n').filter((line) => line.trim());
  return Object.fromEntries(
    lines.map((line) => {
      const [key, ...words] = line.split('|').map((cell) => cell.trim());
      if (words.length !== languages.length || words.includes('')) throw new Error(misfit(key!, words, languages));
      return [key!, Object.fromEntries(languages.map((language, i) => [language, words[i]!])) as Record<Language, string>];
    }),
  );
}

/** Returns an error message that lists each word with its language, so that a missing or additional word is easy to find. */
function misfit(key: string, words: readonly string[], languages: readonly string[]): string {
  const pairs = Array.from({ length: Math.max(words.length, languages.length) }, (_, i) => `${languages[i] ?? '?'}: ${words[i] || '?'}`);
  return `"${key}" needs a word for each of ${languages.length} languages: ${pairs.join(' | ')}`;
}

/** Returns spoken words by key. The columns of the table are in the order of `VOICES`. */
export const spokenWords = (table: string) => readTable(table, VOICES);

/** Returns written texts by localisation key. The columns of the table are in the order of `LOCALES`. */
export const writtenTexts = (table: string) => readTable(table, LOCALES);

/** Returns a written text by voice language instead of by locale, so that it can be spoken. */
export const spoken = (text: Record<Locale, string>) =>
  Object.fromEntries(LOCALES.toReversed().map((locale) => [voiceOf(locale), text[locale]])) as Record<VoiceLanguage, string>;

/** Adds a folder in front of each key. */
export const inFolder = <T>(folder: string, words: Record<string, T>): Record<string, T> =>
  Object.fromEntries(Object.entries(words).map(([key, word]) => [folder + key, word]));
