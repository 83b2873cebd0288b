/** Files that always come together, as one: the length of a header, the header {"static/...": [offset, length]}, then their bytes. */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

export function writePack(folder: string, path: string, files: readonly string[]): void {
  const contents = files.map((file) => readFileSync(join(folder, file)));
  const places: Record<string, [offset: number, length: number]> = {};
  let offset = 0;
  files.forEach((file, i) => {
    const { length } = contents[i]!;
    places[`static/${file}`] = [offset, length];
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
