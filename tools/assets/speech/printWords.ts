/**
 * `npm run words -- <folder>` prints the words in that folder's `art.ts`, how each is read, and whether it has been recorded. Words that cannot be read
 * are repeated at the end. `npm run words -- <language>` prints all words of a language, together with the English ones.
 */
import { existsSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { VOICES, type VoiceLanguage } from '#engine/languages';
import type { Art } from '../art.ts';
import { readArts } from '../making/records.ts';
import { artFiles } from '../making/sources.ts';
import { recordingOf } from './recordings.ts';
import { speaker } from './voice.ts';

const wanted = process.argv[2];
const language = VOICES.find((voice) => voice === wanted);
const languages = language ? VOICES.filter((voice) => voice === 'en' || voice === language) : VOICES;
const files = artFiles().filter((file) => language || basename(dirname(file)) === wanted);
if (!files.length) {
  const question = wanted
    ? `there is no language "${wanted}", and no folder "${wanted}" with an art.ts`
    : 'which folder, such as zs2_sizes?';
  console.error(`npm run words -- <folder or language>: ${question}`);
  process.exit(1);
}

const words: NonNullable<Art['words']> = {};
for (const [file, art] of await readArts(files)) {
  if (art.status === 'rejected') throw new Error(`${file}: ${art.reason.message}`);
  Object.assign(words, art.value.words);
}
const voices = await speaker();
const unrecorded = new Set<string>();
const unreadable = new Set<string>();
for (const [path, phrases] of Object.entries(words)) {
  console.log(`\n${path}`);
  for (const language of languages) {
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
