/** Opens the app's own page in the store. */
import { Game } from '#engine/game';
import { getPhone } from '#engine/platform/phone';
import { deployment } from '../../services/deployment.ts';
import { openAddress, storeAddress } from '../../services/links.ts';

/**
 * Empty if the phone can open the store page itself, except on iOS, where the address also asks
 * for the review form.
 */
function reviewAddress(): string {
  if (!Game.device.isIOS) return getPhone().openStorePage ? '' : storeAddress(deployment.packageId);
  const page = storeAddress(deployment.appStoreId);
  return page && `${page}?action=write-review`;
}

export const canOpenStore = (): boolean => !!(reviewAddress() || getPhone().openStorePage);

export function openStore(): void {
  const phone = getPhone();
  const address = reviewAddress();
  // The phone's own function is used only when there is no address.
  if (!address && phone.openStorePage) phone.openStorePage();
  else openAddress(address, "the app's store page");
}
