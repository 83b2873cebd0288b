import { browserFiles, findStoredPage } from './browserFiles.ts';
import type { PhoneBridge } from './phoneBridge.ts';

/** Marks the page's second entry in the browser's history: going back from it is the app's own affair. */
const PLAYING = 'playing';

/** Phones and tablets; their browsers are played lying down and over the whole screen. */
export const isHandheld = (): boolean => matchMedia('(pointer: coarse)').matches;

/** Among handheld things: its browser calls itself a Mac's. */
const isIPad = (): boolean => /iPad|Macintosh/.test(navigator.userAgent);

/** What a browser offers of a phone. Some of it only after the child has touched the page. */
export const browser: PhoneBridge = {
  platformId: 'browser',
  async ready() {
    if (isHandheld()) void firstTouch().then(takeBackButton);
  },
  async enterImmersiveMode() {
    // An iPad leaves the full screen whenever a finger is drawn down, as in most games.
    if (!isHandheld() || isIPad() || !document.fullscreenEnabled) return;
    await firstTouch();
    await document.documentElement.requestFullscreen({ navigationUI: 'hide' });
    await layDown();
  },
  files: browserFiles,
  findFile: findStoredPage,
  isOnline: () => navigator.onLine,
  share: async (message) => navigator.share?.(message),
  vibrate: (ms) => void navigator.vibrate?.(ms),
  /** Back to where the parents came from, past the page's own two entries. */
  exit() {
    if (isHandheld()) history.go(-2);
  },
};

const firstTouch = (): Promise<unknown> => new Promise((done) => addEventListener('touchend', done, { once: true }));

/** Not every browser can hold the picture while the phone turns. */
async function layDown(): Promise<void> {
  const orientation = screen.orientation as ScreenOrientation & { lock?(to: 'landscape'): Promise<void> };
  await orientation.lock?.('landscape').catch(() => {});
}

/** From now on the browser's Back reaches the app as a phone's back button does, and the page stays. */
function takeBackButton(): void {
  if (history.state !== PLAYING) history.pushState(PLAYING, '');
  addEventListener('popstate', () => {
    history.pushState(PLAYING, '');
    document.dispatchEvent(new Event('backbutton', { cancelable: true }));
  });
}
