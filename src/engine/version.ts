/** The version that this build is: an update is built with its own, and "1" is the app as it was installed. */
export const OWN_VERSION: string = import.meta.env.VITE_APP_VERSION ?? '1';
