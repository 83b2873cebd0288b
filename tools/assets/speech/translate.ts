/**
 * `npm run translate` writes the words that a new language lacks to translations.txt. Write the translation at the end of each line and run the command
 * again: it adds the translations to the tables.
 */
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { LOCALES, VOICES } from '#engine/languages';
import { listFiles, ROOT } from '../making/sources.ts';

const LIST = join(ROOT, 'translations.txt');

/** Splits a line at the last "|". */
const parts = (line: string): [row: string, word: string] => {
  const end = line.lastIndexOf('|');
  return [line.slice(0, end).trim(), line.slice(end + 1).trim()];
};
const translations = new Map(existsSync(LIST) ? readFileSync(LIST, 'utf8').split('\n').map(parts) : []);

const lacking: string[] = [];
let added = 0;

/** Adds the translation to a row of a table. If there is none yet, returns the row unchanged and adds it to `lacking`. */
function translated(row: string, file: string, languages: number): string {
  const [key, ...words] = row.split('|').map((cell) => cell.trim());
  if (words.length >= languages) return row;
  const name = `${relative(ROOT, file).replaceAll('\\', '/')} | ${key} | ${words[0]}`;
  const word = translations.get(name);
  if (!word) {
    lacking.push(`${name} | `);
    return row;
  }
  added++;
  return `${row} | ${word}`;
}

const sources = listFiles(join(ROOT, 'src/app')).filter((file) => file.endsWith('.ts'));
for (const file of sources.sort()) {
  const source = readFileSync(file, 'utf8');
  const result = source.replace(/(spokenWords|writtenTexts)\(`[^`]+`/g, (table, kind) => {
    const { length } = kind === 'spokenWords' ? VOICES : LOCALES;
    return table.replace(/^ *\S+ \|.+$/gm, (row) => translated(row, file, length));
  });
  if (result !== source) writeFileSync(file, result);
}

if (lacking.length) writeFileSync(LIST, `${lacking.join('\n')}\n`);
else rmSync(LIST, { force: true });
console.log(`Words added: ${added}. Still lacking: ${lacking.length}${lacking.length ? ', listed in translations.txt' : ''}.`);
