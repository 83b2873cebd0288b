/** Opens addresses outside the app. Callers must show the parental gate first. */
import { Game } from '#engine/game';
import { Logger } from '#engine/utils/logger';
import { deployment } from './deployment.ts';

/** Opens an address outside the app. If it is empty, logs that no address is set for `what`. */
export function openAddress(address: string, what: string): void {
  if (address) window.open(address, '_system', 'noopener');
  else Logger.log(`No address is set for ${what}.`);
}

/** Returns the address of an app's page in this device's store, or "" if the app's ID or the store's host is not set. */
export function storeAddress(storeId: string): string {
  const { isIOS, isAndroid } = Game.device;
  const { appStoreHost, playStoreHost } = deployment;
  const id = encodeURIComponent(storeId);
  if (!id) return '';
  if (isAndroid) return `market://details?id=${id}`;
  if (isIOS) return appStoreHost && `itms-apps://${appStoreHost}/app/id${id}`;
  return playStoreHost && `https://${playStoreHost}/store/apps/details?id=${id}`;
}
