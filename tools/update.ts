/** Writes an update in the form in which the app downloads it: bundles/applications/<version>-<platform>.zip, and a file with its signature. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { zipSync } from 'fflate';
import { listFiles } from './assets/making/sources.ts';
import { type Key, signatureOf } from './signing.ts';

const FOLDER = 'bundles/applications';
const filesOf = (version: string): string[] => ['android', 'ios'].map((platform) => `${version}-${platform}.zip`);

/** Files that are worth compressing. Others hardly become smaller, but take time to unpack on a tablet. */
const WORTH_COMPRESSING = /\.(js|json|atlas|html|css|svg|txt|md)$/;

/** Returns an archive with the built app in the folder "www". */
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
  const folder = join(base, FOLDER);
  const digest = createHash('sha256').update(zip).digest();
  mkdirSync(folder, { recursive: true });
  for (const name of filesOf(version)) {
    writeFileSync(join(folder, name), zip);
    writeFileSync(join(folder, `${name}.sig`), signatureOf(['update', name], digest, key));
  }
}

export const hasUpdate = (version: string, base: string): boolean => filesOf(version).some((name) => existsSync(join(base, FOLDER, name)));
