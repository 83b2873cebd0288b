/** What the commands `publish-app` and `publish-game` have in common. */
import { existsSync, mkdirSync, readdirSync, renameSync, rmdirSync, rmSync, statSync } from 'node:fs';
import { resolve } from 'node:path';
import { type Release, readReleases } from './releases.ts';
import { faultOfSettings } from './settings.ts';
import { publicKeyOf } from './signing.ts';
import { faultOfPublisher, readKey, stop, trustedKey } from './versions.ts';

/** Reads the private key and the releases on the server. Ends the command if apps could not use what it publishes. */
export async function prepare(keyFile: string): Promise<{ key: Buffer; releases: Map<string, Release> }> {
  const key = readKey(keyFile);
  const fault = faultOfSettings() ?? faultOfPublisher();
  if (fault) stop(fault);
  const releases = await readReleases();
  const { key: trusted = trustedKey() } = [...releases.values()].at(-1) ?? {};
  if (trusted !== publicKeyOf(key) || trusted !== trustedKey())
    stop(
      'Installed apps accept only another key. Use the private key and the .env of the last release. If one of them is lost, docs/publishing.md says how to go on.',
    );
  return { key, releases };
}

/** Fills a new folder and returns its path. The folder appears only when it is complete, and an interrupted command leaves nothing. */
export async function fill(folder: string, write: (draft: string) => Promise<void>): Promise<string> {
  const place = resolve(folder);
  if (existsSync(place) && (!statSync(place).isDirectory() || readdirSync(place).length))
    stop(`Specify a new folder, so that nothing old is copied to the server again. ${place} is not empty.`);
  const draft = `${place}.${process.pid}`;
  process.on('exit', () => rmSync(draft, { recursive: true, force: true, maxRetries: 5 }));
  // Without these listeners, Ctrl+C would end the process without the event "exit".
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));
  try {
    mkdirSync(draft);
    await write(draft);
    if (existsSync(place)) rmdirSync(place);
    renameSync(draft, place);
  } catch (error) {
    stop((error as Error).message);
  }
  return place;
}
