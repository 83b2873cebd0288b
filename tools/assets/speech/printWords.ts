/**
 * `npm run words -- <folder>` prints the words in that folder's `art.ts`, how each is read, and whether it has been recorded. Words that
 * cannot be read are repeated at the end.
 */
import { existsSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { VOICES, type VoiceLanguage } from '#engine/languages';
import { ROOT } from '../making/catalogue.ts';
import { readArt } from '../making/records.ts';
import { artFiles } from '../making/sources.ts';
import { recordingOf } from './recordings.ts';
import { speaker } from './voice.ts';

const folder = process.argv[2];
const file = artFiles(ROOT).find((file) => basename(dirname(file)) === folder);
if (!file) {
  console.error(`npm run words -- <folder>: ${folder ? `no folder "${folder}" has an art.ts` : 'which folder, such as zs2_sizes?'}`);
  process.exit(1);
}

const { words = {} } = await readArt(file, ROOT);
const voices = await speaker();
const unrecorded = new Set<string>();
const unreadable = new Set<string>();
for (const [path, phrases] of Object.entries(words)) {
  console.log(`\n${path}`);
  for (const language of VOICES) {
    const phrase = phrases[language];
    if (!phrase) continue;
    const isRecorded = existsSync(recordingOf(phrase, language));
    if (!isRecorded) unrecorded.add(recordingOf(phrase, language));
    console.log(`  ${language}  ${phrase}  →  ${soundsOf(phrase, language)}${isRecorded ? '' : '  (no recording)'}`);
  }
}
if (unrecorded.size) console.log(`\n${unrecorded.size} phrases have no recording: eSpeak speaks them until "npm run record" does.`);
if (unreadable.size) console.error(`\nThese words cannot be read:\n${[...unreadable].join('\n')}`);

function soundsOf(phrase: string, language: VoiceLanguage): string {
  try {
    return voices.read(phrase, language).replaceAll('\n', ', ');
  } catch (error) {
    const { message } = error as Error;
    unreadable.add(message);
    return message;
  }
}
