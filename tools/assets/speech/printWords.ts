/** `npm run words -- <folder>` prints the words in that folder's `art.ts`, with the sounds that the voices make of them. */
import { basename, dirname } from 'node:path';
import { VOICES, type VoiceLanguage } from '#engine/languages';
import { ROOT } from '../making/catalogue.ts';
import { readArt } from '../making/records.ts';
import { artFiles } from '../making/sources.ts';
import { speaker } from './voice.ts';

const folder = process.argv[2];
const file = artFiles(ROOT).find((file) => basename(dirname(file)) === folder);
if (!file) {
  console.error(`npm run words -- <folder>: ${folder ? `no folder "${folder}" has an art.ts` : 'which folder, such as zs2_sizes?'}`);
  process.exit(1);
}

const { words = {} } = await readArt(file, ROOT);
const voices = await speaker();
for (const [path, phrases] of Object.entries(words)) {
  console.log(`\n${path}`);
  for (const language of VOICES) {
    const phrase = phrases[language];
    if (phrase) console.log(`  ${language}  ${phrase}  →  ${soundsOf(phrase, language)}`);
  }
}

function soundsOf(phrase: string, language: VoiceLanguage): string {
  try {
    return voices.read(phrase, language).replaceAll('\n', ', ');
  } catch (error) {
    return (error as Error).message;
  }
}
