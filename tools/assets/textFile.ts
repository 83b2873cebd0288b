/** Reads text files as people save them. */
import { readFileSync } from 'node:fs';

/** Returns the text of a file. Some editors put a byte order mark before it, which is left out. */
export const readText = (file: string): string => new TextDecoder().decode(readFileSync(file));

/** Returns the content of a JSON file. If it has a mistake, the error says in which line. */
export function readJson(file: string): unknown {
  const text = readText(file);
  // The decoder replaces letters that it cannot read with this character.
  if (text.includes('\ufffd')) throw new Error('the file has letters that cannot be read. Save it with the encoding UTF-8');
  try {
    return JSON.parse(text);
  } catch (error) {
    const { message } = error as Error;
    const [, position = text.length] = /position (\d+)/.exec(message) ?? [];
    const line = text.slice(0, Number(position)).split('\n').length;
    throw new Error(`line ${line} is not correct JSON: ${message.replace(/ in JSON at position.*|, ".*is not valid JSON$/s, '')}`);
  }
}
