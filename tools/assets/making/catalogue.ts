/** Finds the records that say what the app needs, and knows for every file under static/ how it comes about. */
import { readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { fileURLToPath } from 'node:url';
import { LOCALES, VOICES, voiceOf } from '#engine/languages';
import type { Art } from '../art.ts';
import { fontJobs } from '../fonts/fontList.ts';
import { gatherTexts, textJobs } from '../speech/texts.ts';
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

  constructor(arts: readonly Art[], assets = join(ROOT, 'assets')) {
    this.handmade = new Map(listFiles(assets).map((file) => [file.slice(assets.length + 1).replaceAll('\\', '/'), file]));
    const texts = gatherTexts(arts, this.handmade);
    for (const job of [...arts.flatMap(jobsOf), ...textJobs(texts), ...fontJobs(texts)]) this.#add(job);
    for (const [key, files] of arts.flatMap((art) => Object.entries(art.packs ?? {}))) this.#addPack(key, files);
  }

  /** Reads the records of the whole app. */
  static async read(): Promise<Catalogue> {
    return new Catalogue(await Promise.all(artFiles(ROOT).map((file) => readArt(file, ROOT))));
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

  #add(job: Job): void {
    for (const path of filesOf(job)) {
      const other = this.jobs.get(path);
      if (other && JSON.stringify(other) !== JSON.stringify(job)) throw new Error(`two different records make static/${path}`);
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
        if (!found.length) throw new Error(`static/${pack} asks for static/${path}, which no record makes`);
        return found;
      });
      this.packs.set(pack, [...new Set([...(this.packs.get(pack) ?? []), ...wanted])]);
    }
  }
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
  const stray = Object.keys(pageNames).find((to) => !others.some((job) => job.to === to && job.named?.png));
  if (stray) throw new Error(`a page is named for static/${stray}, which no record draws`);
  return [...others, ...spoken];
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
