const env = import.meta.env;

/** What whoever publishes the app sets when building it. Whatever needs a setting that is empty does nothing, and logs a line. */
export const deployment = {
  /** The hosts of the two stores. */
  appStoreHost: String(env.VITE_APP_STORE_HOST ?? ''),
  playStoreHost: String(env.VITE_PLAY_STORE_HOST ?? ''),
  /** This app in those stores: its number for iOS, its package identifier for Android. */
  appStoreId: String(env.VITE_APP_STORE_ID ?? ''),
  packageId: String(env.VITE_PACKAGE_ID ?? ''),
  privacyPolicyUrl: String(env.VITE_PRIVACY_POLICY_URL ?? ''),
  termsOfUseUrl: String(env.VITE_TERMS_OF_USE_URL ?? ''),
  supportEmail: String(env.VITE_SUPPORT_EMAIL ?? ''),
  /** What the attribution service knows the maker and the app by. */
  attributionDevKey: String(env.VITE_ATTRIBUTION_DEV_KEY ?? ''),
  attributionAppId: String(env.VITE_ATTRIBUTION_APP_ID ?? ''),
  /** The server that tells which other apps to promote, ending in "/". Without it none are. */
  crossBaseUrl: String(env.VITE_CROSS_BASE_URL ?? ''),
  /** This app's folder on that server. */
  crossAppId: String(env.VITE_CROSS_APP_ID ?? 'zestrel2'),
  /** The package identifier of the earlier app whose preferences can be taken over. */
  oldPackageName: String(env.VITE_OLD_PACKAGE_NAME ?? ''),
};
