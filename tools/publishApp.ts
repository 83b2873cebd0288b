/** Usage: npm run publish-app -- <file of the private key> <new folder> */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { build } from 'vite';
import { fill, prepare } from './publication.ts';
import { placeOf, publish } from './publish.ts';
import { describeRelease, faultOfNumber, lostFiles, placeOfRelease } from './releases.ts';
import { published } from './server.ts';
import { readSettings, versionOf } from './settings.ts';
import { publicKeyOf } from './signing.ts';
import { writeUpdate, zipOf } from './update.ts';
import { stop, warn } from './versions.ts';

const [keyFile, folder] = process.argv.slice(2);
if (!keyFile || !folder) stop('Specify the file of the private key and a new folder: npm run publish-app -- ~/publisher.pem out');
const { key, releases } = await prepare(keyFile);
const settings = readSettings();
const { app_base_url: host, app_core_version: number } = settings;
const version = versionOf(settings);
const place = await fill(folder, async (draft) => {
  console.log('Checking whether the last update is complete on the server …');
  const fault = await faultOfNumber(Number(number), releases, key);
  if (fault) stop(fault);
  await build({ logLevel: 'warn' });
  writeUpdate(zipOf('dist'), version, key, draft);
  const file = join(draft, placeOfRelease(version));
  mkdirSync(dirname(file));
  const release = await describeRelease(settings, publicKeyOf(key));
  writeFileSync(file, JSON.stringify(release));
  // Apps prefer the games that the server already has for this number. They may be older than those in this release.
  for (const [id, wanted] of Object.entries(release.games))
    if (wanted > 1 && (await published(placeOf(id, String(wanted))))) await publish(id, String(wanted), key, draft, version, release.code);
});
console.log(`Copy the content of ${place} to ${host}. The same app is in dist/, for the stores and for a website.`);
warn(
  releases.has(version) &&
    `Devices on which release ${number} already runs keep it until they install release ${Number(number) + 1}. If that one has been published with the same fault, publish it again, too.`,
  ...[...releases.values()].slice(-1).map(lostFiles),
);
