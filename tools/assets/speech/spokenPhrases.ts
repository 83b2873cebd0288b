/** Compares the phrases that the games say with the recordings. */
import { existsSync, readdirSync } from 'node:fs';
import { join, relative } from 'node:path';
import { VOICES } from '#engine/languages';
import type { Catalogue } from '../making/catalogue.ts';
import { ROOT } from '../making/sources.ts';
import { isMadeHere, type Phrase, RECORDINGS, recordingsOf } from './recordings.ts';

interface SpokenPhrases {
  /** Phrases without a recording, by the path under which `npm run record` saves it. */
  missing: Map<string, Phrase>;
  /** Recordings that `npm run record` has made of phrases that nobody says any more. */
  old: string[];
  /** Other files and folders in which no phrase has its recording. */
  unheard: string[];
}

export function spokenPhrases({ jobs, handmade }: Pick<Catalogue, 'jobs' | 'handmade'>, recordings = RECORDINGS): SpokenPhrases {
  const needed = new Set<string>();
  const missing = new Map<string, Phrase>();
  for (const [path, { kind, record }] of jobs) {
    if (kind !== 'words') continue;
    const phrase = record as Phrase;
    const { own, made, place } = recordingsOf(phrase.text, phrase.lang, recordings);
    for (const file of [own, made]) if (file) needed.add(file);
    if (!own && !made && !handmade.has(path)) missing.set(place, phrase);
  }
  // Only files directly in the folder of a language can be old. Copies in other folders are kept.
  const folders = VOICES.map((language) => join(recordings, language));
  const others = folders.flatMap(contentsOf).filter((file) => !needed.has(file));
  const old = others.filter(isMadeHere);
  return { missing, old, unheard: [...contentsOf(recordings), ...others].filter((file) => ![...folders, ...old].includes(file)) };
}

/** Returns the paths of the files and folders in a folder, except for notes and hidden files. */
const contentsOf = (folder: string): string[] =>
  existsSync(folder)
    ? readdirSync(folder)
        .filter((name) => !/^\.|\.(md|txt)$/.test(name))
        .map((name) => join(folder, name))
    : [];

/** Returns what is worth knowing about the recordings, or '' if every phrase has one and every file is used. */
export function reportOf({ missing, unheard }: Pick<SpokenPhrases, 'missing' | 'unheard'>): string {
  const languages = [...missing.values()].map(({ lang }) => lang);
  const counts = [...new Set(languages)].map((language) => `${languages.filter((other) => other === language).length} in ${language}`);
  const lines = unheard.map((file) => `${relative(ROOT, file)} is not heard.`);
  if (lines.length)
    lines.push(
      `A recording must be an MP3 file in the folder of its language. Its name is the words of a phrase, without signs such as "?". Each phrase has only one.`,
    );
  if (counts.length) {
    const command = `npm run words -- ${languages[0]}`;
    lines.push(`eSpeak speaks the phrases that have no recording: ${counts.join(', ')}. "${command}" names the files that they wait for.`);
  }
  return lines.join('\n');
}
