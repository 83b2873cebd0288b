/**
 * The commands of package.json. All of them work in a fresh clone: this file and those that it imports need no packages, and install the missing ones.
 * Further arguments are passed to the development server, the bundler, the test runner or the tool.
 */
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installBrowser } from './browser.mjs';
import { installPackages } from './packages.mjs';
import { run } from './programs.mjs';
import { GAMES, gamesWith, isShared, sharedFoldersOf } from './sharedFolders.mjs';

const [command, ...more] = process.argv.slice(2);
process.chdir(join(import.meta.dirname, '..'));

// npm passes signals only to the shell between npm and this process, so this process has to notice that the shell has ended.
const { ppid: shell } = process;
setInterval(() => process.ppid === shell || process.kill(process.pid, 'SIGTERM'), 500).unref();

await installPackages();
if (command === 'start' || command === 'preview') {
  // The server runs in this process, so that nothing is left behind when the process ends. It reads the arguments itself.
  if (command === 'start') process.argv.splice(2, 1);
  await import(new URL('../node_modules/vite/bin/vite.js', import.meta.url).href);
}
if (command === 'build') await run(['vite', 'build', ...more]);
if (command === 'test') {
  prepareTests();
  await run(
    ['tsc', '--project', '.'],
    ['tsc', '--project', 'tsconfig.app.json'],
    ['biome', 'check', '.'],
    // Makes all pictures and sounds. The build needs them, and the tests would otherwise have to wait for them.
    ['tsx', 'tools/assets/making/build.ts'],
  );
  await run(['vitest', 'run', ...more], ['vite', 'build', '--logLevel=warn']);
  // This test uses the real clock, so nothing else may slow down the machine.
  await run(['tsx', 'test/openBuild.ts']);
}
if (command === 'check') await check(more[0]);
if (command === 'look') {
  for (const game of more[0] === 'all' ? [] : (more[0] ?? '').split(',')) mustHave(game, 'entry.ts');
  prepareTests();
  process.env.LOOK = more.join(' ');
  await run(['vitest', 'run', '--config', 'test/look/vitest.config.ts']);
}
if (command === 'bench') {
  prepareTests();
  if (more[0] === 'games') {
    // Makes all pictures and sounds, so that no game has to wait for one.
    await run(['tsx', 'tools/assets/making/build.ts']);
    process.env.BENCH = more.slice(1).join(',');
    await run(['vitest', 'run', '--config', 'test/bench/vitest.config.ts']);
  } else await run(['tsx', 'test/bench/run.ts']);
}
if (command === 'words') await run(['tsx', 'tools/assets/making/printWords.ts', ...more]);
if (command === 'translate') await run(['tsx', 'tools/assets/speech/translate.ts', ...more]);
if (command === 'record') await run(['tsx', 'tools/assets/making/recordPhrases.ts']);
if (command === 'make-key') await run(['tsx', 'tools/makeKey.ts', ...more]);
if (command === 'publish-app') await run(['tsx', 'tools/publishApp.ts', ...more]);
if (command === 'publish-game') await run(['tsx', 'tools/publishGame.ts', ...more]);

/**
 * Checks types, lint, the records in all `art.ts`, and the own files under assets/. For a single game, also makes its files in all languages, and runs
 * its tests and those of the folders that it shares with other games. For a shared folder, does the same with all its games. `npm test` takes much
 * longer.
 */
async function check(/** @type {string | undefined} */ name) {
  const games = !name ? [] : isShared(name) ? gamesWith(name) : [name];
  for (const game of games) mustHave(game, 'game.ts', 'entry.ts', 'art.ts', 'play.test.ts');
  const names = [...new Set([...(name ? [name] : []), ...games, ...games.flatMap(sharedFoldersOf)])];
  const folders = names.map((folder) => `${GAMES}${folder}/`);
  await run(
    ['tsc', '--project', '.'],
    ['tsc', '--project', 'tsconfig.app.json'],
    ['biome', 'check', ...(name ? folders : ['.'])],
    ['tsx', 'tools/assets/making/build.ts', ...(name ? folders : ['assets/'])],
  );
  if (!name) return;
  prepareTests();
  process.env.GAMES = games.join();
  // This takes a few seconds. If a file is missing, each test that plays the game would wait for half a minute.
  await run(['vitest', 'run', 'test/queuedFiles']);
  await run(['vitest', 'run', ...folders]);
  console.log(`No errors in ${names.join(', ')}. To see a game, run: npm run look -- ${games.join()}`);
  for (const folder of names.filter(isShared)) {
    const others = gamesWith(folder).filter((game) => !games.includes(game));
    if (others.length)
      console.log(`${folder} is also used by ${others.join(', ')}. If you have changed it, run: npm run check -- ${folder}`);
  }
}

/** Ends the command if a game lacks one of these files, as it does if its name is misspelt. */
function mustHave(/** @type {string} */ game, /** @type {string[]} */ ...files) {
  const missing = files.filter((file) => !existsSync(`${GAMES}${game}/${file}`));
  if (!missing.length) return;
  console.error(game ? `${GAMES}${game}/ lacks ${missing.join(', ')}.` : 'Which game? Add its folder: npm run look -- fourBalloons');
  process.exit(1);
}

/** Finds or installs a browser. Gives the tests a folder for temporary files, because they leave some there when they are interrupted. */
function prepareTests() {
  installBrowser();
  // Browsers on a Mac need a short name, because they add a long one.
  const folder = mkdtempSync(join(tmpdir(), 'zs'));
  Object.assign(process.env, { TMPDIR: folder, TEMP: folder, TMP: folder });
  process.on('exit', () => rmSync(folder, { recursive: true, force: true, maxRetries: 10 }));
}
