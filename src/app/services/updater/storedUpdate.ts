/**
 * What the device remembers of updates. One whose script is broken can do nothing about it, so whoever starts it counts: each start is
 * in vain until the map stands. One that a child puts away at once does not count (`firstAid.js`).
 */
import { pageStore } from '#engine/prefs/store';
import { OWN_VERSION } from '#engine/version';

/** The build that was installed, or that the site has. */
const RELEASE = 'boot.release';
const VERSION = 'boot.app_latest_version';
const TRIES = 'boot.tries';
/** The signature of an update whose map has not stood yet on this device. */
const UNPROVEN = 'boot.unproven';
/** The signature of the one that never got so far. */
const GIVEN_UP = 'boot.given_up';
/** The signature of one that is not unpacked again before that time. */
const PUT_OFF = 'boot.put_off';

const MOST_TRIES = 3;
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
    pageStore.removeItem(PUT_OFF);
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

  /** The map stands. */
  noteSuccess(): void {
    if (this.version !== OWN_VERSION) return;
    pageStore.setItem(TRIES, '0');
    pageStore.removeItem(UNPROVEN);
  },

  /** A device that is full, or too weak to unpack it, would else fetch the same update in vain at every start. */
  putOff(signature: string): void {
    pageStore.setItem(PUT_OFF, `${signature} ${Date.now() + DAY_MS}`);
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
