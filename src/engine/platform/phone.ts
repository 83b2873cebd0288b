import { browser } from './browser.ts';
import type { PhoneBridge } from './phoneBridge.ts';

declare global {
  var phone: PhoneBridge | undefined;
}

/** The phone on which the app runs, or what a browser offers of one. */
export const getPhone = (): PhoneBridge => globalThis.phone ?? browser;
