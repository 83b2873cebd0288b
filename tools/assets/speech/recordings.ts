/**
 * Finds the recording of a spoken phrase: recordings/<language>/<phrase>.mp3. People's own recordings are used before those that `npm run record` has
 * made. Only letters and digits matter in their names.
 */
import { createHash } from 'node:crypto';
import { closeSync, existsSync, openSync, readdirSync, readSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { VoiceLanguage } from '../art.ts';
import { readingOf } from './readings.ts';
import { lettersOf, tidy } from './sameWords.ts';

/** A phrase for which a job creates a sound file. It is the `record` of this `Job`. */
export interface Phrase {
  text: string;
  lang: VoiceLanguage;
}

export const RECORDINGS = fileURLToPath(new URL('../../../recordings', import.meta.url));

/** Maximum number of letters that a file name takes from the phrase. */
const LONGEST = 60;
/** Characters that file names cannot have on Windows, or that would end the address of the file. */
const FORBIDDEN = /["#*/:<>?\\|]/g;
/** Names that Windows reserves for devices. */
const DEVICE = /^(con|prn|aux|nul|com\d|lpt\d)\b/i;
/** Windows hides the ending, so some names get it twice. */
const ENDING = /(\.mp3)+$/i;
/** The hash at the end of some names. */
const HASH = /\s[\da-f]{6}$/;

interface Recordings {
  /** People's own recording, if there is one. */
  own?: string;
  /** The recording of `npm run record`, if there is one. */
  made?: string;
  /** Where `npm run record` saves its recording. */
  place: string;
}

export function recordingsOf(phrase: string, language: VoiceLanguage, recordings = RECORDINGS): Recordings {
  const folder = join(recordings, language);
  const { own, made } = filesIn(folder);
  const name = nameOf(phrase, readingOf(phrase, language));
  return { own: own.get(ownNameOf(phrase)), made: made.get(name), place: join(folder, `${name}.mp3`) };
}

/** Returns the path of the phrase's recording, or the path under which `npm run record` saves it if there is none. */
export function recordingOf(phrase: string, language: VoiceLanguage, recordings = RECORDINGS): string {
  const { own, made, place } = recordingsOf(phrase, language, recordings);
  return own ?? made ?? place;
}

/** Returns a path under which people can save a recording of their own. */
export function ownPlaceOf(phrase: string, language: VoiceLanguage): string {
  const name = tidy(phrase.replace(/[^\p{L}\p{M}\p{N}'’ -]/gu, ''));
  return join(RECORDINGS, language, `${name}${DEVICE.test(name) ? '_' : ''}.mp3`);
}

/** Returns by which letters people's own recording is found. Its name can have the hash of a recording that it has replaced. */
const ownNameOf = (phrase: string): string => lettersOf(phrase.replace(HASH, ''));

/**
 * Returns the name under which `npm run record` saves a recording. It is in lower case, because many file systems do not distinguish "Red" from "red".
 * It ends in a hash if `reading` is not what is written, or if the phrase is too long or has characters that are not allowed in file names. A changed
 * reading therefore needs a new recording.
 */
function nameOf(phrase: string, reading: string): string {
  const sound = reading.toLowerCase();
  const letters = tidy(phrase)
    .toLowerCase()
    .replace(FORBIDDEN, '')
    .replace(/[. ]+$/, '');
  const name = [...letters].slice(0, LONGEST).join('').trim();
  const code = createHash('sha256').update(sound).digest('hex').slice(0, 6);
  return name === sound && !DEVICE.test(name) ? name : `${name} ${code}`;
}

/** Whether a recording was made by `npm run record`. Its first frame has no table of contents, unlike those of other programs (see mp3.ts). */
export function isMadeHere(file: string): boolean {
  if (!ENDING.test(file)) return false;
  const head = Buffer.alloc(21);
  const opened = openSync(file, 'r');
  readSync(opened, head);
  closeSync(opened);
  return head.toString('latin1', 13, 17) === 'Info' && head.readUInt32BE(17) === 3;
}

interface Folder {
  /** People's own recordings by `ownNameOf`. */
  own: Map<string, string>;
  /** Those of `npm run record` by `nameOf`. */
  made: Map<string, string>;
}

const folders = new Map<string, Folder>();

/** Reads a folder with recordings, but only once: the server starts a new process when a recording changes. */
function filesIn(folder: string): Folder {
  const known = folders.get(folder);
  if (known) return known;
  const files: Folder = { own: new Map(), made: new Map() };
  for (const name of existsSync(folder) ? readdirSync(folder) : []) {
    // A Mac puts a hidden file "._Apfel.mp3" next to "Apfel.mp3" on some disks.
    if (name.startsWith('.') || name.match(FORBIDDEN)) continue;
    const file = join(folder, name);
    const words = name.replace(ENDING, '');
    if (isMadeHere(file)) files.made.set(tidy(words).toLowerCase(), file);
    else if (words !== name) files.own.set(ownNameOf(words), file);
  }
  folders.set(folder, files);
  return files;
}
