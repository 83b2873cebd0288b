/** Finds the records that say what the app needs, and knows for every file under static/ how it comes about. */
import { readFileSync } from 'node:fs';
import { join, posix, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { LOCALES, VOICES, voiceOf } from '#engine/languages';
import type { Art } from '../art.ts';
import { fontJobs } from '../fonts/fontList.ts';
import { addText, type Texts, textJobs, textTables } from '../speech/texts.ts';
import { filesOf, type Job, type Kind, pathsOf } from './job.ts';
import { readArt } from './records.ts';
import { artFiles, listFiles } from './sources.ts';

export const ROOT = fileURLToPath(new URL('../../../', import.meta.url));

export class Catalogue {
  /** File path under static/ to the work that makes it. */
  readonly jobs = new Map<string, Job>();
  /** Path of each pack to the files in it. */
  readonly packs = new Map<string, string[]>();
  /** Files made by hand, by the path under static/ where they go; they win over made ones. */
  readonly handmade: ReadonlyMap<string, string>;
  /** How many records put files into each pack. */
  readonly #fillers = new Map<string, number>();
  /** The `art.ts` that asks for each job. */
  readonly #askers = new Map<Job, string>();
  readonly #isComplete: boolean;

  /** `arts` has each record under the path of its file. `faults` says what is wrong with them, and where: all else can be made. */
  constructor(
    arts: Readonly<Record<string, Art>>,
    assets = join(ROOT, 'assets'),
    readonly faults: string[] = [],
  ) {
    this.handmade = new Map(listFiles(assets).map((file) => [file.slice(assets.length + 1).replaceAll('\\', '/'), file]));
    // Packs often include files of another record. If that record cannot be read, its error is enough.
    this.#isComplete = !faults.length;
    const texts: Texts = new Map();
    const each = <T>(record: (art: Art) => readonly T[], add: (item: T, file: string) => void) => {
      for (const [file, art] of Object.entries(arts)) for (const item of record(art)) this.#attempt(file, () => add(item, file));
    };
    each(
      (art) => Object.entries(art.texts ?? {}),
      ([key, text], file) => addText(texts, key, text, file),
    );
    const tables = textTables(texts, this.handmade);
    for (const job of [...textJobs(tables), ...fontJobs(tables)]) this.#add(job);
    each(jobsOf, (job, file) => this.#add(job, file));
    each((art) => [art], checkPageNames);
    each(
      (art) => Object.entries(art.packs ?? {}),
      ([key, files]) => this.#addPack(key, files),
    );
  }

  /** Reads the records of the whole app. */
  static async read(): Promise<Catalogue> {
    const faults: string[] = [];
    const arts = await Promise.all(
      artFiles(ROOT).map(async (path) => {
        const file = relative(ROOT, path).replaceAll('\\', '/');
        try {
          return [[file, await readArt(path, ROOT)] as const];
        } catch (error) {
          faults.push(`${file}: ${(error as Error).message}${placeOf(error as Error)}`);
          return [];
        }
      }),
    );
    return new Catalogue(Object.fromEntries(arts.flat()), undefined, faults);
  }

  #attempt(file: string, step: () => void): void {
    try {
      step();
    } catch (error) {
      this.faults.push(`${file}: ${(error as Error).message}`);
    }
  }

  /** The file whose record asks for the job; '' for what is gathered from all. */
  askerOf(job: Job): string {
    return this.#askers.get(job) ?? '';
  }

  has(path: string): boolean {
    return this.jobs.has(path) || this.packs.has(path) || this.handmade.has(path);
  }

  /** Every path that can be asked for. */
  paths(): string[] {
    return [...new Set([...this.jobs.keys(), ...this.handmade.keys(), ...this.packs.keys()])].sort();
  }

  /** The paths that come from one record, with the packs that nobody else fills. */
  madeBy(art: Art): string[] {
    const packs = Object.keys(art.packs ?? {}).filter((key) => this.#fillers.get(key) === 1);
    const made = jobsOf(art).flatMap(filesOf);
    const further = made.flatMap((path) => this.#pagesBeside(path));
    return [...new Set([...made, ...further, ...packs.flatMap((key) => packsFor(key).map(({ pack }) => pack))])];
  }

  /** The pages of an atlas that was made by hand: it may have more than the one whose place it takes. */
  #pagesBeside(path: string): string[] {
    const file = this.handmade.get(path);
    if (!file || !path.endsWith('.atlas')) return [];
    const beside = readFileSync(file, 'utf8')
      .split('\n')
      .map((line) => posix.join(path, '..', line.trim()));
    return beside.filter((page) => this.handmade.has(page));
  }

  /** Those of the addresses ("static/...") that nothing makes. */
  missing(addresses: Iterable<string>): string[] {
    return [...new Set(addresses)].filter((address) => !address.startsWith('static/') || !this.has(address.slice('static/'.length)));
  }

  whyMissing(path: string): string {
    const folder = posix.dirname(path);
    const beside = this.paths().filter((other) => posix.dirname(other) === folder);
    const others = beside.length
      ? `in that folder it can make ${beside.map((it) => posix.basename(it)).join(', ')}`
      : 'nor anything in that folder';
    return `static/${path}: no art.ts asks for it, ${others}`;
  }

  #add(job: Job, file = ''): void {
    this.#askers.set(job, file);
    for (const path of filesOf(job)) {
      const other = this.jobs.get(path);
      if (other && JSON.stringify(other) !== JSON.stringify(job))
        throw new Error(`${this.askerOf(other) || 'the app'} makes another static/${path}`);
      this.jobs.set(path, job);
    }
  }

  #addPack(key: string, files: readonly string[]): void {
    this.#fillers.set(key, (this.#fillers.get(key) ?? 0) + 1);
    const made = [...new Set([...this.jobs.keys(), ...this.handmade.keys()])];
    for (const { pack, lang, locale } of packsFor(key)) {
      const wanted = files.flatMap((file) => {
        const path = fill(file, lang, locale);
        const found = made.filter((it) => (path.endsWith('*') ? it.startsWith(path.slice(0, -1)) : it === path));
        if (!found.length && this.#isComplete) throw new Error(`static/${pack} asks for static/${path}, which no record makes`);
        return found;
      });
      this.packs.set(pack, [...new Set([...(this.packs.get(pack) ?? []), ...wanted])]);
    }
  }
}

/** The line of the app, or else of the workshop, where an error was thrown. */
function placeOf({ message, stack = '' }: Error): string {
  const calls = stack.slice(stack.indexOf(message) + message.length);
  const place = /[\\/](src[\\/]app[\\/].+?:\d+):\d+\)?$/m.exec(calls) ?? /[\\/](tools[\\/]assets[\\/].+?:\d+):\d+\)?$/m.exec(calls);
  return place ? ` (${place[1]})` : '';
}

