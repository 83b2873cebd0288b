/*
 * Gets the recording voice for the phrase's language, lets it say the text, and encodes the result
 * as MP3.
 */
import { encodeMp3 } from '../../sound/mp3.ts';
import { RATE } from '../../sound/samples.ts';
import { recordingVoice } from '../../speech/recorder/recordingVoice.ts';
import type { Phrase } from '../../speech/recordings.ts';

export async function make({ text, lang }: Phrase) {
  return { mp3: await encodeMp3([await (await recordingVoice(lang)).say(text, lang)], RATE, 32) };
}
