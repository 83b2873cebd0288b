/** Usage: npm run publish-game -- <id> <version> <file of the private key> <copy of the server's folder> */
import { isPublishedForOthers, publish } from './publish.ts';
import { buildEnv, faultOfGame, isListed, readKey, stop } from './versions.ts';

const [id, version, keyFile, folder] = process.argv.slice(2);
if (!id || !version || !keyFile || !folder) stop('Specify the game, its version, the file of the private key and a folder.');
const key = readKey(keyFile);
const env = buildEnv();
const { VITE_APP_VERSION: appVersion = '1' } = env;
const fault = faultOfGame(id, version, key, env);
if (fault) stop(fault);
if (isPublishedForOthers(id, version, key, folder, appVersion))
  stop(`Version ${version} of ${id} is already published for another version of the app, which still needs it. Use a higher number.`);
await publish(id, version, key, folder, appVersion);
console.log(`Version ${version} of ${id} is in ${folder}/${id}/${version}/, for version ${appVersion} of the app.`);
if (!isListed(id, version))
  console.warn(
    `Only apps with { "Name": "${id}", "Version": ${version} } in their list of games download it, and the current list does not contain this.`,
  );
