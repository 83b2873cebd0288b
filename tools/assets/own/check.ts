/** Checks the own files under assets/ and recordings/: whether the app can use them, and whether it uses them at all. */
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, posix, relative } from 'node:path';
import { filesOf, type Job, type Kind } from '../making/job.ts';
import { digest, ROOT } from '../making/sources.ts';
import type { Workshop } from '../making/workshop.ts';
import { spokenPhrases } from '../speech/spokenPhrases.ts';
import { faultIn } from './contents.ts';
import type { Part } from './parts.ts';
import { unusedFiles, unusedTexts } from './unused.ts';

/** What is wrong with an own file, in one sentence. */
export interface Finding {
  /** Path under static/ of the file that the own one replaces, or its own path if it replaces none. */
  path: string;
  text: string;
  /** Whether a game would not open or would look wrong. Such a finding stops a build. The others are about files that the app never uses. */
  isFault: boolean;
}

/** Kinds of jobs whose files only work together. */
const PARTED: readonly Kind[] = ['sheets', 'skeletons', 'atlases', 'characters', 'friends'];

/** Number of files that are open at the same time. */
const AT_ONCE = 50;

/**
 * Returns what is wrong with the own files. This runs whenever the development server starts. So libraries are loaded only when there are files that
 * need them.
 */
export async function checkOwnFiles(workshop: Pick<Workshop, 'catalogue' | 'need'>, root = ROOT): Promise<Finding[]> {
  const { catalogue } = workshop;
  const { jobs, handmade } = catalogue;
  const nameOf = (file: string) => relative(root, file).replaceAll('\\', '/');
  const findings: Finding[] = [];

  const good = new GoodFiles(join(root, '.cache/ownFiles.json'));
  const check = async ([path, file]: [string, string]) => {
    if (good.has(file)) return;
    const fault = await faultIn(file, path).catch(() => 'the file is incomplete. Save or copy it again');
    if (fault) findings.push({ path, text: `${nameOf(file)}: ${fault}`, isFault: true });
    else good.add(file);
  };
  const { own, unheard } = spokenPhrases(catalogue, join(root, 'recordings'));
  const files = [...handmade, ...Array.from(own, ([file, path]): [string, string] => [path, file])];
  while (files.length) await Promise.all(files.splice(0, AT_ONCE).map(check));
  good.save();

  const damaged = new Set(findings.map(({ path }) => path));
  const isWhole = (job: Job) => !filesOf(job).some((path) => damaged.has(path));
  const partAt = async (path: string): Promise<Part | undefined> => {
    const [own, file] = [handmade.get(path), await workshop.need(path)];
    return file ? { file, name: own ? nameOf(own) : `the generated ${posix.basename(path)}`, isOwn: !!own } : undefined;
  };
  const concerned = new Set([...handmade.keys()].flatMap((path) => jobs.get(path) ?? []));
  for (const job of [...concerned].filter((it) => PARTED.includes(it.kind) && isWhole(it))) {
    const { faultsOfParts } = await import('./parts.ts');
    const texts = await faultsOfParts(job, partAt).catch(unreadable(job));
    findings.push(...texts.map((text) => ({ path: filesOf(job)[0]!, text, isFault: true })));
  }
  const unusedRecordings = unheard.map((file): Finding => {
    const rule = 'A phrase has one recording: recordings/<language>/<its words>.mp3, without signs such as "?"';
    return { path: nameOf(file), text: `${nameOf(file)} is not heard. ${rule}`, isFault: false };
  });
  // If a record could not be read, the files and texts that it defines would seem to be unused.
  const unused = catalogue.faults.length ? [] : [...unusedFiles(catalogue, root), ...unusedTexts(catalogue), ...unusedRecordings];
  // It does not matter what is wrong with a file that is not used.
  const strays = new Set(unused.map(({ path }) => path));
  return [...catalogue.findings, ...findings.filter(({ path }) => !strays.has(path)), ...unused];
}

const unreadable =
  ({ to }: Job) =>
  ({ message }: Error): string[] => [`The files of assets/${to} cannot be read: ${message}`];

/** Changes whenever the code does that checks the files. */
const RULES = digest(readFileSync(new URL('contents.ts', import.meta.url)));

/**
 * Remembers which files were without a fault, because opening thousands of pictures takes time. A file that has changed is checked again, and so are
 * all files after a change of the rules.
 */
class GoodFiles {
  private readonly known = new Set<string>();
  private readonly found = new Set([RULES]);

  constructor(private readonly memory: string) {
    try {
      this.known = new Set(JSON.parse(readFileSync(memory, 'utf8')));
    } catch {
      // There is no list yet, or another process is writing it. All files are checked then.
    }
  }

  has(file: string): boolean {
    const isGood = this.known.has(RULES) && this.known.has(stateOf(file));
    if (isGood) this.add(file);
    return isGood;
  }

  add(file: string): void {
    this.found.add(stateOf(file));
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
