/**
 * Lists the font files to make. Each font has a common file with the Latin letters and the names of all languages ("luckiest_guy.woff2"), and one
 * file for each language with its own script ("luckiest_guy.ja.woff2"). The app loads the common file and, if there is one, the file of its language.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { LOCALES, type Locale, type OWN_LETTERS } from '#engine/languages';
import type { Job } from '../job.ts';
import type { TextTables } from '../speech/texts.ts';
import type { FontRecord, Source } from './fontFile.ts';

const LATIN: Source[] = [
  ['baloo-2', 'latin', 800],
  ['baloo-2', 'latin-ext', 800],
];

const FONTS: Record<string, { family: string; latin: Source[] }> = {
  quib_round_bold: { family: 'Quib Round Bold', latin: LATIN },
  luckiest_guy: { family: 'Luckiest Guy', latin: [['luckiest-guy', 'latin', 400], ['luckiest-guy', 'latin-ext', 400], ...LATIN] },
  1999: { family: 'f1999', latin: LATIN },
};

const SCRIPTS = {
  cyrillic: ['m-plus-rounded-1c', 'cyrillic', 800],
  japanese: ['m-plus-rounded-1c', 'japanese', 800],
  korean: ['jua', 'korean', 400, 12],
  simplified: ['zcool-kuaile', 'chinese-simplified', 400, 36],
  traditional: ['noto-sans-tc', 'chinese-traditional', 900],
} satisfies Record<string, Source>;

/** Fonts that are tried first for languages with their own script. Chinese and Japanese share many characters, but write some of them differently. */
const OWN_SCRIPT: Record<(typeof OWN_LETTERS)[number], Source[]> = {
  'ru-ru': [SCRIPTS.cyrillic],
  uk: [SCRIPTS.cyrillic],
  hi: [],
  ja: [SCRIPTS.japanese],
  ko: [SCRIPTS.korean],
  'zh-cn': [SCRIPTS.simplified],
  'zh-TW': [SCRIPTS.traditional],
};

const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const distinct = (text: string) => [...new Set(text.replace(/\s/g, ''))].sort().join('');

/** `ownFiles` has the own files by their path. If there is an own font, the files for single languages only have the letters that it lacks. */
export function fontJobs(tables: TextTables, ownFiles: ReadonlyMap<string, string>): Job[] {
  const latin = LOCALES.filter((locale) => !(locale in OWN_SCRIPT)).map((locale) => Object.values(tables[locale]).join(''));
  const shared = distinct(ASCII + latin.join(''));
  const own = (locale: Locale) => {
    const texts = Object.entries(tables[locale]).filter(([key, text]) => text !== tables['en-us'][key] || key === `language_${locale}`);
    return distinct(texts.map(([, text]) => text).join('')).replace(/[ -~]/g, '');
  };
  return Object.entries(FONTS).flatMap(([file, { family, latin }]) => {
    const ownFont = ownFiles.get(`fonts/${file}.woff2`);
    const besides = ownFont && { own: { file: ownFont, hash: createHash('sha256').update(readFileSync(ownFont)).digest('hex') } };
    const job = (to: string, letters: string, first: Source[]): Job => {
      const record: FontRecord = { family, letters, sources: [...latin, ...first, ...Object.values(SCRIPTS)], ...besides };
      return { kind: 'fonts', to: `fonts/${to}`, record };
    };
    const scripts = Object.entries(OWN_SCRIPT) as [Locale, Source[]][];
    return [job(file, shared, []), ...scripts.map(([locale, first]) => job(`${file}.${locale}`, own(locale), first))];
  });
}
