/** Compares the phrases that the games say with the recordings. */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { VOICES } from '#engine/languages';
import type { AppFiles } from '../job.ts';
import { isMadeHere, type Phrase, RECORDINGS, recordingsOf } from './recordings.ts';

interface SpokenPhrases {
  /** Phrases without a recording, by the path under which `npm run record` saves it. */
  missing: Map<string, Phrase>;
  /** Recordings that `npm run record` has made of phrases that nobody says any more. */
  old: string[];
  /** People's own recordings, each with the path under static/ of a sound that it replaces. */
  own: Map<string, string>;
  /** Other files and folders in which no phrase has its recording. */
  unheard: string[];
}

export function spokenPhrases({ jobs, handmade }: AppFiles, recordings = RECORDINGS): SpokenPhrases {
  const needed = new Set<string>();
  const missing = new Map<string, Phrase>();
  const own = new Map<string, string>();
  for (const [path, { kind, record }] of jobs) {
    if (kind !== 'words') continue;
    const phrase = record as Phrase;
    const found = recordingsOf(phrase.text, phrase.lang, recordings);
    for (const file of [found.own, found.made]) if (file) needed.add(file);
    if (found.own) own.set(found.own, path);
    if (!found.own && !found.made && !handmade.has(path)) missing.set(found.place, phrase);
  }
  // Only files directly in the folder of a language can be old. Copies in other folders are kept.
  const folders = VOICES.map((language) => join(recordings, language));
  const others = folders.flatMap(contentsOf).filter((file) => !needed.has(file));
  const old = others.filter(isMadeHere);
  const unheard = [...contentsOf(recordings), ...others].filter((file) => ![...folders, ...old].includes(file));
  return { missing, old, own, unheard };
}

/** Returns the paths of the files and folders in a folder, except for notes and hidden files. */
const contentsOf = (folder: string): string[] =>
  existsSync(folder)
    ? readdirSync(folder)
        .filter((name) => !/^\.|\.(md|txt)$/.test(name))
        .map((name) => join(folder, name))
    : [];

/** Returns how many phrases eSpeak speaks, or '' if all have a recording. */
export function reportOf({ missing }: Pick<SpokenPhrases, 'missing'>): string {
  if (!missing.size) return '';
  const languages = [...missing.values()].map(({ lang }) => lang);
  const counts = [...new Set(languages)].map((language) => `${languages.filter((other) => other === language).length} in ${language}`);
  const command = `npm run words -- ${languages[0]}`;
  return `eSpeak speaks the phrases that have no recording: ${counts.join(', ')}. "${command}" names the files that they wait for.`;
}
