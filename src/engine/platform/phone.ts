import { browser } from './browser.ts';
import type { PhoneBridge } from './phoneBridge.ts';

declare global {
  var phone: PhoneBridge | undefined;
}

/** Returns the services of the phone. If there is no native app, returns the services that the browser offers. */
export const getPhone = (): PhoneBridge => globalThis.phone ?? browser;
