/** Writes a game in the form in which the app downloads it: <id>/<version>/<id>-entry.js with a signature, and the files made from its art.ts. */
import { cpSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Catalogue, withoutRepeats } from './assets/making/catalogue.ts';
import { Workshop } from './assets/making/workshop.ts';
import { checkOwnFiles } from './assets/own/check.ts';
import { bundle, needsOf } from './gameCode.ts';
import { GAMES, sharedFoldersOf } from './sharedFolders.mjs';
import { type Key, signatureOf } from './signing.ts';

/** Minimum length of the game's script. The app would mistake a shorter file for an error page of the server. */
const SHORTEST = 2000;

export const placeOf = (id: string, version: string): string => `${id}/${version}/${id}-entry.js`;

/** Returns the code with its signature as the first line. */
export const signed = (code: string, place: string, key: Key, appVersion = '1'): string =>
  `// ${signatureOf([appVersion, place], Buffer.from(code), key)}\n${code}`;

/** Returns the handmade files that are not in any `art.ts` but in a folder that the code names, such as a song that only `config.ts` uses. */
export function furtherFiles(code: string, { handmade, jobs }: Pick<Catalogue, 'handmade' | 'jobs'>): string[] {
  const places = (code.match(/static\/[^'"`\s]*/g) ?? []).map((place) => place.split(/\$\{.*?\}/));
  return [...handmade.keys()].filter(
    (path) => !jobs.has(path) && places.some((parts) => parts.every((part) => `static/${path}`.includes(part))),
  );
}

/** `code` is the hash of what games take from the app. Without it, the game also runs in releases of earlier tools. */
export async function publish(id: string, version: string, key: Key, base: string, appVersion: string, code?: string): Promise<void> {
  const folder = join(base, id, version);
  const workshop = await Workshop.open();
  const { catalogue } = workshop;
  if (catalogue.faults.length) throw new Error(withoutRepeats(catalogue.faults).join('\n'));
  const [game = ''] = await bundle([id], 'cjs');
  const made = [id, ...sharedFoldersOf(id)].flatMap((name) => catalogue.madeBy(`${GAMES}${name}/art.ts`));
  const own = [...new Set([...made, ...furtherFiles(game, catalogue)])];
  const faults = (await checkOwnFiles(workshop)).filter(({ path, isFault }) => isFault && own.includes(path));
  if (faults.length) throw new Error(faults.map(({ text }) => text).join('\n'));
  const places = await Promise.all(own.map((path) => workshop.need(path))).finally(() => workshop.close());
  const files = own.map((path) => `static/${path}`);
  mkdirSync(folder, { recursive: true });
  for (const [i, file] of files.entries()) cpSync(places[i]!, join(folder, file));

  const script = [
    `export const needs = ${JSON.stringify({ ...(await needsOf([id])), ...(code && { code: [code] }) })};`,
    `export const files = ${JSON.stringify(files)};`,
    `export function link(require, exports = {}) {${game}\nreturn exports.default; }`,
  ].join('\n');
  writeFileSync(join(base, placeOf(id, version)), signed(script.padEnd(SHORTEST), placeOf(id, version), key, appVersion));
}
