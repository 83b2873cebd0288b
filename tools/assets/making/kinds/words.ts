import { readFile } from 'node:fs/promises';
import type { VoiceLanguage } from '../../art.ts';
import { encodeMp3 } from '../../sound/mp3.ts';
import { RATE } from '../../sound/samples.ts';
import { recordingOf } from '../../speech/recordings.ts';
import { type Speaker, speaker } from '../../speech/voice.ts';

let speaking: Promise<Speaker> | undefined;

/** The phrase as it was recorded, or else spoken by eSpeak. */
export async function make({ text, lang, recorded }: { text: string; lang: VoiceLanguage; recorded?: number }) {
  if (recorded) return { mp3: await readFile(recordingOf(text, lang)) };
  return { mp3: await encodeMp3([(await (speaking ??= speaker())).say(text, lang)], RATE, 32) };
}
