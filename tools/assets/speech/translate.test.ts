/*
 * Follows translations from the text of a list into a table in source code, and out again as
 * words. The first cases build a small table that lacks one or two languages, let a
 * TranslationList and a TableTranslator fill it, and run the resulting code to see which words a
 * program would read. They also compare what is left over: words that still lack a translation,
 * and lines of the list that no table has used. The last cases call spokenWords directly, to check
 * that columns are matched by language and that gaps are both filled with borrowed words and
 * reported.
 */
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import { VOICES, type VoiceLanguage } from '#engine/languages';
import type { Art } from '../art.ts';
import { Catalogue } from '../making/catalogue.ts';
import { TableTranslator } from './tableTranslator.ts';
import { decoded, TranslationList } from './translationList.ts';
import { mustBeTranslated, unmarked } from './untranslated.ts';
import { inFolder, spokenWords } from './words.ts';

/** Source code with a table that has English words in all languages except for these. */
const tableWithout = (...lacking: VoiceLanguage[]) => {
  const languages = VOICES.filter((language) => !lacking.includes(language));
  const row = (key: string, word: string) => `${key}  | ${languages.map(() => word).join(' | ')}`;
  // The heading begins with a bar because its first cell must be empty: the translator throws if a
  // word stands there.
  return `spokenWords(\`\n  | ${languages.join(' | ')}\n  ${row('sound_apple', 'apple')}\n  ${row('wait', "Wait, it's me...")}\n\`)`;
};

/** Does what `npm run translate` does with a list and a source file. */
function translate(list: string | Buffer, source = tableWithout('id')) {
  const translations = new TranslationList(decoded(Buffer.from(list)));
  const tables = new TableTranslator(translations);
  const result = tables.translated(source, 'src/app/art.ts');
  const lacking = tables.lacking.map(({ language, key }) => `${language} ${key}`);
  // The list learns which of its lines are used and which words are needed only while a table is
  // translated, so rest() must come after translated().
  return { result, lacking, rest: translations.rest() };
}

/** Runs the source code. */
const wordsIn = (source: string): ReturnType<typeof spokenWords> => runInNewContext(source, { spokenWords });

const apple = 'id | src/app/art.ts | sound_apple | apple | apel\n';
/**
 * The comma, the apostrophe and the quotation marks are characters that a spreadsheet may split
 * at, replace or double.
 */
const wait = 'id | src/app/art.ts | wait | Wait, it\'s me... | Hai, "ini" aku\n';

// Cells are compared by their letters and digits only: "Wait, it’s me…" and "Wait, it's me..."
// both become "waititsme", and "ID" becomes "id". Columns may therefore change places and the file
// name may be absent. A line break within quotes becomes a space before the list is cut into
// lines.
test.each([
  ['a text editor', `${apple}${wait}`],
  ['other spaces', 'id|src/app/art.ts  |sound_apple| apple |apel\r\nid |src/app/art.ts|wait|Wait, it\'s\u00a0me...|\u00a0Hai, "ini" aku'],
  ['tabs', 'id\tsrc/app/art.ts\tsound_apple\tapple\tapel\nid\tsrc/app/art.ts\twait\tWait, it’s me…\t"Hai, ""ini"" aku"'],
  [
    'commas, and a byte order mark',
    '\ufeffid,src/app/art.ts,sound_apple,apple,apel\r\nid,src/app/art.ts,wait,"Wait, it\'s me...","Hai, ""ini"" aku"\r\n',
  ],
  ['semicolons', 'id;src/app/art.ts;sound_apple;apple;apel\nid;src/app/art.ts;wait;Wait, it\'s me...;"Hai, ""ini""\naku"'],
  [
    'the whole line in one cell',
    `id | src/app/art.ts | sound_apple | apple | ,apel\n"id | src/app/art.ts | wait | Wait, it's me... | ","Hai, ""ini"" aku"`,
  ],
  [
    'tabs in place of commas, also in the English words',
    `id | src/app/art.ts | sound_apple | apple | \tapel\nid | src/app/art.ts | wait | Wait\t it's me... | \t"Hai, ""ini"" aku"`,
  ],
  ['other columns', 'apel,Apple,ID,,sound_apple\n"Hai, ""ini"" aku","Wait, it\'s me...",ID,,wait'],
  ['UTF-16', Buffer.from(`\ufeff${apple}${wait}`.replaceAll(' | ', '\t'), 'utf16le')],
])('translations are found after a spreadsheet has saved the list (%s)', (_, list) => {
  const { result, lacking, rest } = translate(list);
  expect({ lacking, rest }).toEqual({ lacking: [], rest: [] });
  const { sound_apple, wait } = wordsIn(result);
  expect([sound_apple!.id, wait!.id]).toEqual(['apel', 'Hai, "ini" aku']);
});

test.each(['`', `\${apple}`, '\\', '\\u0041', 'a|b', 'a | b', '$&', '"apel"', 'a\u00a0b'])(
  'a translation may have any characters (%s)',
  (word) => {
    // A function gives the replacement, because the string "$&" would insert the matched "apel"
    // instead of itself. Running the code undoes the escapes: "a|b" stands in the source as
    // "a\\|b" and must come back as "a|b".
    expect(wordsIn(translate(`${apple.replace('apel', () => word)}${wait}`).result).sound_apple!.id).toBe(word);
  },
);

