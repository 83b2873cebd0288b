/** Writes an update as the app downloads it: bundles/applications/<version>-<platform>.zip, with its signature beside it. */
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { zipSync } from 'fflate';
import { listFiles } from './assets/making/sources.ts';
import { type Key, signatureOf } from './signing.ts';

const PLATFORMS = ['android', 'ios'];

/** The others would cost a tablet time, and hardly become smaller. */
const WORTH_COMPRESSING = /\.(js|json|atlas|html|css|svg|txt|md)$/;

/** A built app as its folder "www". */
export const zipOf = (built: string): Uint8Array =>
  zipSync(
    Object.fromEntries(
      listFiles(built).map((file) => [
        `www/${relative(built, file).replaceAll('\\', '/')}`,
        [readFileSync(file), { level: WORTH_COMPRESSING.test(file) ? 6 : 0 }],
      ]),
    ),
  );

export function writeUpdate(zip: Uint8Array, version: string, key: Key, base: string): void {
  const folder = join(base, 'bundles/applications');
  const digest = createHash('sha256').update(zip).digest();
  mkdirSync(folder, { recursive: true });
  for (const name of PLATFORMS.map((platform) => `${version}-${platform}.zip`)) {
    writeFileSync(join(folder, name), zip);
    writeFileSync(join(folder, `${name}.sig`), signatureOf(['update', name], digest, key));
  }
}
