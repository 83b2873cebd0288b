import { findBrowser } from '../tools/findBrowser.mjs';

/**
 * The first ones draw the address bar, which nobody sees and which costs more in each new window than the app's start. The list takes
 * the place of the driver's own, so it repeats what matters of that.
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

/** The browser is looked for only when one is started, so that tests without a page run on any machine. */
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

/** What the browser says of a slow machine: that it draws in software, and that the app took seconds to ask for what the page has announced. */
export const isBrowsersOwn = (line: string): boolean => /GL Driver Message|preloaded using link preload but not used within/.test(line);
