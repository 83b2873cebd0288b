import { existsSync, readFileSync } from 'node:fs';
import { encodeMp3 } from '../../sound/mp3.ts';
import { RATE } from '../../sound/samples.ts';
import { type Phrase, recordingOf } from '../../speech/recordings.ts';
import { type Speaker, speaker } from '../../speech/voice.ts';

let speaking: Promise<Speaker> | undefined;

/** Returns the phrase's recording, or lets eSpeak speak it if there is none. */
export async function make({ text, lang }: Phrase) {
  const recording = recordingOf(text, lang);
  if (existsSync(recording)) return { mp3: readFileSync(recording) };
  return { mp3: await encodeMp3([(await (speaking ??= speaker())).say(text, lang)], RATE, 32) };
}
