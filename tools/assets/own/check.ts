/** Checks the own files under assets/: whether the app can use them, and whether it uses them at all. */
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, posix, relative } from 'node:path';
import type { Catalogue } from '../making/catalogue.ts';
import { filesOf, type Job } from '../making/job.ts';
import { listFiles, ROOT } from '../making/sources.ts';
import type { Workshop } from '../making/workshop.ts';
import { faultIn } from './contents.ts';
import { faultsOfParts, hasParts, listed, type Part } from './parts.ts';
import { picturesIn } from './replaced.ts';

/** What is wrong with an own file, in one sentence. */
export interface Finding {
  /** Path under static/ of the file that the own one replaces, or its own path if it replaces none. */
  path: string;
  text: string;
  /** Whether a game would not open or would look wrong. Such a finding stops a build. The others are about files that the app never uses. */
  isFault: boolean;
}

export async function checkOwnFiles(workshop: Pick<Workshop, 'catalogue' | 'need'>, root = ROOT): Promise<Finding[]> {
  const { jobs, handmade, findings: ofTexts } = workshop.catalogue;
  const nameOf = (file: string) => relative(root, file).replaceAll('\\', '/');
  const findings: Finding[] = [];

  const good = new GoodFiles(join(root, '.cache/ownFiles.json'));
  const check = async ([path, file]: [string, string]) => {
    if (good.has(file)) return;
    const fault = await faultIn(file, path);
    if (fault) findings.push({ path, text: `${nameOf(file)}: ${fault}`, isFault: true });
    else good.add(file);
  };
  await Promise.all([...handmade].map(check));
  good.save();

  const damaged = new Set(findings.map(({ path }) => path));
  const isWhole = (job: Job) => !filesOf(job).some((path) => damaged.has(path));
  const partAt = async (path: string): Promise<Part | undefined> => {
    const [own, file] = [handmade.get(path), await workshop.need(path)];
    return file ? { file, name: own ? nameOf(own) : `the generated ${posix.basename(path)}`, isOwn: !!own } : undefined;
  };
  for (const job of new Set([...handmade.keys()].flatMap((path) => jobs.get(path) ?? []))) {
    const texts = hasParts(job) && isWhole(job) ? await faultsOfParts(job, partAt).catch(unreadable(job)) : [];
    findings.push(...texts.map((text) => ({ path: filesOf(job)[0]!, text, isFault: true })));
  }
  return [...ofTexts, ...findings, ...unusedFiles(root, jobs, handmade), ...unusedTexts(jobs)];
}

const unreadable =
  ({ to }: Job) =>
  ({ message }: Error): string[] => [`The files of assets/${to} cannot be read: ${message}`];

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

/** Finds own files that replace no generated one and that no game requests by their names. */
function unusedFiles(root: string, jobs: Catalogue['jobs'], handmade: Catalogue['handmade']): Finding[] {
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
    const text = `assets/${path} is not used. ${meant ? `Save it as assets/${meant.path}` : 'The app has no file with this name'}`;
    return [{ path, text, isFault: false }];
  });
}

/** Finds tables of texts with keys that other languages do not have. Such a key is misspelt, or no longer exists. */
function unusedTexts(jobs: Catalogue['jobs']): Finding[] {
  const tables = [...jobs]
    .filter(([path]) => path.startsWith('localizations/'))
    .map(([path, { record }]) => ({ path, texts: record as object }));
  return tables.flatMap(({ path, texts }) => {
    const unused = Object.keys(texts).filter((key) => !tables.every((other) => Object.hasOwn(other.texts, key)));
    return unused.length ? [{ path, text: `assets/${path}: the app does not use the texts ${listed(unused)}`, isFault: false }] : [];
  });
}
