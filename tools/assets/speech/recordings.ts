/** Finds the recording of a spoken phrase: recordings/<language>/<phrase>.mp3. */
import { createHash } from 'node:crypto';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { VoiceLanguage } from '../art.ts';
import { readingOf } from './readings.ts';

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

/**
 * Returns the path of the phrase's recording, whether it exists or not. The name is in lower case, because many file systems do not distinguish "Red"
 * from "red". It ends in a hash if readings.ts changes how the phrase is read, or if the phrase is too long or has characters that are not allowed in
 * file names. A changed reading therefore needs a new recording.
 */
export function recordingOf(phrase: string, language: VoiceLanguage): string {
  const reading = readingOf(phrase, language).normalize().toLowerCase();
  const written = phrase.replaceAll('’', "'").normalize().toLowerCase();
  const name = [...written.replace(/["*/:<>?\\|]|[. ]+$/g, '')].slice(0, LONGEST).join('');
  const isWhole = name === reading && !DEVICE.test(name);
  const code = createHash('sha256').update(reading).digest('hex').slice(0, 6);
  return join(RECORDINGS, language, `${isWhole ? name : `${name} ${code}`}.mp3`);
}
