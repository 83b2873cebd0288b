/**
 * An installed app only finds updates and games whose version matches the numbers in its build. These functions check builds and publications, and
 * explain what to correct if no app would find them.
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

/** Build settings from `.env` or the environment. */
export interface BuildEnv {
  VITE_APP_VERSION?: string;
  VITE_PUBLISHER_KEY?: string;
}

export const buildEnv = (folder = '.'): BuildEnv => loadEnv('production', folder, 'VITE_');
const settings = (): Settings => JSON.parse(readFileSync(SETTINGS, 'utf8'));

const isHigher = (version: string, than: string): boolean => version.localeCompare(than, 'en', { numeric: true }) > 0;

/**
 * Returns an error message if apps with this build could not find or accept an update. If the build has neither a key nor a server, it needs no
 * updates, and there is no error.
 */
export function faultOfBuild(
  { VITE_APP_VERSION: version = '1', VITE_PUBLISHER_KEY: key }: BuildEnv,
  named = settings(),
): string | undefined {
  const { app_base_url: host = '', app_core_version: next = '' } = named;
  if (!key && !host) return undefined;
  if (!key) return `${SETTINGS} specifies a server, but without a key the app rejects its files. Set VITE_PUBLISHER_KEY in .env.`;
  if (!/^https:\/\/.+\/$/.test(host))
    return `Set "app_base_url" in ${SETTINGS} to the address of the server. It begins with "https://" and ends with "/".`;
  if (isHigher(String(next), version)) return undefined;
  return `This is version ${version} of the app, but it would look for "${next}" as the next one. Set "app_core_version" in ${SETTINGS} to a higher number.`;
}

export function faultOfUpdate(version: string, key: Key, env: BuildEnv, named = settings()): string | undefined {
  const { VITE_APP_VERSION: own = '1' } = env;
  if (!/^\w+(\.\w+)*$/.test(version) || !isHigher(version, '1')) return 'Version 1 is the installed app. Updates need higher numbers.';
  if (isHigher(own, version))
    return `Apps of version ${own} only look for higher versions. To go back, publish the old code as the next version.`;
  if (own !== version) return `VITE_APP_VERSION is ${own}. Set it to ${version} in .env, because single games are signed for this version.`;
  return faultOfKey(key, env) ?? faultOfBuild({ VITE_APP_VERSION: version, VITE_PUBLISHER_KEY: publicKeyOf(key) }, named);
}

export function faultOfGame(id: string, version: string, key: Key, env: BuildEnv): string | undefined {
  if (!existsSync(`src/app/scenes/games/${id}/entry.ts`)) return `There is no game in src/app/scenes/games/${id}/.`;
  if (!/^\d+$/.test(version) || Number(version) < 2)
    return 'Version 1 of a game is the copy in the app. Published games need whole numbers from 2 on.';
  return faultOfKey(key, env);
}

const faultOfKey = (key: Key, { VITE_PUBLISHER_KEY: trusted }: BuildEnv): string | undefined =>
  trusted && trusted !== publicKeyOf(key) ? 'The apps trust another key. See VITE_PUBLISHER_KEY in .env.' : undefined;

/** Returns whether an app that is built now would download this version of the game. */
export const isListed = (id: string, version: string, { app_gp_MapConfig } = settings()): boolean =>
  !!app_gp_MapConfig?.Units?.some(({ Name, Version }) => Name === id && Version === Number(version));

/** Reads a private key that was made with `make-key`. */
export function readKey(file: string): Buffer {
  try {
    const key = readFileSync(file);
    publicKeyOf(key);
    return key;
  } catch {
    return stop(`There is no private key in ${file}.`);
  }
}

/** Ends the command with an error message. */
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
