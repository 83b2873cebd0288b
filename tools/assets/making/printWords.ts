/**
 * `npm run words -- <folder>` prints the words in that folder's `art.ts`, how each is read, and the file that it waits for if it has not been recorded.
 * Words that cannot be read are repeated at the end. `npm run words -- <language>` prints all words of a language, together with the English ones.
 */
import { existsSync } from 'node:fs';
import { basename, dirname, relative } from 'node:path';
import { VOICES, type VoiceLanguage } from '#engine/languages';
import type { Art } from '../art.ts';
import { artFiles, ROOT } from '../sources.ts';
import { ownPlaceOf, recordingOf } from '../speech/recordings.ts';
import { Untranslated, unmarked } from '../speech/untranslated.ts';
import { speaker } from '../speech/voice.ts';
import { withoutRepeats } from './catalogue.ts';
import { readArts } from './records.ts';

const wanted = process.argv[2];
/**
 * Undefined if the argument is not a language. It is then taken as the name of a folder.
 */
const language = VOICES.find((voice) => voice === wanted);
const languages = language ? VOICES.filter((voice) => voice === 'en' || voice === language) : VOICES;
/**
 * Only the last folder of the path is compared, and it must match in full: "sizes" does not find
 * "zs2_sizes".
 */
const files = artFiles().filter((file) => language || basename(dirname(file)) === wanted);
if (!files.length) {
  const question = wanted
    ? `there is no language "${wanted}", and no folder "${wanted}" with an art.ts`
    : 'which folder, such as zs2_sizes?';
  console.error(`npm run words -- <folder or language>: ${question}`);
  process.exit(1);
}

const words: NonNullable<Art['words']> = {};
const faults: string[] = [];
for (const [file, art] of await readArts(files)) {
  if (art.status === 'fulfilled') Object.assign(words, art.value.words);
  else {
    // This error still carries the art, so its words are printed although the file is also listed
    // among the faults.
    if (art.reason instanceof Untranslated) Object.assign(words, art.reason.art.words);
    faults.push(`${file}: ${art.reason.message}`);
  }
}
const voices = await speaker();
/**
 * A set, because several paths can wait for the same recording, which is counted once.
 */
const waiting = new Set<string>();
const unreadable = new Set<string>();
for (const [path, phrases] of Object.entries(words)) {
  console.log(`\n${path}`);
  for (const language of languages) {
    const phrase = phrases[language];
    // Skips a phrase that is missing, or that `unmarked` assigns to another language than the one
    // it is listed under.
    if (!phrase || unmarked(phrase, language).lang !== language) continue;
    // Empty if the recording exists. Both the count and the note at the end of the line depend on
    // this.
    const file = existsSync(recordingOf(phrase, language)) ? '' : relative(ROOT, ownPlaceOf(phrase, language));
    if (file) waiting.add(file);
    console.log(`  ${language}  ${phrase}  →  ${soundsOf(phrase, language)}${file && `  (waits for ${file})`}`);
  }
}
if (waiting.size) {
  console.log(
    `\nPhrases without a recording: ${waiting.size}. eSpeak speaks them until you run "npm run record", or save your own recordings under these names.`,
  );
}
// Must come after the loop, because `soundsOf` fills this set while the words are printed.
if (unreadable.size) console.error(`\nThese words cannot be read:\n${[...unreadable].join('\n')}`);
if (faults.length) console.error(`\n${withoutRepeats(faults).join('\n')}`);

/**
 * Returns how a phrase is read, with its lines joined by commas. If it cannot be read, the message
 * of the error takes the place of the sounds, so that the remaining words are still printed, and
 * is kept for the list at the end.
 */
function soundsOf(phrase: string, language: VoiceLanguage): string {
  try {
    return voices.read(phrase, language).replaceAll('\n', ', ');
  } catch (error) {
    const { message } = error as Error;
    unreadable.add(message);
    return message;
  }
}
