/**
 * An installed app only finds updates and games whose version matches the numbers in its build. These functions check builds and publications, and
 * explain what to correct if no app would find them.
 */
import { existsSync, readFileSync } from 'node:fs';
import { loadEnv, type Plugin } from 'vite';
import type { Release } from './releases.ts';
import { faultOfSettings, readSettings, SETTINGS, unknownGames } from './settings.ts';
import { GAMES } from './sharedFolders.mjs';
import { isPrivateKey, type Key, publicKeyOf } from './signing.ts';

/** Build settings from `.env` or the environment. */
export interface BuildEnv {
  VITE_APP_VERSION?: string;
  VITE_PUBLISHER_KEY?: string;
}

export const buildEnv = (folder = '.'): BuildEnv => loadEnv('production', folder, 'VITE_');

const NO_KEY =
  '.env has no VITE_PUBLISHER_KEY. If the app has been released before, restore .env, or run make-key with the private key from then. Otherwise, run make-key with a new file.';

const COPY_RELEASES =
  'Copy that folder again. If the file is not on the server either, take it from the dist/ of that version, or build that version again.';
const OTHER_KEY = 'The released app accepts only another key. Use the private key and the .env with which it was made.';

export const isHigher = (version: string, than: string): boolean => version.localeCompare(than, 'en', { numeric: true }) > 0;

/**
 * Returns an error message if apps with this build could not find or accept an update. If the build has neither a key nor a server, it needs no
 * updates, and there is no error.
 */
export function faultOfBuild(
  { VITE_APP_VERSION: version = '1', VITE_PUBLISHER_KEY: key }: BuildEnv,
  named = readSettings(),
): string | undefined {
  const { app_base_url: host = '', app_core_version: next = '' } = named;
  if (!key && !host) return undefined;
  if (!key) return `${SETTINGS} specifies a server, but the app would reject its files. ${NO_KEY}`;
  if (!/^https:\/\/.+\/$/.test(host))
    return `Set "app_base_url" in ${SETTINGS} to the address of the server. It begins with "https://" and ends with "/".`;
  if (isHigher(String(next), version)) return undefined;
  return `This is version ${version} of the app, but it would look for "${next}" as the next one. Set "app_core_version" in ${SETTINGS} to a higher number.`;
}

export function faultOfUpdate(version: string, key: Key, env: BuildEnv, named = readSettings()): string | undefined {
  const { VITE_APP_VERSION: own = '1' } = env;
  const fault = faultOfKey(key, env);
  if (fault) return fault;
  if (!/^\w+(\.\w+)*$/.test(version) || !isHigher(version, '1')) return 'Version 1 is the installed app. Updates need higher numbers.';
  if (isHigher(own, version))
    return `Apps of version ${own} only look for higher versions. To go back, publish the old code as the next version.`;
  if (own !== version) return `VITE_APP_VERSION is ${own}. Set it to ${version} in .env, because single games are signed for this version.`;
  return faultOfBuild(env, named);
}

/**
 * Returns an error message if no app would download this update, or if an older app would never get as far, because it first looks for another one,
 * which is missing.
 */
export function faultOfOrder(
  version: string,
  key: Key,
  releases: ReadonlyMap<string, Release>,
  isPublished: (update: string) => boolean,
): string | undefined {
  const older = [...releases].filter(([release]) => isHigher(version, release));
  if (!older.length) return `The copy of the server's folder has no releases/ of older versions of the app. ${COPY_RELEASES}`;
  // After a key was lost, apps that accept only the old one cannot be updated any more.
  const reachable = older.filter(([, release]) => release.key === publicKeyOf(key));
  if (!reachable.length) return OTHER_KEY;
  for (const [release, { next }] of reachable)
    if (next !== version && !isPublished(next))
      return `Version ${release} of the app first looks for update ${next}, which is not in the copy of the server's folder. Copy that folder again. If there is no update ${next} yet, use this number.`;
  return undefined;
}

/** The app that is to download the game has the version in `env`. */
export function faultOfGame(
  id: string,
  version: string,
  key: Key,
  env: BuildEnv,
  releases: ReadonlyMap<string, Release>,
): string | undefined {
  const { VITE_APP_VERSION: own = '1' } = env;
  if (!existsSync(`${GAMES}${id}/entry.ts`)) return `There is no game in ${GAMES}${id}/.`;
  const fault = faultOfKey(key, env);
  if (fault) return fault;
  const release = releases.get(own);
  if (!release)
    return `The copy of the server's folder lacks releases/${own}.json, which describes version ${own} of the app. ${COPY_RELEASES} To publish for an earlier version, change VITE_APP_VERSION in .env.`;
  if (release.key !== publicKeyOf(key)) return OTHER_KEY;
  const wanted = release.games[id];
  if (!wanted) return `Version ${own} of the app does not have ${id} in its list of games. Publish an update of the app instead.`;
  if (wanted === 1)
    return `Version ${own} of the app always plays its own copy of ${id}, because it was released with "Version": 1. Publish an update of the app instead.`;
  return String(wanted) === version ? undefined : `Version ${own} of the app looks for version ${wanted} of ${id}. Use this number.`;
}

function faultOfKey(key: Key, { VITE_PUBLISHER_KEY: trusted }: BuildEnv): string | undefined {
  if (!trusted) return NO_KEY;
  return trusted === publicKeyOf(key) ? undefined : OTHER_KEY;
}

/** Reads a private key that was made with `make-key`. */
export function readKey(file: string): Buffer {
  let key: Buffer;
  try {
    key = readFileSync(file);
  } catch (error) {
    return stop(`The private key cannot be read: ${(error as Error).message}`);
  }
  return isPrivateKey(key) ? key : stop(`${file} is not a private key that was made with make-key.`);
}

/** Ends the command with an error message. */
export function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

/** Prints those warnings that apply. */
export function warn(...warnings: readonly (string | false | undefined)[]): void {
  for (const warning of warnings) if (warning) console.warn(warning);
}

/** Stops a build whose settings are wrong. During development, the page shows the error. */
export function checkedSettings(): Plugin {
  let isBuild = false;
  return {
    name: 'checked-settings',
    apply: (_config, { mode }) => mode !== 'test',
    configResolved({ command, env }) {
      isBuild = command === 'build';
      const fault = isBuild && (faultOfSettings() ?? faultOfBuild(env));
      if (fault) stop(fault);
    },
    transformIndexHtml() {
      const fault = faultOfSettings();
      if (fault) throw new Error(fault);
    },
    closeBundle() {
      if (isBuild) for (const line of unknownGames()) console.warn(line);
    },
  };
}
