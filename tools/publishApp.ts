/** Usage: npm run publish-app -- <file of the private key> <new folder> */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { build } from 'vite';
import { fill, prepare } from './publication.ts';
import { describeRelease, faultOfNumber, lostFiles, placeOfRelease } from './releases.ts';
import { readSettings, SETTINGS, versionOf } from './settings.ts';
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
  writeFileSync(file, JSON.stringify(await describeRelease(settings, publicKeyOf(key))));
});
console.log(`Copy the content of ${place} to ${host}. The same app is in dist/, for the stores and for a website.`);
const [last] = [...releases.values()].slice(-1);
warn(
  releases.has(version) &&
    `Release ${number} was already there. Devices on which it runs keep it: to reach them, set "app_core_version" in ${SETTINGS} to ${Number(last?.next) + 1} and publish again.`,
  last && lostFiles(last),
);
