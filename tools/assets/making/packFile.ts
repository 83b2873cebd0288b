/**
 * Writes packs. A pack is a file that contains several others. It consists of the length of a list (4 bytes, lowest byte first), the gzipped list,
 * and the bytes of the files. The list has an entry for each file: the content of a text file, or the number of bytes of any other file.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { gunzipSync, gzipSync } from 'node:zlib';

const TEXT = /\.(json|atlas)$/;

type List = Record<string, string | number>;

/** Returns the bytes of a pack. `others` has the contents of the files that are not text, in the order of `list`. */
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

/** Returns the addresses of the files in a pack. */
export const filesIn = (pack: Buffer): string[] =>
  Object.keys(JSON.parse(gunzipSync(pack.subarray(4, 4 + pack.readUInt32LE())).toString()));
