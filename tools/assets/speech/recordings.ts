/**
 * Finds the recording of a spoken phrase: recordings/<language>/<phrase>.mp3. Capital letters and kinds of spaces and apostrophes do not matter in its
 * name. People's own recordings are used before those that `npm run record` has made.
 */
import { createHash } from 'node:crypto';
import { closeSync, existsSync, openSync, readdirSync, readSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { VoiceLanguage } from '../art.ts';
import { readingOf } from './readings.ts';
import { plain, tidy } from './sameWords.ts';

/** A phrase for which a job creates a sound file. It is the `record` of this `Job`. */
export interface Phrase {
  text: string;
  lang: VoiceLanguage;
}

export const RECORDINGS = fileURLToPath(new URL('../../../recordings', import.meta.url));

/** Maximum number of letters that a file name takes from the phrase. */
const LONGEST = 60;
/** Names that Windows reserves for devices. */
const DEVICE = /^(con|prn|aux|nul|com\d|lpt\d)\b/;

/** Returns the path of the phrase's recording, or the path under which `npm run record` saves it if there is none. */
export function recordingOf(phrase: string, language: VoiceLanguage, recordings = RECORDINGS): string {
  const folder = join(recordings, language);
  const { own, made } = filesIn(folder);
  const name = nameOf(phrase, readingOf(phrase, language));
  const ownNames = [phrase, ownNameOf(phrase), nameOf(phrase), name].map((it) => withoutEnd(plain(it)));
  return own.get(ownNames.find((it) => own.has(it)) ?? '') ?? made.get(plain(name)) ?? join(folder, `${name}.mp3`);
}

/** Returns the path under which people save a recording of their own. It stays the same when readings.ts changes. */
export const ownRecordingOf = (phrase: string, language: VoiceLanguage): string => join(RECORDINGS, language, `${ownNameOf(phrase)}.mp3`);

/** Question marks and full stops at the end are left out, because not every file system allows them. */
const withoutEnd = (words: string): string => words.replace(/[?. ]+$/, '');

const ownNameOf = (phrase: string): string => nameOf(withoutEnd(tidy(phrase)));

/**
 * Returns the name of a recording. It is in lower case, because many file systems do not distinguish "Red" from "red". It ends in a hash if
 * `reading` is not what is written, or if the phrase is too long or has characters that are not allowed in file names. A changed reading therefore needs
 * a new recording.
 */
function nameOf(phrase: string, reading = tidy(phrase)): string {
  const sound = reading.toLowerCase();
  const letters = tidy(phrase)
    .toLowerCase()
    .replace(/["*/:<>?\\|]|[. ]+$/g, '');
  const name = [...letters].slice(0, LONGEST).join('');
  const code = createHash('sha256').update(sound).digest('hex').slice(0, 6);
  return name === sound && !DEVICE.test(name) ? name : `${name} ${code}`;
}

/** Whether a recording was made by `npm run record`. Its first frame has no table of contents, unlike those of other programs (see mp3.ts). */
export function isMadeHere(file: string): boolean {
  const head = Buffer.alloc(21);
  const opened = openSync(file, 'r');
  readSync(opened, head);
  closeSync(opened);
  return head.toString('latin1', 13, 17) === 'Info' && head.readUInt32BE(17) === 3;
}

/** Recordings by their plain names: people's own, and those that `npm run record` has made. */
interface Folder {
  own: Map<string, string>;
  made: Map<string, string>;
}

const folders = new Map<string, Folder>();

/** Reads a folder with recordings, but only once: the server starts a new process when a recording changes. */
function filesIn(folder: string): Folder {
  const known = folders.get(folder);
  if (known) return known;
  const files: Folder = { own: new Map(), made: new Map() };
  for (const name of existsSync(folder) ? readdirSync(folder) : []) {
    const file = join(folder, name);
    if (!/\.mp3$/i.test(name)) continue;
    const words = plain(name.slice(0, -'.mp3'.length));
    if (isMadeHere(file)) files.made.set(words, file);
    else files.own.set(withoutEnd(words), file);
  }
  folders.set(folder, files);
  return files;
}
