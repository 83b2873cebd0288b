/** The source files that the workshop depends on. */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('../../', import.meta.url));

/** Lists the installed packages with their versions. */
const PACKAGES = join(ROOT, 'node_modules/.package-lock.json');

/** Whether an operating system or an editor has left this file behind, such as .DS_Store or art.ts~. */
export const isLitter = (file: string): boolean => /^\.|~$|^(thumbs\.db|desktop\.ini)$/i.test(basename(file));

export const listFiles = (folder: string): string[] =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile() && !isLitter(entry.name))
        .map((entry) => join(entry.parentPath, entry.name))
    : [];

/** Returns the paths of all `art.ts` files of the app. New ones are found without being listed anywhere. */
export const artFiles = (root = ROOT): string[] =>
  listFiles(join(root, 'src/app'))
    .filter((file) => /[\\/]art\.ts$/.test(file))
    .sort();

/** Imports of types only, which are gone when a module runs. */
const TYPES = /^\s*(?:import|export)\s+type\b[^;=]*?\bfrom\s*['"][^'"]+['"]/gm;
/** All other imports of files of the project. Comments that look like an import are found too, which does no harm. */
const IMPORTS = /\b(?:from|import)[\s(]*['"]((?:\.\.?\/|#)[^'"]+)['"]/g;

interface Module {
  /** See `stampOf`. */
  stamp: string;
  hash: string;
  /** Files of the project that the module imports. */
  imports: string[];
}

/**
 * Modules as they were when this object first read them. Whatever is made from them may be kept only if they are still the same afterwards. Otherwise
 * the process that made it could have loaded a later version than the one from which the hash was computed.
 */
export class Sources {
  readonly #modules = new Map<string, Module>();
  /** Files by the names that begin with "#". Finding a file takes time, and many modules import the same one. */
  readonly #named = new Map<string, string>();

  /** Returns the given modules and all files of the project that they import, except for types. */
  withImports(files: readonly string[]): string[] {
    const found = new Set(files);
    for (const file of found) for (const imported of this.#at(file).imports) found.add(imported);
    return [...found].sort();
  }

  /** Returns a hash of modules, of all that they import, and of the installed packages. */
  hashOf(...files: string[]): string {
    return digest(...this.#allOf(files).map((it) => this.#at(it).hash));
  }

  /** Returns whether none of the files that determine the hash has changed since it was read. */
  isUnchanged(...files: string[]): boolean {
    return this.#allOf(files).every((it) => stampOf(it) === this.#at(it).stamp);
  }

  #allOf(files: string[]): string[] {
    return [...this.withImports(files), PACKAGES];
  }

  #at(file: string): Module {
    let module = this.#modules.get(file);
    if (!module) {
      module = this.#read(file);
      this.#modules.set(file, module);
    }
    return module;
  }

  #read(file: string): Module {
    const stamp = stampOf(file);
    try {
      const code = readFileSync(file, 'utf8');
      const imports = [...code.replaceAll(TYPES, '').matchAll(IMPORTS)].flatMap(([, name]) => this.#fileOf(name!, file) ?? []);
      return { stamp, hash: digest(code), imports };
    } catch {
      // Running the module will report that the file is missing.
      return { stamp, hash: '', imports: [] };
    }
  }

  #fileOf(name: string, importer: string): string | undefined {
    const source = name.startsWith('#') ? this.#resolved(name, importer) : resolve(importer, '..', name);
    // The extension of the imported file may be missing until the linter adds it, or may be the one that the file has when it is compiled.
    return [source, `${source}.ts`, source.replace(/\.js$/, '.ts'), join(source, 'index.ts')].find(stampOf);
  }

  #resolved(name: string, importer: string): string {
    try {
      const source = this.#named.get(name) ?? createRequire(importer).resolve(name);
      this.#named.set(name, source);
      return source;
    } catch {
      return '';
    }
  }
}

/** Returns a hash that can be used in file names. */
export function digest(...parts: (string | Buffer)[]): string {
  const hash = createHash('sha256');
  for (const part of parts) hash.update(part).update('\n');
  return hash.digest('base64url').slice(0, 22);
}

/** Returns the state of a file, which changes with every change, even if it is undone. It is empty if there is no such file. */
export function stampOf(file: string): string {
  const found = statSync(file, { throwIfNoEntry: false });
  return found?.isFile() ? `${found.ino} ${found.size} ${found.mtimeMs}` : '';
}
