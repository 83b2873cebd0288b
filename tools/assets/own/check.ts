/** Checks the own files under assets/: whether the app can use them, and whether it uses them at all. */
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, posix, relative } from 'node:path';
import { type Job, pathsOf } from '../making/job.ts';
import { listFiles } from '../making/sources.ts';
import { faultIn } from './contents.ts';
import { faultsOfParts, listed, type Part } from './parts.ts';
import { picturesIn } from './replaced.ts';

export interface Findings {
  /** Files with which a game would not open or look wrong. They stop a build. */
  faults: string[];
  /** Files and texts that the app never shows or plays. */
  unused: string[];
}

export interface OwnFiles {
  /** Folder of the project. */
  root: string;
  jobs: ReadonlyMap<string, Job>;
  /** Own files, by the path under static/ of the file that each one replaces. */
  handmade: ReadonlyMap<string, string>;
  /** Returns where the file is that the app gets for a path under static/. */
  find(path: string): Promise<string | undefined>;
}

export async function checkOwnFiles({ root, jobs, handmade, find }: OwnFiles): Promise<Findings> {
  const nameOf = (file: string) => relative(root, file).replaceAll('\\', '/');
  const faults: string[] = [];

  const damaged = new Set<string>();
  const good = new GoodFiles(join(root, '.cache/ownFiles.json'));
  const check = async ([path, file]: [string, string]) => {
    if (good.has(file)) return;
    const fault = await faultIn(file, path);
    if (!fault) return good.add(file);
    damaged.add(path);
    faults.push(`${nameOf(file)}: ${fault}`);
  };
  await Promise.all([...handmade].map(check));
  good.save();

  const isWhole = (job: Job) => !Object.values(pathsOf(job)).some((path) => damaged.has(path));
  const isOfParts = ({ kind }: Job) => ['sheets', 'skeletons', 'atlases', 'characters', 'friends'].includes(kind);
  const partAt = async (path: string): Promise<Part | undefined> => {
    const [own, file] = [handmade.get(path), await find(path)];
    return file ? { file, name: own ? nameOf(own) : `the generated ${posix.basename(path)}`, isOwn: !!own } : undefined;
  };
  for (const job of new Set([...handmade.keys()].flatMap((path) => jobs.get(path) ?? [])))
    if (isOfParts(job) && isWhole(job)) faults.push(...(await faultsOfParts(job, partAt)));

  return { faults: [...new Set(faults)], unused: [...unusedFiles(root, jobs, handmade), ...unusedTexts(jobs)] };
}

/** Remembers which files were without a fault, because opening thousands of pictures takes time. A file that has changed is checked again. */
class GoodFiles {
  private readonly known = new Set<string>();
  private readonly found = new Set<string>();

  constructor(private readonly memory: string) {
    try {
      this.known = new Set(JSON.parse(readFileSync(memory, 'utf8')));
    } catch {
      // There is no list yet, or another process is writing it. All files are checked then.
    }
  }

  has(file: string): boolean {
    const isGood = this.known.has(stateOf(file));
    if (isGood) this.add(file);
    return isGood;
  }

  add(file: string): void {
    this.found.add(stateOf(file));
  }

  save(): void {
    mkdirSync(dirname(this.memory), { recursive: true });
    writeFileSync(this.memory, JSON.stringify([...this.found]));
  }
}

function stateOf(file: string): string {
  const { size, mtimeMs } = statSync(file);
  return `${file} ${size} ${mtimeMs}`;
}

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

/** Returns a sentence for each own file that replaces no generated one and that no game requests by its name. */
function unusedFiles(root: string, jobs: OwnFiles['jobs'], handmade: OwnFiles['handmade']): string[] {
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
  return others.flatMap((path) => {
    const { dir, base, name } = posix.parse(path);
    const wanted = simplified(path);
    let meant = made.find((it) => it.name === wanted);
    // Games leave out the extension of most pictures.
    if (isRequested(dir, meant ? base : name)) return [];
    // In a folder of the app, the name is wrong. Otherwise, the file may belong to another folder.
    const elsewhere = folders.has(dir) ? [] : made.filter((it) => it.name.endsWith(`/${posix.basename(wanted)}`));
    if (elsewhere.length === 1) meant ??= elsewhere[0];
    return [`assets/${path} is not used. ${meant ? `Save it as assets/${meant.path}` : 'The app has no file with this name'}`];
  });
}

/** Returns a sentence for each table of texts with keys that other languages do not have. Such a key is misspelt, or no longer exists. */
function unusedTexts(jobs: OwnFiles['jobs']): string[] {
  const tables = [...jobs]
    .filter(([path]) => path.startsWith('localizations/'))
    .map(([path, { record }]) => ({ path, texts: record as object }));
  return tables.flatMap(({ path, texts }) => {
    const unused = Object.keys(texts).filter((key) => !tables.every((other) => Object.hasOwn(other.texts, key)));
    return unused.length ? [`assets/${path}: the app does not use the texts ${listed(unused)}`] : [];
  });
}
