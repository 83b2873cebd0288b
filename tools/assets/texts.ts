/** Gathers the written texts of all folders into one table for each locale. */
import { type Art, LOCALES } from './art.ts';
import type { Job } from './catalogue.ts';

export function textJobs(arts: readonly Art[]): Job[] {
  const texts = Object.assign({}, ...arts.map((art) => art.texts)) as NonNullable<Art['texts']>;
  return LOCALES.map((locale) => ({
    kind: 'json',
    to: `localizations/zs2/${locale}`,
    record: Object.fromEntries(Object.entries(texts).map(([key, words]) => [key, words[locale]])),
  }));
}
