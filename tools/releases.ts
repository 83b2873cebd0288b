/**
 * Describes each release of the app: what it looks for on the server, and what it accepts. `publish-app` writes this to `releases/<version>.json`. Each
 * release names the next one, so the commands find all of them on the server.
 */
import { existsSync, readFileSync } from 'node:fs';
import { digest, listFiles } from './assets/sources.ts';
import { hashOfApp } from './gameCode.ts';
import { faultOfHeaders, published } from './server.ts';
import { gamesIn, readSettings, SETTINGS, type Settings } from './settings.ts';
import { GAMES } from './sharedFolders.mjs';
import type { Key } from './signing.ts';
import { damagedArchive } from './update.ts';
import { warn } from './versions.ts';

export interface Release {
  /** Public key with which this app checks signatures. */
  key: string;
  /** Version of the update that this app looks for. */
  next: string;
  /** Version of each game that this app looks for. Version 1 is the app's own copy. */
  games: Record<string, number>;
  /** Hash of what games take from this app. Releases of earlier tools have none. */
  code?: string;
  /** Paths of the own files under `assets/` that this app contains. */
  own: string[];
  /** Hash of `kit/art.ts`. Its words and music are not published with single games, which take them from the app. */
  kit: string;
}

export const placeOfRelease = (version: string): string => `releases/${version}.json`;

/** Describes the app that is built with these settings and this key. */
export const describeRelease = async (settings: Settings, key: string): Promise<Release> => ({
  key,
  next: String(settings.app_core_version),
  games: gamesIn(settings),
  code: await hashOfApp(),
  own: listFiles('assets').map((file) => file.replaceAll('\\', '/')),
  kit: hashOfKit(),
});

/** Reads the releases on the server, by version. The chain ends where a file is missing or damaged. */
export async function readReleases(): Promise<Map<string, Release>> {
  const releases = new Map<string, Release>();
  let fault: string | undefined;
  for (let next = '1'; ; ) {
    const file = await published(placeOfRelease(next));
    const release: Release | undefined = await file?.json().catch(() => undefined);
    if (!file || !release?.next) break;
    fault = faultOfHeaders(file.headers);
    releases.set(next, release);
    ({ next } = release);
  }
  warn(fault);
  return releases;
}

/**
 * Returns an error message if a release with this number would leave some apps without updates. They install one after the other, so all earlier ones
 * must be complete on the server. A release that is already there can be replaced.
 */
export async function faultOfNumber(number: number, releases: ReadonlyMap<string, Release>, key: Key): Promise<string | undefined> {
  const [last, { next }] = [...releases].at(-1) ?? ['1', { next: '1' }];
  const version = String(number - 1);
  if (releases.get(version)?.next === String(number)) return undefined;
  const [lacking, file] = version === next ? [last, await damagedArchive(last, key)] : [next, placeOfRelease(next)];
  const first = Number(lacking) + 1;
  return (
    file &&
    `Release ${first} is not complete on the server: ${readSettings().app_base_url}${file} is missing or damaged. If you still have its folder, copy it again. Otherwise, first publish the app with "app_core_version": ${first} in ${SETTINGS}.`
  );
}

/** Returns a warning if this folder lacks own files that the release has, for example because they are on another branch. */
export function lostFiles({ own, next }: Release): string | undefined {
  const lost = own.filter((file) => !existsSync(file)).join(', ');
  return lost && `Release ${next} of the app has files of yours that are missing here, so generated ones are published: ${lost}`;
}

export const hashOfKit = (): string => digest(readFileSync(`${GAMES}kit/art.ts`));
