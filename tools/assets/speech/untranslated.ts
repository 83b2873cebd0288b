/** Words that have no translation yet. They are borrowed from another language, with a mark that nobody can mistake for a translation. */
import type { Art, VoiceLanguage } from '../art.ts';

/** Stands before and after each part of a mark. No text has this character. */
const SIGN = '\ue000';

/** Returns the word with a mark. `gap` says what has to be translated. */
export const marked = (word: string, language: VoiceLanguage, gap: string): string => SIGN + language + SIGN + gap + SIGN + word;

/** Returns every third part of a text with marks: 0 for the text itself, 1 for the languages, and 2 for the gaps. */
const partsOf = (text: string, first: 0 | 1 | 2): string[] => text.split(SIGN).filter((_, i) => i % 3 === first);

/** Returns a word without its mark, and the language in which it is spoken. */
export const unmarked = (word: string, lang = ''): { text: string; lang: string } => ({
  text: partsOf(word, 0).join(''),
  lang: partsOf(word, 1)[0] ?? lang,
});

/** Thrown in place of a record that lacks translations. The development server uses the record all the same. */
export class Untranslated extends Error {
  constructor(
    gaps: readonly string[],
    readonly art: Art,
  ) {
    super(`not translated yet ("npm run translate" lists what is missing): ${gaps.join('; ')}`);
  }
}

export function mustBeTranslated(art: Art): void {
  const words = Object.values({ ...art.words, ...art.texts }).flatMap((row) => Object.values(row));
  const gaps = new Set(partsOf(words.join(''), 2));
  if (gaps.size) throw new Untranslated([...gaps], art);
}
