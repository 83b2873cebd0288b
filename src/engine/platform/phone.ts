import { browser } from './browser.ts';
import type { PhoneBridge } from './phoneBridge.ts';

declare global {
  var phone: PhoneBridge | undefined;
}

/** Returns the services of the phone, or those that a browser offers. */
export const getPhone = (): PhoneBridge => globalThis.phone ?? browser;
