/**
 * Installed apps find only what fits them: the version that they name, for the version that they are. Whoever builds or publishes
 * something that no app would find is told so, and how to mend it.
 */
import { existsSync, readFileSync } from 'node:fs';
import { loadEnv, type Plugin } from 'vite';
import { type Key, publicKeyOf } from './signing.ts';

const SETTINGS = 'assets/config/remotes_default.json';

interface Settings {
  app_core_version?: number | string;
  app_base_url?: string;
  app_gp_MapConfig?: { Units?: { Name?: string; Version?: number }[] };
}

/** What is set for builds, in `.env` or around the command. */
export interface BuildEnv {
  VITE_APP_VERSION?: string;
  VITE_PUBLISHER_KEY?: string;
}

export const buildEnv = (folder = '.'): BuildEnv => loadEnv('production', folder, 'VITE_');
const settings = (): Settings => JSON.parse(readFileSync(SETTINGS, 'utf8'));

const isHigher = (version: string, than: string): boolean => version.localeCompare(than, 'en', { numeric: true }) > 0;

/** What keeps that build from ever being updated; nothing when it is not meant to be. */
export function faultOfBuild(
  { VITE_APP_VERSION: version = '1', VITE_PUBLISHER_KEY: key }: BuildEnv,
  named = settings(),
): string | undefined {
  const { app_base_url: host = '', app_core_version: next = '' } = named;
  if (!key && !host) return undefined;
  if (!key) return `${SETTINGS} names a host, but the app would refuse what comes from there: write VITE_PUBLISHER_KEY into .env.`;
  if (!/^https:\/\/.+\/$/.test(host)) return `Write the host into ${SETTINGS}: "app_base_url" begins with "https://" and ends with "/".`;
  if (isHigher(String(next), version)) return undefined;
  return `This is version ${version} of the app, and after it would look for "${next}". Write the next version, a higher number, into ${SETTINGS} as "app_core_version".`;
}

export function faultOfUpdate(version: string, key: Key, env: BuildEnv, named = settings()): string | undefined {
  const { VITE_APP_VERSION: own = '1' } = env;
  if (!/^\w+(\.\w+)*$/.test(version) || !isHigher(version, '1'))
    return 'Version 1 is the app as it was first installed. Give updates higher numbers.';
  if (isHigher(own, version))
    return `Apps of version ${own} look only for a higher one. To go back, publish the old code under the number that they name as the next.`;
  if (own !== version) return `VITE_APP_VERSION is ${own}. Set it to ${version} in .env: single games are signed for it from now on.`;
  return faultOfKey(key, env) ?? faultOfBuild({ VITE_APP_VERSION: version, VITE_PUBLISHER_KEY: publicKeyOf(key) }, named);
}

export function faultOfGame(id: string, version: string, key: Key, env: BuildEnv): string | undefined {
  if (!existsSync(`src/app/scenes/games/${id}/entry.ts`)) return `There is no game in src/app/scenes/games/${id}/.`;
  if (!/^\d+$/.test(version) || Number(version) < 2)
    return 'Version 1 of a game is the one inside the app. Publish whole numbers from 2 on.';
  return faultOfKey(key, env);
}

const faultOfKey = (key: Key, { VITE_PUBLISHER_KEY: trusted }: BuildEnv): string | undefined =>
  trusted && trusted !== publicKeyOf(key) ? 'The apps trust another key than this one: see VITE_PUBLISHER_KEY in .env.' : undefined;

/** Whether an app that is built now would ask for that version of the game. */
export const isListed = (id: string, version: string, { app_gp_MapConfig } = settings()): boolean =>
  !!app_gp_MapConfig?.Units?.some(({ Name, Version }) => Name === id && Version === Number(version));

/** The private key that `make-key` has written there. */
export function readKey(file: string): Buffer {
  try {
    const key = readFileSync(file);
    publicKeyOf(key);
    return key;
  } catch {
    return stop(`There is no private key in ${file}.`);
  }
}

/** A command that cannot do its work says why, and nothing else. */
export function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

export const checkedVersions = (): Plugin => ({
  name: 'checked-versions',
  apply: (_config, { command, mode }) => command === 'build' && mode !== 'test',
  configResolved({ env }) {
    const fault = faultOfBuild(env);
    if (fault) stop(fault);
  },
});
