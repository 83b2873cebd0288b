import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The browser that tests drive: CHROMIUM from the environment, else the first known name on PATH. */
export function findBrowser(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'])
    for (const folder of (process.env.PATH ?? '').split(delimiter)) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {}
    }
  throw new Error('No Chromium found. Install one (on Debian: apt-get install chromium) or set CHROMIUM to its path.');
}

/** The browser is looked for only when one is started, so that tests without a page run on any machine. */
export const launchOptions = {
  get executablePath() {
    return findBrowser();
  },
  args: [
    '--disable-quic',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--autoplay-policy=no-user-gesture-required',
  ],
};
