/** The source files that the workshop depends on. */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, resolve } from 'node:path';

export const listFiles = (folder: string): string[] =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile())
        .map((entry) => join(entry.parentPath, entry.name))
    : [];

/** Returns the paths of all `art.ts` files of the app. New ones are found without being listed anywhere. */
export const artFiles = (root: string): string[] =>
  listFiles(join(root, 'src/app'))
    .filter((file) => /[\\/]art\.ts$/.test(file))
    .sort();

/**
 * Returns the given modules and all files of the project that they import, except for types. Missing files are left out, because running the module
 * will report them.
 */
export function withImports(files: readonly string[]): string[] {
  const found = new Set(files);
  for (const file of found) {
    for (const [, path] of readFileSync(file, 'utf8').matchAll(
      /^(?:import|export)\s+(?!type\b)(?:[^;'"]*?\bfrom\s+)?['"]((?:\.\.?\/|#)[^'"]+)['"]/gm,
    )) {
      const source = path!.startsWith('#') ? resolved(path!, file) : resolve(file, '..', path!);
      // The extension of the imported file may be missing until the linter adds it.
      const existing = [`${source}.ts`, source].find((it) => statSync(it, { throwIfNoEntry: false })?.isFile());
      if (existing) found.add(existing);
    }
  }
  return [...found].sort();
}

/** Files by the names that begin with "#". Finding a file takes time, and many modules import the same one. */
const named = new Map<string, string>();

function resolved(name: string, file: string): string {
  try {
    const source = named.get(name) ?? createRequire(file).resolve(name);
    named.set(name, source);
    return source;
  } catch {
    return '';
  }
}
