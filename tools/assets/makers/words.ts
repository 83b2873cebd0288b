import { encodeMp3 } from '../mp3.ts';
import { speaker } from '../voice.ts';

let speak: ReturnType<typeof speaker> | undefined;

export async function make({ text, lang }: { text: string; lang: string }) {
  const { samples, rate } = await (await (speak ??= speaker()))(text, lang);
  return { mp3: await encodeMp3([samples], rate, 32) };
}
