import { isSafeName } from './engine/fs';
import { getPhone } from './engine/platform/phone';
import { pageStore } from './engine/prefs/store';
import { OWN_VERSION } from './engine/version';

/** The page of a newer version that the phone has downloaded, when it is there and is not this one. */
export async function findUpdate(): Promise<string | undefined> {
  const version = pageStore.getItem('boot.app_latest_version') ?? '1';
  // A version is one folder's name. "1" is the app as it was installed, and it has no folder.
  if (version === '1' || version === OWN_VERSION || !isSafeName(version)) return undefined;
  try {
    const page = await getPhone().findFile?.(`files/app/${version}/www/index.html`);
    if (page) console.log(`Redirect: ${version}`);
    return page;
  } catch (error) {
    console.error(`The update "${version}" cannot be read:`, error);
    return undefined;
  }
}
