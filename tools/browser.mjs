import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];

/**
 * Returns the path of the browser for the tests: CHROMIUM from the environment, or else the first known browser on PATH, or the one that Playwright has
 * installed.
 * @returns {string | undefined}
 */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(works);
  if (onPath) return onPath;
  const ofPlaywright = createRequire(import.meta.url)('playwright-core').chromium.executablePath();
  return works(ofPlaywright) ? ofPlaywright : undefined;
}

/** Finds or installs the browser for the tests, and sets CHROMIUM to its path. */
export function installBrowser() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !works(CHROMIUM)) stop(`CHROMIUM is set to ${CHROMIUM}, which is not a browser that works here.`);
  if (!findBrowser()) {
    console.log('The tests need Chromium, which is not installed yet. Installing it…');
    const hasApt = process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0;
    if (hasApt) {
      call('apt-get', 'update', '--quiet');
      call('apt-get', 'install', '--quiet', '--yes', '--no-install-recommends', 'chromium');
    }
    // Ubuntu has no Chromium for apt, only a program that says so.
    const libraries = hasApt ? ['--with-deps'] : [];
    if (!findBrowser()) call(process.execPath, 'node_modules/playwright-core/cli.js', 'install', '--no-shell', ...libraries, 'chromium');
  }
  process.env.CHROMIUM =
    findBrowser() ?? stop('Chromium could not be installed. Install it yourself, or set CHROMIUM to the path of a Chromium or Chrome.');
}

/** Whether a browser can be started. Some systems have a program of this name that only says how to install one. */
function works(/** @type {string} */ path) {
  if (!existsSync(path)) return false;
  // On Windows, this would open a window.
  if (process.platform === 'win32') return true;
  const { status, stdout } = spawnSync(path, ['--version'], { encoding: 'utf8' });
  return status === 0 && /\d\.\d/.test(stdout);
}

function call(/** @type {string} */ command, /** @type {string[]} */ ...args) {
  // Without this setting, some packages of apt ask questions.
  spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
}

/** @returns {never} */
function stop(/** @type {string} */ reason) {
  console.error(reason);
  process.exit(1);
}
