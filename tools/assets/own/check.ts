/** Checks the own files under assets/ and recordings/: whether the app can use them, and whether it uses them at all. */
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, posix, relative } from 'node:path';
import type { Finding } from '../finding.ts';
import { type AppFiles, filesOf, type Job, type Kind } from '../job.ts';
import { digest, ROOT, Sources } from '../sources.ts';
import { spokenPhrases } from '../speech/spokenPhrases.ts';
import { faultIn } from './contents.ts';
import type { Part } from './parts.ts';
import { picturesIn } from './replaced.ts';
import { unusualSize } from './sizes.ts';
import { unusedFiles, unusedTexts } from './unused.ts';

/** What the check needs of the workshop. */
interface Workshop {
  catalogue: AppFiles & { readonly findings: readonly Finding[]; readonly faults: readonly string[] };
  /** Returns where a file of the app is. */
  need(path: string): Promise<string | undefined>;
}

/** Kinds of jobs whose files only work together. */
const PARTED: readonly Kind[] = ['sheets', 'skeletons', 'atlases', 'characters', 'friends'];

/** Number of files that are open at the same time. */
const AT_ONCE = 50;

/**
 * Returns what is wrong with the own files. The development server answers no request before this is done. So libraries are loaded only when there are
 * files that need them, and what was checked before is not checked again.
 */
export async function checkOwnFiles(workshop: Workshop, root = ROOT): Promise<Finding[]> {
  const { catalogue } = workshop;
  const { own: recordings, unheard } = spokenPhrases(catalogue, join(root, 'recordings'));
  const good = new Good(join(root, '.cache/ownFiles.json'));
  const files = [...catalogue.handmade, ...Array.from(recordings, ([file, path]) => [path, file, true] as const)];
  const damaged = (await damagedFiles(files, good, root)).map((it) => ({ ...it, path: ownerOf(it.path, catalogue) }));
  const unfitting = await unfittingFiles(workshop, new Set(damaged.map(({ path }) => path)), good, root);
  good.save();
  // If a record could not be read, the files and texts that it defines would seem to be unused.
  const unused = catalogue.faults.length
    ? []
    : [...unusedFiles(catalogue, root), ...unusedTexts(catalogue), ...unusedRecordings(unheard, root)];
  // It does not matter what is wrong with a file that is not used.
  const strays = new Set(unused.map(({ path }) => path));
  return [...catalogue.findings, ...[...damaged, ...unfitting].filter(({ path }) => !strays.has(path)), ...unused];
}

const nameOf = (file: string, root: string): string => relative(root, file).replaceAll('\\', '/');

/** Finds files that no browser could open, and silent recordings. `files` has them with the paths under static/ of the files that they replace. */
async function damagedFiles(
  files: (readonly [path: string, file: string, isRecording?: boolean])[],
  good: Good,
  root: string,
): Promise<Finding[]> {
  const findings: Finding[] = [];
  const check = async ([path, file, isRecording]: (typeof files)[number]) => {
    const state = stateOf(file);
    if (good.has(state)) return;
    const fault = await faultIn(file, path, isRecording).catch(() => 'the file is incomplete. Save or copy it again');
    if (fault) findings.push({ path, text: `${nameOf(file, root)}: ${fault}`, isFault: true });
    else good.add(state);
  };
  while (files.length) await Promise.all(files.splice(0, AT_ONCE).map(check));
  return findings;
}

/** Returns the path of the own atlas to which a picture without a generated counterpart belongs, or else the picture's own path. */
function ownerOf(path: string, { jobs, handmade }: AppFiles): string {
  const lists = ([atlas, file]: [string, string]) =>
    atlas.endsWith('.atlas') && picturesIn(file).some((name) => posix.join(atlas, '..', name) === path);
  return jobs.has(path) ? path : ([...handmade].find(lists)?.[0] ?? path);
}

/**
 * Finds own files that do not fit the generated ones: those that belong to the same sheet or skeleton, and those that they replace. `damaged` has the
 * paths of files that cannot be read.
 */
async function unfittingFiles(workshop: Workshop, damaged: ReadonlySet<string>, good: Good, root: string): Promise<Finding[]> {
  const { jobs, handmade } = workshop.catalogue;
  const partAt = async (path: string): Promise<Part | undefined> => {
    const [own, file] = [handmade.get(path), await workshop.need(path)];
    return file ? { file, name: own ? nameOf(own, root) : `the generated ${posix.basename(path)}`, isOwn: !!own } : undefined;
  };
  const check = async (job: Job): Promise<Omit<Finding, 'path'>[]> => {
    // An atlas may have further pictures, which are in the same folder.
    const beside = [...handmade].filter(([path]) => posix.dirname(path) === posix.dirname(job.to)).map(([, file]) => file);
    const files = await Promise.all(filesOf(job).map(async (path) => (await workshop.need(path))!));
    const state = digest(JSON.stringify(job.record), ...[...files, ...beside].map(stateOf));
    if (good.has(state)) return [];
    const faults = PARTED.includes(job.kind) ? await (await import('./parts.ts')).faultsOfParts(job, partAt) : [];
    if (faults.length) return faults.map((text) => ({ text, isFault: true }));
    const text = await unusualSize(job, handmade);
    if (text) return [{ text, isFault: false }];
    good.add(state);
    return [];
  };
  const findings: Finding[] = [];
  const concerned = new Set([...handmade.keys()].flatMap((path) => jobs.get(path) ?? []));
  for (const job of concerned) {
    const paths = filesOf(job);
    if (![...PARTED, 'pictures'].includes(job.kind) || paths.some((path) => damaged.has(path))) continue;
    const unreadable = ({ message }: Error) => [{ text: `The files of assets/${job.to} cannot be read: ${message}`, isFault: true }];
    const found = await check(job).catch(unreadable);
    findings.push(...found.map((it) => ({ path: paths[0]!, ...it })));
  }
  return findings;
}

function unusedRecordings(files: readonly string[], root: string): Finding[] {
  const rule = 'A phrase has one recording: recordings/<language>/<its words>.mp3, without signs such as "?"';
  return files.map((file) => ({ path: nameOf(file, root), text: `${nameOf(file, root)} is not heard. ${rule}`, isFault: false }));
}

/** Changes whenever the code does that checks the files, or the code of the generated figures, whose animations own ones need. */
const RULES = new Sources().hashOf(...['contents.ts', 'parts.ts', 'sizes.ts'].map((name) => join(import.meta.dirname, name)));

/**
 * Remembers the states of files that were without a fault, because opening thousands of pictures takes time. After a change of the rules, all files are
 * checked again.
 */
class Good {
  private readonly known = new Set<string>();
  private readonly found = new Set([RULES]);

  constructor(private readonly memory: string) {
    try {
      this.known = new Set(JSON.parse(readFileSync(memory, 'utf8')));
    } catch {
      // There is no list yet, or another process is writing it. All files are checked then.
    }
  }

  has(state: string): boolean {
    const isGood = this.known.has(RULES) && this.known.has(state);
    if (isGood) this.add(state);
    return isGood;
  }

  add(state: string): void {
    this.found.add(state);
  }

  save(): void {
    try {
      mkdirSync(dirname(this.memory), { recursive: true });
      writeFileSync(this.memory, JSON.stringify([...this.found]));
    } catch {
      // The disk is full, or .cache/ belongs to another user. All files are checked again next time.
    }
  }
}

function stateOf(file: string): string {
  const { size, mtimeMs } = statSync(file);
  return `${file} ${size} ${mtimeMs}`;
}
