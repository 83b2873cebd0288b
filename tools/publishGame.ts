/** Usage: npm run publish-game -- <id> <file of the private key> <new folder> */
import { existsSync } from 'node:fs';
import { hashOfApp } from './gameCode.ts';
import { fill, prepare } from './publication.ts';
import { publish } from './publish.ts';
import { hashOfKit, lostFiles, placeOfRelease } from './releases.ts';
import { readSettings, SETTINGS, versionOf } from './settings.ts';
import { GAMES } from './sharedFolders.mjs';
import { stop, warn } from './versions.ts';

const [id, keyFile, folder] = process.argv.slice(2);
if (!id || !keyFile || !folder)
  stop('Specify the game, the file of the private key and a new folder: npm run publish-game -- zs2_sizes ~/publisher.pem out');
if (!existsSync(`${GAMES}${id}/entry.ts`)) stop(`There is no game in ${GAMES}${id}/.`);
const { key, releases } = await prepare(keyFile);
const settings = readSettings();
const [last, { next: newest }] =
  [...releases].at(-1) ?? stop(`${settings.app_base_url}${placeOfRelease('1')} is missing. First publish the app.`);
// The number in the settings may already be that of the next release.
const version = releases.has(versionOf(settings)) ? versionOf(settings) : last;
const release = releases.get(version)!;
const name = `release ${release.next} of the app`;
const wanted = release.games[id] ?? 1;
if (wanted === 1) stop(`In ${name}, ${id} cannot be replaced. Give it "Version": 2 in ${SETTINGS}, and publish a new release.`);
if (release.code && release.code !== (await hashOfApp()))
  stop(`Since ${name}, code that games take from it has changed. Publish a new release, or publish ${id} from the code of that one.`);
const place = await fill(folder, (draft) => publish(id, String(wanted), key, draft, version, release.code));
console.log(`Copy the content of ${place} to ${settings.app_base_url}. It has ${id} for ${name}.`);
warn(
  version !== last &&
    `Devices with release ${newest}, the last one, do not get it. To reach them too, set "app_core_version" in ${SETTINGS} to ${newest} and publish the game again.`,
  release.kit !== hashOfKit() &&
    `${GAMES}kit/art.ts has changed since ${name}. If ${id} needs its new words or music, publish a new release instead.`,
  lostFiles(release),
);
