import { storedUpdate } from './app/services/updater/storedUpdate.ts';
import { isSafeName } from './engine/fs.ts';
import { getPhone } from './engine/platform/phone.ts';
import { OWN_VERSION } from './engine/version.ts';

/** The page of a newer version that the phone has downloaded, when it is there and is not this one. A browser is as new as its site. */
export async function findUpdate(): Promise<string | undefined> {
  const phone = getPhone();
  if (!phone.findFile) return undefined;
  const isUpdate = /\/files\/app\/[^/]+\/www\//.test(location.pathname);
  if (!isUpdate) storedUpdate.forgetWithNewRelease(document.documentElement.dataset.build ?? '');
  const { version } = storedUpdate;
  // A version is one folder's name. "1" is the app as it was installed, and it has no folder.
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
