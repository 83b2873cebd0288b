/*
 * Checks under which names recordings are saved and found, whose recording wins, and which files
 * count as old or unheard. The tests write small files into temporary folders and pass these to
 * the functions instead of `RECORDINGS`. A file counts as made by `npm run record` or as a
 * person's own by its first bytes, so `made` and `OWN_VOICE` stand for the two kinds.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join, relative } from 'node:path';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import type { VoiceLanguage } from '../art.ts';
import { encodeMp3 } from '../sound/mp3.ts';
import { RATE } from '../sound/samples.ts';
import { isMadeHere, ownPlaceOf, recordingOf } from './recordings.ts';
import { spokenPhrases } from './spokenPhrases.ts';

// The one reading given here keeps the hashes independent of the real ones: "Karotte" is read as
// "Karˈotte", which differs from its name and therefore adds a hash.
vi.mock(import('./readings.ts'), async (load) => {
  const { readerOf } = await load();
  return { readerOf, readingOf: readerOf('Karˈotte') };
});

/** A recording of `npm run record`. */
let made: Buffer;
beforeAll(async () => {
  made = await encodeMp3([new Float32Array(RATE)], RATE, 32);
});

/** Returns under which name `npm run record` saves its recording of a phrase. */
const nameOf = (phrase: string, language: VoiceLanguage) => basename(recordingOf(phrase, language, 'none'), '.mp3');

// For example, `1/2: "half"` loses its forbidden characters and becomes "12 half", which no longer
// equals the reading. "con" equals its reading, but is a device name.
test.each<[VoiceLanguage, string, RegExp]>([
  ['en', 'Too many! Take some out!', /^too many! take some out!$/],
  ['fr', 'c’est pareil', /^c'est pareil$/],
  ['ko', '사과'.normalize('NFD'), /^사과$/],
  // A hash is added if the name does not contain the whole phrase, or if readings.ts changes how the phrase is read.
  ['de', 'Wer fehlt?', /^wer fehlt \w{6}$/],
  ['de', 'Karotte', /^karotte \w{6}$/],
  ['en', 'Wait...', /^wait \w{6}$/],
  ['en', '1/2: "half"', /^12 half \w{6}$/],
  ['es', 'con', /^con \w{6}$/],
  ['hi', 'बहुत'.repeat(40), /^.{60} \w{6}$/],
])('the name of a recording is valid on every file system (%s: %s)', (language, phrase, name) => {
  expect(nameOf(phrase, language)).toMatch(name);
  expect(basename(dirname(recordingOf(phrase, language)))).toBe(language);
  // "con" passes because it gets an underscore: "con_.mp3".
  expect(basename(ownPlaceOf(phrase, language))).toMatch(/^(?!con\.)[^"*/:<>?\\|]+(?<![. ])\.mp3$/);
});

test('phrases that say different things never share a recording', () => {
  expect(nameOf('Who?', 'en')).not.toBe(nameOf('Who', 'en'));
  // Both names are cut to the same twenty "na", so the hash of the whole reading is all that tells
  // them apart.
  expect(nameOf(`${'na '.repeat(40)}yes`, 'en')).not.toBe(nameOf(`${'na '.repeat(40)}no`, 'en'));
});

/**
 * Bytes 13 to 16 are "the " instead of "Info", so `isMadeHere` returns false.
 */
const OWN_VOICE = 'ID3 and then the sound of a voice';

/** Creates a folder with recordings. */
function folderWith(files: Record<string, string | Buffer>): string {
  // Each call needs a new path, because `filesIn` remembers what it found in a folder.
  const recordings = mkdtempSync(join(tmpdir(), 'recordings-'));
  onTestFinished(() => rmSync(recordings, { recursive: true }));
  for (const [path, content] of Object.entries(files)) {
    mkdirSync(dirname(join(recordings, path)), { recursive: true });
    writeFileSync(join(recordings, path), content);
  }
  return recordings;
}

test.each<[VoiceLanguage, string, string]>([
  ['de', 'Karotte', 'Karotte.MP3'],
  ['de', 'Kürbis', 'Kürbis.mp3'.normalize('NFD')],
  ['de', 'Hurra!', 'hurra.mp3.mp3'],
  ['de', 'Gut gemacht!', 'Gut  gemacht! .MP3'],
  ['uk', "п'ять", 'П’ять.mp3'],
  ['fr', 'Qui manque ?', 'Qui manque.mp3'],
  ['fr', 'Qui manque ?', 'Qui manque\u00a0627b9b.mp3'],
])('a recording that people have made is used first, however its name is written (%s: %s)', (language, phrase, name) => {
  // The person's file is written last, so it is the one that remains where both names mean the
  // same file.
  const recordings = folderWith({
    [`${language}/${nameOf(phrase, language)}.mp3`]: made,
    [`${language}/${name}`]: OWN_VOICE,
  });
  // Some file systems do not distinguish the two names.
  expect(readFileSync(recordingOf(phrase, language, recordings), 'utf8')).toBe(OWN_VOICE);
});

test('only recordings of phrases that nobody says any more are old, and files that cannot be heard are named', () => {
  const recordings = folderWith({
    'en/apple.mp3': made,
    'en/Apple!.mp3': OWN_VOICE,
    'en/pear.mp3': made,
    'en/Pear (1).mp3': OWN_VOICE,
    'en/plum.m4a': OWN_VOICE,
    'en/._plum.mp3': 'no sound',
    'en/who#.mp3': OWN_VOICE,
    'en/notes.txt': 'who has spoken what',
    'before/pear.mp3': made,
  });
  const jobs = ['apple', 'plum', 'who?'].map((text) => [text, { kind: 'words', to: text, record: { text, lang: 'en' } }] as const);
  const { missing, old, unheard } = spokenPhrases({ jobs: new Map(jobs), handmade: new Map() }, recordings);
  const namesOf = (files: Iterable<string>) => Array.from(files, (file) => relative(recordings, file).replaceAll('\\', '/')).sort();
  // "apple.mp3" is not old although "Apple!.mp3" replaces it, because its phrase is still spoken.
  expect(namesOf(old)).toEqual(['en/pear.mp3']);
  expect(namesOf(unheard)).toEqual(['before', 'en/Pear (1).mp3', 'en/plum.m4a', 'en/who#.mp3']);
  // "plum" is missing because its file is not an MP3, and "who?" because a name with "#" is
  // skipped.
  expect(namesOf(missing.keys())).toEqual(['en/plum.mp3', expect.stringMatching(/^en\/who \w{6}.mp3$/)]);
});

test('only the recordings of `npm run record` count as made by it', () => {
  const isMade = (sound: Buffer) => isMadeHere(join(folderWith({ 'sound.mp3': sound }), 'sound.mp3'));
  // LAME, which most programs use, writes the same frame, but with a table of contents and the quality.
  const byLame = Buffer.from(made);
  // The flags rise from 3 to 15: 4 for the table of contents and 8 for the quality.
  byLame.writeUInt32BE(15, 17);
  expect([made, byLame, Buffer.from('ID3')].map(isMade)).toEqual([true, false, false]);
});
