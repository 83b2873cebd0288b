/** Finds the files of the app, and makes those that are missing. */
import { basename, join } from 'node:path';
import { filesOf, type Job, KINDS } from '../job.ts';
import { type Phrase, recordingsOf } from '../speech/recordings.ts';
import { Catalogue, withoutRepeats } from './catalogue.ts';
import { UNWRITABLE } from './draft.ts';
import { packFiles } from './packFile.ts';
import type { Progress } from './progress.ts';
import { Store } from './store.ts';

/** Record of the example for new games, which the published app does not contain. */
const EXAMPLE = 'src/app/scenes/games/threeBalloons/art.ts';

export class Workshop {
  readonly catalogue: Catalogue;
  readonly #store: Store;
  /** Handmade files and recorded phrases, which are used as they are, by their paths under static/. */
  readonly #originals: Map<string, string>;
  readonly #running = new Set<Promise<string>>();
  /** Number of jobs that have ended since the workshop was last idle. */
  #done = 0;
  /** Called when a job begins or ends. The numbers start again when the workshop has been idle. */
  onProgress: Progress = () => {};

  constructor(catalogue: Catalogue, store = new Store()) {
    this.catalogue = catalogue;
    this.#store = store;
    this.#originals = originalsIn(catalogue);
  }

  /** Reads the records of the whole app. The arguments are those of `Catalogue.read`. */
  static async open(progress?: Progress, borrowsWords?: boolean): Promise<Workshop> {
    const store = new Store();
    store.prepare();
    store.sweep();
    return new Workshop(await Catalogue.read(progress, store, borrowsWords), store);
  }

  /** Uses generated files in place of the own files with these paths under static/, and of those that belong to the same sheet or skeleton. */
  leaveOut(paths: readonly string[]): void {
    const { jobs } = this.catalogue;
    const together = paths.flatMap((path) => jobs.get(path) ?? []).flatMap(filesOf);
    // The same recording may be used for several files.
    const files = new Set(together.map((path) => this.#originals.get(path)));
    for (const [path, file] of this.#originals) if (files.has(file) && jobs.has(path)) this.#originals.delete(path);
  }

  /** Returns where a file of the app is, and makes it if it is missing. Resolves to undefined if there is no such file. */
  async need(path: string): Promise<string | undefined> {
    const { packs, jobs } = this.catalogue;
    const [original, pack, job] = [this.#originals.get(path), packs.get(path), jobs.get(path)];
    if (original) return original;
    if (pack) {
      const files = await Promise.all(pack.map(async (file) => [`static/${file}`, (await this.need(file))!]));
      return join(await this.#store.write(basename(path), packFiles(Object.fromEntries(files))), basename(path));
    }
    return job && join(await this.#make(job), basename(path));
  }

  /**
   * Makes all files that are missing, or only those that the records in `folders` define. `progress` is called after each job. If there are errors, the
   * other files are still made, and then one error with all messages is thrown. With the folder "assets/", it has the errors of all records.
   */
  async all(progress: Progress, folders: readonly string[] = []): Promise<void> {
    const { jobs, faults } = this.catalogue;
    const isAsked = (file: string) => !folders.length || folders.some((folder) => file.startsWith(folder));
    const made = [...new Set(jobs.values())].filter((job) => filesOf(job).some((path) => !this.#originals.has(path)));
    const due = made.filter((job) => isAsked(this.catalogue.askerOf(job)) && !this.#store.find(job));
    let done = 0;
    const results: PromiseSettledResult<void>[] = [];
    // Tools stay in the memory of a process until it ends. So new processes make the sounds and fonts, after the pictures.
    for (const part of [due.filter(isPicture), due.filter((job) => !isPicture(job))]) {
      const making = part.map(async (job) => {
        await this.#make(job);
        progress(++done, due.length);
      });
      results.push(...(await Promise.allSettled(making)));
      this.#store.close();
    }
    const failures = results.flatMap((result) => (result.status === 'rejected' ? [(result.reason as Error).message] : []));
    // If two records contradict each other, the error names both, because either can be the wrong one.
    const asked = isAsked('assets/') ? faults : faults.filter((fault) => fault.split(' ').some(isAsked));
    const wrong = new Set([...withoutRepeats(asked), ...failures]);
    if (wrong.size) throw new Error([...wrong].join('\n'));
  }

  /** Returns where each file of the published app is, by the address under which the app requests it. */
  async published(): Promise<Record<string, string>> {
    const example = this.catalogue.madeOnlyBy(EXAMPLE);
    const paths = this.catalogue.paths().filter((path) => !example.has(path));
    return Object.fromEntries(await Promise.all(paths.map(async (path) => [`static/${path}`, await this.need(path)])));
  }

  /** Ends the processes that make files. */
  close(): void {
    this.#store.close();
  }

  async #make(job: Job): Promise<string> {
    const made = this.#store.find(job);
    if (made) return made;
    const running = this.#store.make(job);
    this.#running.add(running);
    this.#tellProgress();
    try {
      return await running;
    } catch (error) {
      const { message } = error as Error;
      const asker = this.catalogue.askerOf(job);
      throw new Error(message.startsWith(UNWRITABLE) ? message : `${asker ? `${asker}: ` : ''}static/${job.to}: ${message}`);
    } finally {
      this.#running.delete(running);
      this.#done++;
      this.#tellProgress();
    }
  }

  #tellProgress(): void {
    this.onProgress(this.#done, this.#done + this.#running.size);
    if (!this.#running.size) this.#done = 0;
  }
}

/** Returns the recordings of phrases and the handmade files, by their paths under static/. A handmade file replaces a recording. */
function originalsIn({ jobs, handmade }: Catalogue): Map<string, string> {
  const recordings = [...jobs].flatMap(([path, { kind, record }]) => {
    if (kind !== 'words') return [];
    const { text, lang } = record as Phrase;
    const { own, made } = recordingsOf(text, lang);
    const recording = own ?? made;
    return recording ? [[path, recording] as const] : [];
  });
  return new Map([...recordings, ...handmade]);
}

const isPicture = ({ kind }: Job): boolean => KINDS[kind][0] === 'png';
