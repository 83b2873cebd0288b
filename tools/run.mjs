/**
 * Runs all commands of package.json. They work in a fresh clone: this file itself needs no packages, and installs the missing ones. Further arguments
 * are passed to the development server, the bundler or the test runner.
 */
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { findBrowser } from './findBrowser.mjs';
import { GAMES, gamesWith, isShared, sharedFoldersOf } from './sharedFolders.mjs';

const [task, ...more] = process.argv.slice(2);
process.chdir(fileURLToPath(new URL('..', import.meta.url)));

installPackages();
if (task === 'start' || task === 'preview') {
  // The server runs in this process, so that nothing is left behind when the process ends. It reads the arguments itself.
  if (task === 'start') process.argv.splice(2, 1);
  await import(new URL('../node_modules/vite/bin/vite.js', import.meta.url).href);
  // npm passes signals only to the shell between npm and this process, so this process has to notice that the shell has ended.
  const { ppid: shell } = process;
  setInterval(() => process.ppid === shell || process.kill(process.pid, 'SIGTERM'), 500).unref();
}
if (task === 'build') run('npx', ['vite', 'build', ...more]);
if (task === 'test') {
  installBrowser();
  await runTogether(
    ['npx', 'tsc', '--project', '.'],
    ['npx', 'tsc', '--project', 'tsconfig.app.json'],
    ['npx', 'biome', 'check', '.'],
    // Makes all pictures and sounds. The build needs them, and the tests would otherwise have to wait for them.
    ['node', '--import', 'tsx', 'tools/assets/making/build.ts'],
  );
  await runTogether(['npx', 'vitest', 'run', ...more], ['npm', 'run', 'build', '--', '--logLevel=warn']);
  // This test uses the real clock, so nothing else may slow down the machine.
  run('node', ['--import', 'tsx', 'test/openBuild.ts']);
}
if (task === 'check') await check(more[0]);
if (task === 'look') {
  installBrowser();
  process.env.LOOK = more.join(' ');
  run('npx', ['vitest', 'run', '--config', 'test/look/vitest.config.ts']);
}
if (task === 'words') run('node', ['--import', 'tsx', 'tools/assets/speech/printWords.ts', ...more]);
if (task === 'translate') run('node', ['--import', 'tsx', 'tools/assets/speech/translate.ts', ...more]);
if (task === 'record') record();
if (task === 'make-key') run('node', ['--import', 'tsx', 'tools/makeKey.ts', ...more]);
if (task === 'publish-update') run('node', ['--import', 'tsx', 'tools/publishUpdate.ts', ...more]);
if (task === 'publish-game') run('node', ['--import', 'tsx', 'tools/publishGame.ts', ...more]);
if (task === 'bench') {
  installBrowser();
  if (more[0] === 'games') {
    // Makes all pictures and sounds, so that no game has to wait for one.
    run('node', ['--import', 'tsx', 'tools/assets/making/build.ts']);
    process.env.BENCH = more.slice(1).join(',');
    run('npx', ['vitest', 'run', '--config', 'test/bench/vitest.config.ts']);
  } else run('node', ['--import', 'tsx', 'test/bench/run.ts']);
}

/**
 * Checks types and lint. For a single game, also makes its files in all languages, and runs its tests and those of the folders that it shares with
 * other games. For a shared folder, does the same with all its games. `npm test` takes much longer.
 */
