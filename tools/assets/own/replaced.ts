/** Finds out which generated file each file under assets/ replaces. */
import { posix } from 'node:path';
import { type Job, pathsOf } from '../job.ts';
import { readText } from '../textFile.ts';

/** Returns the names of the pictures that an atlas or a sheet lists. In an atlas, each name is the first line, or follows an empty one. */
export function picturesIn(file: string): string[] {
  // Some systems store an umlaut in file names as two characters, and programs write it as one.
  const text = readText(file).normalize();
  if (file.endsWith('.atlas'))
    return text
      .trim()
      .split(/\r?\n\s*\n/)
      .map((page) => page.split('\n')[0]!.trim());
  try {
    return [JSON.parse(text).meta.image].filter((name) => typeof name === 'string');
  } catch {
    return [];
  }
}

/**
 * Returns the own files by the path of the file that each one replaces. This is usually the same path under assets/ and static/. There are two
 * exceptions. The picture of a skeleton or a sheet may have another name, because programs choose this name when they export the files, and write it
 * into them. A table of texts replaces nothing, because its texts are already in the generated table.
 */
export function replacedBy(own: ReadonlyMap<string, string>, jobs: ReadonlyMap<string, Job>): Map<string, string> {
  const replaced = new Map(own);
  for (const [path, file] of own) {
    const job = jobs.get(path);
    if (job && path.startsWith('localizations/')) replaced.delete(path);
    const { png, atlas, json } = job ? pathsOf(job) : {};
    if (!png || path !== (atlas ?? json)) continue;
    const named = posix.join(path, '..', picturesIn(file)[0] ?? '');
    if (!own.has(named)) continue;
    // The app requests the picture only by the name of the generated one.
    if (!jobs.has(named)) replaced.delete(named);
    replaced.set(png, own.get(named)!);
  }
  return replaced;
}
