import { encodeMp3 } from '../../sound/mp3.ts';
import { RATE } from '../../sound/samples.ts';
import type { Phrase } from '../../speech/recordings.ts';
import { type Speaker, speaker } from '../../speech/voice.ts';

let speaking: Promise<Speaker> | undefined;

/** Lets eSpeak speak a phrase that has no recording. */
export const make = async ({ text, lang }: Phrase) => ({
  mp3: await encodeMp3([(await (speaking ??= speaker())).say(text, lang)], RATE, 32),
});
