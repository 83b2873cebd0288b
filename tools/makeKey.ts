/** npm run make-key -- <new file for the private key> */
import { writeFileSync } from 'node:fs';
import { makeKey, publicKeyOf } from './signing.ts';

const [file] = process.argv.slice(2);
if (!file) throw new Error('Name a file for the private key, outside the repository.');
const key = makeKey();
writeFileSync(file, key, { flag: 'wx', mode: 0o600 });
console.log(`VITE_PUBLISHER_KEY=${publicKeyOf(key)}`);
