import { browser } from './browser';
import type { PhoneBridge } from './phoneBridge';

declare global {
  var phone: PhoneBridge | undefined;
}

/** The phone on which the app runs, or what a browser offers of one. */
export const getPhone = (): PhoneBridge => globalThis.phone ?? browser;
