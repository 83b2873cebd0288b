import { storedUpdate } from './app/services/updater/storedUpdate.ts';
import { isSafeName } from './engine/fs.ts';
import { getPhone } from './engine/platform/phone.ts';
import { OWN_VERSION } from './engine/version.ts';

/** Returns the page of a downloaded update, unless it is already open. Browsers have no updates, because they load the latest version. */
export async function findUpdate(): Promise<string | undefined> {
  const phone = getPhone();
  if (!phone.findFile) return undefined;
  const isUpdate = /\/files\/app\/[^/]+\/www\//.test(location.pathname);
  if (!isUpdate) storedUpdate.forgetWithNewRelease(document.documentElement.dataset.build ?? '');
  const { version } = storedUpdate;
  // A version is the name of a folder. "1" is the installed app, which has no folder.
  if (version === '1' || version === OWN_VERSION || !isSafeName(version)) return undefined;
  try {
    const page = await phone.findFile(`files/app/${version}/www/index.html`);
    if (!page || !storedUpdate.mayStart()) return undefined;
    console.log(`Redirect: ${version}`);
    return page;
  } catch (error) {
    console.error(`The update "${version}" cannot be read:`, error);
    return undefined;
  }
}
