/** Usage: npm run publish-game -- <id> <version> <file of the private key> <copy of the server's folder> */
import { needsOf } from './gameCode.ts';
import { isPublishedForOthers, publish } from './publish.ts';
import { hashOfKit, lackingIn, lostFiles, placeOfRelease, releasesIn } from './releases.ts';
import { faultOfServer } from './server.ts';
import { GAMES } from './sharedFolders.mjs';
import { buildEnv, faultOfGame, isHigher, readKey, stop, warn } from './versions.ts';

const [id, version, keyFile, folder] = process.argv.slice(2);
if (!id || !version || !keyFile || !folder) stop('Specify the game, its version, the file of the private key and a folder.');
const key = readKey(keyFile);
const env = buildEnv();
const { VITE_APP_VERSION: appVersion = '1' } = env;
const releases = releasesIn(folder);
const fault = faultOfGame(id, version, key, env, releases);
if (fault) stop(fault);
if (isPublishedForOthers(id, version, key, folder, appVersion))
  stop(
    `Version ${version} of ${id} is already published for another version of the app. Publish an update of the app, and raise the game's "Version" in it.`,
  );
const release = releases.get(appVersion)!;
const lacking = lackingIn(release, await needsOf([id]));
if (lacking) stop(`${id} needs ${lacking}, which version ${appVersion} of the app does not have. Publish an update of the app instead.`);
await publish(id, version, key, folder, appVersion).catch(({ message }: Error) => stop(message));
console.log(`Version ${version} of ${id} is in ${folder}/${id}/${version}/, for version ${appVersion} of the app.`);
const newer = [...releases.keys()].find((other) => isHigher(other, appVersion));
warn(
  newer && `Version ${newer} of the app does not use it. To publish for that version, set VITE_APP_VERSION in .env to ${newer}.`,
  release.kit !== hashOfKit() &&
    `${GAMES}kit/art.ts has changed since version ${appVersion} of the app. If ${id} needs its new words or music, publish an update of the app instead.`,
  lostFiles(appVersion, release),
  await faultOfServer(placeOfRelease(appVersion)),
);
