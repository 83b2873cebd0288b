import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { waitFor } from './programs.mjs';

/** @typedef {{ version?: string; optional?: boolean; os?: string[]; cpu?: string[]; libc?: string[] }} Package */

/** Exists while a command installs packages. */
const LOCK = '.cache/installing';

/** The C library of this Linux. Some packages are for only one of the two. */
const LIBC = /** @type {any} */ (process.report.getReport()).header.glibcVersionRuntime ? 'glibc' : 'musl';

/** These options also replace other settings of the user. At the level "error", `npm run --silent` shows why an installation has failed. */
const OPTIONS = ['--include=dev', '--include=optional', '--no-workspaces', '--no-audit', '--no-fund', '--loglevel=error'];

/** Installs the packages that the folder's lock file lists, unless they are already installed. */
export async function installPackages(folder = '.', /** @type {string[]} */ ...options) {
  if (isComplete(folder)) return;
  const unlock = await lock();
  if (!isComplete(folder)) {
    console.error('Installing the packages…');
    // npm writes this list at the end, so after an interruption there is none.
    rmSync(`${folder}/node_modules/.package-lock.json`, { force: true });
    // After an interruption, npm itself would take half a minute to delete what it has installed.
    const [status] = await waitFor([startNpm(folder, ['ci', ...OPTIONS, ...options])], 'SIGKILL');
    if (status !== 0) process.exit(1);
  }
  unlock();
}

function startNpm(/** @type {string} */ cwd, /** @type {string[]} */ args) {
  // The standard output may be redirected to a file, as by `make-key`, so npm must not write to it.
  /** @type {import('node:child_process').SpawnOptions} */
  const settings = { cwd, stdio: ['inherit', 2, 2] };
  // Node can run npm directly. On Windows, the command `npm` is a shell, and npm would go on after its end.
  const script = process.env.npm_execpath;
  if (script?.endsWith('npm-cli.js')) return spawn(process.execPath, [script, ...args], settings);
  return spawn('npm', args, { ...settings, shell: process.platform === 'win32' });
}

/** Waits until no other command installs packages. Returns a function that lets the next one do so. */
async function lock() {
  mkdirSync('.cache', { recursive: true });
  for (let tries = 0; !takeLock(); tries++) {
    if (!tries) console.error('Another command is installing the packages. Waiting for it…');
    await setTimeout(500);
  }
  const renewal = setInterval(() => writeFileSync(LOCK, ''), 1000);
  const unlock = () => {
    clearInterval(renewal);
    process.off('exit', unlock);
    rmSync(LOCK, { force: true });
  };
  process.on('exit', unlock);
  return unlock;
}

function takeLock() {
  // A command that was killed has left its file, but no longer renews it.
  const age = Date.now() - (statSync(LOCK, { throwIfNoEntry: false })?.mtimeMs ?? Infinity);
  if (age > 10_000) rmSync(LOCK, { force: true });
  try {
    writeFileSync(LOCK, '', { flag: 'wx' });
    return true;
  } catch (/** @type {any} */ error) {
    if (error.code === 'EEXIST') return false;
    throw error;
  }
}

/** Whether the packages of a folder are installed, and for this system. */
export function isComplete(/** @type {string} */ folder) {
  const installed = packagesOf(`${folder}/node_modules/.package-lock.json`);
  return Object.entries(packagesOf(`${folder}/package-lock.json`)).every(
    ([path, wanted]) => !path || !isNeeded(wanted) || (installed[path]?.version === wanted.version && existsSync(`${folder}/${path}`)),
  );
}

/** Whether a package is needed on this system. Many programs are in optional packages, one for each system. */
function isNeeded(/** @type {Package} */ { optional, os, cpu, libc }) {
  if (!optional) return true;
  return !!os?.includes(process.platform) && (!cpu || cpu.includes(process.arch)) && (!libc || libc.includes(LIBC));
}

/** @returns {Record<string, Package>} */
function packagesOf(/** @type {string} */ lockFile) {
  try {
    return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
}
