/**
 * Keeps static/ up to date: a file is made when it is missing, or when its record or the tools that make it have changed. Handmade files and recorded
 * phrases are copied instead.
 */
import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type Phrase, recordingOf } from '../speech/recordings.ts';
import { type Catalogue, ROOT, withoutRepeats } from './catalogue.ts';
import { filesOf, type Job, KINDS, type Kind } from './job.ts';
import { Makers } from './makerPool.ts';
import { writePack } from './packFile.ts';
import type { Progress } from './progress.ts';
import { withImports } from './sources.ts';

interface Memory {
  /** For each job, a hash of everything from which its files were made. It is undefined for jobs that no longer exist. */
  made: Record<string, string | undefined>;
  /** Files that were copied. They are listed, so that they can be removed when their original is gone. */
  copied: string[];
  /** Files that are not named after the path of their job. They are listed, so that they can be removed when no job makes them any more. */
  named?: string[];
}

const digest = (...parts: string[]) => createHash('sha256').update(parts.join('\n')).digest('base64url').slice(0, 22);

export class Workshop {
  readonly #catalogue: Catalogue;
  /** Files that are copied, by the path of the copy under static/. */
  readonly #originals: ReadonlyMap<string, string>;
  readonly #folder: string;
  readonly #memoryFile: string;
  readonly #makers: Makers;
  readonly #memory: Memory;
  /** Entries of `made` that this process has changed. `#save` replaces only these in the file, because other processes write to it too. */
  readonly #news: Memory['made'] = {};
  #savedAt = 0;
  readonly #tools: Record<Kind, string>;
  readonly #running = new Map<Job, Promise<void>>();
  /** Number of jobs that have ended since the workshop was last idle. */
  #done = 0;
  /** Called when a job begins or ends. The numbers start again when the workshop has been idle. */
  onProgress: Progress = () => {};

  constructor(catalogue: Catalogue, folder = join(ROOT, 'static'), memoryFile = join(ROOT, '.cache/assets.json')) {
    this.#catalogue = catalogue;
    this.#originals = originalsIn(catalogue);
    this.#folder = folder;
    this.#memoryFile = memoryFile;
    this.#makers = new Makers(folder);
    this.#memory = this.#remembered();
    this.#memory.copied = [...new Set([...this.#memory.copied, ...this.#originals.keys()])];
    const kinds = Object.keys(KINDS) as Kind[];
    this.#tools = Object.fromEntries(kinds.map((kind) => [kind, digest(...toolsOf(kind))])) as Record<Kind, string>;
    // Removes files that are no longer needed. This is skipped if a record has an error, because its files would be removed by mistake.
    if (!catalogue.faults.length) this.#forgetGone();
  }

