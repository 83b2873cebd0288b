/**
 * Describes each released version of the app: what it looks for on the server, and what it accepts. Builds contain this as `releases/<version>.json`.
 * Publishers keep these files on the server, so that new updates and games can be checked against the apps in use.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { digest } from './assets/making/sources.ts';
import { GAMES } from './sharedFolders.mjs';

export interface Release {
  /** Public key with which this app checks signatures. */
  key: string;
  /** Version of the update that this app looks for. */
  next: string;
  /** Version of each game that this app looks for. Version 1 is the app's own copy. */
  games: Record<string, number>;
  /** Names that downloaded games can import, by module. */
  lends: Record<string, string[]>;
  /** Paths of the own files under `assets/` that this app contains. */
  own: string[];
  /** Hash of `kit/art.ts`. Its words and music are not published with single games, which take them from the app. */
  kit: string;
}

export const RELEASES = 'releases';
export const placeOfRelease = (version: string): string => `${RELEASES}/${version}.json`;

/** Reads the releases from a copy of the server's folder, by version. */
export function releasesIn(folder: string): Map<string, Release> {
  const files = existsSync(join(folder, RELEASES)) ? readdirSync(join(folder, RELEASES)).filter((file) => /^\w.*\.json$/.test(file)) : [];
  return new Map(files.map((file) => [basename(file, '.json'), JSON.parse(readFileSync(join(folder, RELEASES, file), 'utf8'))]));
}

/** Returns a warning if this folder lacks own files that the release has, for example because they are on another branch. */
export function lostFiles(version: string, { own }: Release): string | undefined {
  const lost = own.filter((file) => !existsSync(file)).join(', ');
  return lost && `Version ${version} of the app has files of yours that are missing here, so generated ones are published: ${lost}`;
}

export const hashOfKit = (): string => digest(readFileSync(`${GAMES}kit/art.ts`));

/** Returns what a game needs and this release does not lend, such as "Game of /src/engine/game/index.ts". */
export const lackingIn = ({ lends }: Release, needs: Release['lends']): string =>
  Object.entries(needs)
    .flatMap(([module, names]) =>
      lends[module] ? names.filter((name) => !lends[module]!.includes(name)).map((name) => `${name} of ${module}`) : [module],
    )
    .join(', ');
