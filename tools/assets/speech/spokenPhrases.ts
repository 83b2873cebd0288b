/** Compares the phrases that the games say with the recordings. */
import { existsSync } from 'node:fs';
import { basename, relative } from 'node:path';
import type { Catalogue } from '../making/catalogue.ts';
import { listFiles, ROOT } from '../making/sources.ts';
import { isMadeHere, type Phrase, RECORDINGS, recordingOf } from './recordings.ts';

interface SpokenPhrases {
  /** Phrases without a recording, by the path under which `npm run record` saves it. */
  missing: Map<string, Phrase>;
  /** Recordings that `npm run record` has made, but that are not heard any more. */
  old: string[];
  /** Recordings that people have made, but that are not heard, because no phrase has their name. */
  unknown: string[];
}

export function spokenPhrases({ jobs, handmade }: Pick<Catalogue, 'jobs' | 'handmade'>): SpokenPhrases {
  const heard = new Set<string>();
  const missing = new Map<string, Phrase>();
  for (const [path, { kind, record }] of jobs) {
    if (kind !== 'words') continue;
    const phrase = record as Phrase;
    const file = recordingOf(phrase.text, phrase.lang);
    if (existsSync(file)) heard.add(file);
    else if (!handmade.has(path)) missing.set(file, phrase);
  }
  const unheard = listFiles(RECORDINGS).filter((file) => !heard.has(file) && !/^\.|\.(md|txt)$/.test(basename(file)));
  return { missing, old: unheard.filter(isMadeHere), unknown: unheard.filter((file) => !isMadeHere(file)) };
}

/** Returns what is worth knowing about the recordings, or '' if every phrase has one and every file is used. */
export function reportOf({ missing, unknown }: Pick<SpokenPhrases, 'missing' | 'unknown'>): string {
  const languages = [...missing.values()].map(({ lang }) => lang);
  const counts = [...new Set(languages)].map((language) => `${languages.filter((other) => other === language).length} in ${language}`);
  const lines = unknown.map((file) => `${relative(ROOT, file)} is not heard, because no phrase waits for a file with this name.`);
  if (counts.length) {
    const command = `npm run words -- ${languages[0]}`;
    lines.push(`eSpeak speaks the phrases that have no recording: ${counts.join(', ')}. "${command}" names the files that they wait for.`);
  }
  return lines.join('\n');
}
