/**
 * Stores which update is installed on this device, and whether it works.
 *
 * If the map, which is the first screen, does not appear in three starts of an update, the update is dropped and the installed
 * app runs instead. The update itself may be too broken to count its starts. So the code that opens the update counts each start
 * as failed in advance (`mayStart`), and the running update corrects the count (`watchStart`). It sets the count to 0 when the
 * map appears, or takes back one start if the child leaves the app before the map had time to appear.
 */
import { pageStore } from '#engine/prefs/store';
import { OWN_VERSION } from '#engine/version';

/** ID of the installed build. */
const RELEASE = 'boot.release';
const VERSION = 'boot.app_latest_version';
const TRIES = 'boot.tries';
/** Signature of an update whose map has not appeared on this device yet. */
const UNPROVEN = 'boot.unproven';
/** Signature of an update that was dropped without ever having worked. */
const GIVEN_UP = 'boot.given_up';
/** Signature of the update that is being unpacked. */
const UNPACKING = 'boot.unpacking';
/** Signature of an update that could not be installed, the time from which it can be tried again, and for how many days it was put off. */
const PUT_OFF = 'boot.put_off';

const MOST_TRIES = 3;
/** Time after which a start without a map counts as failed, in milliseconds. */
const CHANCE_MS = 10_000;
const DAY_MS = 86_400_000;

export const storedUpdate = {
  /** Version of the downloaded update that is used, or "1" for the installed app. */
  get version(): string {
    return pageStore.getItem(VERSION) ?? '1';
  },

  keep(version: string, signature: string): void {
    pageStore.setItem(TRIES, '0');
    pageStore.setItem(UNPROVEN, signature);
    pageStore.setItem(VERSION, version);
    for (const key of [UNPACKING, PUT_OFF]) pageStore.removeItem(key);
  },

  /** Counts a start of the update. Returns false after too many failed ones, so that the installed app is opened instead. */
  mayStart(): boolean {
    const tries = Number(pageStore.getItem(TRIES)) || 0;
    if (tries < MOST_TRIES) {
      pageStore.setItem(TRIES, String(tries + 1));
      return true;
    }
    console.warn(`Version ${this.version} failed to start ${tries} times and is no longer used.`);
    // Gives up the update only if it has never worked. An update that has worked before was damaged on the device, and may be downloaded again.
    const signature = pageStore.getItem(UNPROVEN);
    if (signature) pageStore.setItem(GIVEN_UP, signature);
    forget();
    return false;
  },

  /** Corrects the count of failed starts while an update is running. `start` resolves when the map has appeared. */
  watchStart(start: Promise<void>): void {
    if (this.version === '1' || this.version !== OWN_VERSION) return;
    const stop = () => document.removeEventListener('visibilitychange', takeBack);
    const takeBack = () => {
      if (!document.hidden) return;
      stop();
      const tries = Number(pageStore.getItem(TRIES));
      if (tries && performance.now() < CHANCE_MS) pageStore.setItem(TRIES, String(tries - 1));
    };
    document.addEventListener('visibilitychange', takeBack);
    takeBack();
    const succeed = () => {
      stop();
      pageStore.setItem(TRIES, '0');
      pageStore.removeItem(UNPROVEN);
    };
    start.then(succeed, stop);
  },

  /**
   * Must be called before an update is unpacked. If unpacking was interrupted once, it is repeated, because the child may just have closed the app.
   * After a second interruption, the update is put off, because the device may be too weak for it.
   */
  beginUnpacking(signature: string): void {
    if (pageStore.getItem(UNPACKING) === signature) this.putOff(signature);
    else pageStore.setItem(UNPACKING, signature);
  },

  /**
   * Prevents another attempt for a day, and after each further failure for twice as long as before. Otherwise, a device without free storage, or with
   * a damaged file on the server, would download the same update at each start.
   */
  putOff(signature: string): void {
    pageStore.removeItem(UNPACKING);
    if (this.isLeftAlone(signature)) return;
    const [putOff, , days] = putOffUpdate();
    const next = signature === putOff ? 2 * (Number(days) || 1) : 1;
    pageStore.setItem(PUT_OFF, `${signature} ${Date.now() + next * DAY_MS} ${next}`);
  },

  isLeftAlone(signature: string): boolean {
    const [putOff, until] = putOffUpdate();
    return signature === pageStore.getItem(GIVEN_UP) || (signature === putOff && Date.now() < Number(until));
  },

  /** Forgets the downloaded update if a new release of the app has been installed since then, because the release is newer. */
  forgetWithNewRelease(build: string): void {
    if ((pageStore.getItem(RELEASE) ?? '') === build) return;
    forget();
    pageStore.setItem(RELEASE, build);
  },
};

const putOffUpdate = (): string[] => (pageStore.getItem(PUT_OFF) ?? '').split(' ');

function forget(): void {
  for (const key of [VERSION, TRIES, UNPROVEN]) pageStore.removeItem(key);
}
