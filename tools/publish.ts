/** Writes a game as the app downloads it: <id>/<version>/<id>-entry.js, signed, beside the files that its own records make. */
import { cpSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Catalogue } from './assets/making/catalogue.ts';
import { Workshop } from './assets/making/workshop.ts';
import { bundle, needsOf } from './gameCode.ts';
import { type Key, signatureOf } from './signing.ts';

/** The app takes anything shorter for a server's excuse. */
const SHORTEST = 2000;

/** The code with its signature as the first line. */
export function signed(code: string, place: string, key: Key, appVersion = process.env.VITE_APP_VERSION ?? '1'): string {
  return `// ${signatureOf([appVersion, place], Buffer.from(code), key)}\n${code}`;
}

export async function publish(id: string, version: number | string, key: Key, base: string): Promise<void> {
  const folder = join(base, id, String(version));
  const catalogue = await Catalogue.read();
  const own = catalogue.madeBy((await import(`../src/app/scenes/games/${id}/art.ts`)).default);
  const workshop = new Workshop(catalogue);
  await Promise.all(own.map((path) => workshop.need(path))).finally(() => workshop.close());
  const files = own.map((path) => `static/${path}`);
  mkdirSync(folder, { recursive: true });
  for (const file of files) cpSync(file, join(folder, file));

  const code = [
    `export const needs = ${JSON.stringify(await needsOf([id]))};`,
    `export const files = ${JSON.stringify(files)};`,
    `export function link(require, exports = {}) {${await bundle([id], 'cjs')}\nreturn exports.default; }`,
  ].join('\n');
  writeFileSync(join(folder, `${id}-entry.js`), signed(code.padEnd(SHORTEST), `${id}/${version}/${id}-entry.js`, key));
}
