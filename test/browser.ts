import { findBrowser } from '../tools/findBrowser.mjs';

/** The browser is looked for only when one is started, so that tests without a page run on any machine. */
export const launchOptions = {
  get executablePath() {
    const path = findBrowser();
    if (!path) throw new Error('No Chromium found: install it, or set CHROMIUM to the path of a Chromium or Chrome.');
    return path;
  },
  args: [
    '--disable-quic',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--autoplay-policy=no-user-gesture-required',
  ],
};

/** Software drawing is slow, and the browser says so. */
export const isBrowsersOwn = (line: string): boolean => line.includes('GL Driver Message');