/** Leaves out repeats: an error in a shared module comes up in every record that imports it. */
export function withoutRepeats(faults: readonly string[]): string[] {
  const byMessage = new Map(faults.toReversed().map((fault) => [fault.slice(fault.indexOf(': ')), fault]));
  return faults.filter((fault) => byMessage.get(fault.slice(fault.indexOf(': '))) === fault);
}

const fill = (path: string, lang: string, locale: string) => path.replaceAll('<lang>', lang).replaceAll('<locale>', locale);

/** A key that names the language stands for a pack in each. */
function packsFor(key: string): { pack: string; lang: string; locale: string }[] {
  const languages = key.includes('<locale>')
    ? LOCALES.map((locale) => [voiceOf(locale), locale] as const)
    : key.includes('<lang>')
      ? VOICES.map((voice) => [voice, voice] as const)
      : [['', ''] as const];
  return languages.map(([lang, locale]) => ({ pack: `${fill(key, lang, locale)}.pack`, lang, locale }));
}

function jobsOf(art: Art): Job[] {
  const { texts, packs, words = {}, pageNames = {}, ...kinds } = art;
  const spoken = Object.entries(words).flatMap(([path, phrases]) =>
    Object.entries(phrases).map(([lang, text]): Job => ({ kind: 'words', to: path.replace('<lang>', lang), record: { text, lang } })),
  );
  const others = Object.entries(kinds).flatMap(([kind, records]) =>
    Object.entries(records).map(([to, record]): Job => withNames({ kind: kind as Kind, to, record }, pageNames[to])),
  );
  return [...others, ...spoken];
}

function checkPageNames(art: Art): void {
  const named = jobsOf(art).filter((job) => job.named?.png);
  const stray = Object.keys(art.pageNames ?? {}).find((to) => !named.some((job) => job.to === to));
  if (stray) throw new Error(`a page is named for static/${stray}, which no record draws`);
}

/** Gives a job the paths of those files whose names its key does not tell. */
function withNames(job: Job, page: string | undefined): Job {
  const { kind, to, record } = job;
  const beside = (file: string) => posix.join(to, '..', file);
  const named: Record<string, string> = {};
  if (kind === 'pictures' && to.endsWith('.jpg')) named.png = to;
  if (page && 'png' in pathsOf(job)) named.png = beside(page);
  if (kind === 'atlases') for (const name of Object.keys(record as object)) named[`${name}.json`] = beside(`${name}.json`);
  return Object.keys(named).length ? { ...job, named } : job;
}
