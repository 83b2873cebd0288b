/** Reads tables with spoken words and written texts in all languages. */
import { isLocale, LOCALES, type Locale, VOICES, type VoiceLanguage, voiceOf } from '#engine/languages';
import { marked } from './untranslated.ts';

/**
 * Returns the cells of a table, line by line. A "|" after a backslash does not end a cell, but is part of a word. The first line names the languages of
 * the columns, so that a new, moved or removed language cannot get the words of another one. Each further line has a key and the words. Throws if two
 * lines have the same key, as they may after a merge.
 */
export function rowsOf(table: string): string[][] {
  const rows = table
    .split('\n')
    .filter((line) => line.trim())
    .map((line) => line.split(/(?<!\\)\|/).map((cell) => cell.trim()));
  const starts = rows.map(([key]) => `${key} |`.trim());
  const repeated = starts.find((start, i) => starts.includes(start, i + 1));
  if (repeated) throw new Error(`two lines of a table begin with "${repeated}". Make one of them that is right in all languages`);
  return rows;
}

export const withoutHead = (key: string, languages: readonly string[]): string =>
  `a table needs this line above "${key}": | ${languages.join(' | ')}`;

/** Where a translation is missing, there is the first word of its line, with a mark that `mustBeTranslated` finds. */
function readTable<Language extends Locale | VoiceLanguage>(table: string, languages: readonly Language[]) {
  const [[corner, ...columns], ...rows] = rowsOf(table) as [string[], ...string[][]];
  if (corner) throw new Error(withoutHead(corner, languages));
  const known = (columns as Language[]).filter((column) => languages.includes(column));
  const lacking = languages.filter((language) => !known.includes(language));
  return Object.fromEntries(
    rows.map(([key, ...words]) => {
      const word = (language: Language) => words[columns.indexOf(language)]?.replaceAll('\\|', '|');
      const first = known.find(word);
      if (words.length > columns.length || !first) throw new Error(misfit(key!, words, columns));
      // If a new language has no words at all, this is the same for all tables, and is reported only once.
      const gap = lacking.length ? `all words in ${lacking.join(', ')}` : `"${key}" in ${languages.filter((it) => !word(it)).join(', ')}`;
      const borrowed = marked(word(first)!, isLocale(first) ? voiceOf(first) : first, gap);
      return [key!, Object.fromEntries(languages.map((language) => [language, word(language) || borrowed])) as Record<Language, string>];
    }),
  );
}

/** Returns an error message that lists each word with its language, so that an additional one is easy to find. */
function misfit(key: string, words: readonly string[], languages: readonly string[]): string {
  const pairs = Array.from({ length: Math.max(words.length, languages.length) }, (_, i) => `${languages[i] ?? '?'}: ${words[i] || '?'}`);
  return `"${key}" does not fit the languages of its table: ${pairs.join(' | ')}`;
}

/** Returns spoken words by key. The table has a column for each of `VOICES`. */
export const spokenWords = (table: string) => readTable(table, VOICES);

/** Returns written texts by localisation key. The table has a column for each of `LOCALES`. */
export const writtenTexts = (table: string) => readTable(table, LOCALES);

/** Returns a written text by voice language instead of by locale, so that it can be spoken. */
export const spoken = (text: Record<Locale, string>) =>
  Object.fromEntries(LOCALES.toReversed().map((locale) => [voiceOf(locale), text[locale]])) as Record<VoiceLanguage, string>;

/** Adds a folder in front of each key. */
export const inFolder = <T>(folder: string, words: Record<string, T>): Record<string, T> =>
  Object.fromEntries(Object.entries(words).map(([key, word]) => [folder + key, word]));