  /** Makes a file if it is missing or out of date. Resolves to false if no record defines it. */
  async need(path: string): Promise<boolean> {
    const { packs, jobs } = this.#catalogue;
    const pack = packs.get(path);
    if (pack) {
      await Promise.all(pack.map((file) => this.need(file)));
      writePack(this.#folder, path, pack);
    } else if (this.#originals.has(path)) {
      this.#copy(path);
    } else {
      const job = jobs.get(path);
      if (!job) return false;
      await this.#make(job);
    }
    return true;
  }

  /**
   * Makes all files that are missing or out of date, or only those that the records in `folders` define. `progress` is called after each
   * job. If there are errors, the other files are still made, and then one error with all messages is thrown.
   */
  async all(progress: (done: number, of: number) => void, folders: readonly string[] = []): Promise<void> {
    const { jobs, faults, packs } = this.#catalogue;
    const isAsked = (file: string) => !folders.length || folders.some((folder) => file.startsWith(folder));
    const made = [...new Set(jobs.values())].filter((job) => filesOf(job).some((path) => !this.#originals.has(path)));
    const due = made.filter((job) => isAsked(this.#catalogue.askerOf(job)) && !this.#isFresh(job));
    let done = 0;
    const results: PromiseSettledResult<void>[] = [];
    // Tools stay in the memory of a process until it ends. So new processes make the sounds and fonts, after the pictures.
    for (const part of [due.filter(isPicture), due.filter((job) => !isPicture(job))]) {
      const making = part.map(async (job) => {
        await this.#make(job);
        progress(++done, due.length);
      });
      results.push(...(await Promise.allSettled(making)));
      this.#makers.close();
    }
    const failures = results.flatMap((result) => (result.status === 'rejected' ? [(result.reason as Error).message] : []));
    const wrong = [...withoutRepeats(faults.filter(isAsked)), ...failures];
    if (wrong.length) throw new Error(wrong.join('\n'));
    if (!folders.length) for (const path of [...this.#originals.keys(), ...packs.keys()]) await this.need(path);
  }

  /** Ends the child processes. */
  close(): void {
    this.#save();
    this.#makers.close();
  }

  #remembered(): Memory {
    return existsSync(this.#memoryFile) ? JSON.parse(readFileSync(this.#memoryFile, 'utf8')) : { made: {}, copied: [] };
  }

  #note(to: string, key: string | undefined): void {
    this.#memory.made[to] = this.#news[to] = key;
    if (Date.now() - this.#savedAt > 500) this.#save();
  }

  #save(): void {
    const made = { ...this.#remembered().made, ...this.#news };
    mkdirSync(dirname(this.#memoryFile), { recursive: true });
    // Writes a temporary file and renames it, so that no other process reads half a file.
    const draft = `${this.#memoryFile}.${process.pid}`;
    writeFileSync(draft, JSON.stringify({ ...this.#memory, made }));
    renameSync(draft, this.#memoryFile);
    this.#savedAt = Date.now();
  }

  #key(job: Job): string {
    return digest(this.#tools[job.kind], JSON.stringify(job.record), ...Object.values(job.named ?? {}));
  }

  #isFresh(job: Job): boolean {
    return this.#memory.made[job.to] === this.#key(job) && filesOf(job).every((file) => existsSync(join(this.#folder, file)));
  }

  async #make(job: Job): Promise<void> {
    let running = this.#running.get(job);
    if (!running && !this.#isFresh(job)) {
      running = this.#makers.make(job).then(
        () => this.#note(job.to, this.#key(job)),
        (error: Error) => {
          const asker = this.#catalogue.askerOf(job);
          throw new Error(asker ? `${asker}: ${error.message}` : error.message);
        },
      );
      this.#running.set(job, running);
      this.#tellProgress();
      void running
        .catch(() => {})
        .then(() => {
          this.#running.delete(job);
          this.#done++;
          this.#tellProgress();
        });
    }
    await running;
  }

  #tellProgress(): void {
    this.onProgress(this.#done, this.#done + this.#running.size);
    if (!this.#running.size) this.#done = 0;
  }

  /** Compares the contents, because a file that replaces another one can be older. */
  #copy(path: string): void {
    const from = this.#originals.get(path)!;
    const to = join(this.#folder, path);
    if (existsSync(to) && readFileSync(to).equals(readFileSync(from))) return;
    mkdirSync(dirname(to), { recursive: true });
    copyFileSync(from, to);
  }

  /**
   * Removes generated files whose record no longer exists, and copies whose original has been deleted. Such a copy is later replaced by a generated
   * file.
   */
  #forgetGone(): void {
    const { jobs } = this.#catalogue;
    const known = new Set([...jobs.values()].map((job) => job.to));
    const gone = Object.keys(this.#memory.made).filter((to) => this.#memory.made[to] && !known.has(to));
    for (const to of gone) {
      this.#note(to, undefined);
      const extensions = new Set(Object.values(KINDS).flat());
      for (const extension of extensions)
        if (!jobs.has(`${to}.${extension}`)) rmSync(join(this.#folder, `${to}.${extension}`), { force: true });
    }
    for (const path of this.#memory.named ?? []) if (!this.#catalogue.has(path)) rmSync(join(this.#folder, path), { force: true });
    this.#memory.named = [...new Set([...jobs.values()].flatMap((job) => Object.values(job.named ?? {})))];
    for (const path of this.#memory.copied) if (!this.#originals.has(path)) rmSync(join(this.#folder, path), { force: true });
    this.#memory.copied = [...this.#originals.keys()];
  }
}

/** Returns the recordings of phrases and the handmade files, by the path of their copy. A handmade file replaces a recording. */
function originalsIn({ jobs, handmade }: Catalogue): Map<string, string> {
  const recordings = [...jobs].flatMap(([path, { kind, record }]) => {
    if (kind !== 'words') return [];
    const { text, lang } = record as Phrase;
    const recording = recordingOf(text, lang);
    return existsSync(recording) ? [[path, recording] as const] : [];
  });
  return new Map([...recordings, ...handmade]);
}

const isPicture = ({ kind }: Job): boolean => KINDS[kind][0] === 'png';

/** Returns the source code of all modules that are used for this kind of job. */
const toolsOf = (kind: Kind): string[] =>
  withImports([fileURLToPath(new URL(`kinds/${kind}.ts`, import.meta.url))]).map((file) => readFileSync(file, 'utf8'));
