/** npm run make-key -- <new file for the private key> */
import { existsSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { makeKey, publicKeyOf } from './signing.ts';
import { stop } from './versions.ts';

const [file] = process.argv.slice(2);
if (!file) stop('Name a file for the private key, outside the repository.');
if (existsSync(file)) stop(`${file} exists. Whoever loses a key can never again update the apps that trust it, so it is not replaced.`);
if (!existsSync(dirname(file))) stop(`There is no folder ${dirname(file)}.`);
const key = makeKey();
writeFileSync(file, key, { flag: 'wx', mode: 0o600 });
console.log(`VITE_PUBLISHER_KEY=${publicKeyOf(key)}`);
