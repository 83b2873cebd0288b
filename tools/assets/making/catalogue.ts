/** Reads the `art.ts` of each folder, and knows how each file under static/ is made. */
import { join, posix } from 'node:path';
import { LOCALES, VOICES, voiceOf } from '#engine/languages';
import type { Art } from '../art.ts';
import type { Finding } from '../finding.ts';
import { fontJobs } from '../fonts/fontList.ts';
import { type AppFiles, filesOf, type Job, KINDS, type Kind, pathsOf } from '../job.ts';
import { picturesIn, replacedBy } from '../own/replaced.ts';
import { artFiles, listFiles, ROOT } from '../sources.ts';
import { addText, type Texts, textJobs, textTables } from '../speech/texts.ts';
import { Untranslated, unmarked } from '../speech/untranslated.ts';
import type { Progress } from './progress.ts';
import { readArts } from './records.ts';
import type { Store } from './store.ts';

export class Catalogue implements AppFiles {
  /** Job that makes each file, by the file's path under static/. */
  readonly jobs = new Map<string, Job>();
  /** Files in each pack, by the pack's path. */
  readonly packs = new Map<string, string[]>();
  /** Handmade files, by their path under static/. They replace generated files. */
  readonly handmade: ReadonlyMap<string, string>;
  /** What is wrong with handmade tables of texts. `checkOwnFiles` adds what is wrong with other handmade files. */
  readonly findings: Finding[] = [];
  /** Tells which words are borrowed from another language, in a sentence for each record. */
  readonly borrowed: string[] = [];
  /** Number of records that add files to each pack. */
  readonly #fillers = new Map<string, number>();
  /** Path of the `art.ts` that defines each job. */
  readonly #askers = new Map<Job, string>();
  readonly #isComplete: boolean;
  readonly #arts: Readonly<Record<string, Art>>;

