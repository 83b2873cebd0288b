/** Adds translations to the tables in the source code, and collects the words that they still lack. */
import { LOCALES, VOICES } from '#engine/languages';
import type { TranslationList, Untranslated } from './translationList.ts';
import { rowsOf, withoutHead } from './words.ts';

export class TableTranslator {
  added = 0;
  readonly lacking: Untranslated[] = [];
  /** Languages that have words in the tables, but are no longer in the app. */
  readonly unneeded = new Set<string>();

  /** The words in the languages `deleted` are removed from the tables. */
  constructor(
    private readonly list: TranslationList,
    private readonly deleted: readonly string[] = [],
  ) {}

  /** Returns the source code of a file with the translations. */
  translated(source: string, file: string): string {
    return source.replace(/(?<=(spokenWords|writtenTexts)\(`)(?:\\.|[^\\`])*/gs, (table, kind) =>
      this.#translated(table, kind === 'spokenWords' ? VOICES : LOCALES, file),
    );
  }

  #translated(table: string, languages: readonly string[], file: string): string {
    const rows = rowsOf(table);
    const [columns, ...words] = rows as [string[], ...string[][]];
    if (columns[0]) throw new Error(withoutHead(columns[0], languages));

    for (const language of columns.slice(1).filter((language) => !languages.includes(language))) {
      const column = columns.indexOf(language);
      if (this.deleted.includes(language)) for (const row of rows) row.splice(column, 1);
      else this.unneeded.add(language);
    }
    for (const row of words) {
      for (const language of languages) {
        const word = { language, file, key: row[0]!, english: row[1]! };
        const present = row[columns.indexOf(language)];
        const translation = this.list.translationOf(word, present);
        if (present) continue;
        if (translation) {
          if (!columns.includes(language)) {
            // All rows change, even those that still lack the word. If another branch adds another language, the merge is then a conflict. Otherwise,
            // some words would get into the column of the other language.
            for (const other of words) other[columns.length] ??= '';
            columns.push(language);
          }
          row[columns.indexOf(language)] = translation;
          this.added++;
        } else this.lacking.push(word);
      }
    }
    // Each line keeps its indentation.
    return table.replace(/\S.*\S/g, () =>
      Array.from(rows.shift()!, (cell) => cell ?? '')
        .join(' | ')
        .trim(),
    );
  }
}
