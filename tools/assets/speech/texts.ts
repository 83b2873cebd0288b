/** Combines the written texts from all `art.ts` files in one table for each locale. */
import { readFileSync } from 'node:fs';
import { LOCALES, type Locale } from '#engine/languages';
import type { Job } from '../making/job.ts';

export type TextTables = Record<Locale, Record<string, string>>;

const fileOf = (locale: Locale) => `localizations/zs2/${locale}`;

/** Texts by their keys, with all translations and the file that defines them. */
export type Texts = Map<string, { text: Record<Locale, string>; file: string }>;

export function addText(texts: Texts, key: string, text: Record<Locale, string>, file: string): void {
  const lacking = LOCALES.filter((locale) => !text[locale]);
  if (lacking.length) throw new Error(`the text "${key}" is not written in ${lacking.join(', ')}`);
  const other = texts.get(key);
  if (other && JSON.stringify(other.text) !== JSON.stringify(text)) throw new Error(`${other.file} has another text "${key}"`);
  texts.set(key, { text, file });
}

/** Returns a table with all texts for each locale. If there is a handmade table for a locale, it is used instead. */
export const textTables = (texts: Texts, handmade: ReadonlyMap<string, string>): TextTables =>
  Object.fromEntries(
    LOCALES.map((locale) => {
      const file = handmade.get(`${fileOf(locale)}.json`);
      const table = file
        ? JSON.parse(readFileSync(file, 'utf8'))
        : Object.fromEntries([...texts].map(([key, { text }]) => [key, text[locale]]));
      return [locale, table];
    }),
  ) as TextTables;

export const textJobs = (tables: TextTables): Job[] =>
  LOCALES.map((locale) => ({ kind: 'json', to: fileOf(locale), record: tables[locale] }));
