import { browserFiles } from './browserFiles.ts';
import type { PhoneBridge } from './phoneBridge.ts';

/** Whether the device is a phone or tablet. On these, the app uses full screen and landscape. */
export const isHandheld = (): boolean => matchMedia('(pointer: coarse)').matches;

/** Whether a handheld device is an iPad. The browser of an iPad claims to run on a Mac, so a real Mac would match too. */
const isIPad = (): boolean => /iPad|Macintosh/.test(navigator.userAgent);

/** The phone's services as far as a browser offers them. Some work only after the first touch. */
export const browser: PhoneBridge = {
  platformId: 'browser',
  async enterImmersiveMode() {
    // Never uses full screen on an iPad, which would leave it whenever a finger is dragged downwards, as in most games.
    if (!isHandheld() || isIPad() || !document.fullscreenEnabled) return;
    await firstTouch();
    await document.documentElement.requestFullscreen({ navigationUI: 'hide' });
    await layDown();
  },
  files: browserFiles,
  isOnline: () => navigator.onLine,
  share: async (message) => navigator.share?.(message),
  vibrate: (ms) => void navigator.vibrate?.(ms),
};

const firstTouch = (): Promise<unknown> => new Promise((done) => addEventListener('touchend', done, { once: true }));

/** Locks the screen to landscape, which not every browser supports. */
async function layDown(): Promise<void> {
  const orientation = screen.orientation as ScreenOrientation & { lock?(to: 'landscape'): Promise<void> };
  await orientation.lock?.('landscape').catch(() => {});
}
