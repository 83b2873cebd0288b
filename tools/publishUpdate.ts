/** Usage: npm run publish-update -- <version> <file of the private key> <copy of the server's folder> */
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { isPublishedForOthers } from './publish.ts';
import { lostFiles, placeOfRelease, RELEASES, releasesIn } from './releases.ts';
import { faultOfServer } from './server.ts';
import { faultOfSettings, gamesIn, readSettings, SETTINGS } from './settings.ts';
import { hasUpdate, writeUpdate, zipOf } from './update.ts';
import { buildEnv, faultOfOrder, faultOfUpdate, readKey, stop, warn } from './versions.ts';

const [version, keyFile, folder] = process.argv.slice(2);
if (!version || !keyFile || !folder) stop('Specify the version, the file of the private key and a folder.');
const key = readKey(keyFile);
const releases = releasesIn(folder);
const fault =
  faultOfSettings() ??
  faultOfUpdate(version, key, buildEnv()) ??
  faultOfOrder(version, key, releases, (update) => hasUpdate(update, folder));
if (fault) stop(fault);
const taken = Object.entries(gamesIn(readSettings())).filter(([id, number]) =>
  isPublishedForOthers(id, String(number), key, folder, version),
);
if (taken.length)
  stop(`Raise "Version" in ${SETTINGS} for ${taken.map(([id]) => id).join(', ')}: other versions of the app use the present number.`);

const built = mkdtempSync(join(tmpdir(), 'zs2-update-'));
process.on('exit', () => rmSync(built, { recursive: true, maxRetries: 5 }));
// Without these listeners, Ctrl+C would end the process without the event "exit".
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));
await build({ logLevel: 'warn', build: { outDir: built, emptyOutDir: true } });
const isReplaced = hasUpdate(version, folder);
writeUpdate(zipOf(built), version, key, folder);
cpSync(join(built, RELEASES), join(folder, RELEASES), { recursive: true });
console.log(`Update ${version} is in ${folder}/bundles/applications/.`);
const before = [...releases].find(([, { next }]) => next === version);
warn(
  isReplaced && `It replaces an earlier update ${version}. Apps that already run that one do not download it again.`,
  before && lostFiles(...before),
  before && (await faultOfServer(placeOfRelease(before[0]))),
);
