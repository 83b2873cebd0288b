/**
 * Caches the record that each `art.ts` exports, because running the file takes time. The cache is used until the file, or a file that it imports,
 * changes.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { deserialize, serialize } from 'node:v8';
import type { Art } from '../art.ts';
import { withImports } from './sources.ts';

export async function readArt(file: string, root: string): Promise<Art> {
  const hash = createHash('sha256');
  for (const source of withImports([file])) hash.update(readFileSync(source));
  const key = hash.digest();

  const kept = join(root, '.cache/records', `${relative(root, file)}.bin`);
  const old = existsSync(kept) ? readFileSync(kept) : undefined;
  if (old?.subarray(0, key.length).equals(key)) return deserialize(old.subarray(key.length));

  const { default: art } = (await import(pathToFileURL(file).href)) as { default: Art };
  mkdirSync(dirname(kept), { recursive: true });
  // Writes a temporary file and renames it, so that no other process reads half a file.
  writeFileSync(`${kept}.${process.pid}`, Buffer.concat([key, serialize(art)]));
  renameSync(`${kept}.${process.pid}`, kept);
  return art;
}
