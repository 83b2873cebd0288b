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
import { Makers } from './makerPool.ts';
import type { Progress } from './progress.ts';
import { withImports } from './sources.ts';

const cacheOf = (file: string, root: string): string => join(root, '.cache/records', `${relative(root, file)}.bin`);

function keyOf(file: string): Buffer {
  const hash = createHash('sha256');
  for (const source of withImports([file])) hash.update(readFileSync(source));
  return hash.digest();
}

function cached(file: string, root: string): Art | undefined {
  const kept = cacheOf(file, root);
  if (!existsSync(kept)) return undefined;
  const [key, old] = [keyOf(file), readFileSync(kept)];
  return old.subarray(0, key.length).equals(key) ? deserialize(old.subarray(key.length)) : undefined;
}

export const readArt = async (file: string, root: string): Promise<Art> => cached(file, root) ?? runArt(file, root);

/** Runs an `art.ts`, and puts its record into the cache. */
export async function runArt(file: string, root: string): Promise<Art> {
  const key = keyOf(file);
  const { default: art } = (await import(pathToFileURL(file).href)) as { default: Art };
  const kept = cacheOf(file, root);
  mkdirSync(dirname(kept), { recursive: true });
  // Writes a temporary file and renames it, so that no other process reads half a file.
  writeFileSync(`${kept}.${process.pid}`, Buffer.concat([key, serialize(art)]));
  renameSync(`${kept}.${process.pid}`, kept);
  return art;
}

/** Reads several records. If more than one is not in the cache, child processes run these files at the same time. */
export async function readArts(files: readonly string[], root: string, progress: Progress): Promise<PromiseSettledResult<Art>[]> {
  const arts = new Map(files.map((file) => [file, cached(file, root)]));
  const changed = files.filter((file) => !arts.get(file));
  if (changed.length > 1) {
    // More processes would be no faster, because each of them has to run the modules that the files share.
    const makers = new Makers(root, 4);
    let done = 0;
    const runs = changed.map(async (file) => {
      await makers.make({ kind: 'records', to: relative(root, file), record: { file, root } });
      progress(++done, changed.length);
    });
    await Promise.allSettled(runs);
    makers.close();
    for (const file of changed) arts.set(file, cached(file, root));
  }
  // Files with errors run again here, which returns their errors.
  return Promise.allSettled(files.map(async (file) => arts.get(file) ?? runArt(file, root)));
}
