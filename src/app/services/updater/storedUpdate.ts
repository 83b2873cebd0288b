/**
 * What the device remembers of updates.
 *
 * An update whose map does not stand in three starts is given up, and the app runs as it was installed. The update's own script may be
 * too broken to count, so whoever opens it counts the start beforehand, as one in vain (`mayStart`). The update then takes that back
 * (`watchStart`): all starts once its map stands, or just this one when the child puts the app away before it had its chance.
 */
import { pageStore } from '#engine/prefs/store';
import { OWN_VERSION } from '#engine/version';

/** The build that was installed. */
const RELEASE = 'boot.release';
const VERSION = 'boot.app_latest_version';
const TRIES = 'boot.tries';
/** The signature of an update whose map has not stood yet on this device. */
const UNPROVEN = 'boot.unproven';
/** The signature of the one that never got so far. */
const GIVEN_UP = 'boot.given_up';
/** The signature of one that was being unpacked. */
const UNPACKING = 'boot.unpacking';
/** The signature of one that is not unpacked again before that time. */
const PUT_OFF = 'boot.put_off';

const MOST_TRIES = 3;
/** A map that has not come by then does not come. */
const CHANCE_MS = 10_000;
const DAY_MS = 86_400_000;

export const storedUpdate = {
  /** "1" is the app as it was installed. */
  get version(): string {
    return pageStore.getItem(VERSION) ?? '1';
  },

  keep(version: string, signature: string): void {
    pageStore.setItem(TRIES, '0');
    pageStore.setItem(UNPROVEN, signature);
    pageStore.setItem(VERSION, version);
    for (const key of [UNPACKING, PUT_OFF]) pageStore.removeItem(key);
  },

  /** Counts one more start. False after too many in vain: the app starts as it was installed. */
  mayStart(): boolean {
    const tries = Number(pageStore.getItem(TRIES)) || 0;
    if (tries < MOST_TRIES) {
      pageStore.setItem(TRIES, String(tries + 1));
      return true;
    }
    console.warn(`Version ${this.version} has not started ${tries} times, and is given up.`);
    // One that has worked before was damaged on the device, and may come again.
    const signature = pageStore.getItem(UNPROVEN);
    if (signature) pageStore.setItem(GIVEN_UP, signature);
    forget();
    return false;
  },

  /** Sees how the update that runs gets on; `start` completes when its map stands. */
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

  /** Whoever is interrupted once was perhaps only put away. A device that is too weak for it would go on for ever. */
  beginUnpacking(signature: string): void {
    if (pageStore.getItem(UNPACKING) === signature) this.putOff(signature);
    else pageStore.setItem(UNPACKING, signature);
  },

  /** A device that is full would else fetch the same update in vain at every start. */
  putOff(signature: string): void {
    pageStore.setItem(PUT_OFF, `${signature} ${Date.now() + DAY_MS}`);
    pageStore.removeItem(UNPACKING);
  },

  isLeftAlone(signature: string): boolean {
    const [putOff, until] = (pageStore.getItem(PUT_OFF) ?? '').split(' ');
    return signature === pageStore.getItem(GIVEN_UP) || (signature === putOff && Date.now() < Number(until));
  },

  /** A new release is newer than whatever its predecessor has fetched. */
  forgetWithNewRelease(build: string): void {
    if ((pageStore.getItem(RELEASE) ?? '') === build) return;
    forget();
    pageStore.setItem(RELEASE, build);
  },
};

function forget(): void {
  for (const key of [VERSION, TRIES, UNPROVEN]) pageStore.removeItem(key);
}
