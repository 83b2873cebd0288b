/** The ways out of the app. Whoever takes one asks the parental gate first. */
import { Game } from '#engine/game';
import { Logger } from '#engine/utils/logger';
import { deployment } from './deployment.ts';

/** Opens an address outside the app; `what` names it in the log when it is not set. */
export function openAddress(address: string, what: string): void {
  if (address) window.open(address, '_system', 'noopener');
  else Logger.log(`No address is set for ${what}.`);
}

/** Where an app's page in this device's store is, or "" when that is not known. */
export function storeAddress(storeId: string): string {
  const { isIOS, isAndroid } = Game.device;
  const { appStoreHost, playStoreHost } = deployment;
  const id = encodeURIComponent(storeId);
  if (!id) return '';
  if (isAndroid) return `market://details?id=${id}`;
  if (isIOS) return appStoreHost && `itms-apps://${appStoreHost}/app/id${id}`;
  return playStoreHost && `https://${playStoreHost}/store/apps/details?id=${id}`;
}
