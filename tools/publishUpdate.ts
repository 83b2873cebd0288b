/** Usage: npm run publish-update -- <version> <file of the private key> <copy of the server's folder> */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { publicKeyOf } from './signing.ts';
import { writeUpdate, zipOf } from './update.ts';
import { buildEnv, faultOfUpdate, readKey, stop } from './versions.ts';

const [version, keyFile, folder] = process.argv.slice(2);
if (!version || !keyFile || !folder) stop('Specify the version, the file of the private key and a folder.');
const key = readKey(keyFile);
const fault = faultOfUpdate(version, key, buildEnv());
if (fault) stop(fault);
const outDir = mkdtempSync(join(tmpdir(), 'zs2-update-'));
try {
  Object.assign(process.env, { VITE_APP_VERSION: version, VITE_PUBLISHER_KEY: publicKeyOf(key) });
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  writeUpdate(zipOf(outDir), version, key, folder);
} finally {
  rmSync(outDir, { recursive: true });
}
console.log(`Update ${version} is in ${folder}/bundles/applications/.`);
