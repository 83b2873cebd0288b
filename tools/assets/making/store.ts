/**
 * Keeps made files in .cache/made/. The files of a job have a folder whose name is a hash of all from which they are made: the record, the code that
 * makes them, and the installed packages. They never change afterwards. So a change that is undone, or another branch, finds its files again.
 */
import { existsSync, readdirSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { type Job, namesOf } from '../job.ts';
import { digest, ROOT, Sources } from '../sources.ts';
import { writeDraft } from './draft.ts';
import { Makers } from './makerPool.ts';

const DAY = 24 * 60 * 60 * 1000;

export class Store {
  readonly #folder: string;
  readonly #sources = new Sources();
  readonly #makers = new Makers();
  /** Names of the folders with the files of each job. */
  readonly #keys = new WeakMap<Job, string>();
  /** Folders that are being filled, by their names. */
  readonly #running = new Map<string, Promise<string>>();

  constructor(folder = join(ROOT, '.cache/made')) {
    this.#folder = folder;
  }

  /** Returns the folder with the job's files, if they have been made. */
  find(job: Job): string | undefined {
    return this.#folderOf(this.#keyOf(job), namesOf(job));
  }

  /** Returns the folder with the job's files. Makes them if they are missing. */
  make(job: Job): Promise<string> {
    return this.#keep(this.#keyOf(job), namesOf(job), async (draft) => {
      await this.#makers.make(job, draft);
      // The process may have loaded a later version of the code than the one in the folder's name.
      if (this.#sources.isUnchanged(...sourcesOf(job))) return;
      // The development server notices the change too, and replaces this process in the meantime.
      await setTimeout(2000);
      throw new Error('the code from which it is made has just been changed. Run the command again.');
    });
  }

  /** Keeps a file with this content, and returns its folder. */
  write(name: string, content: Buffer): Promise<string> {
    return this.#keep(digest(name, content), [name], (draft) => writeDraft(draft, { [name]: content }));
  }

  /** Removes the files that nobody has asked for in a month. */
  sweep(): void {
    for (const name of existsSync(this.#folder) ? readdirSync(this.#folder) : []) {
      const folder = join(this.#folder, name);
      const asked = statSync(folder, { throwIfNoEntry: false })?.mtimeMs ?? Date.now();
      if (Date.now() - asked > 30 * DAY) ifAllowed(() => rmSync(folder, { recursive: true, force: true }));
    }
  }

  /** Starts a process that makes files before the first one is needed. */
  prepare(): void {
    this.#makers.prepare();
  }

  /** Ends the processes that make files. Later jobs start new ones. */
  close(): void {
    this.#makers.close();
  }

  #keyOf(job: Job): string {
    const key = this.#keys.get(job) ?? digest(this.#sources.hashOf(...sourcesOf(job)), JSON.stringify(job.record), ...namesOf(job));
    this.#keys.set(job, key);
    return key;
  }

  /** Returns the folder with this key if it has these files, and notes that somebody has asked for it. */
  #folderOf(key: string, names: readonly string[]): string | undefined {
    const folder = join(this.#folder, key);
    const found = statSync(folder, { throwIfNoEntry: false });
    if (!found) return undefined;
    // Files may be missing because somebody has deleted a part of .cache/, or empty because of a power failure.
    if (!names.every((name) => statSync(join(folder, name), { throwIfNoEntry: false })?.size)) {
      rmSync(folder, { recursive: true, force: true });
      return undefined;
    }
    if (Date.now() - found.mtimeMs > DAY) ifAllowed(() => utimesSync(folder, new Date(), new Date()));
    return folder;
  }

  async #keep(key: string, names: readonly string[], write: (draft: string) => Promise<void>): Promise<string> {
    const kept = this.#folderOf(key, names) ?? this.#running.get(key);
    if (kept) return kept;
    const folder = join(this.#folder, key);
    const draft = `${folder}.${process.pid}`;
    const running = write(draft)
      .then(() => rename(draft, folder))
      .then(() => folder);
    this.#running.set(key, running);
    return running.finally(() => {
      this.#running.delete(key);
      rmSync(draft, { recursive: true, force: true });
    });
  }
}

/**
 * Gives a folder its final name, unless another process has made the same files meanwhile. Windows refuses this while a virus scanner reads one of the
 * new files, so it is tried for five seconds.
 */
async function rename(draft: string, folder: string): Promise<void> {
  for (let tries = 1; !existsSync(folder); tries++) {
    try {
      renameSync(draft, folder);
    } catch (error) {
      if (tries === 50) throw error;
      await setTimeout(100);
    }
  }
}

/** Does something that only keeps the folder tidy. It fails if the files belong to another user, who can still share them. */
function ifAllowed(step: () => void): void {
  try {
    step();
  } catch {}
}

/** Returns the modules that determine, with all that they import, what is made from the job's record. The record of an `art.ts` is its path. */
const sourcesOf = ({ kind, record }: Job): string[] => [
  fileURLToPath(new URL(`kinds/${kind}.ts`, import.meta.url)),
  ...(kind === 'records' ? [join(ROOT, record as string)] : []),
];
