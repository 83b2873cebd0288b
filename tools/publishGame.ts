/** npm run publish-game -- <id> <version> <file of the private key> <folder that is served at the base address> */
import { readFileSync } from 'node:fs';
import { publish } from './publish.ts';

const [id, version, keyFile, folder] = process.argv.slice(2);
if (!id || !version || !keyFile || !folder) throw new Error('Name the game, its version, the file of the private key and a folder.');
await publish(id, version, readFileSync(keyFile), folder);