  /**
   * `arts` has the records by the path of their `art.ts`. `faults` has the errors of records that could not be read, and later errors are added to
   * it. Files without errors can still be made.
   */
  constructor(
    arts: Readonly<Record<string, Art>>,
    assets = join(ROOT, 'assets'),
    readonly faults: string[] = [],
  ) {
    this.#arts = arts;
    const own = new Map(
      listFiles(assets).map((file) => [
        file
          .slice(assets.length + 1)
          .replaceAll('\\', '/')
          .normalize(),
        file,
      ]),
    );
    const texts: Texts = new Map();
    const each = <T>(record: (art: Art) => readonly T[], add: (item: T, file: string) => void) => {
      for (const [file, art] of Object.entries(arts))
        this.#attempt(file, () => {
          for (const item of record(art)) this.#attempt(file, () => add(item, file));
        });
    };
    each(
      (art) => Object.entries(art.texts ?? {}),
      ([key, text], file) => addText(texts, key, text, file),
    );
    const tables = textTables(texts, own, this.findings);
    for (const job of [...textJobs(tables), ...fontJobs(tables, own)]) this.#add(job);
    each(jobsOf, (job, file) => this.#add(job, file));
    each((art) => [art], checkPageNames);
    this.handmade = replacedBy(own, this.jobs);
    // Packs often include files of other records. If there is an error in one of these records, it is enough, and missing files are not reported.
    this.#isComplete = !faults.length;
    each(
      (art) => Object.entries(art.packs ?? {}),
      ([key, files]) => this.#addPack(key, files),
    );
  }

  /**
   * Reads the records of the whole app. `progress` is called after each one that has changed. A word without a translation is an error, unless
   * `borrowsWords` is set. It is then written and spoken in the first language of its table.
   */
  static async read(progress?: Progress, store?: Store, borrowsWords = false): Promise<Catalogue> {
    const faults: string[] = [];
    const borrowed: string[] = [];
    const arts: Record<string, Art> = {};
    for (const [file, result] of await readArts(artFiles(), progress, store)) {
      if (result.status === 'fulfilled') arts[file] = result.value;
      else if (borrowsWords && result.reason instanceof Untranslated) {
        arts[file] = result.reason.art;
        borrowed.push(`${file}: ${result.reason.message}`);
      } else faults.push(`${file}: ${result.reason.message}`);
    }
    const catalogue = new Catalogue(arts, undefined, faults);
    catalogue.borrowed.push(...withoutRepeats(borrowed));
    return catalogue;
  }

  #attempt(file: string, step: () => void): void {
    try {
      step();
    } catch (error) {
      this.faults.push(`${file}: ${(error as Error).message}`);
    }
  }

  /** Returns the path of the `art.ts` that defines the job, or '' for a job that combines all records. */
  askerOf(job: Job): string {
    return this.#askers.get(job) ?? '';
  }

  has(path: string): boolean {
    return this.jobs.has(path) || this.packs.has(path) || this.handmade.has(path);
  }

  /** Returns the paths of all files that belong under static/, even if they have not been made yet. */
  paths(): string[] {
    return [...new Set([...this.jobs.keys(), ...this.handmade.keys(), ...this.packs.keys()])].sort();
  }

  /** Returns the paths of all files that are made from the record of an `art.ts`. Packs are included only if no other record adds files to them. */
  madeBy(file: string): string[] {
    const art = this.#arts[file] ?? {};
    const packs = Object.keys(art.packs ?? {}).filter((key) => this.#fillers.get(key) === 1);
    const made = jobsOf(art).flatMap(filesOf);
    const further = made.flatMap((path) => this.#furtherPages(path));
    return [...new Set([...made, ...further, ...packs.flatMap((key) => packsFor(key).map(({ pack }) => pack))])];
  }

  /** Returns the paths of the files that no other record defines than the one with this path. */
  madeOnlyBy(file: string): ReadonlySet<string> {
    const others = new Set(Object.keys(this.#arts).flatMap((other) => (other === file ? [] : this.madeBy(other))));
    return new Set(this.madeBy(file).filter((path) => !others.has(path)));
  }

  /** Returns the paths of the further pages of a handmade atlas. The generated atlas that it replaces has only one. */
  #furtherPages(path: string): string[] {
    const file = this.handmade.get(path);
    if (!file || !path.endsWith('.atlas')) return [];
    const further = picturesIn(file).slice(1);
    return further.map((page) => posix.join(path, '..', page)).filter((page) => this.handmade.has(page));
  }

  /** Returns the addresses that have neither a record nor a handmade file. Addresses begin with "static/". */
  missing(addresses: Iterable<string>): string[] {
    return [...new Set(addresses)].filter((address) => !address.startsWith('static/') || !this.has(address.slice('static/'.length)));
  }

  whyMissing(path: string): string {
    const folder = posix.dirname(path);
    const beside = this.paths().filter((other) => posix.dirname(other) === folder);
    const others = beside.length
      ? `The folder has ${beside.map((it) => posix.basename(it)).join(', ')}`
      : 'There are no other files in this folder';
    return `static/${path}: no art.ts defines this file. ${others}`;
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
    const made = new Set([...this.jobs.keys(), ...this.handmade.keys()]);
    for (const { pack, lang, locale } of packsFor(key)) {
      const wanted = files.flatMap((file) => {
        const path = fill(file, lang, locale);
        const start = path.slice(0, -1);
        const found = path.endsWith('*') ? [...made].filter((it) => it.startsWith(start)) : made.has(path) ? [path] : [];
        if (!found.length && this.#isComplete) throw new Error(`static/${pack} asks for static/${path}, which no art.ts defines`);
        return found.flatMap((it) => [it, ...this.#furtherPages(it)]);
      });
      this.packs.set(pack, [...new Set([...(this.packs.get(pack) ?? []), ...wanted])]);
    }
  }
}

/** Removes repeated errors. An error in a shared module appears for every record that imports it. */
export function withoutRepeats(faults: readonly string[]): string[] {
  const byMessage = new Map(faults.toReversed().map((fault) => [fault.slice(fault.indexOf(': ')), fault]));
  return [...byMessage.values()].toReversed();
}

const fill = (path: string, lang: string, locale: string) => path.replaceAll('<lang>', lang).replaceAll('<locale>', locale);

/** Returns the packs that a key stands for. If the key contains "<lang>" or "<locale>", there is one pack for each language. */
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
  for (const [kind, records] of Object.entries(kinds))
    if (!records || !(kind in KINDS)) throw new Error(`"${kind}" is ${records ? 'no kind of file' : 'undefined'}`);
  const spoken = Object.entries(words).flatMap(([path, phrases]) =>
    Object.entries(phrases).map(([lang, text]): Job => ({ kind: 'words', to: path.replace('<lang>', lang), record: unmarked(text, lang) })),
  );
  const others = Object.entries(kinds).flatMap(([kind, records]) =>
    Object.entries(records).map(([to, record]): Job => withNames({ kind: kind as Kind, to, record }, pageNames[to])),
  );
  return [...others, ...spoken];
}

function checkPageNames(art: Art): void {
  const named = jobsOf(art).filter((job) => job.named?.png);
  const stray = Object.keys(art.pageNames ?? {}).find((to) => !named.some((job) => job.to === to));
  if (stray) throw new Error(`pageNames has static/${stray}, but this record has no such picture`);
}

/** If some files of a job are not named after its key, adds their paths to the job. */
function withNames(job: Job, page: string | undefined): Job {
  const { kind, to, record } = job;
  const beside = (file: string) => posix.join(to, '..', file);
  const named: Record<string, string> = {};
  if (kind === 'pictures' && to.endsWith('.jpg')) named.png = to;
  if (page && 'png' in pathsOf(job)) named.png = beside(page);
  if (kind === 'atlases') for (const name of Object.keys(record as object)) named[`${name}.json`] = beside(`${name}.json`);
  return Object.keys(named).length ? { ...job, named } : job;
}
