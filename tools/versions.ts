/** Checks whether installed apps could find and accept what is built or published with the present settings. */
import { readFileSync } from 'node:fs';
import { loadEnv, type Plugin } from 'vite';
import { mendEnvFile } from './envFile.ts';
import { faultOfSettings, readSettings, SETTINGS, unknownGames, versionOf } from './settings.ts';
import { isPrivateKey } from './signing.ts';

/** Returns the public key in `.env` or the environment. */
export function trustedKey(): string | undefined {
  mendEnvFile();
  return loadEnv('production', '.', 'VITE_').VITE_PUBLISHER_KEY;
}

/** Returns an error message if apps with these settings could not find or accept an update. */
export function faultOfPublisher(
  key = trustedKey(),
  { app_base_url: host = '', app_core_version: next } = readSettings(),
): string | undefined {
  if (!key)
    return '.env has no VITE_PUBLISHER_KEY, so apps would reject all files of your server. Run make-key: with the private key of the released app, or with a new file if there is none.';
  if (!/^https:\/\/.+\/$/.test(host))
    return `Set "app_base_url" in ${SETTINGS} to the address of your server. It begins with "https://" and ends with "/".`;
  if (!/^([2-9]|[1-9]\d+)$/.test(String(next)))
    return `Set "app_core_version" in ${SETTINGS} to a whole number. The first release has 2, and each further one the next number.`;
  return undefined;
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

/** Stops a build whose settings are wrong, and adds the app's version to its code. During development, the page shows the error. */
export function checkedSettings(): Plugin {
  let isBuild = false;
  return {
    name: 'checked-settings',
    apply: (_config, { mode }) => mode !== 'test',
    config() {
      mendEnvFile();
      return faultOfSettings() ? {} : { define: { 'import.meta.env.OWN_VERSION': JSON.stringify(versionOf(readSettings())) } };
    },
    configResolved({ command }) {
      isBuild = command === 'build';
      // An app without a key and a server needs no updates.
      const fault = faultOfSettings() ?? (trustedKey() || readSettings().app_base_url ? faultOfPublisher() : undefined);
      if (isBuild && fault) stop(fault);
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
