import type { VoiceLanguage } from '../../art.ts';
import { encodeMp3 } from '../../sound/mp3.ts';
import { RATE } from '../../sound/samples.ts';
import { type HumanVoice, humanVoice } from '../../speech/recorder/humanVoice.ts';

let speaking: Promise<HumanVoice> | undefined;

export async function make({ text, lang }: { text: string; lang: VoiceLanguage }) {
  return { mp3: await encodeMp3([await (await (speaking ??= humanVoice())).say(text, lang)], RATE, 32) };
}
