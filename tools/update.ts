/** Writes an update in the form in which the app downloads it: bundles/applications/<version>-<platform>.zip, and a file with its signature. */
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { zipSync } from 'fflate';
import { listFiles } from './assets/sources.ts';
import { published } from './server.ts';
import { isSignature, type Key, signatureOf } from './signing.ts';

const FOLDER = 'bundles/applications';
/** Version 1 is always installed from a store, so no app downloads it. */
const filesOf = (version: string): string[] => (version === '1' ? [] : ['android', 'ios'].map((platform) => `${version}-${platform}.zip`));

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

const digestOf = (zip: Uint8Array): Buffer => createHash('sha256').update(zip).digest();

export function writeUpdate(zip: Uint8Array, version: string, key: Key, base: string): void {
  const folder = join(base, FOLDER);
  for (const name of filesOf(version)) {
    mkdirSync(folder, { recursive: true });
    writeFileSync(join(folder, name), zip);
    writeFileSync(join(folder, `${name}.sig`), signatureOf(['update', name], digestOf(zip), key));
  }
}

/** Checks an update on the server as installed apps do. Returns the first archive that they would not accept, for example because only a part was copied. */
export async function damagedArchive(version: string, key: Key): Promise<string | undefined> {
  for (const name of filesOf(version)) {
    const [zip, signature] = await Promise.all([name, `${name}.sig`].map((file) => published(`${FOLDER}/${file}`)));
    if (!zip || !signature || !isSignature(await signature.text(), ['update', name], digestOf(Buffer.from(await zip.arrayBuffer())), key))
      return `${FOLDER}/${name}`;
  }
  return undefined;
}
