/** The four configuration files of the promotion server. They are stored in the preferences. */
import { Game } from '#engine/game';
import { Files } from '#engine/network/files';
import { PrefsKeys } from '#engine/prefs/prefsKeys';
import { RemotesKeys } from '#engine/remotes/remotesKeys';
import { deployment } from '../../services/deployment.ts';

export interface ServerFiles {
  identifiers: { _tag: string; _currentTag?: string; _appleId?: number | string; _googlePackageName?: string }[];
  countries: { _tag: string; _apple?: string[]; _google?: string[] }[];
  priorities: { userType: number; languages: { language: number; tags: { tag: string; weight?: number }[] }[] }[];
  bundles: { appTag: string; icoBundleCode: number | string; bannerBundleCode: number | string; languages?: number[] }[];
}

export const storeName = (): 'apple' | 'google' => (Game.device.isIOS ? 'apple' : 'google');

const ofThisApp = (name: string) => (version: number) => `${deployment.crossAppId}/${storeName()}-${name}-${version}.json`;

const FILES = [
  {
    remote: RemotesKeys.ai_configVersion,
    version: PrefsKeys.crossAiVersionKey,
    key: PrefsKeys.crossAiKey,
    name: () => 'appsidentifiersstate-2.json',
  },
  {
    remote: RemotesKeys.ac_configVersion,
    version: PrefsKeys.crossAcVersionKey,
    key: PrefsKeys.crossAcKey,
    name: () => 'appscountriesstate-1.json',
  },
  {
    remote: RemotesKeys.cp_configVersion,
    version: PrefsKeys.crossCpVersionKey,
    key: PrefsKeys.crossCpKey,
    name: ofThisApp('crosspromostate-3'),
  },
  {
    remote: RemotesKeys.cp_bundleConfigVersion,
    version: PrefsKeys.crossCbVersionKey,
    key: PrefsKeys.crossCbKey,
    name: ofThisApp('crosspromobundles-1'),
  },
];

/**
 * Returns whether the file with this key is stored. A stored version number does not prove this: the storage may have been too full for the file
 * itself.
 */
const isStored = (key: string): boolean => Object.keys(Game.prefs.getObject(key)).length > 0;

/** Downloads new and missing files, and stops at the first failure. Returns whether any file has changed. */
export async function updateServerFiles(baseUrl: string): Promise<boolean> {
  const { remotes, prefs } = Game;
  let isChanged = false;
  try {
    for (const { remote, version, key, name } of FILES) {
      const wanted = Number(await remotes.getNumber(remote)) || 0;
      if (wanted === prefs.getNumber(version) && (!wanted || isStored(key))) continue;
      prefs.setObject(key, (await Files.json(`${baseUrl}crosspromo/cfg/release/${name(wanted)}`)) as object);
      prefs.setNumber(version, wanted);
      isChanged = true;
    }
  } catch (error) {
    console.error('The configuration for promotions could not be updated:', error);
  }
  return isChanged;
}

/** Returns the stored files, or undefined if one of them has never been downloaded. */
export function storedServerFiles(): ServerFiles | undefined {
  const listIn = (key: string, field: string) => Game.prefs.getObject<Record<string, unknown>>(key)?.[field];
  const files = {
    identifiers: listIn(PrefsKeys.crossAiKey, '_identifiers'),
    countries: listIn(PrefsKeys.crossAcKey, '_apps'),
    priorities: listIn(PrefsKeys.crossCpKey, 'priorities'),
    bundles: listIn(PrefsKeys.crossCbKey, 'bundles'),
  };
  return Object.values(files).every(Array.isArray) ? (files as ServerFiles) : undefined;
}
