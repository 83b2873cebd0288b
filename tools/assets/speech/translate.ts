/**
 * `npm run translate` writes the words that the tables lack to translations.txt. Write the translation at the end of each line and run the command
 * again: it adds the translations to the tables. `npm run translate -- delete nl` deletes the words of a language that has been removed.
 */
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { LOCALES, VOICES } from '#engine/languages';
import { listFiles, ROOT } from '../sources.ts';
import { TableTranslator } from './tableTranslator.ts';
import { decoded, lineOf, TranslationList } from './translationList.ts';

const LIST = join(ROOT, 'translations.txt');
const LANGUAGES: readonly string[] = [...LOCALES, ...VOICES];

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

const [task, ...deleted] = process.argv.slice(2);
const needed = deleted.find((language) => LANGUAGES.includes(language));
if (task && task !== 'delete') stop(`"${task}" is unknown. To delete the words of a language: npm run translate -- delete nl`);
if (needed) stop(`The app still has the language "${needed}". Remove it from src/engine/languages.ts first.`);

let text = '';
try {
  if (existsSync(LIST)) text = decoded(readFileSync(LIST));
} catch {
  stop('translations.txt is not in UTF-8. Save it again as "Unicode text" or in UTF-8. Nothing has been changed.');
}
const list = new TranslationList(text);
const tables = new TableTranslator(list, deleted);

const files = listFiles(join(ROOT, 'src/app')).filter((file) => file.endsWith('.ts'));
for (const file of files.sort()) {
  const name = relative(ROOT, file).replaceAll('\\', '/');
  const source = readFileSync(file, 'utf8');
  try {
    const result = tables.translated(source, name);
    if (result !== source) writeFileSync(file, result);
  } catch (error) {
    stop(`${name}: ${(error as Error).message}`);
  }
}

const { added, unneeded } = tables;
const unused = list.rest();
const lacking = tables.lacking.toSorted((a, b) => a.language.localeCompare(b.language)).map(lineOf);
// Without the byte order mark, Excel would misread all letters with accents.
if (unused.length + lacking.length) writeFileSync(LIST, `\ufeff${[...unused, ...lacking].join('\n')}\n`);
else rmSync(LIST, { force: true });

console.log(`Words added: ${added}. Still lacking: ${lacking.length}${lacking.length ? ', listed in translations.txt' : ''}.`);
if (unused.length) {
  console.log(`Not used: ${unused.length}, at the top of translations.txt. Possible reasons:
- The English words are not those of the table: they were corrected there, or the translation is in their place. Correct the line.
- No table has their language, file or name any more. Correct the line, or delete it.
- The table already has another translation. Correct it there.
- The line has further texts, such as a remark. Delete them.
- Letters have become question marks. Save the list again as "Unicode text" or in UTF-8.`);
}
if (unneeded.size) {
  console.log(
    `The tables also have words in languages that the app does not have. To delete them: npm run translate -- delete ${[...unneeded].join(' ')}
If a language only has a new code, keep its words: docs/languages.md says how.`,
  );
}
