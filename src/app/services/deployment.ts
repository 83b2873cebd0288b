const env = import.meta.env;

/** What whoever publishes the app sets when building it. Whatever needs a setting that is empty does nothing, and logs a line. */
export const deployment = {
  /** The hosts of the two stores. */
  appStoreHost: String(env.VITE_APP_STORE_HOST ?? ''),
  playStoreHost: String(env.VITE_PLAY_STORE_HOST ?? ''),
  /** The server that tells which other apps to promote, ending in "/". Without it none are. */
  crossBaseUrl: String(env.VITE_CROSS_BASE_URL ?? ''),
  /** This app's folder on that server. */
  crossAppId: String(env.VITE_CROSS_APP_ID ?? 'zestrel2'),
  /** The package identifier of the earlier app whose preferences can be taken over. */
  oldPackageName: String(env.VITE_OLD_PACKAGE_NAME ?? ''),
};
