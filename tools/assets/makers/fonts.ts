import { buildFont } from '../font.ts';

export async function make({ family, text }: { family: string; text: string }) {
  const { woff2, missing } = await buildFont(family, text);
  if (missing) throw new Error(`no font has the characters ${missing}`);
  return { woff2 };
}
