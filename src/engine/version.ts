/** Version of this build. The installed app has version "1", and each update has its own. */
export const OWN_VERSION: string = import.meta.env.VITE_APP_VERSION ?? '1';