test.each([
  ['another key', 'id | src/app/art.ts | sound_pear | apple | apel'],
  ['other English words', 'id | src/app/art.ts | sound_apple | red apple | apel'],
  ['a language that the app does not have', 'xx | src/app/art.ts | sound_apple | apple | apel'],
  ['a word that already has another translation', 'fr | src/app/art.ts | sound_apple | apple | pomme'],
  ['a translation in the place of the English words', 'id | src/app/art.ts | sound_apple | apel | '],
  ['a spreadsheet has replaced letters', 'id | src/app/art.ts | sound_apple | apple | ap?l'],
  ['a column of remarks', 'id,src/app/art.ts,sound_apple,apple,apel,or buah apel?'],
  ['no language', 'src/app/art.ts | sound_apple | apple | apel'],
])('a translation that cannot be used stays in the list (%s)', (_, line) => {
  // The two added lines have no translation, and the table does not need their words, so rest()
  // drops them. The line with "apel" in place of the English word is empty at its end too, but its
  // language, file and key are needed, so it must stay.
  const { lacking, rest } = translate(`${line}\nid | src/app/art.ts | old | gone | \nxx | src/app/art.ts | wait | gone | \n`);
  expect({ lacking, rest }).toEqual({ lacking: ['id sound_apple', 'id wait'], rest: [line] });
});

test('a copied game can have the same translations as the first one', () => {
  const translations = new TranslationList('id | src/app/copy.ts | sound_apple | apple | apple');
  const tables = new TableTranslator(translations);
  tables.translated(tableWithout(), 'src/app/art.ts');
  tables.translated(tableWithout('id'), 'src/app/copy.ts');
  // The line names copy.ts, so the table of art.ts cannot use it. A translation that equals the
  // English word still counts as added.
  expect([tables.added, translations.rest()]).toEqual([1, []]);
});

test('two new languages can be translated in any order', () => {
  const first = translate(apple, tableWithout('ko', 'id'));
  // The order is that of the rows, and within a row that of VOICES.
  expect(first.lacking).toEqual(['ko sound_apple', 'ko wait', 'id wait']);
  // The table now has a column for "id" but none for "ko", so "ko" is appended after it, against
  // the order in VOICES. Only the first "id" of a line is replaced, which is its language cell.
  const second = translate(`${apple}${apple.replace('id', 'ko').replace('apel', '사과')}${wait}${wait.replace('id', 'ko')}`, first.result);
  expect(wordsIn(second.result).sound_apple).toMatchObject({ ko: '사과', id: 'apel', fr: 'apple' });
});

test('a new language changes every row, so that a merge with another new one is a conflict in all of them', () => {
  const rows = translate(apple).result.split('\n').slice(1, -1);
  // The row "wait" gets no translation here, but its new empty cell leaves a bar at the end, which
  // split() counts like a filled cell.
  expect(rows.map((row) => row.split(' |').length)).toEqual(rows.map(() => VOICES.length + 1));
});

test('two lines with the same name are an error, because a merge may have kept both', () => {
  const row = `apple | ${VOICES.join(' | ')}`;
  // The name "pearapple" ends like the repeated one but is a different name, so the message must
  // quote "apple |" exactly.
  expect(() => spokenWords(`| ${VOICES.join(' | ')}\n${row}\npear${row}\n${row}`)).toThrow('begin with "apple |"');
});

test('no language gets the words of another one when languages are moved, replaced or removed', () => {
  // Each cell holds the name of its own column, so a word that slips into another language shows
  // up at once.
  const words = (languages: readonly string[]) => spokenWords(`| ${languages.join(' | ')}\n apple | ${languages.join(' | ')}`).apple;
  const own = Object.fromEntries(VOICES.map((language) => [language, language]));
  expect(words(VOICES.toReversed())).toEqual(own);
  expect(words(['removed', ...VOICES])).toEqual(own);
  // German has lost its column and must borrow the marked English word, not take the one that now
  // stands in its former place.
  expect(unmarked(words(VOICES.map((language) => (language === 'de' ? 'replaced' : language)))!.de)).toEqual({ text: 'en', lang: 'en' });
});

test.each([
  ['a new line', VOICES, 'Hi! | Привет!', 'en', 'Hi!', /: "hello" in ch, de, hi, /],
  ['a line without English words', VOICES, '| | | Hallo!', 'de', 'Hallo!', /: "hello" in en, ru, ch, hi, /],
  ['a table with another first language', ['id', ...VOICES.filter((it) => it !== 'id')], 'Halo!', 'id', 'Halo!', /: "hello" in en, ru, /],
  ['a table in one language', ['de'], 'Hallo!', 'de', 'Hallo!', /: all words in en, ru, ch, hi, /],
])('what has no translation is an error, or is spoken in the first language (%s)', (_, columns, line, lang, text, fault) => {
  const art: Art = { words: inFolder('<lang>/', spokenWords(`| ${columns.join(' | ')}\n hello | ${line}`)) };
  expect(() => mustBeTranslated(art)).toThrow(fault);
  // Korean lacks the word in all four cases. Its job exists despite the error above, with the
  // borrowed text and the language in which to speak it.
  expect(new Catalogue({ art }, '').jobs.get('ko/hello.mp3')).toMatchObject({ record: { text, lang } });
});
