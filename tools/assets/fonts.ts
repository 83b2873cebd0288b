/**
 * Which font files there are. Each font has one file with what every language shows (English, figures, the names of the languages)
 * and one for each other language with the letters of its texts: "luckiest_guy.woff2" and "luckiest_guy.ja.woff2".
 * A page needs the first and that of its language.
 */
import { LOCALES, type Locale } from './art.ts';
import type { Job } from './catalogue.ts';
import type { FontRecord, Source } from './font.ts';
import type { TextTables } from './texts.ts';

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
  korean: ['jua', 'korean', 400],
  simplified: ['zcool-kuaile', 'chinese-simplified', 400],
  traditional: ['noto-sans-tc', 'chinese-traditional', 900],
} satisfies Record<string, Source>;

/** Chinese, Japanese and Korean write some signs each in their own way: their own font comes first. */
const OWN: Partial<Record<Locale, Source>> = { 'zh-cn': SCRIPTS.simplified, 'zh-TW': SCRIPTS.traditional, ko: SCRIPTS.korean };

const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const distinct = (text: string) => [...new Set(text.replace(/\s/g, ''))].sort().join('');

export function fontJobs(tables: TextTables): Job[] {
  const english = tables['en-us'];
  const shared = distinct(ASCII + Object.values(english).join(''));
  const own = (locale: Locale) => {
    const texts = Object.entries(tables[locale]).filter(([key, text]) => text !== english[key]);
    return distinct(texts.map(([, text]) => text).join('')).replace(/[ -~]/g, '');
  };
  return Object.entries(FONTS).flatMap(([file, { family, latin }]) =>
    LOCALES.map((locale): Job => {
      const isShared = locale === 'en-us';
      const first = OWN[locale];
      const record: FontRecord = {
        family,
        letters: isShared ? shared : own(locale),
        sources: [...latin, ...(first ? [first] : []), ...Object.values(SCRIPTS).filter((source) => source !== first)],
      };
      return { kind: 'fonts', to: `fonts/${isShared ? file : `${file}.${locale}`}`, record };
    }),
  );
}
