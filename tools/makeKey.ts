/**
 * Creates the keys for signing games and updates, and adds the public one to `.env`. If the private key already exists, only the public one is added.
 * Usage: npm run make-key -- <file for the private key>
 */
import { appendFileSync, existsSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, isAbsolute, relative } from 'node:path';
import { ENV } from './envFile.ts';
import { makeKey, publicKeyOf } from './signing.ts';
import { readKey, stop, trustedKey } from './versions.ts';

const [file] = process.argv.slice(2);
if (!file) stop('Specify a file for the private key, outside the repository.');
if (trustedKey())
  stop(
    `${ENV} already has a public key, VITE_PUBLISHER_KEY, and installed apps trust no other. Remove it only if the private key is lost or stolen.`,
  );
const place = relative('.', file);
if (!place.startsWith('..') && !isAbsolute(place)) stop(`${file} is in the repository, where others could find the private key.`);
if (!existsSync(dirname(file))) stop(`There is no folder ${dirname(file)}.`);
const isNew = !existsSync(file);
if (isNew) writeFileSync(file, makeKey(), { flag: 'wx', mode: 0o600 });
const isLineOpen = existsSync(ENV) && /[^\n]$/.test(readFileSync(ENV, 'utf8'));
appendFileSync(ENV, `${isLineOpen ? '\n' : ''}VITE_PUBLISHER_KEY=${publicKeyOf(readKey(file))}\n`);
console.log(
  `The private key ${isNew ? 'is' : 'was already'} in ${file}. The public key has been added to ${ENV}, which belongs in the repository.`,
);
