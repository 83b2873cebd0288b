/**
 * Files that always come together, as one: the length of a list (4 bytes, the lowest first), the zipped list, then the files' bytes.
 * For each address the list has the text of a file, or how many of the bytes are the file's.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { gunzipSync, gzipSync } from 'node:zlib';

const TEXT = /\.(json|atlas)$/;

type List = Record<string, string | number>;

/** `others` are the bytes of those files that the list only counts, in its order. */
export function packOf(list: List, others: readonly Buffer[] = []): Buffer {
  const zipped = gzipSync(JSON.stringify(list));
  const length = Buffer.alloc(4);
  length.writeUInt32LE(zipped.length);
  return Buffer.concat([length, zipped, ...others]);
}

export function writePack(folder: string, path: string, files: readonly string[]): void {
  const list: List = {};
  const others: Buffer[] = [];
  for (const file of files) {
    const content = readFileSync(join(folder, file));
    list[`static/${file}`] = TEXT.test(file) ? content.toString() : content.length;
    if (!TEXT.test(file)) others.push(content);
  }
  const pack = packOf(list, others);
  const to = join(folder, path);
  if (existsSync(to) && readFileSync(to).equals(pack)) return;
  mkdirSync(dirname(to), { recursive: true });
  writeFileSync(to, pack);
}

/** The addresses of the files in a pack. */
export const filesIn = (pack: Buffer): string[] =>
  Object.keys(JSON.parse(gunzipSync(pack.subarray(4, 4 + pack.readUInt32LE())).toString()));