async function check(/** @type {string | undefined} */ name) {
  const games = !name ? [] : isShared(name) ? gamesWith(name) : [name];
  for (const game of games) {
    const missing = ['game.ts', 'entry.ts', 'art.ts', 'play.test.ts'].filter((file) => !existsSync(`${GAMES}${game}/${file}`));
    if (!missing.length) continue;
    console.error(`${GAMES}${game}/ lacks ${missing.join(', ')}.`);
    process.exit(1);
  }
  const names = [...new Set([...(name ? [name] : []), ...games, ...games.flatMap(sharedFoldersOf)])];
  const folders = names.map((folder) => `${GAMES}${folder}/`);
  /** @type {[string, ...string[]][]} */
  const files = name ? [['node', '--import', 'tsx', 'tools/assets/making/build.ts', ...folders]] : [];
  await runTogether(
    ['npx', 'tsc', '--project', '.'],
    ['npx', 'tsc', '--project', 'tsconfig.app.json'],
    ['npx', 'biome', 'check', ...(name ? folders : ['.'])],
    ...files,
  );
  if (!name) return;
  installBrowser();
  process.env.GAMES = games.join();
  run('npx', ['vitest', 'run', ...folders, 'test/queuedFiles']);
  console.log(`No errors in ${names.join(', ')}. To see a game, run: npm run look -- ${games.join()}`);
  for (const folder of names.filter(isShared)) {
    const others = gamesWith(folder).filter((game) => !games.includes(game));
    if (others.length)
      console.log(`${folder} is also used by ${others.join(', ')}. If you have changed it, run: npm run check -- ${folder}`);
  }
}

/** Records the phrases that have no recording. The packages for this take 330 MB, so no other command installs them. */
function record() {
  const recorder = 'tools/assets/speech/recorder';
  if (!existsSync(process.env.KOKORO ?? '')) {
    console.error(
      'Set KOKORO to the path of the speech model: Kokoro-82M v1.0 in the ONNX format, which Hugging Face offers (about 90 MB when quantized).',
    );
    process.exit(1);
  }
  // Skips the install scripts, which only download libraries for graphics cards.
  installPackages(recorder, '--ignore-scripts');
  run('node', ['--import', 'tsx', `${recorder}/record.ts`]);
}

/** Runs a command. If it fails, this process exits with the same status. */
function run(
  /** @type {string} */ command,
  /** @type {string[]} */ args,
  /** @type {import('node:child_process').SpawnSyncOptions} */ options = {},
) {
  // On Windows, npm and npx need a shell. Node must not have one, because it would split paths at their spaces.
  const shell = process.platform === 'win32' && command !== 'node';
  const { status, error } = spawnSync(command, args, { stdio: 'inherit', shell, ...options });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs commands in parallel, and waits until all have ended. If one has failed, this process exits with an error. */
async function runTogether(/** @type {[string, ...string[]][]} */ ...commands) {
  const ends = commands.map(([command, ...args]) => {
    const child = spawn(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
    return new Promise((ended) => child.on('error', ({ message }) => console.error(message)).on('close', ended));
  });
  const statuses = await Promise.all(ends);
  const failed = commands.filter((_, i) => statuses[i] !== 0);
  for (const command of failed) console.error(`Failed: ${command.join(' ')}`);
  const lint = failed.find((command) => command.includes('biome'));
  if (lint) console.error(`To correct the formatting: ${lint.join(' ')} --write`);
  if (failed.length) process.exit(1);
}

/** Installs the packages that the folder's lock file lists, unless they are already installed. */
function installPackages(folder = '.', /** @type {string[]} */ ...options) {
  const wanted = packagesOf(`${folder}/package-lock.json`);
  const installed = packagesOf(`${folder}/node_modules/.package-lock.json`);
  const missing = Object.entries(wanted).some(([path, { version, optional }]) => path && !optional && installed[path]?.version !== version);
  // The standard output may be redirected to a file, as by `make-key`, so npm must not write to it.
  if (missing) run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', ...options], { cwd: folder, stdio: ['inherit', 2, 2] });
}

/** @returns {Record<string, { version?: string; optional?: boolean }>} */
function packagesOf(/** @type {string} */ lockFile) {
  try {
    return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
}

function installBrowser() {
  if (findBrowser()) return;
  const canInstall = process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0;
  if (canInstall) {
    console.log('The tests need Chromium, which is not installed yet. Installing it…');
    run('apt-get', ['update', '--quiet']);
    run('apt-get', ['install', '--quiet', '--yes', '--no-install-recommends', 'chromium']);
  }
  if (findBrowser()) return;
  console.error('The tests need Chromium: install it, or set CHROMIUM to the path of a Chromium or Chrome.');
  process.exit(1);
}
