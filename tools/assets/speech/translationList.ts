/** Reads translations.txt, even after a spreadsheet has changed its separators, quotes, columns or encoding. */
import { plain } from './sameWords.ts';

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
  readonly #lines: Set<string>;
  /** Lines by each of their cells. */
  readonly #byCell = new Map<string, string[]>();

  constructor(text: string) {
    // In a spreadsheet, a translation can have several lines.
    const joined = text.replace(/(?<=^|[|\t;,])"(""|[^"\n]|\n(?!.*\.ts\b))*"(?=[|\t;,\r]|$)/gm, (cell) => cell.replace(/\s+/g, ' '));
    this.#lines = new Set(joined.split(/[\r\n]+/).filter((line) => line.trim()));
    for (const line of this.#lines)
      for (const cell of new Set(possibleCells(line).flat().map(plain))) this.#byCell.set(cell, [...(this.#byCell.get(cell) ?? []), line]);
  }

  /**
   * Removes the translation of a word from the list, and returns it as it is written in a table. If the table already has another one (`present`), the
   * translation stays in the list.
   */
  take(word: Untranslated, present = ''): string | undefined {
    for (const line of this.#byCell.get(plain(word.key)) ?? []) {
      const translation = this.#lines.has(line) ? translationIn(line, word) : undefined;
      if (translation === undefined || hasLostLetters(translation)) continue;
      const written = inTable(translation);
      if (written && present && written !== present) continue;
      this.#lines.delete(line);
      if (written) return written;
    }
    return undefined;
  }

  /** Returns the lines that have not been taken. Those without a translation are left out. */
  rest(): string[] {
    const isEmpty = (line: string) =>
      /[|\t;,][\s"]*$/.test(line) && possibleCells(line).some((cells) => cells.length === 4 && isFile(cells[1]!));
    return [...this.#lines].filter((line) => !isEmpty(line));
  }
}

const isFile = (cell: string): boolean => /^src\/\S+\.ts$/.test(cell);

/** Escapes the characters that mean something in a table or in the source code around it. */
const inTable = (translation: string): string =>
  translation
    .replaceAll('|', '\\|')
    .replace(/[\\`]|\$(?=\{)/g, '\\$&')
    .replaceAll('\u00a0', '\\u00a0');

/** Returns the translation in a line, which can be empty, or undefined if the line belongs to another word. */
function translationIn(line: string, word: Untranslated): string | undefined {
  const before = lineOf(word);
  const after = line.slice(before.length);
  // This is how the line looks in a text editor. A spreadsheet can put its own separator in front of the translation.
  if (line.startsWith(before) && !/^[\t;,]/.test(after)) return after.trim();
  for (const cells of possibleCells(line)) {
    const rest = cells.filter((cell) => !isFile(cell));
    const isFound = [word.language, word.key, word.english].every((known) => {
      const at = rest.findIndex((cell) => plain(cell) === plain(known));
      if (at >= 0) rest.splice(at, 1);
      return at >= 0;
    });
    if (isFound && rest.length < 2 && !/^[;,]/.test(rest[0] ?? '')) return rest[0] ?? '';
  }
  return undefined;
}

/** Returns the cells of a line for each of the separators that it may have, without empty cells. */
const possibleCells = (line: string): string[][] =>
  ['|', '\t', ';', ','].map((separator) => {
    const cell = new RegExp(`(?<=^|[${separator}])(?:\\s*"((?:""|[^"])*)"\\s*(?=[${separator}]|$)|([^${separator}]*))`, 'g');
    const [first = '', ...others] = Array.from(line.matchAll(cell), ([, quoted, bare]) => quoted?.replaceAll('""', '"') ?? bare!);
    // If a spreadsheet did not know the separator "|", the whole line was in its first cell.
    return [...first.split('|'), ...others].map((cell) => cell.trim()).filter(Boolean);
  });
