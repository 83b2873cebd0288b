import { findBrowser } from '../tools/browser.mjs';

/**
 * Browser features that are disabled because the tests do not need them. The first three belong to the address bar, which takes longer to start in
 * each new window than the app. This list replaces Playwright's own list, so it also contains the important entries of that list.
 */
const UNUSED_FEATURES = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxFullPopup',
  'SpareRendererForSitePerProcess',
  'AimEnabled',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
];

/** The browser is searched for only when it is started, so that tests in Node do not need one. */
export const launchOptions = {
  get executablePath() {
    const path = findBrowser();
    if (!path) throw new Error('No Chromium found: install it, or set CHROMIUM to the path of a Chromium or Chrome.');
    return path;
  },
  args: [
    `--disable-features=${UNUSED_FEATURES}`,
    '--disable-quic',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--autoplay-policy=no-user-gesture-required',
  ],
};

/**
 * Whether a line in the log comes from the browser and not from the app. On slow machines, browsers warn about software rendering and about preloaded
 * files that are used late.
 */
export const isBrowsersOwn = (line: string): boolean => /GL Driver Message|preloaded using link preload but not used within/.test(line);
