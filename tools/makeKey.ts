/** Creates the keys for signing games and updates. Usage: npm run make-key -- <new file for the private key> */
import { existsSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { makeKey, publicKeyOf } from './signing.ts';
import { stop } from './versions.ts';

const [file] = process.argv.slice(2);
if (!file) stop('Specify a file for the private key, outside the repository.');
if (existsSync(file)) stop(`${file} already exists. It is not replaced, because apps that trust a lost key can never be updated again.`);
if (!existsSync(dirname(file))) stop(`There is no folder ${dirname(file)}.`);
const key = makeKey();
writeFileSync(file, key, { flag: 'wx', mode: 0o600 });
console.log(`VITE_PUBLISHER_KEY=${publicKeyOf(key)}`);
