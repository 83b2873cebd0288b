import { encodeMp3 } from '../../sound/mp3.ts';
import { RATE } from '../../sound/samples.ts';
import { type HumanVoice, humanVoice } from '../../speech/recorder/humanVoice.ts';
import type { Phrase } from '../../speech/recordings.ts';

let speaking: Promise<HumanVoice> | undefined;

export async function make({ text, lang }: Phrase) {
  return { mp3: await encodeMp3([await (await (speaking ??= humanVoice())).say(text, lang)], RATE, 32) };
}
