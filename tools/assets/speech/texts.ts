/** Combines the written texts from all `art.ts` files in one table for each locale. */
import { LOCALES, type Locale } from '#engine/languages';
import type { Finding } from '../finding.ts';
import type { Job } from '../job.ts';
import { readJson } from '../textFile.ts';
import { unmarked } from './untranslated.ts';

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

/**
 * Returns a table with all texts for each locale. The texts in an own table replace those with the same keys. If it cannot be read, its texts are not
 * used, and the reason is added to `findings`.
 */
export function textTables(texts: Texts, handmade: ReadonlyMap<string, string>, findings: Finding[]): TextTables {
  const ownTexts = (path: string): Record<string, string> => {
    const file = handmade.get(path);
    if (!file) return {};
    try {
      const table = readJson(file) as Record<string, string>;
      const wrong = Object.keys(table).find((key) => typeof table[key] !== 'string');
      if (wrong !== undefined) throw new Error(`"${wrong}" is not a text in quotation marks`);
      return table;
    } catch (error) {
      findings.push({ path, text: `assets/${path}: ${(error as Error).message}`, isFault: true });
      return {};
    }
  };
  const tables = LOCALES.map((locale) => {
    const written = [...texts].map(([key, { text }]) => [key, unmarked(text[locale]).text]);
    return [locale, { ...Object.fromEntries(written), ...ownTexts(`${fileOf(locale)}.json`) }];
  });
  return Object.fromEntries(tables);
}

export const textJobs = (tables: TextTables): Job[] =>
  LOCALES.map((locale) => ({ kind: 'json', to: fileOf(locale), record: tables[locale] }));
