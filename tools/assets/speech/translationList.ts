/** Reads translations.txt, even after a spreadsheet has changed its separators, quotes, columns or encoding. */
import { lettersOf } from './sameWords.ts';

/** A word to translate. Its line in the list has these cells, and then the translation. */
export interface Untranslated {
  language: string;
  file: string;
  key: string;
  english: string;
}

export const lineOf = ({ language, file, key, english }: Untranslated): string => `${language} | ${file} | ${key} | ${english} | `;

/** Returns the text of the file. Throws if it is neither in UTF-8 nor in the format that Excel calls "Unicode text". */
export const decoded = (file: Buffer): string =>
  new TextDecoder(file[0] === 0xff && file[1] === 0xfe ? 'utf-16le' : 'utf-8', { fatal: true }).decode(file);

/** Whether a spreadsheet has replaced letters by question marks. It does so if it saves the list in a format without these letters. */
const hasLostLetters = (translation: string): boolean => /\p{L}\?\p{L}|\?\?|^\?/u.test(translation);

export class TranslationList {
  readonly #lines: readonly string[];
  readonly #used = new Set<string>();
  /** The first three cells of all words that the app needs. */
  readonly #needed = new Set<string>();

  constructor(text: string) {
    // In a spreadsheet, a translation can have several lines.
    const joined = text.replace(/(?<=^|[|\t;,])"(""|[^"\n]|\n(?!.*\.ts\b))*"(?=[|\t;,\r]|$)/gm, (cell) => cell.replace(/\s+/g, ' '));
    this.#lines = [...new Set(joined.split(/[\r\n]+/).filter((line) => line.trim()))];
  }

  /** Returns the translation of a word as it is written in a table: the one that the table already has (`present`), or else that of the list. */
  translationOf(word: Untranslated, present = ''): string {
    this.#needed.add([word.language, word.file, word.key].join());
    let found = present;
    for (const line of this.#lines) {
      const translation = line.includes(word.key) ? translationIn(line, word) : undefined;
      if (translation === undefined || hasLostLetters(translation)) continue;
      const written = inTable(translation);
      found ||= written;
      if (!written || written === found) this.#used.add(line);
    }
    return found;
  }

  /**
   * Returns the lines whose translation no table has. Those without a translation are left out, unless only their English words are not those of the
   * table: they could be the translation.
   */
  rest(): string[] {
    const isEmpty = (line: string) =>
      /[|\t;,][\s"]*$/.test(line) &&
      possibleCells(line).some((cells) => cells.length === 4 && isFile(cells[1]!) && !this.#needed.has(cells.slice(0, 3).join()));
    return this.#lines.filter((line) => !this.#used.has(line) && !isEmpty(line));
  }
}

const isFile = (cell: string): boolean => /^src\/\S+\.ts$/.test(cell);

/** Escapes the characters that mean something in a table or in the source code around it. */
const inTable = (translation: string): string =>
  translation
    .replaceAll('|', '\\|')
    .replace(/[\\`]|\$(?=\{)/g, '\\$&')
    .replaceAll('\u00a0', '\\u00a0');

/** Whether a text begins with the separator of a spreadsheet, and is therefore not only a translation. */
const isCutWrongly = (text: string): boolean => /^"?[\t;,]/.test(text);

/** Returns the translation in a line, which can be empty, or undefined if the line belongs to another word. */
function translationIn(line: string, word: Untranslated): string | undefined {
  const before = lineOf(word);
  const after = line.slice(before.length);
  // This is how the line looks in a text editor.
  if (line.startsWith(before) && !isCutWrongly(after)) return after.trim();
  for (const cells of possibleCells(line)) {
    if (cells.some((cell) => isFile(cell) && cell !== word.file)) continue;
    let rest: string[] | undefined = cells.filter((cell) => !isFile(cell));
    for (const known of [word.language, word.key, word.english]) rest = rest && without(known, rest);
    const [translation = '', ...others] = rest ?? [];
    if (rest && !others.length && !isCutWrongly(translation)) return translation;
  }
  return undefined;
}

/** Removes the cell with these words, or the cells over which a spreadsheet has spread them. Returns undefined if there are none. */
function without(words: string, cells: readonly string[]): string[] | undefined {
  const letters = lettersOf(words);
  for (let start = 0; start < cells.length; start++) {
    for (let end = start + 1; end <= cells.length; end++) {
      if (lettersOf(cells.slice(start, end).join('')) === letters) return [...cells.slice(0, start), ...cells.slice(end)];
    }
  }
  return undefined;
}

/**
 * Returns the cells of a line for each of the separators that a spreadsheet may have used, without empty cells. If the spreadsheet did not know the
 * separator "|", one of its cells has several of ours.
 */
const possibleCells = (line: string): string[][] =>
  ['\t', ';', ',', '|']
    .filter((it) => line.includes(it))
    .map((separator) => {
      const outsideQuotes = new RegExp(`[${separator}](?=(?:[^"]*"[^"]*")*[^"]*$)`);
      const cells = line.split(outsideQuotes).map((cell) =>
        cell
          .trim()
          .replace(/^"((""|[^"])*)"$/, '$1')
          .replaceAll('""', '"'),
      );
      return cells.flatMap((cell) => cell.split('|').map((part) => part.trim())).filter(Boolean);
    });
