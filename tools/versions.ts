/**
 * An installed app only finds updates and games whose version matches the numbers in its build. These functions check builds and publications, and
 * explain what to correct if no app would find them.
 */
import { existsSync, readFileSync } from 'node:fs';
import { loadEnv, type Plugin } from 'vite';
import type { Release } from './releases.ts';
import { faultOfSettings, readSettings, SETTINGS, unknownGames } from './settings.ts';
import { isPrivateKey, type Key, publicKeyOf } from './signing.ts';

/** Build settings from `.env` or the environment. */
export interface BuildEnv {
  VITE_APP_VERSION?: string;
  VITE_PUBLISHER_KEY?: string;
}

export const buildEnv = (folder = '.'): BuildEnv => loadEnv('production', folder, 'VITE_');

const isHigher = (version: string, than: string): boolean => version.localeCompare(than, 'en', { numeric: true }) > 0;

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
  if (!key) return `${SETTINGS} specifies a server, but without a key the app rejects its files. Set VITE_PUBLISHER_KEY in .env.`;
  if (!/^https:\/\/.+\/$/.test(host))
    return `Set "app_base_url" in ${SETTINGS} to the address of the server. It begins with "https://" and ends with "/".`;
  if (isHigher(String(next), version)) return undefined;
  return `This is version ${version} of the app, but it would look for "${next}" as the next one. Set "app_core_version" in ${SETTINGS} to a higher number.`;
}

export function faultOfUpdate(version: string, key: Key, env: BuildEnv, named = readSettings()): string | undefined {
  const { VITE_APP_VERSION: own = '1' } = env;
  if (!/^\w+(\.\w+)*$/.test(version) || !isHigher(version, '1')) return 'Version 1 is the installed app. Updates need higher numbers.';
  if (isHigher(own, version))
    return `Apps of version ${own} only look for higher versions. To go back, publish the old code as the next version.`;
  if (own !== version) return `VITE_APP_VERSION is ${own}. Set it to ${version} in .env, because single games are signed for this version.`;
  return faultOfKey(key, env) ?? faultOfBuild({ VITE_APP_VERSION: version, VITE_PUBLISHER_KEY: publicKeyOf(key) }, named);
}

/** Returns an error message if an older app would never get as far as this update, because it first looks for another one, which is missing. */
export function faultOfOrder(
  version: string,
  releases: ReadonlyMap<string, Release>,
  isPublished: (update: string) => boolean,
): string | undefined {
  for (const [older, { next }] of releases)
    if (isHigher(version, older) && next !== version && !isPublished(next))
      return `Version ${older} of the app looks for update ${next}, which is not published. Publish it first, or use this number.`;
  return undefined;
}

/** `release` is the version of the app that is to download the game. */
export function faultOfGame(id: string, version: string, key: Key, env: BuildEnv, release?: Release): string | undefined {
  if (!existsSync(`src/app/scenes/games/${id}/entry.ts`)) return `There is no game in src/app/scenes/games/${id}/.`;
  if (!/^[1-9]\d*$/.test(version) || version === '1')
    return 'Version 1 of a game is the copy in the app. Published games need whole numbers from 2 on.';
  return faultOfKey(key, env) ?? (release && faultOfNumber(id, version, release, env));
}

function faultOfNumber(id: string, version: string, { games }: Release, { VITE_APP_VERSION: own = '1' }: BuildEnv): string | undefined {
  const wanted = games[id] ?? 1;
  if (wanted === Number(version)) return undefined;
  if (wanted > 1) return `Version ${own} of the app looks for version ${wanted} of ${id}. Use this number.`;
  return `Version ${own} of the app always plays its own copy of ${id}, because it was released with "Version": 1. Publish an update of the app instead.`;
}

const faultOfKey = (key: Key, { VITE_PUBLISHER_KEY: trusted }: BuildEnv): string | undefined =>
  trusted && trusted !== publicKeyOf(key) ? 'The apps trust another key. See VITE_PUBLISHER_KEY in .env.' : undefined;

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
