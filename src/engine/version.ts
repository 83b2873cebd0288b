/** Version of this build. It looks for the next one on the publisher's server, whose number is `app_core_version` in the settings. */
export const OWN_VERSION: string = import.meta.env.OWN_VERSION ?? '1';
