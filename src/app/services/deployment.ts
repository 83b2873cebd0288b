const env = import.meta.env;

/** Settings that the publisher of the app specifies for a build. Features whose setting is empty do nothing and log a message. */
export const deployment = {
  /** Hosts of the store pages, without "https://". */
  appStoreHost: String(env.VITE_APP_STORE_HOST ?? ''),
  playStoreHost: String(env.VITE_PLAY_STORE_HOST ?? ''),
  /** IDs of this app in the iOS and Android stores. */
  appStoreId: String(env.VITE_APP_STORE_ID ?? ''),
  packageId: String(env.VITE_PACKAGE_ID ?? ''),
  privacyPolicyUrl: String(env.VITE_PRIVACY_POLICY_URL ?? ''),
  termsOfUseUrl: String(env.VITE_TERMS_OF_USE_URL ?? ''),
  supportEmail: String(env.VITE_SUPPORT_EMAIL ?? ''),
  /** Developer key and app ID for the attribution service. */
  attributionDevKey: String(env.VITE_ATTRIBUTION_DEV_KEY ?? ''),
  attributionAppId: String(env.VITE_ATTRIBUTION_APP_ID ?? ''),
  /** Server with the list of other apps to promote, ending in "/". Not used, because this app does not promote any. */
  crossBaseUrl: String(env.VITE_CROSS_BASE_URL ?? ''),
  /** Folder of this app on the server `crossBaseUrl`. */
  crossAppId: String(env.VITE_CROSS_APP_ID ?? 'zestrel2'),
  /** Package name of the earlier app whose preferences can be taken over. */
  oldPackageName: String(env.VITE_OLD_PACKAGE_NAME ?? ''),
};
