/** Where the recordings of spoken phrases are: recordings/<language>/<phrase>.mp3. */
import { createHash } from 'node:crypto';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { VoiceLanguage } from '../art.ts';
import { readingOf } from './readings.ts';

/** What a job for a spoken word is to say. */
export interface Phrase {
  text: string;
  lang: VoiceLanguage;
}

export const RECORDINGS = fileURLToPath(new URL('../../../recordings', import.meta.url));

const LONGEST = 60;
/** Windows has devices of these names. */
const DEVICE = /^(con|prn|aux|nul|com\d|lpt\d)\b/;

/**
 * The file is named after the phrase in small letters, since many disks do not tell "Red" from "red". A code follows where the name alone
 * does not say everything: where the phrase is read in another way than it is written, is too long, or has signs that no name may have.
 */
export function recordingOf(phrase: string, language: VoiceLanguage): string {
  const reading = readingOf(phrase, language).normalize().toLowerCase();
  const written = phrase.replaceAll('’', "'").normalize().toLowerCase();
  const name = [...written.replace(/["*/:<>?\\|]|[. ]+$/g, '')].slice(0, LONGEST).join('');
  const isWhole = name === reading && !DEVICE.test(name);
  const code = createHash('sha256').update(reading).digest('hex').slice(0, 6);
  return join(RECORDINGS, language, `${isWhole ? name : `${name} ${code}`}.mp3`);
}
