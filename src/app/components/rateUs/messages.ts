/** Messages that parents can send from the app: a mail to support, and a link to the app for friends. */
import { Game } from '#engine/game';
import { getPhone } from '#engine/platform/phone';
import { Logger } from '#engine/utils/logger';
import { deployment } from '../../services/deployment.ts';
import { openAddress } from '../../services/links.ts';

export async function writeToSupport(): Promise<void> {
  const { supportEmail, packageId } = deployment;
  const { name = Game.gameName, versionNumber = '', versionCode = '' } = (await getPhone().appInfo?.()) ?? {};
  const body = [
    'TECHNICAL INFORMATION FOR SUPPORT:',
    `- BUNDLE: ${packageId}`,
    `- VERSION NUMBER: ${versionNumber}`,
    `- VERSION CODE: ${versionCode}`,
    `- NAVIGATOR: ${navigator.appVersion};`,
    '',
    'ENTER YOUR MESSAGE:',
    '',
  ].join('\r\n');
  const to = encodeURIComponent(supportEmail).replace('%40', '@');
  openAddress(
    to && `mailto:${to}?subject=Support%20for:%20${encodeURIComponent(name)}%201.0.0&body=${encodeURIComponent(body)}`,
    'support',
  );
}

export function shareApp(): void {
  const { playStoreHost, packageId, appStoreHost, appStoreId } = deployment;
  const [host, path, id] = Game.device.isAndroid
    ? [playStoreHost, '/store/apps/details?id=', packageId]
    : [appStoreHost, '/app/id', appStoreId];
  if (!host || !id) {
    Logger.log('No address is set for sharing.');
    return;
  }
  const message = { title: 'Crumbix!', text: 'Join the game!', url: `https://${host}${path}${encodeURIComponent(id)}` };
  // The promise is also rejected when the user closes the share dialog. This is not an error.
  getPhone()
    .share?.(message)
    .catch(() => {});
}
