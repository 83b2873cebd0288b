/** Finds own files and texts that the app never uses, mostly because of a mistake in their names. */
import { readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import type { Finding } from '../finding.ts';
import { type AppFiles, pathsOf } from '../job.ts';
import { listFiles } from '../sources.ts';
import { picturesIn } from './replaced.ts';

/** Lists the first names, and the number of the others. */
export const listed = (names: readonly string[]): string => {
  const first = names.slice(0, 6).map((name) => `"${name}"`);
  return first.join(', ') + (names.length > first.length ? ` and ${names.length - first.length} more` : '');
};

/** Extensions with which programs save pictures, sounds, fonts and skeletons. */
const ALIKE = [
  /^(png|jpe?g|webp|gif|bmp|tiff?|psd|svg|avif|hei[cf])$/,
  /^(mp3|wav|m4a|aac|og[ga]|opus|flac|aiff?|wma)$/,
  /^(woff2?|[ot]tf)$/,
  /^(json|skel|bin)$/,
];

/** Simplifies a path, so that it equals those with which it is easily confused. */
function simplified(path: string): string {
  const [, name = path, extension = ''] = /^(.*)\.(\w+)\s*$/.exec(path.toLowerCase()) ?? [];
  const kind = ALIKE.findIndex((extensions) => extensions.test(extension));
  return `${name.replace(/\s/g, '')}.${kind < 0 ? extension : kind}`;
}

/** Finds own files that replace no generated one and that no game requests by their names. */
export function unusedFiles({ jobs, handmade }: AppFiles, root: string): Finding[] {
  const pages = [...handmade]
    .filter(([path]) => path.endsWith('.atlas'))
    .flatMap(([path, file]) => picturesIn(file).map((name) => posix.join(path, '..', name)));
  const used = new Set([...jobs.keys(), ...pages].map((path) => handmade.get(path)));
  const others = [...handmade].filter(([, file]) => !used.has(file)).map(([path]) => path);
  if (!others.length) return [];

  const code = listFiles(join(root, 'src'))
    .filter((file) => /(?<!art|test)\.ts$/.test(file))
    .map((file) => readFileSync(file, 'utf8'));
  const isRequested = (folder: string, name: string) => code.some((text) => text.includes(`static/${folder}/`) && text.includes(name));
  const made = [...jobs.keys()].map((path) => ({ path, name: simplified(path) }));
  const folders = new Set([...jobs.keys()].map(posix.dirname));
  /** Folders in which whole parts of assets/ lie, because an archive was unpacked there. */
  const wrappers = new Set(others.flatMap((path) => wrapperOf(path, jobs) ?? []));
  const unused = (path: string, text: string): Finding => ({ path, text: `assets/${text}`, isFault: false });
  return others.flatMap((path) => {
    const wrapper = [...wrappers].find((folder) => path.startsWith(folder));
    if (wrapper) return unused(path, `${wrapper} is not used. Move the folders that are in it to assets/`);
    const { dir, base, name } = posix.parse(path);
    const wanted = simplified(path);
    let meant = made.find((it) => it.name === wanted)?.path;
    // Games leave out the extension of most pictures.
    if (isRequested(dir, meant ? base : name)) return [];
    // In a folder of the app, the name is wrong. Otherwise, the file may belong to another folder.
    const elsewhere = folders.has(dir) ? [] : made.filter((it) => it.name.endsWith(`/${posix.basename(wanted)}`));
    if (elsewhere.length === 1) meant ??= elsewhere[0]!.path;
    // Programs name an atlas after its skeleton, but some skeletons share one.
    const skeleton = path.endsWith('.atlas') && jobs.get(path.replace(/atlas$/, 'json'));
    if (skeleton) meant ??= pathsOf(skeleton).atlas;
    if (!meant) return unused(path, `${path} is not used. The app has no file with this name`);
    return unused(path, `${path} is not used. ${handmade.has(meant) ? 'The app uses' : 'Save it as'} assets/${meant}`);
  });
}

/** If a path would be right without its first folders, returns these folders. */
function wrapperOf(path: string, jobs: ReadonlyMap<string, unknown>): string | undefined {
  const starts = [...path.matchAll(/\//g)].map(({ index }) => index + 1);
  const start = starts.find((it) => jobs.has(path.slice(it)));
  return start ? path.slice(0, start) : undefined;
}

/** Finds tables of texts with keys that other languages do not have. Such a key is misspelt, or no longer exists. */
export function unusedTexts({ jobs }: AppFiles): Finding[] {
  const tables = [...jobs]
    .filter(([path]) => path.startsWith('localizations/'))
    .map(([path, { record }]) => ({ path, texts: record as object }));
  return tables.flatMap(({ path, texts }) => {
    const unused = Object.keys(texts).filter((key) => !tables.every((other) => Object.hasOwn(other.texts, key)));
    return unused.length ? [{ path, text: `assets/${path}: the app does not use the texts ${listed(unused)}`, isFault: false }] : [];
  });
}
