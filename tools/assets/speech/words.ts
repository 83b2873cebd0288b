/** Short ways to write down what is spoken and written in all languages. */
import { LOCALES, type Locale, VOICES, type VoiceLanguage, voiceOf } from '#engine/languages';

/** Reads a table whose lines hold a key and one word for each language, parted by "|". */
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

/** Beside its language, a word that has slipped is soon found. */
function misfit(key: string, words: readonly string[], languages: readonly string[]): string {
  const pairs = Array.from({ length: Math.max(words.length, languages.length) }, (_, i) => `${languages[i] ?? '?'}: ${words[i] || '?'}`);
  return `"${key}" needs a word for each of ${languages.length} languages: ${pairs.join(' | ')}`;
}

/** Spoken words by key; the languages stand in the order of `VOICES`. */
export const spokenWords = (table: string) => readTable(table, VOICES);

/** Written texts by localisation key; the languages stand in the order of `LOCALES`. */
export const writtenTexts = (table: string) => readTable(table, LOCALES);

/** What the voices say for a written text. */
export const spoken = (text: Record<Locale, string>) =>
  Object.fromEntries(LOCALES.toReversed().map((locale) => [voiceOf(locale), text[locale]])) as Record<VoiceLanguage, string>;

/** The same words under their paths: `folder` goes in front of each key. */
export const inFolder = <T>(folder: string, words: Record<string, T>): Record<string, T> =>
  Object.fromEntries(Object.entries(words).map(([key, word]) => [folder + key, word]));
