/**
 * Builds packs. A pack is a file that contains several others. It consists of the length of a list (4 bytes, lowest byte first), the gzipped list,
 * and the bytes of the files. The list has an entry for each file: the content of a text file, or the number of bytes of any other file.
 */
import { readFileSync } from 'node:fs';
import { gunzipSync, gzipSync } from 'node:zlib';

const TEXT = /\.(json|atlas)$/;

/** Returns the bytes of a pack with these files. The keys are the addresses under which the app requests them. */
export function packFiles(files: Record<string, string>): Buffer {
  const list: Record<string, string | number> = {};
  const others: Buffer[] = [];
  for (const [address, file] of Object.entries(files)) {
    const content = readFileSync(file);
    list[address] = TEXT.test(address) ? new TextDecoder().decode(content) : content.length;
    if (!TEXT.test(address)) others.push(content);
  }
  const zipped = gzipSync(JSON.stringify(list));
  const length = Buffer.alloc(4);
  length.writeUInt32LE(zipped.length);
  return Buffer.concat([length, zipped, ...others]);
}

/** Returns the addresses of the files in a pack. */
export const filesIn = (pack: Buffer): string[] =>
  Object.keys(JSON.parse(gunzipSync(pack.subarray(4, 4 + pack.readUInt32LE())).toString()));
