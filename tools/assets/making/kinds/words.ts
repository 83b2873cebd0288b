import type { VoiceLanguage } from '../../art.ts';
import { encodeMp3 } from '../../sound/mp3.ts';
import { type Speaker, speaker } from '../../speech/voice.ts';

let speaking: Promise<Speaker> | undefined;

export async function make({ text, lang }: { text: string; lang: VoiceLanguage }) {
  const { samples, rate } = await (await (speaking ??= speaker())).say(text, lang);
  return { mp3: await encodeMp3([samples], rate, 32) };
}
