/** Gathers the written texts of all folders into one table for each locale. */
import { readFileSync } from 'node:fs';
import { LOCALES, type Locale } from '#engine/languages';
import type { Art } from '../art.ts';
import type { Job } from '../making/job.ts';

export type TextTables = Record<Locale, Record<string, string>>;

const fileOf = (locale: Locale) => `localizations/zs2/${locale}`;

/** A table made by hand, by its path under static/, takes the place of the gathered one. */
export function gatherTexts(arts: readonly Art[], handmade: ReadonlyMap<string, string>): TextTables {
  const texts = new Map<string, Record<Locale, string>>();
  for (const [key, text] of arts.flatMap((art) => Object.entries(art.texts ?? {}))) {
    if (texts.has(key)) throw new Error(`two folders bring the text "${key}"`);
    const lacking = LOCALES.filter((locale) => !text[locale]);
    if (lacking.length) throw new Error(`the text "${key}" is not written in ${lacking.join(', ')}`);
    texts.set(key, text);
  }
  return Object.fromEntries(
    LOCALES.map((locale) => {
      const file = handmade.get(`${fileOf(locale)}.json`);
      const table = file
        ? JSON.parse(readFileSync(file, 'utf8'))
        : Object.fromEntries([...texts].map(([key, text]) => [key, text[locale]]));
      return [locale, table];
    }),
  ) as TextTables;
}

export const textJobs = (tables: TextTables): Job[] =>
  LOCALES.map((locale) => ({ kind: 'json', to: fileOf(locale), record: tables[locale] }));
