const env = import.meta.env;

/** Returns a setting without the space that `set NAME=value && npm run build` adds on Windows. */
const text = (value = ''): string => value.trim();

/** Returns a host, also if the setting is an address on it. */
const host = (value?: string): string => text(value).replace(/^https?:\/\/|\/.*/g, '');

/** Returns the address of a page. Adds "https://" if it begins with a host, and not if it is a file on the same server, such as "privacy.html". */
const page = (value?: string): string => text(value).replace(/^[^/:]+\.(?!(html?|php|pdf|txt)$)[^/:.]+(\/|$)/i, 'https://$&');

/** Settings that the publisher of the app specifies for a build. Features whose setting is empty do nothing and log a message. */
export const deployment = {
  /** Hosts of the store pages. */
  appStoreHost: host(env.VITE_APP_STORE_HOST),
  playStoreHost: host(env.VITE_PLAY_STORE_HOST),
  /** IDs of this app in the iOS and Android stores. In the address of an iOS app's page, "id" comes before the number. */
  appStoreId: text(env.VITE_APP_STORE_ID).replace(/^id/, ''),
  packageId: text(env.VITE_PACKAGE_ID),
  privacyPolicyUrl: page(env.VITE_PRIVACY_POLICY_URL),
  termsOfUseUrl: page(env.VITE_TERMS_OF_USE_URL),
  supportEmail: text(env.VITE_SUPPORT_EMAIL),
  /** Developer key and app ID for the attribution service. */
  attributionDevKey: text(env.VITE_ATTRIBUTION_DEV_KEY),
  attributionAppId: text(env.VITE_ATTRIBUTION_APP_ID),
  /** Server with the list of other apps to promote, ending in "/". Not used, because this app does not promote any. */
  crossBaseUrl: text(env.VITE_CROSS_BASE_URL),
  /** Folder of this app on the server `crossBaseUrl`. */
  crossAppId: text(env.VITE_CROSS_APP_ID) || 'zestrel2',
  /** Package name of the earlier app whose preferences can be taken over. */
  oldPackageName: text(env.VITE_OLD_PACKAGE_NAME),
};
