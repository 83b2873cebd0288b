/**
 * Files that always come together, as one: the length of a header, the header {"static/...": [offset, length]}, then their bytes.
 * Texts are zipped, as a server would do it with single files; they have a third entry, true.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { gzipSync } from 'node:zlib';

const TEXT = /\.(json|atlas)$/;

export function writePack(folder: string, path: string, files: readonly string[]): void {
  const contents = files.map((file) => {
    const content = readFileSync(join(folder, file));
    return TEXT.test(file) ? gzipSync(content) : content;
  });
  const places: Record<string, [offset: number, length: number, isZipped?: true]> = {};
  let offset = 0;
  files.forEach((file, i) => {
    const { length } = contents[i]!;
    places[`static/${file}`] = TEXT.test(file) ? [offset, length, true] : [offset, length];
    offset += length;
  });
  const header = Buffer.from(JSON.stringify(places));
  const start = Buffer.alloc(4);
  start.writeUInt32LE(header.length);
  const pack = Buffer.concat([start, header, ...contents]);
  const to = join(folder, path);
  if (existsSync(to) && readFileSync(to).equals(pack)) return;
  mkdirSync(dirname(to), { recursive: true });
  writeFileSync(to, pack);
}
